/*
 * Paints five places of discovery, 14001 to 14005, each as a list of strokes on the plot it is
 * handed. Order is depth here: ground first, then crags, then what stands before them, because
 * later paint covers earlier paint. Coral serves the two sunken scenes, and the rift draws its own
 * pit and spiral straight on the canvas. Nothing is kept between scenes, so one can be changed
 * without touching the others.
 */
namespace Cangming.Painter.Buildings;

/// <summary>What waits to be found: a cave with a wreck, a drowned palace, a rift.</summary>
public sealed class Ruins() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (14001, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#D9C799"));
            plot.Crag(-0.35f, -0.35f, 1.7f, 1.2f, [Rock.Teal, Rock.Green], 6);
            // The mouth is painted on the crag, so it must follow it; drawn earlier, it would
            // vanish behind the rock.
            plot.CaveMouth(0.05f, 0.15f, 0.58f, SKColor.Parse("#54736C"), SKColor.Parse("#3F7A86"));
            plot.Pool(0.55f, 0.65f, 0.34f, Palette.Shallows);
            plot.Stone(-0.8f, 0.7f, 0.32f);
        }),
        (14002, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#D9C799"));
            plot.Crag(-0.55f, -0.55f, 1.9f, 1.5f, [Rock.Teal, Rock.Green], 7);
            plot.CaveMouth(-0.2f, 0.05f, 0.62f, SKColor.Parse("#54736C"), SKColor.Parse("#3F7A86"));
            plot.Wreck(0.7f, 0.45f, 0.85f);
            plot.Stone(-0.95f, 0.8f, 0.34f);
        }),
        (14003, plot =>
        {
            plot.Yard(1.44f, SKColor.Parse("#BFC3A4"));
            plot.Crag(-0.5f, -0.5f, 2.4f, 2.3f, [Rock.Blue, Rock.Teal, Rock.Green], 9);
            plot.Block(0.1f, 0.15f, 1.5f, 0.7f, 0, 0.14f, SKColor.Parse("#8FA8A4"));
            plot.CaveMouth(0.1f, 0.3f, 0.9f, SKColor.Parse("#8FB0A8"), SKColor.Parse("#7FE0D0"));
            // Listed from far to near: u + v is -0.2, then 1.45, then 1.8. Keep that order when
            // adding a branch of coral.
            foreach (var (u, v, height) in new[] { (-0.75f, 0.55f, 1.2f), (0.95f, 0.5f, 1.3f), (0.75f, 1.05f, 0.6f) })
            {
                Coral(plot, u, v, height);
            }

            plot.Tablet(-0.45f, 1.05f, 0.55f, SKColor.Parse("#7F9A94"));
        }),
        (14004, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#A9C4BC"));
            plot.Crag(-0.6f, -0.6f, 2.2f, 3.1f, [Rock.Blue, Rock.Teal], 9);
            plot.Pool(0.15f, 0.15f, 1.1f, SKColor.Parse("#4FA8B0"));
            // The terrace is laid over the pool, so it seems to rise from the water. The height it
            // returns is where the hall must stand.
            var floor = plot.Terrace(0.1f, 0.1f, 1.6f, 1.3f, 0.2f, SKColor.Parse("#8FB0A8"));
            // The with expression makes a copy with other posts and leaves Style.Jade as it was
            // for the other buildings.
            plot.Hall(0.1f, 0.05f, 1.25f, 0.9f, floor, Style.Jade with { Post = Palette.DeepGold }, 3, 0.46f);
            Coral(plot, -0.9f, 0.85f, 1.4f);
            Coral(plot, 1.15f, -0.3f, 1.5f);
            plot.Orb(0.95f, 0.95f, 0.4f, 14, Palette.Shallows);
        }),
        (14005, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#7F8A94"));
            plot.Halo(2.8f, Palette.Plum);
            var centre = plot.At(0, 0, 0.15f);
            using (var pit = plot.Disc(0, 0, 0, 1.15f))
            {
                plot.Canvas.FillPlain(pit, SKColor.Parse("#3F3A66"), SKColor.Parse("#171A33"));
                plot.Canvas.DrawGold(pit, 2.4f);
            }

            using var ink = new Ink();
            // Nine arms at steps of 0.7 radians reach 5.6, and the gap left to a full turn is
            // about 0.68, so they look evenly spread.
            for (var arm = 0; arm < 9; arm++)
            {
                // As t goes from 0 to 1 the radius shrinks to nothing while the arm turns 4.4
                // radians. The height is half the width, 70 to 140, which lays the spiral flat,
                // and 30 * t pulls its end below the centre, as if into the pit.
                var spiral = Enumerable.Range(0, 30).Select(i => i / 29f).Select(t => new SKPoint(
                    centre.X + MathF.Cos(arm * 0.7f + t * 4.4f) * 140 * (1 - t), centre.Y + MathF.Sin(arm * 0.7f + t * 4.4f) * 70 * (1 - t) + 30 * t)).ToArray();
                // The remainder picks both width and colour: 9, 6 and 3 wide for arms 0, 1 and 2,
                // then round again.
                ink.Stroke(spiral, 9 - arm % 3 * 3).Draw(plot.Canvas, (arm % 3) switch { 0 => SKColor.Parse("#5F4F9E"), 1 => SKColor.Parse("#4F9AB4").Fade(0.8f), _ => Palette.Mist.Fade(0.8f) });
            }

            plot.Beam(0, 0.1f, 0, 0.5f, 5, SKColor.Parse("#8F7FD8"));
            plot.Stone(0, 0, 1.5f, Rock.Blue, 1.3f);
            plot.Tower(0, 0, 0.5f, 2, Style.Purple with { Post = Palette.DeepGold }, 3);
            plot.Cloud(0.1f, 0.2f, 1.3f, 2.4f, SKColor.Parse("#B4B0D0"));
            foreach (var (u, v, z, size) in new[] { (-1.2f, 0.6f, 1.9f, 0.4f), (1.1f, -0.9f, 2.1f, 0.5f), (-0.9f, 0.9f, 3, 0.34f), (0.95f, 0.4f, 1.2f, 0.36f), (-0.7f, 0.8f, 0.9f, 0.26f) })
            {
                // The table holds height before size, but Stone takes size first, so the two
                // change places here.
                plot.Stone(u, v, size, Rock.Blue, z);
            }

            plot.Wreck(-0.35f, 0.25f, 0.45f);
        }),
    ];

    /// <summary>
    /// One trunk and five branches, sized from height: 1.2 gives a tall of 93.6 on the picture.
    /// </summary>
    private static void Coral(Plot plot, float u, float v, float height)
    {
        var foot = plot.At(u, v);
        var tall = height * 78;
        using var ink = new Ink();
        ink.Stroke(foot, new(foot.X, foot.Y - tall * 0.7f), 0.06f, 13, Pressure.Falling);
        // Each branch leaves the trunk at from and ends at x and y, all as shares of tall. The
        // trunk stops at 0.7, so from must stay below that for a branch to grow out of it; the
        // highest here is 0.6.
        foreach (var (x, y, from) in new[] { (-0.35f, 0.8f, 0.25f), (0.38f, 0.9f, 0.35f), (-0.2f, 1.05f, 0.5f), (0.15f, 1.1f, 0.6f), (0.5f, 0.55f, 0.2f) })
        {
            ink.Stroke(new(foot.X, foot.Y - tall * from), new(foot.X + x * tall * 0.8f, foot.Y - tall * y), x * 0.4f, 8, Pressure.Falling);
        }

        ink.Draw(plot.Canvas, SKColor.Parse("#D8604F"));
    }
}
