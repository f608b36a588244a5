/*
 * Paints three salt shores. Pans lays out the basins in cells through the plot, while Shell works
 * in canvas pixels from a point that the caller gets from Plot.At, so its size does not follow the
 * plot's cell. Both build each piece from the bottom up, fill first and outline last, and release
 * their paths as they go.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Salt pans in the sun, and a shell with a pearl.</summary>
public sealed class SaltShores() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (27001, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#E3D0A0"));
            Pans(plot);
            plot.Crate(0.9f, 0.3f, 0.3f);
            plot.Jar(0.2f, 0.9f, 0.3f, SKColor.Parse("#B08A4A"));
        }),
        (27002, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#E3D0A0"));
            plot.Pool(0.35f, 0.35f, 0.9f, SKColor.Parse("#5FB0B4"));
            plot.Hall(-0.7f, -0.7f, 0.95f, 0.7f, 0, Style.Wood, 1, 0.55f);
            plot.Banner(0.7f, -1, 1.4f, Palette.Azurite);
            plot.Canvas.DrawBoat(plot.At(0.6f, -0.1f), 110, true);
            // Comes after the pool, since the shell lies at its near side and would otherwise be
            // painted over.
            Shell(plot, plot.At(0.3f, 0.85f));
            plot.Jar(-0.95f, 0.5f, 0.3f, SKColor.Parse("#B08A4A"));
        }),
        (27003, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#E3D0A0"));
            plot.Halo(2, Palette.Shallows);
            plot.Pool(0, 0, 1.25f, SKColor.Parse("#4FA4C4"), Palette.Gold);
            plot.Drum(-0.25f, -0.25f, 0, 0.85f, 0.26f, SKColor.Parse("#C9D2C8"));
            // The drum's 0.26 returns here as the tower's base, where a tower on the ground passes
            // 0. Change both together, or the tower floats or sinks.
            plot.Tower(-0.25f, -0.25f, 0.62f, 0.26f, Style.Jade with { Post = Palette.DeepGold }, 3);
            plot.Orb(-0.25f, -0.25f, 3.2f, 24, SKColor.Parse("#BFE0E4"));
            Shell(plot, plot.At(-0.2f, 1));
            Shell(plot, plot.At(1, 0.1f));
        }),
    ];

    /// <summary>
    /// Paints an open shell around a point in pixels. The first turn, -1, gives the raised half,
    /// whose edge reaches 62 above the foot; the second, 0.32, gives the lower half, reaching about
    /// 20 below it. The lower half covers the raised one where they meet, and the pearl goes over
    /// both.
    /// </summary>
    private static void Shell(Plot plot, SKPoint foot)
    {
        foreach (var (turn, colour) in new[] { (-1f, SKColor.Parse("#E9B9A8")), (0.32f, SKColor.Parse("#F1D3C4")) })
        {
            // SVG needs a point in its decimals. Formatted by a culture that writes 1,5 the number
            // would split in two, hence Invariant.
            using var half = Shapes.Svg(FormattableString.Invariant($"M{foot.X - 46},{foot.Y - 6} Q{foot.X - 40},{foot.Y + turn * 58} {foot.X},{foot.Y + turn * 62} Q{foot.X + 40},{foot.Y + turn * 58} {foot.X + 46},{foot.Y - 6} Q{foot.X},{foot.Y + 8} {foot.X - 46},{foot.Y - 6}Z"));
            plot.Canvas.FillMineral(half, colour.Light(0.4f), colour, colour.Dark(0.15f));
            using var ink = new Ink();
            for (var rib = -3; rib <= 3; rib++)
            {
                // Ribs fan out from 3 pixels apart at the foot to 12 at the edge. The middle one
                // is 58 long and the outermost 58 - 9 * 2 = 40, before turn scales and flips them,
                // so they follow the rounded edge.
                ink.Stroke(new(foot.X + rib * 3, foot.Y), new(foot.X + rib * 12, foot.Y + turn * (58 - rib * rib * 2)), 0, 1.6f);
            }

            ink.Draw(plot.Canvas, SKColor.Parse("#A4685A"));
            plot.Outline(half, 1.6f, colour);
        }

        var pearl = new SKPoint(foot.X, foot.Y - 8);
        // The glow goes under the ball, or it would wash out the ball's shading and outline.
        plot.Canvas.DrawGlow(pearl, 46, 42, Palette.Snow.Fade(0.9f));
        using var ball = Shapes.Blob(pearl, 13, 13, 0, 1);
        plot.Canvas.FillPlain(ball, Palette.Snow, SKColor.Parse("#CFE0E4"));
        plot.Outline(ball, 1.2f, SKColor.Parse("#8FA8B0"));
    }

    private static void Pans(Plot plot)
    {
        foreach (var (u, v) in new[] { (-0.6f, -0.6f), (0.2f, -0.6f), (-0.6f, 0.2f), (0.2f, 0.2f) })
        {
            // Centres are 0.8 apart and a pan is 0.72 wide, which leaves a path of 0.08. The list
            // starts at the back and ends at the front.
            plot.Block(u, v, 0.72f, 0.72f, 0, 0.05f, SKColor.Parse("#B9A27A"));
            // The water lies 0.01 above the pan's top and is 0.58 wide, so a rim of 0.07 shows all
            // around.
            using var water = plot.Face((u - 0.29f, v - 0.29f, 0.06f), (u + 0.29f, v - 0.29f, 0.06f), (u + 0.29f, v + 0.29f, 0.06f), (u - 0.29f, v + 0.29f, 0.06f));
            plot.Canvas.FillPlain(water, SKColor.Parse("#A9DAD6"), SKColor.Parse("#6FB4B8"));
            var foot = plot.At(u, v, 0.06f);
            // A heap in pixels, 22 to each side of the foot. The water reaches 0.58 * 64 = 37 to
            // each side, so the salt stays inside it.
            using var salt = Shapes.Soft(true, new(foot.X - 22, foot.Y), new(foot.X, foot.Y - 34), new(foot.X + 22, foot.Y), new(foot.X, foot.Y + 8));
            plot.Canvas.FillPlain(salt, Palette.Snow, SKColor.Parse("#D3DEDA"));
            plot.Outline(salt, 1, SKColor.Parse("#9FB2B0"));
        }
    }
}
