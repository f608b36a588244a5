/*
 * Draws five gardens for hatching beasts, on Family's three-cell canvas. The first three lie on
 * bare ground and use Nest for a bowl of glowing eggs; the last two build on a terrace and set one
 * beast over a pool instead. Order matters within a routine: halls and pools come before the
 * beasts beside them, and the near fences close the first two scenes.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Nests and ponds in which spirit beasts are hatched.</summary>
public sealed class BeastGardens() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (25001, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#B9B47C"));
            // The two far sides of the fence, through the corner at (-1.2, -1.2); the near sides
            // wait until the hall, nest and beast are painted.
            plot.Fence(SKColor.Parse("#8A6238"), 0.3f, (-1.2f, 1.2f), (-1.2f, -1.2f), (1.2f, -1.2f));
            plot.Hall(-0.45f, -0.5f, 1.2f, 0.9f, 0, Style.Bamboo, 1, 0.5f);
            Nest(plot, 0.75f, -0.1f, 2, SKColor.Parse("#BFE0DA"));
            plot.Beast(-0.5f, 0.7f, 0.9f, SKColor.Parse("#C98A4A"));
            plot.Fence(SKColor.Parse("#8A6238"), 0.3f, (-1.2f, 1.2f), (0.3f, 1.2f));
            // Stops at u = 0.9 while the piece before ended at 0.3, which leaves an opening of 0.6
            // in the near side.
            plot.Fence(SKColor.Parse("#8A6238"), 0.3f, (1.2f, -1.2f), (1.2f, 1.2f), (0.9f, 1.2f));
        }),
        (25002, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#A9B478"));
            plot.Fence(Palette.Cinnabar, 0.34f, (-1.25f, 1.25f), (-1.25f, -1.25f), (1.25f, -1.25f));
            plot.LeafTree(0.85f, -0.9f, 1.5f);
            plot.Hall(-0.5f, -0.55f, 1.2f, 0.9f, 0, Style.Green, 2, 0.44f);
            Nest(plot, 0.85f, 0.05f, 3, SKColor.Parse("#BFE0DA"));
            plot.Beast(-0.65f, 0.7f, 0.95f, SKColor.Parse("#C98A4A"));
            plot.Beast(0.4f, 0.75f, 0.9f, SKColor.Parse("#E5E0CC"), false);
            plot.Fence(Palette.Cinnabar, 0.34f, (-1.25f, 1.25f), (1.25f, 1.25f), (1.25f, -1.25f));
        }),
        (25003, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#93AE6E"));
            plot.Crag(-0.7f, -0.7f, 1.9f, 2.3f);
            plot.Crag(0.8f, -0.8f, 1.3f, 1.6f, [Rock.Green, Rock.Teal], 5);
            plot.Pool(0.25f, 0.3f, 0.62f, SKColor.Parse("#4FA8B0"));
            plot.Tower(-0.75f, 0.5f, 0.36f, 0, Style.Green, 2, 0.42f);
            plot.Beast(0.95f, 0.1f, 0.95f, SKColor.Parse("#6FA8C9"), false);
            Nest(plot, -0.1f, 1.1f, 3, Palette.Blossom);
            plot.Beast(0.75f, 0.95f, 0.8f, SKColor.Parse("#E5E0CC"));
        }),
        (25004, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#8FB59A"));
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.16f, SKColor.Parse("#B5C0B5"), 0);
            plot.Tower(-0.75f, -0.75f, 0.52f, floor, Style.Jade, 4, 0.44f);
            // The null stands where level five passes gold; the argument after it lifts the pool
            // to the terrace.
            plot.Pool(0.3f, 0.3f, 0.82f, SKColor.Parse("#5FBFC4"), null, floor);
            plot.Crystals(1.1f, -0.8f, 0.9f, Palette.Blossom, 3, floor);
            plot.Crystals(-0.8f, 1.1f, 0.9f, Palette.Blossom, 3, floor);
            plot.Cloud(0.3f, 0.45f, 0.25f, 1.5f);
            plot.Beast(0.2f, 0.2f, 1.5f, SKColor.Parse("#DCE9F0"), true, Palette.Gold);
        }),
        (25005, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#8FB59A"));
            plot.Halo(2, Palette.Gold);
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.22f, SKColor.Parse("#C9D2C2"), 0);
            plot.Tower(-0.85f, -0.85f, 0.5f, floor, Style.Gold, 5, 0.44f, 0.86f);
            plot.Pool(0.15f, 0.15f, 0.98f, SKColor.Parse("#5FBFC4"), Palette.Gold, floor);
            plot.Tower(1, -1, 0.27f, floor, Style.Jade, 3);
            plot.Tower(-1, 1, 0.27f, floor, Style.Jade, 3);
            plot.Beam(0.15f, 0.15f, floor, 0.6f, 3, Palette.Gold);
            plot.Cloud(0.3f, 0.45f, 0.3f, 2.2f);
            plot.Beast(0.15f, 0.2f, 2.3f, SKColor.Parse("#E3C067"), true, SKColor.Parse("#D8573A"));
        }),
    ];

    /// <summary>
    /// Works at ground level only, since the bowl's base is fixed at 0 and the eggs at 0.24. Zero
    /// eggs leave an empty bowl.
    /// </summary>
    private static void Nest(Plot plot, float u, float v, int eggs, SKColor shell)
    {
        plot.Drum(u, v, 0, 0.26f, 0.12f, SKColor.Parse("#B08A4A"), 0, SKColor.Parse("#7A5C30"));
        for (var i = 0; i < eggs; i++)
        {
            // Adds to u what it takes from v, so the eggs share one u + v and sit in a row across
            // the view, centred on the nest. Three eggs are shifted by -0.16, 0 and 0.16, two by
            // -0.08 and 0.08.
            var place = plot.At(u + (i - (eggs - 1) / 2f) * 0.16f, v - (i - (eggs - 1) / 2f) * 0.16f, 0.24f);
            using var egg = Shapes.Blob(place, 10, 14, 0, 1, 10);
            // Glow first, so the shell is painted over its middle.
            plot.Canvas.DrawGlow(place, 22, 24, shell.Light(0.5f).Fade(0.6f));
            plot.Canvas.FillPlain(egg, shell.Light(0.6f), shell, shell.Dark(0.2f));
            plot.Outline(egg, 1.2f, shell);
        }
    }
}
