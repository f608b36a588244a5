/*
 * Paints five mines, each an action that layers rock, entrance and cart on the Plot it receives.
 * The yard comes first, the rock next and the entrance over it, because the canvas keeps no depth
 * and only the order of calls decides what is hidden. Cart is shared by all five and takes the
 * colour of its load, which ties the cart to the rest of the picture.
 */
namespace Cangming.Painter.Buildings;

/// <summary>A mouth in the rock that goes deeper, and shines more, with each step.</summary>
public sealed class Mines() : Family(3)
{
    /// <summary>
    /// Crystals, the glow of one cave mouth and the cart loads of the middle mines share this
    /// colour, so that they read as the same mineral.
    /// </summary>
    private static readonly SKColor Ore = SKColor.Parse("#5FB8C9");

    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (10001, plot =>
        {
            plot.Yard(1.36f, SKColor.Parse("#B9A583"));
            plot.Stone(-0.7f, -0.7f, 0.8f);
            plot.Stone(0.3f, -0.9f, 0.5f);
            plot.Drum(-0.05f, -0.05f, 0, 0.6f, 0.04f, SKColor.Parse("#8A7454"), 0, SKColor.Parse("#4A3C30"));
            // A pole that leans out of the pit, painted over it. From the plot's middle its foot
            // is at (-12.8, 0) pixels and its head at (-3.2, -67.6), so it looks almost upright.
            plot.Rod((-0.1f, 0.1f, 0), (-0.35f, -0.3f, 0.6f), 5, SKColor.Parse("#8A6238"));
            plot.Stone(-0.9f, 0.5f, 0.3f);
            Cart(plot, 0.35f, 0.9f, SKColor.Parse("#8FA29E"));
        }),
        (10002, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#B9A583"));
            plot.Crag(-0.3f, -0.5f, 1.7f, 1.3f, [Rock.Teal, Rock.Green], 6);
            plot.CaveMouth(0.15f, 0.15f, 0.62f, SKColor.Parse("#8A6238"));
            plot.Lantern(0.62f, 0.1f, 0.55f);
            Cart(plot, 0.35f, 0.9f, SKColor.Parse("#8FA29E"));
            plot.Stone(-0.8f, 0.85f, 0.3f);
            plot.Stone(1, 0.45f, 0.22f);
        }),
        (10003, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#B08E72"));
            plot.Crag(-0.35f, -0.45f, 2.1f, 2.1f, [Rock.Red, Rock.Red, Rock.Teal], 9);
            // These crystals stand behind the entrance (u + v is -0.55 against 0.45) and go before
            // it; the second group, at 1.1, follows it.
            plot.Crystals(-1, 0.45f, 0.5f, Ore);
            plot.CaveMouth(0.15f, 0.3f, 0.8f, SKColor.Parse("#6E4B2B"), SKColor.Parse("#E8793A"));
            plot.Crystals(1.05f, 0.05f, 0.6f, Ore);
            Cart(plot, 0.2f, 1.05f, Ore);
            plot.Lantern(0.85f, 0.7f);
        }),
        (10004, plot =>
        {
            plot.Yard(1.44f, SKColor.Parse("#A9B9BA"));
            plot.Crag(-0.4f, -0.4f, 2.3f, 2.6f, [Rock.Ice, Rock.Blue], 10);
            plot.Crystals(-1.05f, 0.4f, 0.9f, Ore);
            plot.Crystals(1, -0.3f, 1, Ore);
            plot.CaveMouth(0.15f, 0.35f, 0.9f, SKColor.Parse("#6F8A94"), Ore);
            // The gate stands in front of the cave mouth, u + v being 1 against 0.5, so it is
            // painted over the mouth and frames it.
            plot.Gate(0.35f, 0.65f, 0.95f, 1, Style.Blue);
            Cart(plot, -0.4f, 1.1f, Ore);
        }),
        (10005, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#9C8E80"));
            plot.Halo(2.2f, Palette.Gold);
            plot.Crag(-0.4f, -0.4f, 2.6f, 3.6f, [Rock.Blue, Rock.Golden, Rock.Teal], 11);
            plot.Crystals(-1.1f, 0.35f, 1, SKColor.Parse("#8F7FD0"));
            plot.Tower(0.95f, -0.65f, 0.34f, 0, Style.Gold, 3);
            plot.CaveMouth(0.2f, 0.4f, 1.05f, Palette.DeepGold, Palette.Gold);
            plot.Gate(0.42f, 0.75f, 1.1f, 1.15f, Style.Gold);
            Cart(plot, -0.55f, 1.1f, Palette.Gold);
            plot.Crystals(1.15f, 0.6f, 0.5f, SKColor.Parse("#E8793A"));
        }),
    ];

    /// <summary>
    /// Paints a loaded cart with its middle at u, v on the ground. The rails go first so that the
    /// body, which starts 0.07 above them, hides the stretch beneath it. They run from u - 0.6 to u
    /// + 0.5, so leave that much room.
    /// </summary>
    private static void Cart(Plot plot, float u, float v, SKColor ore)
    {
        plot.Rod((u - 0.6f, v + 0.1f, 0), (u + 0.5f, v + 0.1f, 0), 2.4f, SKColor.Parse("#5F4328"));
        plot.Rod((u - 0.6f, v - 0.1f, 0), (u + 0.5f, v - 0.1f, 0), 2.4f, SKColor.Parse("#5F4328"));
        plot.Block(u, v, 0.4f, 0.26f, 0.07f, 0.2f, SKColor.Parse("#7A5C38"));
        // The body's top is at 0.07 + 0.2 = 0.27, and that is where the lumps lie. Their u offsets
        // run -0.13, -0.04, 0.05, 0.14 and v swings between 0 and 0.05, which keeps their places
        // within the lid's 0.4 by 0.26.
        for (var i = 0; i < 4; i++)
        {
            plot.Stone(u - 0.13f + i * 0.09f, v + (i % 2) * 0.05f, 0.13f, new Rock(Palette.Ink, ore.Light(0.4f), ore), 0.27f);
        }
    }
}
