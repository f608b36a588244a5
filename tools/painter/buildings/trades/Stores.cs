namespace Cangming.Painter.Buildings;

/// <summary>From a thatched shed to a tower that holds more than it should.</summary>
public sealed class Stores() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (111, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#CDBB8C"));
            plot.Shadow(-0.2f, -0.3f, 1.9f, 1.3f);
            plot.Hall(-0.2f, -0.3f, 1.9f, 1.2f, 0, Style.Hut, 1, 0.5f);
            plot.Crate(-0.75f, 0.85f, 0.34f);
            plot.Crate(-0.35f, 0.95f, 0.34f);
            plot.Crate(-0.55f, 0.9f, 0.3f, 0.24f);
            Sacks(plot, 0.6f, 0.85f);
        }),
        (112, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#B9B29A"));
            var floor = plot.Terrace(-0.1f, -0.25f, 2.4f, 1.9f, 0.18f, SKColor.Parse("#A9AFA6"), 0.7f);
            plot.Hall(-0.1f, -0.3f, 2, 1.5f, floor, Style.Grey with { Wall = SKColor.Parse("#8FA0A0") }, 2, 0.62f, 0.8f);
            plot.Crate(-1, 1.1f, 0.34f);
            plot.Crate(0.75f, 1.05f, 0.34f);
            Sacks(plot, 1.15f, 1);
        }),
        (113, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#B9B29A"));
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.28f, SKColor.Parse("#BDB7C2"));
            plot.Hall(0, -0.1f, 1.8f, 1.8f, floor, Style.Gold with { Post = Palette.Jade, Roof = RoofForm.Point }, 4, 0.5f, 0.78f);
            plot.Lantern(-1.1f, 1.1f, 0.9f);
            plot.Lantern(1.15f, 1, 0.9f);
            plot.Cloud(0.9f, 0.3f, 2.5f, 1.3f);
            plot.Cloud(-0.9f, 0.4f, 1.5f, 1.3f);
        }),
    ];

    private static void Sacks(Plot plot, float u, float v)
    {
        foreach (var (a, b) in new[] { (-0.15f, -0.1f), (0.12f, -0.05f), (0, 0.16f) })
            plot.Drum(u + a, v + b, 0, 0.1f, 0.26f, SKColor.Parse("#D3BE8C"), 0.17f, SKColor.Parse("#A98F5E"));
    }
}
