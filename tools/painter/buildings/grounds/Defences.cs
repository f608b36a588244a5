namespace Cangming.Painter.Buildings;

/// <summary>A lookout, then pillars that hold curtains of light against the sea.</summary>
public sealed class Defences() : Family(2)
{
    private static readonly SKColor Tide = SKColor.Parse("#4FA8D0");

    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (351, plot =>
        {
            plot.Yard(0.95f, SKColor.Parse("#BDB48E"));
            plot.Stone(-0.6f, -0.1f, 0.5f);
            plot.Stone(0.6f, -0.35f, 0.44f);
            foreach (var (u, v) in new[] { (-0.34f, -0.34f), (0.34f, -0.34f), (-0.34f, 0.34f), (0.34f, 0.34f) })
                plot.Rod((u * 1.3f, v * 1.3f, 0), (u, v, 1.5f), 7, SKColor.Parse("#7A5C38"));
            foreach (var z in new[] { 0.4f, 0.9f })
            {
                plot.Rod((-0.42f, 0.42f, z), (0.38f, 0.38f, z + 0.4f), 4, SKColor.Parse("#8A6238"));
                plot.Rod((0.42f, 0.42f, z), (0.38f, -0.38f, z + 0.4f), 4, SKColor.Parse("#7A5430"));
            }

            plot.Block(0, 0, 0.95f, 0.95f, 1.45f, 0.08f, SKColor.Parse("#9A7444"));
            plot.Hall(0, 0, 0.6f, 0.6f, 1.53f, Style.Wood with { Roof = RoofForm.Point }, 1, 0.4f);
            plot.Banner(0.44f, 0.44f, 1, Palette.Cinnabar, 1.5f);
            plot.Stone(0.1f, 0.75f, 0.36f);
        }),
        (352, plot =>
        {
            plot.Yard(0.96f, SKColor.Parse("#A9B4A0"));
            plot.Ring(0, 0, 0.82f, Tide);
            Curtains(plot, 0.66f, 1.5f, () => plot.Crystals(0, 0, 0.8f, Tide, 3));
        }),
        (353, plot =>
        {
            plot.Yard(0.97f, SKColor.Parse("#93A8A8"));
            plot.Drum(0, 0, 0, 0.92f, 0.24f, SKColor.Parse("#54707C"), 0, SKColor.Parse("#A9C4C4"));
            plot.Ring(0, 0, 0.84f, Tide, 0.24f, 12);
            Curtains(plot, 0.62f, 2.3f, () =>
            {
                plot.Tower(0, 0, 0.3f, 0.24f, Style.Blue with { Post = Palette.DeepGold }, 4, 0.44f, 0.86f);
                plot.Beam(0, 0, 2.7f, 0.1f, 2, Tide);
            });
        }),
    ];

    /// <summary>Four pillars with light hung between them; what they guard is drawn behind the near curtains.</summary>
    private static void Curtains(Plot plot, float reach, float height, Action guarded)
    {
        (float U, float V)[] corners = [(-reach, reach), (-reach, -reach), (reach, -reach), (reach, reach)];
        void Pillar(int i)
        {
            plot.Block(corners[i].U, corners[i].V, 0.18f, 0.18f, 0, height, SKColor.Parse("#6F8A94"));
            plot.Crystals(corners[i].U, corners[i].V, 0.3f, Tide, 1, height);
        }

        void Curtain(int from, int to)
        {
            var (a, b) = (corners[from], corners[to]);
            using var light = plot.Face((a.U, a.V, 0.1f), (b.U, b.V, 0.1f), (b.U, b.V, height * 0.95f), (a.U, a.V, height * 0.95f));
            plot.Canvas.FillWash(light, Tide.Light(0.6f).Fade(0.5f), Tide.Light(0.2f).Fade(0.28f), Tide.Light(0.5f).Fade(0.55f));
        }

        Curtain(0, 1);
        Curtain(1, 2);
        Pillar(1);
        guarded();
        Pillar(0);
        Pillar(2);
        Curtain(0, 3);
        Curtain(3, 2);
        Pillar(3);
    }
}
