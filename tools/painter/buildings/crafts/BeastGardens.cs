namespace Cangming.Painter.Buildings;

/// <summary>Nests and ponds in which spirit beasts are hatched.</summary>
public sealed class BeastGardens() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (251, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#B9B47C"));
            plot.Fence(SKColor.Parse("#8A6238"), 0.3f, (-1.2f, 1.2f), (-1.2f, -1.2f), (1.2f, -1.2f));
            plot.Hall(-0.45f, -0.5f, 1.2f, 0.9f, 0, Style.Bamboo, 1, 0.5f);
            Nest(plot, 0.75f, -0.1f, 2, SKColor.Parse("#BFE0DA"));
            plot.Beast(-0.5f, 0.7f, 0.9f, SKColor.Parse("#C98A4A"));
            plot.Fence(SKColor.Parse("#8A6238"), 0.3f, (-1.2f, 1.2f), (0.3f, 1.2f));
            plot.Fence(SKColor.Parse("#8A6238"), 0.3f, (1.2f, -1.2f), (1.2f, 1.2f), (0.9f, 1.2f));
        }),
        (252, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#93AE6E"));
            plot.Crag(-0.75f, -0.75f, 1.5f, 1.9f);
            plot.Crag(0.85f, -0.85f, 1, 1.1f, [Rock.Green, Rock.Teal], 5);
            plot.Pool(0.25f, 0.3f, 0.62f, SKColor.Parse("#4FA8B0"));
            plot.Tower(-0.75f, 0.45f, 0.34f, 0, Style.Green, 1, 0.42f);
            plot.Beast(0.95f, 0.1f, 0.95f, SKColor.Parse("#6FA8C9"), false);
            Nest(plot, -0.2f, 1.1f, 3, Palette.Blossom);
            plot.Beast(0.75f, 0.95f, 0.8f, SKColor.Parse("#E5E0CC"));
        }),
        (253, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#8FB59A"));
            plot.Terrace(0, 0, 2.7f, 2.7f, 0.18f, SKColor.Parse("#C9D2C2"), 0);
            plot.Beam(0, 0, 0.24f, 0.7f, 3.6f, Palette.Gold);
            plot.Pool(0, 0, 0.98f, SKColor.Parse("#5FBFC4"), Palette.Gold, 0.24f);
            foreach (var (u, v) in new[] { (-1.15f, -1.15f), (1.15f, -1.15f), (-1.15f, 1.15f) })
                plot.Tower(u, v, 0.16f, 0.23f, Style.Jade, 1, 0.8f);
            plot.Cloud(0.05f, 0.2f, 0.35f, 2);
            plot.Beast(0, 0.05f, 2, SKColor.Parse("#E3C067"), true, SKColor.Parse("#D8573A"));
            plot.Tower(1.15f, 1.15f, 0.16f, 0.23f, Style.Jade, 1, 0.8f);
        }),
    ];

    private static void Nest(Plot plot, float u, float v, int eggs, SKColor shell)
    {
        plot.Drum(u, v, 0, 0.26f, 0.12f, SKColor.Parse("#B08A4A"), 0, SKColor.Parse("#7A5C30"));
        for (var i = 0; i < eggs; i++)
        {
            var place = plot.At(u + (i - (eggs - 1) / 2f) * 0.16f, v - (i - (eggs - 1) / 2f) * 0.16f, 0.24f);
            using var egg = Shapes.Blob(place, 10, 14, 0, 1, 10);
            plot.Canvas.DrawGlow(place, 22, 24, shell.Light(0.5f).Fade(0.6f));
            plot.Canvas.FillPlain(egg, shell.Light(0.6f), shell, shell.Dark(0.2f));
            plot.Outline(egg, 1.2f, shell);
        }
    }
}
