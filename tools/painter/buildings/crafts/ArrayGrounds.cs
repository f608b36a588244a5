namespace Cangming.Painter.Buildings;

/// <summary>No walls: a ring of light, and what stands around it.</summary>
public sealed class ArrayGrounds() : Family(3)
{
    private static readonly SKColor Light = SKColor.Parse("#5FD0C0");

    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (91, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#B9B48C"));
            plot.Ring(0, 0, 1, Light);
            plot.Banner(-0.95f, -0.95f, 1.2f, Palette.Azurite);
            plot.Stone(-1, 0.1f, 0.3f);
            plot.Banner(0.95f, -0.6f, 1.2f, Palette.Cinnabar);
            plot.Stone(0, 0, 0.42f);
            plot.Banner(-0.6f, 0.95f, 1.2f, Palette.LightMalachite);
            plot.Stone(1.05f, 0.5f, 0.28f);
            plot.Banner(0.95f, 0.95f, 1.2f, Palette.Gold);
        }),
        (92, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#B9B48C"));
            plot.Drum(0, 0, 0, 1.3f, 0.2f, SKColor.Parse("#A9B5A8"), 0, SKColor.Parse("#CBD2C2"));
            plot.Drum(0, 0, 0.2f, 0.95f, 0.18f, SKColor.Parse("#97A69C"), 0, SKColor.Parse("#D6DBCB"));
            plot.Ring(0, 0, 0.85f, Light, 0.38f);
            Stones(plot, 8, 1.1f, 0.2f, 0.75f, SKColor.Parse("#8DA6A4"), () => plot.Crystals(0, 0, 0.9f, Light, 3, 0.38f));
        }),
        (93, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#A9B0A0"));
            plot.Drum(0, 0, 0, 1.36f, 0.22f, SKColor.Parse("#5F7F8C"), 0, SKColor.Parse("#9FB8BA"));
            plot.Drum(0, 0, 0.22f, 1.05f, 0.2f, SKColor.Parse("#4F7284"), 0, SKColor.Parse("#AFC6C4"));
            plot.Drum(0, 0, 0.42f, 0.7f, 0.2f, SKColor.Parse("#3F6480"), 0, SKColor.Parse("#C4D8D2"));
            plot.Ring(0, 0, 1.2f, Palette.Gold, 0.22f, 12);
            plot.Beam(0, 0, 0.62f, 0.42f, 4, Light);
            Stones(plot, 8, 1.15f, 0.22f, 1.25f, SKColor.Parse("#54707C"), () => plot.Sphere(0, 0, 1.9f, 0.55f));
        }),
    ];

    /// <summary>Written stones in a ring; what stands in the middle is drawn between the far and the near ones.</summary>
    private static void Stones(Plot plot, int count, float radius, float z, float height, SKColor colour, Action middle)
    {
        var places = Enumerable.Range(0, count).Select(i => (i + 0.5f) * MathF.Tau / count)
            .Select(angle => (U: MathF.Cos(angle) * radius, V: MathF.Sin(angle) * radius)).OrderBy(place => place.U + place.V).ToList();
        foreach (var (u, v) in places.Where(place => place.U + place.V < 0))
            plot.Tablet(u, v, height, colour, z);
        middle();
        foreach (var (u, v) in places.Where(place => place.U + place.V >= 0))
            plot.Tablet(u, v, height, colour, z);
    }
}
