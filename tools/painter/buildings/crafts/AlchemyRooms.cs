namespace Cangming.Painter.Buildings;

/// <summary>Red roofs behind a bronze cauldron that grows with the art.</summary>
public sealed class AlchemyRooms() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (51, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#CDBB8C"));
            plot.Shadow(-0.2f, -0.4f, 1.9f, 1.2f);
            plot.Hall(-0.2f, -0.4f, 1.9f, 1.2f, 0, Style.Red);
            plot.Jar(-1.05f, 0.75f, 0.4f, SKColor.Parse("#8A5A3C"));
            plot.Jar(-0.75f, 0.95f, 0.34f, SKColor.Parse("#4F7A72"));
            plot.Smoke(0.55f, 0.85f, 1, 1.7f);
            plot.Cauldron(0.55f, 0.85f, 0, 0.62f);
        }),
        (52, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#C4AE84"));
            var floor = plot.Terrace(0, -0.1f, 2.6f, 2.5f, 0.2f, null, 0);
            plot.Hall(-0.25f, -0.45f, 1.9f, 1.3f, floor, Style.Red, 2);
            plot.Smoke(0.45f, 0.8f, 1.4f, 2, SKColor.Parse("#F0DDB8"));
            plot.Cauldron(0.45f, 0.8f, floor, 0.8f, SKColor.Parse("#F0662F"));
            plot.Lantern(-1.1f, 0.95f, 0.9f);
            plot.Lantern(1.15f, 0.2f, 0.9f);
        }),
        (53, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#C4AE84"));
            var floor = plot.Terrace(0, 0, 2.75f, 2.75f, 0.26f, SKColor.Parse("#C9C6B2"), 0);
            plot.Tower(-0.4f, -0.4f, 0.82f, floor, Style.Red with { Post = Palette.DeepGold }, 3, 0.5f);
            plot.Cloud(-0.9f, 0.6f, 1.1f, 1.5f);
            plot.Smoke(0.6f, 0.6f, 1.7f, 2.4f, Palette.Blossom);
            plot.Cauldron(0.6f, 0.6f, floor, 1, SKColor.Parse("#E8579A"));
            plot.Bush(-1.1f, 1.1f, 0.26f);
            plot.Bush(1.15f, -0.2f, 0.26f);
        }),
    ];
}
