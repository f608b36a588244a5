/*
 * Paints five pastures, where animals have to look as if they stand inside, on or behind other
 * things. The canvas has no depth, so each action gets this from its order: far things first, near
 * things last, and a cloud just before the animal that stands on it. Fenced pastures split the
 * fence in two and paint the herd between the halves. The last one also scatters lights with the
 * plot's seeded Random.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Herds: behind a fence, among clouds, under the stars.</summary>
public sealed class Pastures() : Family(3)
{
    /// <summary>
    /// Both halves of the first fence and the trough beside it use this, so they look cut from the
    /// same wood.
    /// </summary>
    private static readonly SKColor Rail = SKColor.Parse("#9A7444");

    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (12001, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#9DB56C"));
            // The far half of the fence: left corner, back corner, right corner. It goes before
            // the hall and the herd, which then cover it.
            plot.Fence(Rail, 0.32f, (-1.25f, 1.25f), (-1.25f, -1.25f), (1.25f, -1.25f));
            plot.Hall(-0.75f, -0.75f, 0.8f, 0.65f, 0, Style.Hut, 1, 0.42f);
            plot.Beast(0.65f, -0.65f, 0.95f, SKColor.Parse("#A8744A"), false);
            plot.Beast(-0.65f, 0.5f, 0.95f, SKColor.Parse("#EDE6D2"));
            plot.Beast(0.45f, 0.35f, 1.05f, SKColor.Parse("#6E5A4C"));
            plot.Block(0.95f, 0.5f, 0.22f, 0.6f, 0, 0.14f, Rail);
            // The near half joins the far one at the left and right corners and passes through the
            // front corner at (1.25, 1.25). Painted last, it puts the herd behind rails. Move the
            // shared corners in both calls, or the fence comes apart.
            plot.Fence(Rail, 0.32f, (-1.25f, 1.25f), (1.25f, 1.25f), (1.25f, -1.25f));
        }),
        (12002, plot =>
        {
            plot.Yard(1.44f, SKColor.Parse("#9DB56C"));
            plot.Fence(Palette.Cinnabar, 0.34f, (-1.25f, 1.25f), (-1.25f, -1.25f), (1.25f, -1.25f));
            plot.Hall(-0.5f, -0.75f, 1.3f, 0.7f, 0, Style.Grey, 1, 0.6f);
            plot.LeafTree(0.9f, -0.9f, 1.4f);
            plot.Beast(-0.75f, 0.35f, 1, SKColor.Parse("#EDE6D2"));
            plot.Beast(0.7f, -0.05f, 1, SKColor.Parse("#A8744A"), false);
            plot.Beast(0, 0.75f, 1.1f, SKColor.Parse("#6FA8C9"), true, Palette.Gold);
            plot.Beast(0.85f, 0.75f, 0.7f, SKColor.Parse("#EDE6D2"));
            plot.Fence(Palette.Cinnabar, 0.34f, (-1.25f, 1.25f), (1.25f, 1.25f), (1.25f, -1.25f));
        }),
        (12003, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#A9C490"));
            plot.LeafTree(-1, -1, 1.5f, SKColor.Parse("#5A9560"));
            plot.LeafTree(0.2f, -1.15f, 1.3f, SKColor.Parse("#6FA862"));
            plot.Hall(0.55f, -0.55f, 1.1f, 0.9f, 0, Style.Jade, 2, 0.5f);
            // The cloud lies 0.05 cells behind the animal and is painted first, so the feet show
            // on top of it. The pair further down works the same way.
            plot.Cloud(-0.6f, 0.15f, 0.1f, 1.7f);
            plot.Beast(-0.6f, 0.2f, 1.05f, SKColor.Parse("#F4F1E4"));
            plot.DryingRack(-0.7f, 1.05f, 0.7f, Palette.Snow, 2);
            plot.Cloud(0.65f, 0.75f, 0.08f, 1.6f);
            plot.Beast(0.65f, 0.8f, 1.05f, SKColor.Parse("#F1E3DA"), false);
        }),
        (12004, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#B9D0B4"));
            plot.Crag(-0.7f, -0.7f, 1.7f, 2.6f);
            plot.Tower(0.7f, -0.7f, 0.38f, 0, Style.Jade, 3, 0.44f);
            plot.Cloud(-0.6f, 0.55f, 0.1f, 2);
            plot.Beast(-0.6f, 0.55f, 1.15f, SKColor.Parse("#F4F1E4"));
            // This cloud comes after the crag and the first animal, at a height of 1.5, so it
            // drifts across the rock instead of vanishing behind it.
            plot.Cloud(-0.5f, 0, 1.5f, 1.6f);
            plot.Cloud(0.75f, 0.7f, 0.05f, 2.1f);
            plot.Beast(0.75f, 0.7f, 1.25f, SKColor.Parse("#F1E3DA"), false, Palette.Gold);
        }),
        (12005, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#5F8FA0"));
            // The braces release the path as soon as the river is painted. It lies flat at z = 0,
            // so it must follow the yard and precede all that stands on the ground.
            using (var river = plot.Face((-1.3f, 0.2f, 0), (-0.3f, -0.2f, 0), (0.3f, -0.9f, 0), (0.6f, -1.35f, 0), (1.1f, -1.35f, 0), (0.6f, -0.5f, 0), (0, 0.2f, 0), (-1.3f, 0.75f, 0)))
            {
                plot.Canvas.FillMineral(river, SKColor.Parse("#BFE6E4"), SKColor.Parse("#6FA8D0"));
                plot.Canvas.DrawGold(river, 1.8f);
            }

            // Each light takes three draws from Random: u, v, then a height up to 1.6, which lifts
            // it by at most 1.6 * 78 = 124.8 pixels. They go before the tower, which therefore
            // hides those behind it.
            for (var star = 0; star < 26; star++)
            {
                var place = plot.At(plot.Random.Next(-1.25f, 1.25f), plot.Random.Next(-1.25f, 1.25f), plot.Random.Next(0, 1.6f));
                plot.Canvas.DrawGlow(place, 9, 9, SKColor.Parse("#FFF3C8"));
            }

            plot.Halo(2.2f, Palette.Azurite);
            plot.Tower(-0.7f, -0.7f, 0.6f, 0, Style.Blue with { Post = Palette.DeepGold }, 5, 0.48f, 0.86f);
            plot.Stars(16, 3.6f);
            plot.Beast(0.75f, -0.1f, 1.2f, SKColor.Parse("#E3C067"), false, SKColor.Parse("#F4F7F2"));
            plot.Beast(-0.35f, 0.85f, 1.2f, SKColor.Parse("#DCE9F0"));
            plot.Cloud(0.85f, 0.85f, 0, 1.7f);
            plot.Beast(0.85f, 0.9f, 1.1f, SKColor.Parse("#F4E8C0"));
        }),
    ];
}
