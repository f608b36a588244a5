namespace Cangming.Painter.Buildings;

/// <summary>Salt pans in the sun, and a shell with a pearl.</summary>
public sealed class SaltShores() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (271, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#E3D0A0"));
            for (var row = 0; row < 2; row++)
            {
                for (var pan = 0; pan < 3; pan++)
                {
                    var (u, v) = (-0.85f + pan * 0.78f, -0.75f + row * 0.78f);
                    plot.Block(u, v, 0.72f, 0.72f, 0, 0.05f, SKColor.Parse("#B9A27A"));
                    using var water = plot.Face((u - 0.29f, v - 0.29f, 0.06f), (u + 0.29f, v - 0.29f, 0.06f), (u + 0.29f, v + 0.29f, 0.06f), (u - 0.29f, v + 0.29f, 0.06f));
                    plot.Canvas.FillPlain(water, SKColor.Parse("#A9DAD6"), SKColor.Parse("#6FB4B8"));
                    for (var heap = 0; heap < 1 + (pan + row) % 2; heap++)
                    {
                        var foot = plot.At(u - 0.08f + heap * 0.16f, v + 0.08f - heap * 0.12f, 0.06f);
                        using var salt = Shapes.Soft(true, new(foot.X - 18, foot.Y), new(foot.X, foot.Y - 26), new(foot.X + 18, foot.Y), new(foot.X, foot.Y + 7));
                        plot.Canvas.FillPlain(salt, Palette.Snow, SKColor.Parse("#D3DEDA"));
                        plot.Outline(salt, 1, SKColor.Parse("#9FB2B0"));
                    }
                }
            }

            Shell(plot, plot.At(0.75f, 0.95f));
            plot.Hall(-0.85f, 0.95f, 0.6f, 0.42f, 0, Style.Hut, 1, 0.34f);
        }),
    ];

    private static void Shell(Plot plot, SKPoint foot)
    {
        foreach (var (turn, colour) in new[] { (-1f, SKColor.Parse("#E9B9A8")), (0.32f, SKColor.Parse("#F1D3C4")) })
        {
            using var half = Shapes.Svg(FormattableString.Invariant($"M{foot.X - 46},{foot.Y - 6} Q{foot.X - 40},{foot.Y + turn * 58} {foot.X},{foot.Y + turn * 62} Q{foot.X + 40},{foot.Y + turn * 58} {foot.X + 46},{foot.Y - 6} Q{foot.X},{foot.Y + 8} {foot.X - 46},{foot.Y - 6}Z"));
            plot.Canvas.FillMineral(half, colour.Light(0.4f), colour, colour.Dark(0.15f));
            using var ink = new Ink();
            for (var rib = -3; rib <= 3; rib++)
                ink.Stroke(new(foot.X + rib * 3, foot.Y), new(foot.X + rib * 12, foot.Y + turn * (58 - rib * rib * 2)), 0, 1.6f);
            ink.Draw(plot.Canvas, SKColor.Parse("#A4685A"));
            plot.Outline(half, 1.6f, colour);
        }

        var pearl = new SKPoint(foot.X, foot.Y - 8);
        plot.Canvas.DrawGlow(pearl, 46, 42, Palette.Snow.Fade(0.9f));
        using var ball = Shapes.Blob(pearl, 13, 13, 0, 1);
        plot.Canvas.FillPlain(ball, Palette.Snow, SKColor.Parse("#CFE0E4"));
        plot.Outline(ball, 1.2f, SKColor.Parse("#8FA8B0"));
    }
}
