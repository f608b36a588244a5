/*
 * Paints five wooded plots, each a numbered delegate that draws on the Plot it is given. Every
 * plot lays its yard first and then builds upwards, since what is painted later covers what is
 * there. The first three hand a planting delegate to Grove, which settles the places and the
 * order, while Logs adds piles of timber. The last two place their trees by hand, and the great
 * tree of 13005 gets its leaves from Crown. The sizes, jitter and seeds drawn here come from
 * plot.Random, so an added or moved draw changes what follows it.
 */
namespace Cangming.Painter.Buildings;

/// <summary>A grove, an old wood, and one tree that is a wood of its own.</summary>
public sealed class Woodlots() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (13001, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#93AE6E"));
            // Fifteen trees leave the last row of Grove's four columns one short. The coin is
            // tossed for each tree as it is planted, so the kinds mix.
            Grove(plot, 15, (u, v) =>
            {
                if (plot.Random.Next(2) == 0)
                {
                    plot.LeafTree(u, v, plot.Random.Next(0.9f, 1.4f));
                }
                else
                {
                    plot.Pine(u, v, plot.Random.Next(0.9f, 1.4f));
                }
            });
            Logs(plot, 0.55f, 1);
        }),
        (13002, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#86A66A"));
            Grove(plot, 16, (u, v) => plot.Canvas.DrawFir(plot.At(u, v), plot.Random.Next(125f, 165f), plot.Random.Next()));
            Logs(plot, 0.6f, 1);
            Logs(plot, -0.5f, 1.1f);
        }),
        (13003, plot =>
        {
            plot.Yard(1.43f, SKColor.Parse("#86A66A"));
            // The factor 0.8 draws the stems towards the middle: the outer column at 1.02 comes to
            // 0.816 before jitter. The second call plants 12 shorter stems, which fill only the
            // first three rows, and they are painted after all 16 of the first.
            Grove(plot, 16, (u, v) => plot.Bamboo(u * 0.8f, v * 0.8f, plot.Random.Next(2.1f, 2.7f)));
            Grove(plot, 12, (u, v) => plot.Bamboo(u * 0.8f, v * 0.8f, plot.Random.Next(1.7f, 2.3f)));
            plot.Tower(0.75f, 0.75f, 0.3f, 0, Style.Green, 1);
            plot.Tablet(-0.4f, 1.1f, 0.5f);
        }),
        (13004, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#7F9A72"));
            plot.Ring(0, 0, 1.2f, Palette.Plum, 0, 12);
            // No Grove sorts these pines, so the list itself runs from back to front: u + v is
            // -1.2, 0, 0 and 0.8. Keep that order when adding one.
            foreach (var (u, v, height) in new[] { (-0.6f, -0.6f, 3.2f), (0.45f, -0.45f, 2.5f), (-0.45f, 0.45f, 2.6f), (0.4f, 0.4f, 1.9f) })
            {
                plot.Pine(u, v, height);
            }

            // Bolt and cloud share one spot beside the second pine. The cloud comes after, to
            // cover the bolt where they meet.
            plot.Bolt(0.5f, -0.3f, 2.3f, 1.6f);
            plot.Cloud(0.5f, -0.3f, 3.8f, 1.5f, SKColor.Parse("#B4B0D0"));
            plot.Tablet(-0.3f, 1.1f, 0.7f, SKColor.Parse("#6F6A8C"));
            Logs(plot, 0.7f, 1);
        }),
        (13005, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#9DB56C"));
            plot.Ring(0, 0, 1.15f, Palette.Gold, 0, 12);
            // From here on the tree is measured in canvas pixels from its foot. Y grows downwards,
            // so foot.Y - 250 lies above the ground.
            var foot = plot.At(0, 0);
            plot.Canvas.DrawGlow(new(foot.X, foot.Y - 250), 210, 170, SKColor.Parse("#FFC36A").Fade(0.5f));
            using var ink = new Ink();
            // Four strokes spread at the ground and close into a trunk 200 above it. With x = -60
            // a stroke starts 60 left and 8 below the foot and ends only 6 left of it.
            foreach (var (x, bend, width) in new[] { (-60f, -0.2f, 20f), (55f, 0.2f, 20f), (-26f, -0.1f, 26f), (24f, 0.12f, 26f) })
            {
                ink.Stroke(new(foot.X + x, foot.Y + 14 - MathF.Abs(x) * 0.1f), new(foot.X + x * 0.1f, foot.Y - 200), bend, width, Pressure.Falling);
            }

            // Boughs start 120 up, inside the trunk, so no gap shows. The bend follows the side:
            // -140 gives -0.168, and the middle one stays straight.
            foreach (var (x, y) in new[] { (-140f, -250f), (140f, -260f), (-80f, -320f), (90f, -330f), (0f, -340f) })
            {
                ink.Stroke(new(foot.X, foot.Y - 120), new(foot.X + x, foot.Y + y), x * 0.0012f, 18, Pressure.Falling);
            }

            // Strokes only gather in the ink until this call, which must come before Crown so that
            // leaves cover the ends of the boughs.
            ink.Draw(plot.Canvas, SKColor.Parse("#6A3F2A"));
            Crown(plot, foot);
            for (var i = 0; i < 9; i++)
            {
                var fruit = new SKPoint(foot.X + plot.Random.Around(170), foot.Y - plot.Random.Next(190, 340));
                plot.Canvas.DrawGlow(fruit, 24, 24, SKColor.Parse("#FFD98A"));
                using var gold = SKColor.Parse("#F4A93A").Fill();
                plot.Canvas.DrawCircle(fruit, 8, gold);
            }
        }),
    ];

    private static void Crown(Plot plot, SKPoint foot)
    {
        // Steps of 2.4 radians, close to the golden angle, keep clumps from lining up, and the
        // square root spreads them evenly over the area. Clump 0 sits at (0, -290); clump 16 has a
        // reach of 0.5.
        var clumps = Enumerable.Range(0, 64).Select(i =>
        {
            // A wide dome of leaves, the lower ones further out.
            var (angle, reach) = (i * 2.4f, MathF.Sqrt(i / 64f));
            return (X: MathF.Cos(angle) * reach * 185, Y: -265 + MathF.Sin(angle) * reach * 85 - 25 * (1 - reach), Radius: plot.Random.Next(24, 36));
        });
        // Higher clumps go first, so each lower one overlaps them. Sorting reads all 64 radii from
        // plot.Random before the first blob takes its seed.
        foreach (var (x, y, radius) in clumps.OrderBy(clump => clump.Y))
        {
            using var leaves = Shapes.Blob(new(foot.X + x, foot.Y + y), radius * 1.3f, radius * 0.75f, 0.3f, plot.Random.Next());
            var red = plot.Random.Pick(SKColor.Parse("#C8553A"), SKColor.Parse("#D97A3E"), SKColor.Parse("#B8452F"));
            plot.Canvas.FillMineral(leaves, red.Light(0.4f), red, red.Dark(0.25f));
            plot.Canvas.DrawInk(leaves, 1.8f, SKColor.Parse("#5A2418").Fade(0.7f));
        }
    }

    private static void Grove(Plot plot, int trees, Action<float, float> plant)
    {
        // Four columns at u = -1.02, -0.34, 0.34 and 1.02; whole-number division gives the row, so
        // tree 5 stands in column 1, row 1, at (-0.34, -0.37) before jitter.
        var places = Enumerable.Range(0, trees).Select(i => (U: (i % 4 - 1.5f) * 0.68f + plot.Random.Around(0.2f), V: (i / 4 - 1.6f) * 0.62f + plot.Random.Around(0.2f)));
        foreach (var (u, v) in places.OrderBy(place => place.U + place.V))
        {
            plant(u, v);
        }
    }

    private static void Logs(Plot plot, float u, float v)
    {
        // Three logs lie below and two rest in the gaps between them. The lower ones come first so
        // that the upper ones cover them.
        foreach (var (a, z) in new[] { (-0.12f, 0.05f), (0f, 0.05f), (0.12f, 0.05f), (-0.06f, 0.15f), (0.06f, 0.15f) })
        {
            plot.Rod((u - 0.35f, v + a, z), (u + 0.35f, v + a, z), 11, SKColor.Parse("#6E4B2B"));
            using var cut = SKColor.Parse("#D9B47A").Fill();
            // The cut face sits 0.01 beyond the rod's end: for u = 0.55 the log runs from 0.2 to
            // 0.9 and the disc is at 0.91.
            plot.Canvas.DrawCircle(plot.At(u + 0.36f, v + a, z), 5, cut);
        }
    }
}
