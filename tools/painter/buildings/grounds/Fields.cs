/*
 * Paints five beds of earth and, as pictures of their own, the plants that grow in them. One
 * table, Beds, feeds both: Buildings turns each row into a DrawBed call, and Works adds four
 * DrawPlants pictures for each row after those of the base class. The two drawings are tied by
 * position, since plants stand at the same u values as the furrows, so a change to one grid must
 * be made in the other.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Beds of earth, each richer than the last, and what grows in them.</summary>
public sealed class Fields() : Family(1)
{
    /// <summary>
    /// DrawPlants looks its height up in a table of four, so a larger number here needs another
    /// height there, or the index runs past the end.
    /// </summary>
    private const int Stages = 4;

    private sealed record Bed(int Number, SKColor Earth, SKColor Edge, SKColor Leaf, SKColor Fruit)
    {
        /// <summary>
        /// The last digit of the number is the level, so 7003 gives 3. Posts, orbs and the glow all
        /// depend on it.
        /// </summary>
        public int Level => Number % 10;
    }

    private static readonly Bed[] Beds =
    [
        new(7001, SKColor.Parse("#8A6A3C"), SKColor.Parse("#A98A5A"), SKColor.Parse("#5F9A4F"), SKColor.Parse("#F3D06A")),
        new(7002, SKColor.Parse("#4E3A28"), SKColor.Parse("#A9AFA6"), SKColor.Parse("#3F8F4A"), SKColor.Parse("#F0A23F")),
        new(7003, SKColor.Parse("#5F7A62"), SKColor.Parse("#C9D6BC"), SKColor.Parse("#2F9A80"), SKColor.Parse("#D8E8FF")),
        new(7004, SKColor.Parse("#2F5F7A"), Palette.Cinnabar, SKColor.Parse("#4FB0A0"), SKColor.Parse("#F4B8C4")),
        new(7005, SKColor.Parse("#5A4468"), Palette.Gold, SKColor.Parse("#3F8AA8"), SKColor.Parse("#FF9A7A")),
    ];

    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings => Beds.Select(bed => (bed.Number, (Action<Plot>)(plot => DrawBed(plot, bed))));

    /// <summary>
    /// Names run from "7001-1" to "7005-4", twenty plant pictures in all. Stages count from 1, as
    /// DrawPlants expects.
    /// </summary>
    public override IEnumerable<Work> Works => base.Works.Concat(
        from bed in Beds from stage in Enumerable.Range(1, Stages) select PictureOf($"{bed.Number}-{stage}", bed.Number, plot => DrawPlants(plot, bed, stage)));

    private static void DrawBed(Plot plot, Bed bed)
    {
        plot.Block(0, 0, 0.94f, 0.94f, 0, 0.05f, bed.Edge);
        using var soil = plot.Face((-0.41f, -0.41f, 0.05f), (0.41f, -0.41f, 0.05f), (0.41f, 0.41f, 0.05f), (-0.41f, 0.41f, 0.05f));
        plot.Canvas.FillMineral(soil, bed.Earth, bed.Earth.Dark(0.15f));
        plot.Outline(soil, 1.4f, bed.Earth);
        for (var row = 0; row < 4; row++)
        {
            // Gives -0.3, -0.1, 0.1 and 0.3, the same four lines on which DrawPlants sets its
            // plants.
            var u = -0.3f + row * 0.2f;
            plot.Rod((u, -0.36f, 0.05f), (u, 0.36f, 0.05f), 5, bed.Earth.Dark(0.35f));
            plot.Rod((u - 0.04f, -0.36f, 0.07f), (u - 0.04f, 0.36f, 0.07f), 3, bed.Earth.Light(0.2f));
        }

        if (bed.Level == 1)
        {
            return;
        }

        // The posts show the level even when the plants hide the earth.
        var height = 0.04f + 0.05f * bed.Level;
        foreach (var (u, v) in new[] { (-0.43f, -0.43f), (0.43f, -0.43f), (-0.43f, 0.43f), (0.43f, 0.43f) })
        {
            // Posts start on the bed's top at 0.05. Level 4 has height 0.24, so its posts end at
            // 0.29 and the orbs sit just above, at 0.35.
            plot.Block(u, v, 0.08f, 0.08f, 0.05f, height, bed.Edge, 1);
            if (bed.Level > 3)
            {
                plot.Orb(u, v, height + 0.11f, bed.Level, bed.Fruit);
            }
        }
    }

    private static void DrawPlants(Plot plot, Bed bed, int stage)
    {
        var tall = new[] { 9f, 19, 31, 36 }[stage - 1];
        using var leaves = new Ink();
        using var fruit = new Ink();
        // The remainder gives u and the whole division gives v, so i = 6 lands at (0.1, -0.1).
        // Sorting by u + v paints the far plants first and lets near ones cover them.
        foreach (var (u, v) in Enumerable.Range(0, 16).Select(i => (U: -0.3f + i % 4 * 0.2f, V: -0.3f + i / 4 * 0.2f)).OrderBy(place => place.U + place.V))
        {
            var foot = plot.At(u, v, 0.06f);
            for (var leaf = -2; leaf <= 2; leaf++)
            {
                // The middle leaf is the tallest and the outer two reach 0.72 of it. At stage 3
                // that is 31 against about 22.
                leaves.Stroke(foot, new(foot.X + leaf * tall * 0.2f + plot.Random.Around(2), foot.Y - tall * (1 - 0.14f * Math.Abs(leaf))), leaf * 0.1f, 3.4f + stage * 0.5f);
            }

            // Young leaves are palest: the lightening falls from 0.24 at stage 1 to 0.04 at stage
            // 3, and ripe leaves take a little of the fruit's colour instead.
            leaves.Draw(plot.Canvas, (stage == 4 ? bed.Leaf.Mix(bed.Fruit, 0.15f) : bed.Leaf.Light(0.34f - 0.1f * stage)).Mix(bed.Leaf.Dark(0.3f), plot.Random.Next(0, 0.4f)));
            if (stage < 3)
            {
                continue;
            }

            var radius = stage == 3 ? 2.6f : 5;
            // The darker, wider dot goes first and is left showing as a rim of 1.2 around the
            // fruit.
            fruit.Dot(new(foot.X, foot.Y - tall - 1), radius + 1.2f, radius + 1.2f).Draw(plot.Canvas, bed.Fruit.Dark(0.5f));
            fruit.Dot(new(foot.X, foot.Y - tall - 1), radius, radius).Draw(plot.Canvas, bed.Fruit);
        }

        if (stage == 4 && bed.Level > 2)
        {
            plot.Canvas.DrawGlow(plot.At(0, 0, 0.4f), 62, 44, bed.Fruit.Fade(0.3f));
        }
    }
}
