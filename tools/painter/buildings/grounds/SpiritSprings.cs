namespace Cangming.Painter.Buildings;

/// <summary>Where the island breathes: a cleft, a pool, a fall with a pillar of light. And wells that feed the fields.</summary>
public sealed class SpiritSprings() : Family(3)
{
    private static readonly SKColor Breath = SKColor.Parse("#6FD8C8");

    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (181, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#A5B98A"));
            plot.Crag(-0.5f, -0.55f, 1.1f, 0.95f, [Rock.Teal, Rock.Green], 5);
            plot.Pool(0.1f, 0.1f, 0.42f, Breath);
            plot.Smoke(0.1f, 0.1f, 0, 1.5f, SKColor.Parse("#D6FFF4"));
            plot.Stone(0.7f, -0.2f, 0.36f);
            plot.Stone(-0.45f, 0.65f, 0.32f);
            plot.Bush(0.75f, 0.75f, 0.18f);
        }),
        (182, plot =>
        {
            plot.Yard(1.44f, SKColor.Parse("#A0BA92"));
            plot.Crag(-0.85f, -0.75f, 1.2f, 1.5f);
            plot.Crag(0.75f, -0.9f, 0.9f, 1.1f, [Rock.Teal, Rock.Blue], 5);
            plot.Pool(0, 0, 0.85f, Breath, SKColor.Parse("#BFCDB8"));
            plot.Crystals(0, -0.05f, 1.15f, Breath, 5);
            plot.Smoke(0.2f, 0.2f, 0.1f, 1.3f, SKColor.Parse("#D6FFF4"));
            plot.Stone(-0.95f, 0.6f, 0.34f);
            plot.Stone(0.95f, 0.65f, 0.3f);
            plot.Pine(-1.05f, 0.35f, 0.9f);
        }),
        (183, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#8FB59A"));
            plot.Crag(-0.75f, -0.6f, 2, 3.1f, null, 11);
            plot.Crag(0.75f, -0.85f, 1.4f, 2.2f, [Rock.Teal, Rock.Blue, Rock.Green], 8);
            var lip = plot.At(-0.1f, -0.45f, 2);
            var pool = plot.At(0.1f, 0.1f);
            using (var fall = Shapes.Straight(true, new(lip.X - 9, lip.Y), new(lip.X + 11, lip.Y), new(pool.X + 24, pool.Y), new(pool.X - 22, pool.Y)))
                plot.Canvas.FillPlain(fall, SKColor.Parse("#C9F4EA"), Palette.Snow, SKColor.Parse("#DDF8F0"));
            plot.Pool(0.25f, 0.25f, 0.92f, Breath, Palette.Gold);
            plot.Beam(0.25f, 0.25f, 0, 0.34f, 4.4f, Breath);
            plot.Ring(0.25f, 0.25f, 0.62f, Breath);
            plot.Crystals(-0.95f, 0.75f, 0.8f, Breath, 3);
            plot.Crystals(1.15f, -0.15f, 0.8f, Breath, 3);
            plot.Cloud(0.6f, 0.75f, 0.1f, 1.5f);
            plot.Cloud(-0.7f, 0, 1.9f, 1.5f);
        }),
        (151, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#A9BC84"));
            plot.Crag(-0.8f, -0.8f, 1, 0.9f, [Rock.Green, Rock.Teal], 4);
            plot.Shadow(0, 0, 1.1f, 1.1f);
            plot.Drum(0, 0, 0, 0.44f, 0.32f, SKColor.Parse("#A9B5A8"), 0, SKColor.Parse("#3F8FA8"));
            plot.Ripples(0, 0, 0.32f, 0.36f);
            foreach (var side in new[] { -1, 1 })
                plot.Rod((side * 0.46f, -side * 0.46f, 0), (side * 0.46f, -side * 0.46f, 1.05f), 7, Palette.Cinnabar);
            plot.Rod((-0.46f, 0.46f, 0.86f), (0.46f, -0.46f, 0.86f), 6, SKColor.Parse("#8A6238"));
            plot.Rod((0, 0, 0.86f), (0, 0, 0.44f), 2, SKColor.Parse("#D8BE8E"));
            plot.Roof(0, 0, 0.62f, 0.62f, 1.02f, 0.5f, Style.Blue.Tiles, RoofForm.Point);
            plot.Drum(0.75f, 0.5f, 0, 0.12f, 0.2f, SKColor.Parse("#8A6238"), 0, SKColor.Parse("#7FD0C8"));
            foreach (var v in new[] { 0.75f, 1f })
            {
                using var ditch = plot.Face((-1.1f, v, 0), (0.5f, v, 0), (0.5f, v + 0.1f, 0), (-1.1f, v + 0.1f, 0));
                plot.Canvas.FillPlain(ditch, SKColor.Parse("#5FA8A8"));
                plot.Outline(ditch, 1.2f, Palette.Earth);
            }

            plot.Bush(1, -0.3f, 0.2f);
        }),
    ];
}
