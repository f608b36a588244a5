/*
 * Paints blank papers as small tied sheaves, one to an item number. Each entry gives Sheaf a paper
 * colour and an action for the grain, and Sheaf paints three sheets and the band around them.
 */
namespace Cangming.Painter.Items;

/// <summary>Papers that wait for a brush.</summary>
public sealed class Papers : Family
{
    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (100511, icon => Sheaf(icon, SKColor.Parse("#E3BC5A"), () => icon.Line("M-14,-30 L-6,-22 M8,6 L16,12 M-10,18 L-2,22 M6,-12 L10,-8", 2.4f, SKColor.Parse("#A07A30")))),
        (100521, icon => Sheaf(icon, SKColor.Parse("#B4CC96"), () => icon.Line("M-15,-36 V30 M15,-36 V30", 2, SKColor.Parse("#6F9460")))),
        (100531, icon => Sheaf(icon, SKColor.Parse("#E4E6E4"), () => icon.Sparks((-8, -24, 8), (8, -6, 9), (-8, 14, 7), (10, 24, 6)))),
        (100541, icon => Sheaf(icon, SKColor.Parse("#7FB4C8"), () => icon.Line("M-18,-28 a6,6 0 0 0 12,0 a6,6 0 0 0 12,0 a6,6 0 0 0 12,0 M-12,-14 a6,6 0 0 0 12,0 a6,6 0 0 0 12,0 M-18,0 a6,6 0 0 0 12,0 a6,6 0 0 0 12,0 a6,6 0 0 0 12,0 M-12,14 a6,6 0 0 0 12,0 a6,6 0 0 0 12,0", 2.2f, SKColor.Parse("#3F7A94")))),
        (100551, icon => Sheaf(icon, SKColor.Parse("#9AE0DC"), () => icon.Sign(Signs.Cloud, 0, -2, 16, SKColor.Parse("#F8F4D8"), 2.2f))),
    ];

    private static void Sheaf(Icon icon, SKColor paper, Action grain)
    {
        // The sheets go from back to front, the rear ones darker and turned further. Shade 0 marks
        // the front sheet, and it alone gets the grain, so exactly one entry may have it.
        foreach (var (turn, shade) in new[] { (-20f, 0.22f), (16f, 0.12f), (-2f, 0f) })
        {
            icon.Put(0, 10, 1, turn, () =>
            {
                icon.Form("M-24,-58 H24 V42 H-24Z", paper.Dark(shade), 0.6f);
                if (shade == 0)
                {
                    // The grain runs inside Put and turns with its sheet; it should keep within x
                    // -24 to 24 and y -58 to 42.
                    grain();
                }
            });
        }

        // Painted outside Put, so the band lies level across all three sheets.
        icon.Rod("M-34,36 C-12,42 14,42 34,34", 7, Palette.Cinnabar);
    }
}
