/*
 * Paints the garden presents, one number and one action each, and hands them to the base class
 * Family through Items. Each action builds its picture from back to front, so a fruit hides the
 * roots of its stem and leaves, while the jar's leaves come after its lid and spring from the top.
 */
namespace Cangming.Painter.Items;

/// <summary>Presents from the gardens.</summary>
public sealed class Fruits : Family
{
    private static readonly SKColor Green = SKColor.Parse("#4F9A5A");

    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (100811, icon =>
        {
            icon.Form("M-40,-20 H40 V44 C20,52 -20,52 -40,44Z", SKColor.Parse("#7FA88C"), 0.8f);
            icon.Form("M-44,-34 H44 V-18 H-44Z", SKColor.Parse("#A9713C"));
            icon.Ball(0, 14, 24, SKColor.Parse("#EFE3C4"), 0);
            icon.Sign(Signs.Leaf, 0, 14, 14, Green.Dark(0.2f), 2.8f);
            icon.Leaf(0, -34, -34, -52, 0.1f, 14, Green);
            icon.Leaf(0, -34, 34, -52, -0.1f, 14, Green);
            icon.Leaf(0, -32, 0, -58, 0, 13, Green.Light(0.15f));
        }),
        (100821, icon =>
        {
            icon.Leaf(0, -26, 40, -46, -0.15f, 20, Green);
            icon.Leaf(0, -26, -30, -50, 0.15f, 17, Green);
            icon.Ball(0, 12, 44, 38, SKColor.Parse("#F0963C"));
            icon.Sign(Signs.Snow, 4, 14, 17, SKColor.Parse("#FFF6E0"), 2.4f);
        }),
        (100831, icon =>
        {
            // Both strands start inside the fruits and meet at (16, -52). The fruits follow and
            // cover the lower ends: the left one has its top at 26 - 28 = -2, above the start at y
            // = 12.
            icon.Stem("M-20,12 C-16,-20 0,-40 16,-52 M24,8 C24,-16 20,-36 16,-52", 4, SKColor.Parse("#6F8A3C"));
            icon.Leaf(16, -50, 54, -36, 0.15f, 22, Green);
            icon.Ball(-22, 26, 28, SKColor.Parse("#D8342C"), 1);
            icon.Ball(28, 20, 25, SKColor.Parse("#D8342C"), 1);
        }),
        (100841, icon =>
        {
            icon.Leaf(-4, -14, -46, -34, 0.15f, 22, Green);
            icon.Leaf(4, -14, 44, -38, -0.15f, 22, Green);
            // The outline dips to (0, -12), and the crease drawn later starts from that same
            // point, so the two must move together.
            icon.Form("M0,-12 C12,-24 54,-20 56,12 C56,38 26,46 0,44 C-26,46 -56,38 -56,12 C-54,-20 -12,-24 0,-12Z", SKColor.Parse("#F2A08A"), 0.9f);
            icon.Glow(-20, 6, 30, SKColor.Parse("#FFE9B8").Fade(0.8f));
            icon.Line("M0,-12 C5,-2 5,4 0,12", 3, SKColor.Parse("#A5503C"));
            icon.Sign(Signs.Cloud, 8, 24, 15, SKColor.Parse("#FFF6E4"), 2.6f);
        }),
    ];
}
