namespace Cangming.Painter.Buildings;

/// <summary>Grey sheds around a furnace; at last the fire is a small sun.</summary>
public sealed class Forges() : Family(3)
{
    private static readonly SKColor Brick = SKColor.Parse("#8C5B45");
    private static readonly SKColor Cold = SKColor.Parse("#4FB3D9");

    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (61, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#B5A284"));
            plot.Shadow(-0.4f, -0.3f, 1.5f, 1.3f);
            plot.Hall(-0.5f, -0.3f, 1.3f, 1.2f, 0, Style.Wood);
            plot.Furnace(0.75f, -0.3f, 0.62f, Brick);
            plot.Crate(-0.85f, 0.9f, 0.3f);
            plot.Anvil(0.4f, 0.85f);
            plot.Sword(0.95f, 0.65f, 0.55f);
        }),
        (62, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#A9A18E"));
            var floor = plot.Terrace(-0.25f, -0.35f, 2.1f, 1.7f, 0.16f, SKColor.Parse("#9FA6A0"), 0);
            plot.Hall(-0.5f, -0.45f, 1.4f, 1.2f, floor, Style.Grey, 2, 0.5f);
            plot.Furnace(0.85f, -0.25f, 0.78f, SKColor.Parse("#5D6E78"), Cold, 1.7f);
            plot.Pool(-0.6f, 1, 0.26f, Cold);
            plot.Anvil(0.25f, 0.9f, 1.1f);
            foreach (var (u, v) in new[] { (0.75f, 0.75f), (0.95f, 0.95f), (0.65f, 1.15f) })
                plot.Sword(u, v, 0.72f, Cold.Light(0.3f));
        }),
        (63, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#A9A18E"));
            var floor = plot.Terrace(0, 0, 2.75f, 2.75f, 0.24f, SKColor.Parse("#8F9A98"), 0);
            plot.Hall(-0.95f, -0.3f, 0.75f, 1.5f, floor, Style.Grey, 1, 0.5f);
            plot.Hall(0.2f, -1, 1.7f, 0.7f, floor, Style.Grey, 1, 0.5f);
            plot.Block(0.15f, 0.1f, 1.15f, 1.15f, floor, 0.9f, SKColor.Parse("#7A5A4C"));
            plot.Block(0.15f, 0.1f, 0.85f, 0.85f, floor + 0.9f, 0.5f, SKColor.Parse("#8A6A55"));
            plot.Drum(0.15f, 0.1f, floor + 1.4f, 0.42f, 0.2f, Palette.DeepGold, 0, SKColor.Parse("#FFE2A0"));
            plot.Flame(0.15f, 0.72f, floor, 0.55f);
            var sun = plot.At(0.15f, 0.1f, 2.75f);
            plot.Canvas.DrawGlow(sun, 130, 130, SKColor.Parse("#FFB84F").Fade(0.85f));
            using var disc = Shapes.Blob(sun, 32, 32, 0, 1);
            plot.Canvas.FillPlain(disc, SKColor.Parse("#FFF6D0"), SKColor.Parse("#FFC24F"), SKColor.Parse("#F0802F"));
            plot.Canvas.DrawGold(disc, 2.5f);
            plot.Anvil(-0.5f, 1.15f, 1.1f);
            plot.Sword(1.15f, 0.95f, 0.9f, Palette.Gold);
            plot.Sword(0.95f, 1.2f, 0.9f, Palette.Gold);
        }),
    ];
}
