/*
 * Paints scrolls, a map and a picture, one to an item number. Most entries pass Open a silk colour
 * and an action for the writing; Open lays the sheet, runs the action and then sets the rollers
 * over both sides. The map, 107301, is a loose sheet painted without Open.
 */
namespace Cangming.Painter.Items;

/// <summary>Recipes, maps and paintings that are rolled up.</summary>
public sealed class Scrolls : Family
{
    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (107201, icon => Open(icon, SKColor.Parse("#D88A78"), () => icon.Sign(Signs.Peach, 0, 0, 22, Palette.Cinnabar, 2.6f))),
        (107202, icon => Open(icon, SKColor.Parse("#5F9AB4"), () => icon.Sign(Signs.Cup, -2, 0, 21, SKColor.Parse("#1F5F8A"), 2.6f))),
        (107203, icon => Open(icon, SKColor.Parse("#6FA860"), () => icon.Sign(Signs.Leaf, 0, 0, 22, SKColor.Parse("#2F7A4A"), 2.6f))),
        (107204, icon => Open(icon, SKColor.Parse("#4A4068"), () => icon.Sign(Signs.Writing, 0, 0, 22, Palette.Cinnabar, 2.6f))),
        (107205, icon => Open(icon, SKColor.Parse("#34508F"), () => icon.Sign(Signs.Stars, 0, 0, 23, SKColor.Parse("#2A3F7A"), 2.8f))),
        (107301, icon =>
        {
            icon.Form("M-52,-34 L-30,-42 L-4,-36 L24,-44 L52,-36 L48,-10 L54,12 L46,38 L18,42 L-8,36 L-34,44 L-52,36 L-46,10Z", SKColor.Parse("#D9BE88"));
            icon.Form("M-38,-20 C-28,-30 -12,-26 -12,-14 C-14,-4 -34,-4 -38,-20Z", SKColor.Parse("#7FA080"), 0.3f);
            icon.Form("M16,0 C26,-8 42,-2 38,12 C30,22 12,14 16,0Z", SKColor.Parse("#7FA080"), 0.3f);
            // The dashes lead down to the red cross, centred at (16,28), so move the two together.
            icon.Line("M-26,0 L-24,8 M-18,14 L-11,18 M-4,20 L4,18", 3.4f, Palette.Ink.Fade(0.7f));
            icon.Line("M10,22 L22,34 M22,22 L10,34", 5, Palette.Cinnabar);
            icon.Line("M8,-26 C16,-32 24,-20 32,-26", 2.6f, SKColor.Parse("#5F8A94"));
        }),
        (102671, icon => Open(icon, SKColor.Parse("#A5402A"), () =>
        {
            // The painted ground reaches x 40 on either side, while the rolls begin at 38 and so
            // hide its edges.
            icon.Side("M-40,-30 H40 V30 H-40Z", SKColor.Parse("#A9D0C8"));
            foreach (var (x, y, size) in new[] { (-24f, -4f, 1f), (14f, -10f, 1.25f), (-4f, 20f, 0.9f), (30f, 16f, 0.75f) })
            {
                // One island serves for all four. The largest, 1.25 at (14,-10), has its peak at y
                // -10 - 1.25 * 14 = -27.5, just inside the ground's upper edge of -30.
                icon.Put(x, y, size, 0, () =>
                {
                    icon.Side("M-14,6 C-8,2 8,2 14,6 C8,11 -8,11 -14,6Z", SKColor.Parse("#D9BE7A"));
                    icon.Side("M-11,6 L-3,-14 L2,-4 L6,-9 L11,6Z", SKColor.Parse("#1D6F8F"));
                    icon.Side("M-11,6 L-7,-3 L11,5Z", SKColor.Parse("#4FA07A"));
                });
            }

            icon.Spark(36, -26, 9);
        })),
    ];

    /// <summary>Held open between its two rollers.</summary>
    private static void Open(Icon icon, SKColor silk, Action writing)
    {
        icon.Form("M-46,-36 H46 V36 H-46Z", SKColor.Parse("#F4E9CC"), 0.4f);
        // Writing comes before the rollers, so whatever goes beyond x -38 or 38 disappears under
        // them.
        writing();
        foreach (var x in new[] { -47f, 47f })
        {
            // The rod runs from y -50 to 50 and the roll only to about 44, so the gold shows as
            // knobs at both ends.
            icon.Rod(FormattableString.Invariant($"M{x},-50 V50"), 5, Palette.Gold);
            using var roll = Icon.Shape($"M{x - 9},-42 Q{x},-46 {x + 9},-42 V42 Q{x},46 {x - 9},42Z");
            icon.Form(roll, silk, 0.9f);
        }
    }
}
