/*
 * Paints five buildings with books or scrolls, from a one-storey hall to a six-storey tower, as
 * numbered recipes. Reading Buildings paints nothing; a recipe works only when its Draw is called
 * with a Plot. Later calls cover earlier ones, so each recipe goes from the ground to the main
 * building and then to what stands or floats before it. Where there is a terrace, the height it
 * returns carries the buildings.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Books: a small room, a tall house, a tower around which they fly.</summary>
public sealed class Libraries() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (19001, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#CDBB8C"));
            plot.Shadow(-0.15f, -0.3f, 1.25f, 1);
            plot.Hall(-0.15f, -0.3f, 1.25f, 1, 0, Style.Wood with { Tiles = Style.Green.Tiles }, 1, 0.5f);
            plot.Plank(0.3f, 0.95f, 0.7f, 0.34f, 0.24f);
            Books(plot, 0.15f, 0.95f, 0.3f, 4);
            Books(plot, 0.45f, 0.95f, 0.3f, 2);
            plot.Pine(-1.1f, 0.6f, 1.2f);
        }),
        (19002, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#CDBB8C"));
            plot.Paving(0, 0, 2.4f, 2.4f, SKColor.Parse("#C9BDA0"));
            plot.Hall(-0.15f, -0.3f, 1.6f, 1.35f, 0, Style.Green, 2, 0.52f);
            Books(plot, -0.6f, 0.95f, 0, 5);
            Books(plot, 0.6f, 0.95f, 0, 4);
            plot.Lantern(-1.1f, 0.8f);
            plot.Lantern(1.1f, 0.6f);
        }),
        (19003, plot =>
        {
            plot.Yard(1.43f, SKColor.Parse("#CDBB98"));
            var floor = plot.Terrace(0, -0.1f, 2.4f, 2.2f, 0.2f);
            plot.Hall(0, -0.15f, 1.6f, 1.45f, floor, Style.Green, 3, 0.5f, 0.86f);
            Books(plot, -0.85f, 1.1f, 0, 5);
            Books(plot, 0.85f, 1.15f, 0, 4);
            plot.Lantern(1.2f, 0.7f, 0.8f);
        }),
        (19004, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#CDBB98"));
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.34f);
            // The towers go by rising u + v, from far to near: -0.5 here, then 0.15 for both small
            // ones, so the near ones cover the large one.
            plot.Tower(-0.25f, -0.25f, 0.82f, floor, Style.Green, 4, 0.5f);
            plot.Tower(1, -0.85f, 0.27f, floor, Style.Green, 2);
            plot.Tower(-0.85f, 1, 0.27f, floor, Style.Green, 2);
            plot.Drum(0.8f, 0.8f, floor, 0.4f, 0.16f, Palette.DeepGold, 0, Palette.Parchment);
            plot.Scroll(0.8f, 0.8f, 1.3f, 0.7f, 0.5f);
        }),
        (19005, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#B9C4B0"));
            plot.Halo(2.7f, Palette.Gold);
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.26f, SKColor.Parse("#C5D0C4"));
            // Each storey keeps 0.85 of the radius below, so the sixth has 0.98 * 0.85^5, about
            // 0.43.
            plot.Tower(0, 0, 0.98f, floor, Style.Jade with { Post = Palette.DeepGold }, 6, 0.46f, 0.85f);
            plot.Cloud(-1, 0.6f, 1.2f, 1.5f);
            plot.Cloud(0.9f, 0.1f, 2.5f, 1.4f);
            plot.Scroll(-1.05f, 0.3f, 2.6f, 0.5f, 0.36f);
            plot.Scroll(1.15f, 0.2f, 1.6f, 0.6f, 0.42f);
            plot.Scroll(0.85f, -0.2f, 3.6f, 0.44f, 0.32f);
        }),
    ];

    /// <summary>
    /// Piles count books upwards from z; a count of zero paints nothing. Colour and shift come from
    /// the plot's Random, so another book changes what later random calls receive.
    /// </summary>
    private static void Books(Plot plot, float u, float v, float z, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var cover = plot.Random.Pick(Palette.Azurite, Palette.Cinnabar, Palette.Malachite, Palette.DeepGold);
            // Steps of 0.06 under books 0.055 thick leave a thin gap; five books from z 0 end at
            // 0.295.
            plot.Block(u + plot.Random.Around(0.03f), v + plot.Random.Around(0.03f), 0.24f, 0.18f, z + i * 0.06f, 0.055f, cover, 0.9f);
        }
    }
}
