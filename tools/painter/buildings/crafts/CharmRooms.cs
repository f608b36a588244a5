/*
 * Draws five charm rooms, each a purple-tiled hall or tower with charms around it, for Family to
 * turn into pictures. Single charms go through Plot.At, which turns a place in u, v and z into a
 * canvas point, while Charms takes both ends of a string in plot coordinates and a count. Posts
 * are separate rods, so their ends have to be kept in step with the string they hold.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Purple roofs hung with yellow charms.</summary>
public sealed class CharmRooms() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (8001, plot =>
        {
            plot.Yard(1.35f, SKColor.Parse("#CDBB8C"));
            plot.Shadow(-0.15f, -0.35f, 1.25f, 0.95f);
            plot.Hall(-0.15f, -0.35f, 1.25f, 0.95f, 0, Style.Wood with { Tiles = Style.Purple.Tiles }, 1, 0.5f);
            plot.Plank(0.2f, 0.85f, 0.7f, 0.4f, 0.28f);
            plot.Charm(plot.At(0.1f, 0.95f, 0.5f), 10, 65);
            plot.Charms((-1.15f, 0.95f, 0.9f), (-0.4f, 1.2f, 0.9f), 4);
            plot.Bamboo(1.05f, 0.3f, 1.1f);
        }),
        (8002, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#CDBB8C"));
            plot.Paving(0, 0, 2.4f, 2.4f, SKColor.Parse("#C9BDA0"));
            plot.Hall(-0.15f, -0.35f, 1.6f, 1.2f, 0, Style.Purple, 2, 0.5f);
            plot.Banner(1.15f, -0.2f, 1.6f, Palette.Cinnabar);
            plot.Charms((-1.1f, 1, 0.9f), (0, 1.1f, 0.9f), 5);
            plot.Jar(0.55f, 0.95f, 0.36f, Palette.Cinnabar);
            plot.Jar(0.9f, 0.75f, 0.3f, Palette.Cinnabar);
        }),
        (8003, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#CDBB8C"));
            var floor = plot.Terrace(0, -0.1f, 2.4f, 2.2f, 0.2f);
            plot.Hall(-0.05f, -0.2f, 1.7f, 1.4f, floor, Style.Purple, 3, 0.5f, 0.74f);
            plot.Charms((-1.15f, 0.95f, 1.15f), (1.1f, 0.95f, 1.15f), 9);
            // The foot at 0.2 repeats the terrace height by hand; the top at 1.2 passes the
            // string's end at 1.15.
            plot.Rod((-1.15f, 0.95f, 0.2f), (-1.15f, 0.95f, 1.2f), 4, Palette.Cinnabar);
            plot.Rod((1.1f, 0.95f, 0.2f), (1.1f, 0.95f, 1.2f), 4, Palette.Cinnabar);
        }),
        (8004, plot =>
        {
            plot.Yard(1.44f, SKColor.Parse("#CDBB8C"));
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.26f);
            plot.Tower(-0.2f, -0.2f, 0.8f, floor, Style.Purple, 4, 0.46f);
            plot.Tower(1, -0.8f, 0.26f, floor, Style.Purple, 1);
            plot.Tower(-0.8f, 1, 0.26f, floor, Style.Purple, 1);
            plot.Charms((-0.6f, 1.15f, 1.1f), (1.15f, 1.15f, 1.1f), 7);
            plot.Charms((1.15f, 1.15f, 1.1f), (1.15f, -0.6f, 1.1f), 7);
            // Both strings meet at this corner, at height 1.1, so one post serves them; it comes
            // last to stand in front of both.
            plot.Rod((1.15f, 1.15f, floor), (1.15f, 1.15f, 1.15f), 4, Palette.Cinnabar);
        }),
        (8005, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#BFB6A8"));
            plot.Halo(2.6f, Palette.Gold);
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.32f, SKColor.Parse("#C9C6D2"));
            // A copy of the purple style with other posts and a pointed roof; Style.Purple itself
            // is left as it was.
            plot.Hall(-0.1f, -0.1f, 1.9f, 1.9f, floor, Style.Purple with { Post = Palette.DeepGold, Roof = RoofForm.Point }, 5, 0.48f, 0.78f);
            plot.Cloud(-0.95f, 0.75f, 1.6f, 1.5f);
            plot.Cloud(1.05f, -0.2f, 2.9f, 1.2f);
            plot.Scroll(0.75f, 0.75f, 2.1f, 1.15f, 0.8f);
            // Only u, height and turn vary; the four charms share v = 0.3. Painted after the
            // clouds and the scroll, they float in front.
            foreach (var (u, z, turn) in new[] { (-1.3f, 2.9f, 14f), (-1.1f, 3.7f, -10f), (1.9f, 3.2f, 20f), (1.6f, 4.4f, -18f) })
            {
                plot.Charm(plot.At(u, 0.3f, z), 15, turn);
            }
        }),
    ];
}
