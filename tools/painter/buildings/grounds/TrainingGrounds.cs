/*
 * Paints five training grounds, 36001 to 36005, from fenced sand to a raised stage. Each scene is
 * a list of calls on one plot, laid from the ground up and mostly from back to front, since later
 * paint covers earlier paint. What stands on a platform must be given that platform's height:
 * 36004 takes it from Terrace, while 36005 and its helper Pillar have it written in as 0.66.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Sand, then stone, then a stage above the crowd.</summary>
public sealed class TrainingGrounds() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (36001, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#E0CC98"));
            // The three points follow the two far sides only, so the near sides stay open to view.
            // Being behind everything, the fence is drawn first.
            plot.Fence(SKColor.Parse("#9A7444"), 0.26f, (-1.15f, 0.6f), (-1.15f, -1.15f), (0.6f, -1.15f));
            plot.Dummy(-0.3f, -0.3f);
            plot.Stone(0.6f, -0.3f, 0.26f);
            plot.Stone(0.8f, 0, 0.2f);
            plot.Banner(-0.7f, 0.8f, 1.1f, Palette.Cinnabar);
            plot.Sword(0.5f, 0.7f, 0.55f);
        }),
        (36002, plot =>
        {
            plot.Yard(1.44f, SKColor.Parse("#E0CC98"));
            plot.Fence(SKColor.Parse("#9A7444"), 0.26f, (-1.2f, 1.2f), (-1.2f, -1.2f), (1.2f, -1.2f));
            plot.Stall(-0.75f, -0.85f, 0.75f, 0.45f, Palette.Azurite, 0.66f);
            foreach (var (u, v) in new[] { (0.35f, -0.7f), (0.85f, -0.2f), (-0.55f, 0.15f), (0.1f, 0.3f), (0.6f, 0.75f), (-0.7f, 0.85f) })
            {
                plot.Dummy(u, v);
            }

            plot.Banner(1.15f, 1.1f, 1.3f, Palette.Cinnabar);
        }),
        (36003, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#C9BFA2"));
            plot.Paving(0, 0, 2.6f, 2.6f, SKColor.Parse("#BFC2B4"));
            plot.Crag(-0.95f, -0.95f, 1, 1.5f, [Rock.Teal, Rock.Blue], 6);
            plot.GreatDrum(0.35f, -1, 1.2f);
            // Nine swords in three rows of three, so i = 5 stands at (0.8, 0.25). The sort by u +
            // v draws far swords first.
            foreach (var (u, v) in Enumerable.Range(0, 9).Select(i => (U: -0.3f + i % 3 * 0.55f, V: -0.35f + i / 3 * 0.6f)).OrderBy(place => place.U + place.V))
            {
                plot.Sword(u, v, 0.85f);
            }

            plot.Banner(-1.15f, 1.1f, 1.5f, Palette.Azurite);
            plot.Banner(1.15f, 1.1f, 1.5f, Palette.Azurite);
        }),
        (36004, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#C9BFA2"));
            plot.Pool(0, 0, 1.25f, SKColor.Parse("#5FA8B8"));
            // Laid over the pool, so water is left around it. Hall, ring and banners take its
            // height; the great drum stands beyond its edge, on the ground.
            var floor = plot.Terrace(0, 0, 1.9f, 1.9f, 0.36f, SKColor.Parse("#A9B5A8"), 0.6f);
            plot.Hall(0, -0.6f, 1.5f, 0.55f, floor, Style.Blue, 2, 0.5f);
            plot.Ring(0, 0.35f, 0.5f, Palette.Azurite, floor);
            plot.Banner(-0.85f, 0.85f, 1.6f, Palette.Azurite, floor);
            plot.Banner(0.85f, 0.85f, 1.6f, Palette.Azurite, floor);
            plot.GreatDrum(1.2f, -0.2f, 0.9f);
        }),
        (36005, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#C4BCA0"));
            plot.Halo(2.4f, Palette.Gold);
            plot.Shadow(0, 0, 2.6f, 2.6f);
            plot.Drum(0, 0, 0, 1.32f, 0.2f, SKColor.Parse("#A9A38C"), 0, SKColor.Parse("#CFC8B0"));
            // The heights add up: the drum ends at 0.2, this block at 0.6 and the slab above at
            // 0.66. Change one, and each 0.66 below must follow, the one in Pillar included.
            plot.Block(0, 0, 1.75f, 1.75f, 0.2f, 0.4f, SKColor.Parse("#8A4432"));
            plot.Block(0, 0, 1.82f, 1.82f, 0.6f, 0.06f, SKColor.Parse("#D9CBA6"));
            plot.Ring(0, 0, 0.78f, Palette.Gold, 0.66f);
            plot.Tower(-0.5f, -0.5f, 0.45f, 0.66f, Style.Gold, 4);
            // These two corners lie level with the middle, so they come before the sword. The near
            // pillar waits until after it, and the far corner is left to the tower.
            foreach (var (u, v) in new[] { (0.8f, -0.8f), (-0.8f, 0.8f) })
            {
                Pillar(plot, u, v);
            }

            plot.Sword(0.1f, 0.4f, 1.5f, Palette.Gold, 0.66f);
            Pillar(plot, 0.8f, 0.8f);
            plot.GreatDrum(-1.15f, 0.45f, 0.9f);
            plot.GreatDrum(0.6f, 1.2f, 0.9f);
        }),
    ];

    /// <summary>
    /// Works only on a stage 0.66 high. The shaft is 0.9 tall, so the flame sits at 1.56, right on
    /// its top.
    /// </summary>
    private static void Pillar(Plot plot, float u, float v)
    {
        plot.Block(u, v, 0.16f, 0.16f, 0.66f, 0.9f, SKColor.Parse("#5F7A84"));
        plot.Flame(u, v, 1.56f, 0.3f);
    }
}
