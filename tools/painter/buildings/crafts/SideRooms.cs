namespace Cangming.Painter.Buildings;

/// <summary>Small places whose master helps a craft: herbs, bellows, water, ink and stars.</summary>
public sealed class SideRooms() : Family(2)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (11, plot =>
        {
            plot.Yard(0.95f, SKColor.Parse("#CDBB8C"));
            plot.Shadow(-0.3f, -0.35f, 0.95f, 0.8f);
            plot.Hall(-0.3f, -0.35f, 0.95f, 0.8f, 0, Style.Hut, 1, 0.46f);
            plot.DryingRack(0.55f, 0.1f, 0.6f, SKColor.Parse("#6F9A4E"));
            plot.DryingRack(0.05f, 0.62f, 0.7f, SKColor.Parse("#B5503A"), 2);
            plot.Jar(-0.7f, 0.55f, 0.26f, SKColor.Parse("#4F7A72"));
        }),
        (21, plot =>
        {
            plot.Yard(0.95f, SKColor.Parse("#A9967C"));
            plot.Furnace(-0.25f, -0.4f, 0.56f, SKColor.Parse("#8C5B45"), null, 1.3f);
            plot.Block(0.45f, -0.3f, 0.5f, 0.34f, 0.08f, 0.3f, SKColor.Parse("#9A6B42"));
            plot.Rod((0.72f, -0.3f, 0.25f), (0.98f, -0.3f, 0.34f), 5, SKColor.Parse("#5F4328"));
            plot.Pool(0.35f, 0.5f, 0.28f, SKColor.Parse("#4FB3C9"));
            plot.Smoke(0.35f, 0.5f, 0, 0.9f);
            plot.Anvil(-0.4f, 0.5f, 0.9f);
        }),
        (31, plot =>
        {
            plot.Yard(0.95f, SKColor.Parse("#A5B37A"));
            Channel(plot, -0.95f, 0.95f, 0.3f);
            plot.Hall(-0.35f, -0.45f, 0.8f, 0.6f, 0, Style.Wood, 1, 0.42f);
            plot.WaterWheel(0.35f, 0.22f, 0.5f);
            plot.Bush(-0.75f, 0.65f, 0.16f);
            plot.Stone(0.6f, 0.72f, 0.2f);
        }),
        (41, plot =>
        {
            plot.Yard(0.95f, SKColor.Parse("#CDBB8C"));
            plot.Shadow(-0.2f, -0.4f, 1.1f, 0.75f);
            plot.Hall(-0.2f, -0.4f, 1.1f, 0.75f, 0, Style.Grey, 1, 0.46f);
            plot.Block(0.3f, 0.5f, 0.44f, 0.34f, 0, 0.16f, SKColor.Parse("#4A4F55"));
            using (var ink = plot.Disc(0.3f, 0.5f, 0.17f, 0.12f))
                plot.Canvas.FillPlain(ink, SKColor.Parse("#1A1C22"));
            plot.Rod((0.36f, 0.48f, 0.18f), (0.42f, 0.42f, 0.5f), 6, SKColor.Parse("#2B2016"));
            for (var sheet = 0; sheet < 3; sheet++)
                plot.Block(-0.55f, 0.55f, 0.42f, 0.34f, 0.02f + sheet * 0.05f, 0.04f, Palette.Parchment);
            plot.Bamboo(0.8f, -0.1f, 0.8f);
        }),
        (161, plot =>
        {
            plot.Yard(0.95f, SKColor.Parse("#A9B48E"));
            plot.Shadow(0, 0, 1.3f, 1.3f);
            plot.Drum(0, 0, 0, 0.72f, 0.3f, SKColor.Parse("#8FA29E"), 0, SKColor.Parse("#C6D0C2"));
            plot.Ring(0, 0, 0.6f, Palette.Azurite, 0.3f, 8);
            plot.Drum(0, 0, 0.3f, 0.16f, 0.24f, SKColor.Parse("#6F8A8C"));
            plot.Sphere(0, 0, 1, 0.42f);
            plot.Pine(-0.85f, 0.35f, 0.8f);
        }),
    ];

    /// <summary>Water between stones, along the u axis.</summary>
    private static void Channel(Plot plot, float from, float to, float v)
    {
        using var bank = plot.Face((from, v - 0.16f, 0), (to, v - 0.16f, 0), (to, v + 0.16f, 0), (from, v + 0.16f, 0));
        using var water = plot.Face((from, v - 0.1f, 0), (to, v - 0.1f, 0), (to, v + 0.1f, 0), (from, v + 0.1f, 0));
        plot.Canvas.FillMineral(bank, SKColor.Parse("#B9BFA9"), SKColor.Parse("#8F9A86"));
        plot.Outline(bank, 1.4f, SKColor.Parse("#8F9A86"));
        plot.Canvas.FillPlain(water, SKColor.Parse("#4F9AA0"), SKColor.Parse("#8FD0C4"));
        for (var u = from + 0.15f; u < to - 0.1f; u += 0.27f)
            plot.Rod((u, v, 0), (u + 0.14f, v, 0), 2, Palette.Foam);
    }
}
