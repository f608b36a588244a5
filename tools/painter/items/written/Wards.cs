/*
 * Draws charms and figures as icons, out of paths, lines and signs in coordinates around a middle
 * at 0,0. Items pairs each number with its drawing; three of them use Paper, bare, with sparks or
 * set in a larger scene, and the others are built stroke by stroke. Within a drawing the order of
 * calls is the order of layers, so later shapes cover earlier ones.
 */
namespace Cangming.Painter.Items;

/// <summary>What dies in one's stead.</summary>
public sealed class Wards : Family
{
    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (103001, icon => Paper(icon, SKColor.Parse("#F0CC6A"), Palette.Cinnabar, Signs.Writing)),
        (103002, icon =>
        {
            icon.Form("M0,-54 C16,-54 20,-40 16,-28 C14,-22 14,-18 20,-14 L50,-16 L52,2 L26,8 L22,20 L34,54 L12,56 L0,30 L-12,56 L-34,54 L-22,20 L-26,8 L-52,2 L-50,-16 L-20,-14 C-14,-18 -14,-22 -16,-28 C-20,-40 -16,-54 0,-54Z", SKColor.Parse("#F4ECD8"), 0.5f);
            icon.Line("M-6,-38 v2 M6,-38 v2", 4, Palette.Ink);
            icon.Line("M-5,-27 Q0,-24 5,-27", 2.6f, Palette.Ink);
            icon.Sign(Signs.Writing, 0, 4, 12, Palette.Cinnabar, 3);
        }),
        (103003, icon =>
        {
            icon.Put(0, -8, 0.9f, 0, () => Paper(icon, SKColor.Parse("#8FD0E0"), SKColor.Parse("#1F5F94"), Signs.Wave));
            // The water must come after the paper, whose lower edge, near 54 in Paper, ends near
            // 54 * 0.9 - 8 = 40.6 and so is hidden behind the waves.
            icon.Form("M-58,40 C-54,16 -34,14 -30,28 C-26,16 -6,12 0,28 C6,14 26,16 30,28 C36,14 54,18 58,40 C40,56 -40,56 -58,40Z", SKColor.Parse("#3F94B4"), 0.9f);
            icon.Line("M-46,38 C-38,30 -30,42 -22,36 C-12,30 -4,44 6,36 C16,30 26,42 40,34", 3, Palette.Snow);
        }),
        (103004, icon =>
        {
            var gold = SKColor.Parse("#E0A83C");
            foreach (var side in new[] { 1f, -1f })
            {
                icon.Put(0, 0, side, 0, () =>
                {
                    icon.Rod("M14,-8 L34,-20 L42,-12 M16,6 L40,4", 4, gold.Dark(0.25f));
                    icon.Form("M6,-18 C34,-10 50,26 40,54 C22,48 8,20 4,-6Z", SKColor.Parse("#F8E4B0").Fade(0.9f), 1);
                    icon.Line("M10,-10 C24,8 34,30 38,48 M10,4 C18,18 24,32 30,42", 2, gold.Dark(0.3f));
                });
            }

            // The body follows the wings because it covers their roots, which start only 4 to 6
            // from the middle.
            icon.Form("M0,-20 C16,-18 14,10 8,34 L0,50 L-8,34 C-14,10 -16,-18 0,-20Z", gold, 0.9f);
            icon.Line("M-9,6 H9 M-8,16 H8 M-7,26 H7", 2.6f, gold.Dark(0.45f));
            icon.Form("M-26,-32 C-20,-48 20,-48 26,-32 C24,-18 -24,-18 -26,-32Z", gold.Light(0.1f), 0.9f);
            icon.Ball(-24, -34, 7, Palette.Cinnabar);
            icon.Ball(24, -34, 7, Palette.Cinnabar);
        }),
        (103005, icon =>
        {
            Paper(icon, SKColor.Parse("#3A3450"), SKColor.Parse("#F0C050"), Signs.Spiral);
            icon.Sparks((-34, -36, 10), (36, 20, 9), (-30, 44, 7));
        }),
    ];

    /// <summary>A long charm with a seal at its head.</summary>
    private static void Paper(Icon icon, SKColor paper, SKColor ink, string sign) => icon.Put(0, 0, 1, 6, () =>
    {
        icon.Form("M-28,-56 H28 V50 C16,56 10,48 0,54 C-10,58 -18,48 -28,54Z", paper, 0.7f);
        // Two strokes make the frame, 7 inside the paper's edge of 28, and leave it open below,
        // where the edge is uneven.
        icon.Line("M-21,-49 H21 V44 M-21,-49 V44", 2, ink.Fade(0.7f));
        icon.Sign(sign, 0, 8, 17, ink, 2.8f);
        icon.Line("M-12,-38 H12 M-8,-30 H8 M0,-44 V-22 M0,30 V42", 3.4f, ink);
    });
}
