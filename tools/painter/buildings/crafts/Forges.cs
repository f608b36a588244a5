/*
 * Draws five forges on Family's three-cell canvas, from a shed with one furnace to a stepped tower
 * under a glowing orb. Brick serves the furnaces of the first two levels, the cold blue runs from
 * the second to the fourth, and the fifth uses neither. Where a terrace is laid, the level it
 * returns is the base to which the heights of stacked parts are added.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Grey sheds around a furnace; at last the fire is a small sun.</summary>
public sealed class Forges() : Family(3)
{
    private static readonly SKColor Brick = SKColor.Parse("#8C5B45");
    private static readonly SKColor Cold = SKColor.Parse("#4FB3D9");

    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (6001, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#B5A284"));
            plot.Shadow(-0.4f, -0.3f, 1.5f, 1.3f);
            plot.Hall(-0.5f, -0.3f, 1.3f, 1.2f, 0, Style.Wood);
            plot.Furnace(0.75f, -0.3f, 0.62f, Brick);
            plot.Crate(-0.85f, 0.9f, 0.3f);
            plot.Anvil(0.4f, 0.85f);
            plot.Sword(0.95f, 0.65f, 0.55f);
        }),
        (6002, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#B5A284"));
            plot.Paving(0, 0, 2.5f, 2.5f, SKColor.Parse("#B9B29A"));
            plot.Hall(-0.5f, -0.5f, 1.3f, 1.1f, 0, Style.Grey, 1, 0.7f);
            plot.Furnace(0.8f, -0.7f, 0.72f, Brick);
            plot.Furnace(0.95f, 0.2f, 0.5f, Brick);
            plot.Banner(-1.15f, 0.7f, 1.6f, Palette.Cinnabar);
            plot.Pool(-0.5f, 0.9f, 0.3f, Cold);
            plot.Anvil(0.3f, 0.9f);
            plot.Sword(0.85f, 1, 0.7f);
            plot.Sword(1.1f, 0.9f, 0.7f);
        }),
        (6003, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#A9A18E"));
            var floor = plot.Terrace(-0.25f, -0.35f, 2.1f, 1.7f, 0.16f, SKColor.Parse("#9FA6A0"), 0);
            plot.Hall(-0.5f, -0.45f, 1.4f, 1.2f, floor, Style.Grey, 2, 0.5f);
            plot.Furnace(0.85f, -0.25f, 0.78f, SKColor.Parse("#5D6E78"), Cold, 1.7f);
            plot.Pool(-0.6f, 1, 0.26f, Cold);
            plot.Anvil(0.25f, 0.9f, 1.1f);
            foreach (var (u, v) in new[] { (0.75f, 0.75f), (0.95f, 0.95f), (0.65f, 1.15f) })
            {
                plot.Sword(u, v, 0.72f, Cold.Light(0.3f));
            }
        }),
        (6004, plot =>
        {
            plot.Yard(1.44f, SKColor.Parse("#A9A18E"));
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.26f, SKColor.Parse("#8A8E9E"), 0);
            plot.Hall(-0.5f, -0.5f, 1.4f, 1.3f, floor, Style.Grey with { Post = Palette.Plum }, 3, 0.5f, 0.76f);
            // Serves as the plinth: with a height of 0.55, its top is the floor + 0.55 at which
            // the sword stands.
            plot.Block(0.75f, 0.35f, 0.8f, 0.8f, floor, 0.55f, SKColor.Parse("#5D6E78"));
            // Comes between plinth and sword, so the bolt covers the block and the blade covers
            // the bolt.
            plot.Bolt(0.75f, 0.35f, 2, 1.9f);
            plot.Sword(0.75f, 0.35f, 1.3f, Palette.Gold, floor + 0.55f);
            plot.Cloud(0.75f, 0.35f, 3.8f, 1.5f, SKColor.Parse("#B4B0D0"));
            plot.Brazier(-0.9f, 1.05f, floor, Cold);
            plot.Brazier(0.2f, 1.1f, floor, Cold);
        }),
        (6005, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#A9A18E"));
            var floor = plot.Terrace(0, 0, 2.75f, 2.75f, 0.3f, SKColor.Parse("#8F9A98"), 0);
            plot.Tower(-0.85f, 0.75f, 0.4f, floor, Style.Gold, 3);
            plot.Tower(0.75f, -0.85f, 0.4f, floor, Style.Gold, 3);
            // Three shrinking blocks and a drum are stacked, each base being the sum of the
            // heights below: 1.1, then 1.1 + 0.8 = 1.9, then 1.9 + 0.6 = 2.5 above the floor. A
            // changed height has to be carried into every base after it.
            plot.Block(0.15f, 0.15f, 1.25f, 1.25f, floor, 1.1f, SKColor.Parse("#7A5A4C"));
            plot.Block(0.15f, 0.15f, 0.95f, 0.95f, floor + 1.1f, 0.8f, SKColor.Parse("#8A6A55"));
            plot.Block(0.15f, 0.15f, 0.7f, 0.7f, floor + 1.9f, 0.6f, SKColor.Parse("#9A7A5C"));
            plot.Drum(0.15f, 0.15f, floor + 2.5f, 0.42f, 0.2f, Palette.DeepGold, 0, SKColor.Parse("#FFE2A0"));
            // The lowest block ends at v = 0.15 + 0.625 = 0.775, so 0.82 sets the flame just
            // before its near face.
            plot.Flame(0.15f, 0.82f, floor, 0.65f);
            // Its height is not tied to floor, so it doesn't follow a change of the terrace or the
            // stack.
            plot.Orb(0.15f, 0.15f, 3.8f, 40, SKColor.Parse("#FFB84F"));
            plot.Sword(1.2f, 0.8f, 1.1f, Palette.Gold, floor);
            plot.Sword(0.9f, 1.2f, 1.1f, Palette.Gold, floor);
        }),
    ];
}
