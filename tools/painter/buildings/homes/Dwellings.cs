namespace Cangming.Painter.Buildings;

/// <summary>Where disciples live: huts, a court of houses, roofs above the clouds.</summary>
public sealed class Dwellings() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (321, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#C3B886"));
            plot.Bamboo(-1.05f, -1, 1.5f);
            plot.Hall(-0.1f, -0.75f, 1.1f, 0.75f, 0, Style.Bamboo, 1, 0.46f);
            plot.Hall(-0.75f, 0.35f, 0.75f, 0.65f, 0, Style.Hut, 1, 0.42f);
            plot.Hall(0.75f, 0.4f, 0.75f, 0.65f, 0, Style.Hut, 1, 0.42f);
            plot.Rod((-0.2f, 1.05f, 0), (-0.2f, 1.05f, 0.5f), 3, SKColor.Parse("#8A6238"));
            plot.Rod((0.75f, 1.05f, 0), (0.75f, 1.05f, 0.5f), 3, SKColor.Parse("#8A6238"));
            plot.Rod((-0.2f, 1.05f, 0.48f), (0.75f, 1.05f, 0.48f), 1.6f, SKColor.Parse("#8A6238"));
            foreach (var (u, colour) in new[] { (-0.02f, Palette.Snow), (0.22f, Palette.Malachite), (0.46f, Palette.Parchment) })
            {
                using var robe = plot.Face((u, 1.05f, 0.48f), (u + 0.18f, 1.05f, 0.48f), (u + 0.2f, 1.05f, 0.14f), (u - 0.02f, 1.05f, 0.14f));
                plot.Canvas.FillPlain(robe, colour, colour.Dark(0.15f));
                plot.Outline(robe, 1, colour);
            }
        }),
        (322, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#CDBB98"));
            plot.Paving(0, 0, 2.5f, 2.5f, SKColor.Parse("#D0C6AA"));
            plot.Hall(0, -0.85f, 1.9f, 0.65f, 0, Style.Grey, 1, 0.52f);
            plot.Hall(-0.9f, 0.2f, 0.6f, 1.1f, 0, Style.Grey, 1, 0.44f);
            plot.LeafTree(0.05f, 0.1f, 1.1f, SKColor.Parse("#E59AA0"));
            plot.Hall(0.95f, 0.2f, 0.6f, 1.1f, 0, Style.Grey, 1, 0.44f);
            plot.Gate(0, 1.15f, 0.8f, 0.7f, Style.Grey);
        }),
        (323, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#B9C4A8"));
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.3f, SKColor.Parse("#C9D2C8"), 0.7f);
            plot.Tower(-0.9f, -0.9f, 0.34f, floor, Style.Blue, 3, 0.5f);
            plot.Hall(0.35f, -0.8f, 1.5f, 0.75f, floor, Style.Blue, 2, 0.5f);
            plot.Hall(-0.85f, 0.3f, 0.7f, 1.1f, floor, Style.Blue, 1, 0.46f);
            plot.Pine(0.05f, 0.15f, 1.2f, floor);
            plot.Hall(0.95f, 0.4f, 0.6f, 1, floor, Style.Blue, 1, 0.46f);
            plot.Gate(0, 1.2f, 0.9f, 1.15f, Style.Blue);
            plot.Cloud(-1.05f, 1.05f, 0.05f, 1.8f);
            plot.Cloud(1.2f, 0.95f, 0, 1.8f);
        }),
    ];
}
