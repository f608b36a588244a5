/*
 * Paints four orchards, from plain rows of bushes to fruit trees around a tower. Bushes are set
 * out by loops on a regular grid, trees by lists of places, and Tree adds fruit to the crown that
 * the plot paints. The fruit is scattered with the plot's seeded Random, so an additional draw
 * from it earlier in an action moves what is scattered later.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Rows of tea and tangerines, then peach trees in the clouds.</summary>
public sealed class Orchards() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (23001, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#A9B878"));
            // One counter for four rows of six: the remainder gives the column and the
            // whole-number division the row, from back to front. Bush 15 is column 3 of row 2, at
            // u = 0.18, v = 0.19.
            for (var i = 0; i < 24; i++)
            {
                plot.Bush(-0.9f + i % 6 * 0.36f, -0.65f + i / 6 * 0.42f, 0.17f);
            }

            plot.Jar(0.9f, 1, 0.24f, SKColor.Parse("#B08A4A"));
        }),
        (23002, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#A9B878"));
            plot.Hall(0.85f, -0.95f, 0.7f, 0.6f, 0, Style.Hut, 1, 0.4f);
            // Rows run from v = -0.55 to 1.15 and bushes from u = -1.15 to 0.89, the back row
            // first so that nearer bushes overlap it.
            for (var row = 0; row < 6; row++)
            {
                for (var bush = 0; bush < 7; bush++)
                {
                    plot.Bush(-1.15f + bush * 0.34f, -0.55f + row * 0.34f, 0.16f);
                }
            }

            Tree(plot, -1, -0.85f, 0.9f, SKColor.Parse("#3F8A5A"), SKColor.Parse("#F0932F"));
            Tree(plot, 0.05f, -1, 0.9f, SKColor.Parse("#3F8A5A"), SKColor.Parse("#F0932F"));
        }),
        (23003, plot =>
        {
            plot.Yard(1.44f, SKColor.Parse("#A5BD80"));
            plot.Hall(-0.7f, -0.75f, 0.9f, 0.7f, 0, Style.Grey, 1, 0.6f);
            foreach (var (u, v) in new[] { (0.7f, -0.8f), (-0.85f, 0.4f), (0.15f, 0.1f), (0.95f, 0.15f), (-0.2f, 0.9f) })
            {
                Tree(plot, u, v, 1.2f, SKColor.Parse("#4F9460"), SKColor.Parse("#D8452F"));
            }

            // Runs along the two near sides only, from the left corner through the front one to
            // the right, and comes last so that it stands before the trees.
            plot.Fence(Palette.Cinnabar, 0.26f, (-1.2f, 1.25f), (1.25f, 1.25f), (1.25f, -1.2f));
        }),
        (23004, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#A5BD80"));
            // The order matters: the first three places, along the back edge, are painted before
            // the tower and the other four after it. A place added at the front of the list pushes
            // one across that split.
            var places = new[] { (-0.9f, -0.9f), (0.1f, -0.95f), (0.95f, -0.75f), (-0.95f, 0.1f), (0.9f, 0.15f), (-0.75f, 0.95f), (0.3f, 0.9f) };
            foreach (var (u, v) in places.Take(3))
            {
                Tree(plot, u, v, 1.3f, SKColor.Parse("#E59AA0"), SKColor.Parse("#D8452F"));
            }

            plot.Tower(0, 0, 0.42f, 0, Style.Red, 4, 0.5f, 0.86f);
            foreach (var (u, v) in places.Skip(3))
            {
                Tree(plot, u, v, 1.3f, SKColor.Parse("#E59AA0"), SKColor.Parse("#D8452F"));
            }

            plot.Cloud(0.9f, 0.95f, 0.05f, 1.3f);
        }),
    ];

    /// <summary>
    /// The crown has to come first, or it would hide the fruit. The dots are gathered in one Ink
    /// and painted together in a single colour.
    /// </summary>
    private static void Tree(Plot plot, float u, float v, float height, SKColor leaves, SKColor fruit)
    {
        plot.LeafTree(u, v, height, leaves);
        using var ink = new Ink();
        for (var i = 0; i < 11; i++)
        {
            // Random is drawn for u, then v, then the height, which lies between 0.4 and 0.9 of
            // the tree's own: 0.48 to 1.08 for a tree of 1.2.
            ink.Dot(plot.At(u + plot.Random.Around(0.2f), v - plot.Random.Around(0.2f), height * plot.Random.Next(0.4f, 0.9f)), 4.4f, 4.4f);
        }

        ink.Draw(plot.Canvas, fruit);
    }
}
