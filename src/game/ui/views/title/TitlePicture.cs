using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Cangming.Game.UI.Views;

/// <summary>Islands in the morning mist, as wide as the window: drawn from seeds, the same each time.</summary>
public sealed class TitlePicture : Control
{
    private const double Horizon = 400;

    private static readonly IBrush Sky = Vertical("#F0E2BE", "#E4E3C6", "#B9D3C4");
    private static readonly IBrush Sea = Vertical("#A5C8BA", "#69A39F", "#2F6C7C");
    private static readonly IBrush Shore = Vertical("#E6D3A0", "#B28E52");
    private static readonly IBrush Meadow = Vertical("#9FBF78", "#6FA06A");
    private static readonly IBrush Mist = new RadialGradientBrush
    {
        RadiusX = RelativeScalar.Middle,
        RadiusY = RelativeScalar.Middle,
        GradientStops = { new(Color.Parse("#D0F6F3E3"), 0), new(Color.Parse("#00F6F3E3"), 1) },
    };
    private static readonly IBrush[] Rocks =
    [
        Vertical("#1D5FA0", "#2C8A83", "#7FAE6F", "#C9B06D"),
        Vertical("#1F7A6C", "#4FA07A", "#CDB477"),
        Vertical("#2A4F93", "#2F8F97", "#B9B673"),
    ];
    private static readonly IPen Gold = new Pen(Color.Parse("#E3C067").ToUInt32(), 1.8);
    private static readonly Geometry Walls = Geometry.Parse("M-17,-15 H17 V0 H-17Z M-9,-33 H9 V-25 H-9Z");
    private static readonly Geometry Posts = Geometry.Parse("M-13,-15 V0 M-4,-15 V0 M5,-15 V0 M13,-15 V0");
    private static readonly Geometry Roofs = Geometry.Parse(
        "M-27,-13 Q-18,-17 -14,-26 H14 Q18,-17 27,-13 Q0,-18 -27,-13Z M-18,-31 Q-10,-35 -6,-42 H6 Q10,-35 18,-31 Q0,-35 -18,-31Z");

    public override void Render(DrawingContext context)
    {
        var (width, height) = Bounds.Size;
        using var clip = context.PushClip(new Rect(Bounds.Size));
        context.FillRectangle(Sky, new Rect(0, 0, width, Horizon + 1));
        context.DrawEllipse(new SolidColorBrush(Color.Parse("#C4543A"), 0.8), null, new Point(width * 0.82, 232), 46, 46);
        FarRange(context, width, 5, 150, "#A9C6BC", "#CFDFCF");
        FarRange(context, width, 11, 95, "#7FAFA6", "#C3D9CB");
        context.FillRectangle(Sea, new Rect(0, Horizon, width, height - Horizon));
        Waves(context, width, height);
        context.DrawEllipse(Mist, null, new Point(width / 2, Horizon), width * 0.7, 46);

        Island(context, 8, new Point(width * 0.5, 430), 0.5);
        Island(context, 3, new Point(width * 0.19, 505), 1);
        Island(context, 15, new Point(width * 0.84, 540), 1.15);
    }

    private static void FarRange(DrawingContext context, double width, int seed, double height, string top, string foot)
    {
        var random = new Random(seed);
        var (a, b, c) = (random.NextDouble() * 6, random.NextDouble() * 6, random.NextDouble() * 6);
        var points = Enumerable.Range(0, (int)(width / 8) + 2).Select(i => i * 8.0).Select(x => new Point(
            x, Horizon - height * (0.45 + 0.3 * Math.Sin(x / 170 + a) + 0.17 * Math.Sin(x / 67 + b) + 0.06 * Math.Sin(x / 21 + c))));
        context.DrawGeometry(Vertical(top, foot), null, Shape([new Point(0, Horizon), .. points, new Point(width, Horizon)]));
    }

    private static void Waves(DrawingContext context, double width, double height)
    {
        var row = 0;
        for (var y = Horizon + 14; y < height + 10; y += 7 + row * 0.9, row++)
        {
            var length = 16 + row * 2.6;
            var pen = new Pen(new SolidColorBrush(Color.Parse("#E6F1E4"), 0.16 + row * 0.012), 1 + row * 0.03);
            var wave = new StreamGeometry();
            using (var path = wave.Open())
            {
                path.BeginFigure(new Point(-length * (row % 2), y), false);
                for (var x = -length * (row % 2); x < width; x += 2 * length)
                {
                    path.QuadraticBezierTo(new Point(x + length / 2, y - length * 0.4), new Point(x + length, y));
                    path.QuadraticBezierTo(new Point(x + length * 1.5, y + length * 0.4), new Point(x + length * 2, y));
                }

                path.EndFigure(false);
            }

            context.DrawGeometry(null, pen, wave);
        }
    }

    /// <summary>An island some 460 units wide around the middle of its shore.</summary>
    private static void Island(DrawingContext context, int seed, Point centre, double scale)
    {
        var random = new Random(seed);
        using var place = context.PushTransform(Matrix.CreateScale(scale, scale) * Matrix.CreateTranslation(centre));
        for (var ring = 3; ring > 0; ring--)
        {
            var foam = new Pen(new SolidColorBrush(Color.Parse("#E9F0E4"), 0.9 - ring * 0.22), 2);
            context.DrawGeometry(null, foam, Coast(seed, 230 + ring * 14, 74 + ring * 6));
        }

        context.DrawGeometry(Shore, new Pen(Color.Parse("#6B5430").ToUInt32(), 1.6), Coast(seed, 230, 74));
        using (context.PushTransform(Matrix.CreateTranslation(0, -7)))
        {
            context.DrawGeometry(Meadow, null, Coast(seed, 212, 60));
        }

        const int Peaks = 8;
        var places = Enumerable.Range(0, Peaks).Select(i => (Side: i / (Peaks - 1.0) - 0.5, Depth: random.NextDouble()));
        foreach (var (side, depth) in places.OrderBy(peak => peak.Depth))
        {
            var height = (215 - 290 * Math.Abs(side)) * (0.8 + 0.4 * random.NextDouble()) * (1 - 0.35 * depth);
            Peak(context, random, new Point(side * 300, -34 + depth * 40), 108 + 60 * random.NextDouble(), height);
        }

        context.DrawEllipse(Mist, null, new Point(0, 4), 215, 20);
        foreach (var y in Enumerable.Range(0, 22).Select(_ => 6 + random.NextDouble() * 36).Order())
        {
            Pine(context, new Point((random.NextDouble() - 0.5) * 2 * (190 - y * 1.8), y), 0.8 + 0.5 * random.NextDouble());
        }

        foreach (var (x, y, size) in new[] { (-66.0, 22.0, 1.15), (52, 30, 0.9), (0, 42, 0.75) })
        {
            Hall(context, new Point(x, y), size);
        }
    }

    private static void Peak(DrawingContext context, Random random, Point foot, double width, double height)
    {
        const int Steps = 26;
        double Slope(double t) => height * Math.Pow(Math.Sin(Math.PI * t), 1.35);
        var outline = Enumerable.Range(0, Steps + 1).Select(i => i / (double)Steps).Select(t => new Point(
            foot.X + (t - 0.5) * width, foot.Y - Slope(t) * (1 + (random.NextDouble() - 0.5) * 0.07))).ToArray();
        context.DrawGeometry(Rocks[random.Next(Rocks.Length)], null, Shape(outline));
        for (var t = 0.2; t < 0.85; t += 0.09)
        {
            var top = new Point(foot.X + (t - 0.5) * width, foot.Y - Slope(t) * 0.93);
            var fall = height * (0.16 + 0.24 * random.NextDouble());
            context.DrawLine(new Pen(0x59123C33, 1 + random.NextDouble()), top, top + new Point((t - 0.5) * fall * 0.5, fall));
        }

        context.DrawGeometry(null, Gold, Shape(outline, false));
    }

    private static void Hall(DrawingContext context, Point foot, double scale)
    {
        using var place = context.PushTransform(Matrix.CreateScale(scale, scale) * Matrix.CreateTranslation(foot));
        context.DrawGeometry(new SolidColorBrush(0xFFF0E2C2), new Pen(0xFF5D2F1D), Walls);
        context.DrawGeometry(null, new Pen(0xFFA5402A, 2.2), Posts);
        context.DrawGeometry(new SolidColorBrush(0xFF2F5F7A), new Pen(0xFFE3C067, 1.2), Roofs);
    }

    private static void Pine(DrawingContext context, Point foot, double scale)
    {
        using var place = context.PushTransform(Matrix.CreateScale(scale, scale) * Matrix.CreateTranslation(foot));
        context.DrawLine(new Pen(0xFF4A3420, 2), default, new Point(0, -12));
        context.DrawEllipse(new SolidColorBrush(0xFF1F5B46), null, new Point(0, -14), 8, 4);
        context.DrawEllipse(new SolidColorBrush(0xFF2C7358), null, new Point(-3, -18), 6, 3.4);
        context.DrawEllipse(new SolidColorBrush(0xFF3B8A69), null, new Point(3, -21), 5, 3);
    }

    private static StreamGeometry Coast(int seed, double radiusX, double radiusY) => Shape(Enumerable.Range(0, 72).Select(i =>
    {
        var angle = i * Math.Tau / 72;
        var reach = 1 + 0.05 * Math.Sin(3 * angle + seed) + 0.03 * Math.Sin(5 * angle + 2 * seed);
        return new Point(radiusX * reach * Math.Cos(angle), radiusY * reach * Math.Sin(angle));
    }));

    private static StreamGeometry Shape(IEnumerable<Point> points, bool closed = true)
    {
        var shape = new StreamGeometry();
        using var path = shape.Open();
        path.BeginFigure(points.First(), closed);
        foreach (var point in points.Skip(1))
        {
            path.LineTo(point);
        }

        path.EndFigure(closed);
        return shape;
    }

    private static LinearGradientBrush Vertical(params string[] colours)
    {
        var brush = new LinearGradientBrush { EndPoint = new RelativePoint(0, 1, RelativeUnit.Relative) };
        brush.GradientStops.AddRange(colours.Select((colour, i) => new GradientStop(Color.Parse(colour), i / (colours.Length - 1.0))));
        return brush;
    }
}
