/*
 * Paints a body of hair from a few guide strands. At is the base of it all: it maps a place across
 * the mass and along the strands to a point, and the outline, the strands and the root hairs are
 * sampled from it. Draw lays down shadow, fill, dark strands, faint strands, highlights and, if
 * asked for, soft roots, in that order. One seeded random source runs through the whole of Draw,
 * so an added or moved draw from it changes the hairs that follow.
 */
namespace Cangming.Painter.People;

/// <summary>
/// A mass of combed hair. Each guide is a strand from its root to its tip; the strands between them flow as their
/// neighbours do.
/// </summary>
public sealed class Tress(params SKPoint[][] guides)
{
    private static readonly SKColor Shine = SKColor.Parse("#7E8CA3");

    /// <summary>Where along the strands the light lies, and how strong it is.</summary>
    public float Light { get; init; } = 0.4f;

    public float Strength { get; init; } = 0.36f;

    /// <summary>How far roots thin out into the skin, as a part of a strand.</summary>
    public float Roots { get; init; }

    /// <summary>The width of its strands: less for hair that is painted small.</summary>
    public float Fineness { get; init; } = 1;

    public int Seed { get; init; }

    /// <summary>
    /// Samples every guide at the same share of its length, then runs a spline through that row.
    /// Across 0 is the first guide and 1 the last; along 0 is the root and 1 the tip. Guides may
    /// differ in their number of points. With a single guide, across has no effect.
    /// </summary>
    public SKPoint At(float across, float along)
    {
        if (guides.Length == 1)
        {
            return Spline.At(guides[0], along);
        }

        Span<SKPoint> row = stackalloc SKPoint[guides.Length];
        for (var i = 0; i < row.Length; i++)
        {
            row[i] = Spline.At(guides[i], along);
        }

        return Spline.At(row, across);
    }

    public void Draw(SKCanvas canvas)
    {
        using var shape = Outline();
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2.5f * Fineness);
        using var shadow = SKColor.Parse("#5A2E28").Fade(0.4f).Fill();
        shadow.MaskFilter = blur;
        canvas.Save();
        // Shifts the shadow alone, down and slightly right, so it shows beneath the fill.
        canvas.Translate(0.5f * Fineness, 2.5f * Fineness);
        canvas.DrawPath(shape, shadow);
        canvas.Restore();
        canvas.FillPlain(shape, HairColours.Top, HairColours.Foot);
        var random = new Random(Seed + 17);
        var width = (At(0, 0.5f) - At(1, 0.5f)).Length;
        // One strand for each 1.5 units of width, measured halfway along: 90 wide gives 60 at
        // Fineness 1. Below 9 units there are still 6, and from 135 on it stays at 90.
        var strands = (int)Math.Clamp(width / 1.5f / Fineness, 6, 90);
        using var dark = new Ink();
        using var light = new Ink();
        using var fine = new Ink();
        for (var i = 0; i < strands; i++)
        {
            // One random place within each equal slot keeps the strands uneven but leaves no wide
            // gaps.
            var across = (i + random.NextSingle()) / strands;
            var (from, to) = (random.Next(0, 0.3f), random.Next(0.7f, 1));
            (i % 3 == 0 ? fine : dark).Stroke(Strand(across, from, to), random.Next(0.7f, 1.3f) * Fineness);
            var middle = Light + random.Around(0.1f);
            var reach = random.Next(0.05f, 0.17f);
            // A short stretch around Light on each strand; together they form a band of shine
            // across the hair.
            light.Stroke(Strand(across, middle - reach, middle + reach), random.Next(0.7f, 1.5f) * Fineness);
        }

        // Strokes were gathered by kind, so the highlights lie over all strands, whatever the
        // order of the loop.
        dark.Draw(canvas, HairColours.Deep.Fade(0.75f));
        fine.Draw(canvas, Shine.Fade(0.28f));
        light.Draw(canvas, Shine.Fade(Strength));
        if (Roots > 0)
        {
            DrawRoots(canvas, random, strands);
        }
    }

    /// <summary>
    /// Walks once round the mass: down the first guide, across the tips, up the last guide and back
    /// across the roots. The loop bounds skip corners already added, which leaves 96 points. The
    /// caller owns the path and must dispose of it.
    /// </summary>
    private SKPath Outline()
    {
        const int Steps = 24;
        using var path = new SKPathBuilder();
        var edge = new List<SKPoint>();
        for (var i = 0; i <= Steps; i++)
        {
            edge.Add(At(0, i / (float)Steps));
        }

        for (var i = 1; i <= Steps; i++)
        {
            edge.Add(At(i / (float)Steps, 1));
        }

        for (var i = Steps - 1; i >= 0; i--)
        {
            edge.Add(At(1, i / (float)Steps));
        }

        for (var i = Steps - 1; i > 0; i--)
        {
            edge.Add(At(i / (float)Steps, 0));
        }

        path.AddPoly([.. edge], true);
        return path.Detach();
    }

    /// <summary>Single hairs that begin in the skin, so that the hairline is soft.</summary>
    private void DrawRoots(SKCanvas canvas, Random random, int strands)
    {
        using var hairs = new Ink();
        for (var i = 0; i < strands * 3; i++)
        {
            var across = random.NextSingle();
            var (root, next) = (At(across, 0), At(across, 0.06f));
            var way = next - root;
            var length = Math.Max(0.01f, way.Length);
            // Dividing by the length makes Roots a distance on the canvas: Roots 5 starts a hair 2
            // to 5 units before its root, against the direction of growth.
            var reach = Roots * random.Next(0.4f, 1) / length;
            hairs.Stroke([new(root.X - way.X * reach, root.Y - way.Y * reach), root, next], random.Next(0.4f, 0.8f));
        }

        hairs.Draw(canvas, HairColours.Top.Fade(0.5f));
    }

    /// <summary>
    /// Twelve evenly spaced points, with both from and to included.
    /// </summary>
    private SKPoint[] Strand(float across, float from, float to)
    {
        var points = new SKPoint[12];
        for (var i = 0; i < points.Length; i++)
        {
            points[i] = At(across, from + (to - from) * i / (points.Length - 1));
        }

        return points;
    }
}
