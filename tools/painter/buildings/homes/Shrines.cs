namespace Cangming.Painter.Buildings;

/// <summary>For the dead, for good deeds, and for those who come back.</summary>
public sealed class Shrines() : Family(3)
{
    private static readonly SKColor Incense = SKColor.Parse("#E9E2D0");

    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (341, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#BDB48E"));
            var floor = plot.Terrace(-0.1f, -0.3f, 2, 1.6f, 0.14f);
            plot.Hall(-0.1f, -0.4f, 1.5f, 1, floor, Style.Grey with { Post = Palette.Cinnabar });
            for (var i = 0; i < 3; i++)
                plot.Tablet(-0.5f + i * 0.4f, 0.75f, 0.4f + (i == 1 ? 0.14f : 0), SKColor.Parse("#8A4432"));
            plot.Drum(0.1f, 1.12f, 0, 0.12f, 0.2f, Palette.DeepGold);
            plot.Smoke(0.1f, 1.12f, 0.2f, 1, Incense);
        }),
        (342, plot =>
        {
            plot.Yard(1.44f, SKColor.Parse("#C4BCA0"));
            plot.Paving(0, 0.6f, 1.2f, 1.5f, SKColor.Parse("#C9C2AC"));
            var floor = plot.Terrace(0, -0.45f, 2.6f, 1.6f, 0.26f, null, 0.6f);
            plot.Hall(0, -0.5f, 2.1f, 1.1f, floor, Style.Grey with { Tiles = SKColor.Parse("#4A5560"), Post = Palette.Cinnabar }, 2, 0.56f, 0.82f);
            plot.Pine(-1.15f, 0.75f, 1.3f);
            plot.Pine(1.15f, 0.65f, 1.3f);
            plot.Smoke(0.1f, 0.95f, 0.5f, 1.5f, Incense);
            plot.Cauldron(0.1f, 0.95f, 0, 0.5f, SKColor.Parse("#E8A04F"));
        }),
        (343, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#9FAE94"));
            plot.Canvas.DrawGlow(plot.At(0, 0, 0.8f), 210, 150, SKColor.Parse("#BFF0DC").Fade(0.6f));
            foreach (var (u, v) in Enumerable.Range(0, 16).Select(i => (U: (i % 4 - 1.5f) * 0.68f, V: (i / 4 - 1.5f) * 0.68f)).OrderBy(place => place.U + place.V))
            {
                var middle = MathF.Abs(u) + MathF.Abs(v);
                plot.Tablet(u, v, middle < 0.7f ? 2.1f : 1.5f - middle * 0.3f, middle < 0.7f ? SKColor.Parse("#5F8A84") : SKColor.Parse("#7F9A94"));
            }

            plot.Cloud(0.9f, 1, 0, 1.4f);
            plot.Cloud(-1.05f, 0.7f, 0, 1.4f);
        }),
        (211, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#D3C392"));
            plot.Shadow(-0.1f, -0.35f, 1.6f, 1.3f);
            plot.Hall(-0.1f, -0.35f, 1.6f, 1.3f, 0, Style.Gold with { Tiles = SKColor.Parse("#A9783A") });
            plot.Block(0.25f, 0.9f, 0.42f, 0.32f, 0, 0.3f, SKColor.Parse("#8A4432"));
            plot.Rod((0.13f, 0.9f, 0.31f), (0.37f, 0.9f, 0.31f), 4, Palette.Ink);
            plot.Lantern(-0.9f, 0.75f);
            plot.Lantern(1.05f, 0.55f);
        }),
        (212, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#D9CCA4"));
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.3f, SKColor.Parse("#E0D6BC"), 0.8f);
            plot.Hall(-0.05f, -0.15f, 2, 1.7f, floor, Style.Gold, 2, 0.6f, 0.72f);
            var mirror = plot.At(0, 0.95f, 1.05f);
            plot.Canvas.DrawGlow(mirror, 80, 80, SKColor.Parse("#FFF3C8"));
            using var glass = Shapes.Blob(mirror, 24, 27, 0, 1);
            plot.Canvas.FillPlain(glass, Palette.Snow, SKColor.Parse("#A9D3D6"));
            plot.Canvas.DrawGold(glass, 5);
            plot.Cloud(-0.95f, 0.95f, 0.15f, 1.5f);
            plot.Cloud(1.1f, 0.85f, 0.1f, 1.5f);
        }),
        (241, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#9A9E96"));
            plot.Ring(0, 0, 1.1f, Palette.Plum, 0, 12);
            foreach (var (u, v) in new[] { (-0.95f, -0.95f), (0.95f, -0.95f), (-0.95f, 0.95f) })
                plot.Banner(u, v, 2.1f, SKColor.Parse("#E9E6DC"));
            plot.Drum(0, 0, 0, 0.46f, 0.34f, SKColor.Parse("#6F7A86"), 0, SKColor.Parse("#7F6FC4"));
            plot.Ripples(0, 0, 0.34f, 0.36f);
            plot.Beam(0, 0, 0.34f, 0.24f, 3, SKColor.Parse("#A99AE0"));
            plot.Banner(0.95f, 0.95f, 2.1f, SKColor.Parse("#E9E6DC"));
            foreach (var (u, v, z) in new[] { (-0.4f, 0.3f, 1.1f), (0.45f, 0.1f, 1.6f), (0, 0.4f, 2.2f) })
                plot.Flame(u, v, z, 0.16f, SKColor.Parse("#6FB8E0"));
        }),
    ];
}
