/*
 * Paints a mountain as a stack of ever narrower steps, from the lowest up, so that each stands on
 * the top of the one before. Draw works out the oval and the rise of a step; DrawStep builds its
 * uneven rim, hangs the wall from the front half, adds shade, cracks, ore and water, and closes it
 * with the flat top. One random source runs through all steps, so the order of the draws is part
 * of the picture.
 */
namespace Cangming.Painter.Landscapes;

/// <summary>A flat-topped mountain with sheer walls, in steps; its height counts from the middle of its foot.</summary>
public sealed record TableMountain(Oval Foot, float Height, int Steps, Rock Rock, SKColor[] Top, int Seed)
{
    /// <summary>Waterfalls down the front: how far to the side of its middle, and how wide.</summary>
    public (float Side, float Width)[] Falls { get; init; } = [];

    /// <summary>Veins of ore that glint in the walls.</summary>
    public SKColor? Ore { get; init; }

    public void Draw(SKCanvas canvas)
    {
        // The same seed gives the same mountain. Ore and falls take numbers from this source too,
        // so adding either also changes the steps above.
        var random = new Random(Seed);
        var level = 0f;
        for (var step = 0; step < Steps; step++)
        {
            // With three steps the widths are 1, 0.79 and 0.59 of the foot.
            var part = 1 - step * 0.62f / Steps;
            // Lower steps rise more: three steps take 1.2, 1 and 0.8 shares, which add up to the
            // whole. The factor reaches zero at the seventh step, and Height must exceed 0.95 of
            // the foot's RadiusY for a wall to rise.
            var rise = (Height - Foot.RadiusY * 0.95f) / Steps * (1.2f - 0.2f * step);
            var oval = new Oval(Foot.X + random.Around(0.26f) * Foot.RadiusX * step, Foot.Y - level - Foot.RadiusY * 0.12f * step, Foot.RadiusX * part, Foot.RadiusY * part * 0.8f);
            DrawStep(canvas, random, oval, rise);
            level += rise;
        }
    }

    private void DrawStep(SKCanvas canvas, Random random, Oval foot, float rise)
    {
        var seed = random.Next(1000);
        var rim = new SKPoint[64];
        for (var i = 0; i < rim.Length; i++)
        {
            var angle = i * MathF.Tau / rim.Length;
            // The noise is read along a circle, so the last rim point meets the first without a
            // jump.
            var reach = 0.9f + 0.3f * Noise.Layered(MathF.Cos(angle) * 2.2f + 9, MathF.Sin(angle) * 2.2f + 9, 3, seed);
            rim[i] = new(foot.X + MathF.Cos(angle) * foot.RadiusX * reach, foot.Y - rise + MathF.Sin(angle) * foot.RadiusY * reach);
        }

        // The front of the rim, from its right end to its left, carries the wall.
        var right = Array.FindIndex(rim, point => point.X == rim.Max(other => other.X));
        var left = Array.FindIndex(rim, point => point.X == rim.Min(other => other.X));
        // Angles grow from the right over the front to the left, as y points down. The remainder
        // carries the walk past the end of the array: from 62 to 33 it takes 36 points, 62, 63 and
        // then 0 to 33.
        SKPoint[] edge = [.. Enumerable.Range(right, (left - right + rim.Length) % rim.Length + 1).Select(i => rim[i % rim.Length])];
        // Each foot point keeps the index of the edge point above it, on which the faces and
        // cracks below rely.
        SKPoint[] feet = [.. edge.Select((point, i) => new SKPoint(foot.X + (point.X - foot.X) * 1.08f, point.Y + rise * (1 + 0.08f * Noise.At(i * 0.4f, 1.5f, seed))))];
        using var wall = Shapes.Straight(true, [.. edge, .. feet.Reverse()]);
        canvas.FillMineral(wall, [.. Rock.Colours, Rock.Colours[^1].Fade(0.2f)]);

        for (var i = 1; i < edge.Length; i++)
        {
            // What faces right lies in shadow.
            var turn = (edge[i].Y - edge[i - 1].Y) / (edge[i - 1] - edge[i]).Length;
            using var face = Shapes.Straight(true, edge[i - 1], edge[i], feet[i], feet[i - 1]);
            // An edge that runs level gets 0.2 of the ink, one that runs straight down the picture
            // 0.5.
            canvas.FillPlain(face, Rock.Ink.Fade(0.2f + 0.3f * turn), Rock.Ink.Fade(0));
        }

        using var ink = new Ink();
        using var light = new Ink();
        for (var i = 0; i < edge.Length; i++)
        {
            // Pillars: a dark crack, and light on the side towards the sun.
            var below = feet[i];
            var length = random.Next(0.35f, 0.95f);
            // Strokes thicken with the root of the wall's height: a rise of 144 gives 2, and the
            // limits are met at 36 and 576.
            var thin = Math.Clamp(MathF.Sqrt(rise) / 6, 1, 4);
            ink.Stroke(edge[i], edge[i] + new SKPoint((below.X - edge[i].X) * length, (below.Y - edge[i].Y) * length), random.Around(0.04f), thin * random.Next(0.8f, 2.2f), Pressure.Falling);
            light.Stroke(edge[i] + new SKPoint(thin * 3, thin), edge[i] + new SKPoint(thin * 3, rise * length * 0.6f), random.Around(0.03f), thin * 2, Pressure.Falling);
        }

        light.Draw(canvas, Rock.Colours[0].Light(0.45f).Fade(0.4f));
        for (var layer = 0.25f; layer < 0.9f; layer += random.Next(0.14f, 0.3f))
        {
            ink.Stroke([.. edge.Select((point, i) => new SKPoint(point.X, point.Y + rise * (layer + 0.03f * Noise.At(i * 0.5f, layer * 9, seed))))], 2.4f);
        }

        ink.Draw(canvas, Rock.Ink.Fade(0.42f));

        if (Ore is { } ore)
        {
            foreach (var point in edge.Where(_ => random.Next(3) == 0))
            {
                ink.Dot(new(point.X, point.Y + rise * random.Next(0.25f, 0.8f)), random.Next(3, 7), random.Next(2, 4));
            }

            // The ore is dotted after the dark ink has been painted, since one Draw has one
            // colour.
            ink.Draw(canvas, ore);
        }

        foreach (var (side, width) in Falls)
        {
            // The water starts at the middle of the rim's oval and ends a little below the front
            // of the foot.
            DrawFall(canvas, random, new(foot.X + side * foot.RadiusX, foot.Y - rise), rise + foot.RadiusY * 1.1f, width);
        }

        // The top goes on last and hides where the water begins, so that it seems to come over the
        // edge.
        using var top = Shapes.Soft(true, rim);
        canvas.FillMineral(top, Top);
        canvas.DrawGold(top, Math.Clamp(MathF.Sqrt(rise) / 6, 1, 3));
    }

    /// <summary>Water that drops behind the edge and breaks into spray at the foot.</summary>
    private static void DrawFall(SKCanvas canvas, Random random, SKPoint top, float fall, float width)
    {
        using var water = Shapes.Straight(true, new(top.X - width * 0.4f, top.Y), new(top.X + width * 0.4f, top.Y), new(top.X + width * 0.62f, top.Y + fall), new(top.X - width * 0.62f, top.Y + fall));
        canvas.FillPlain(water, SKColor.Parse("#BFE0DA"), Palette.Snow, SKColor.Parse("#D6EBE2"));
        using var ink = new Ink();
        for (var i = 0; i < 9; i++)
        {
            var side = random.Next(-0.4f, 0.4f) * width;
            var start = random.Next(0.3f, 0.7f) * fall;
            ink.Stroke(new(top.X + side, top.Y + start), new(top.X + side * 1.4f, top.Y + start + fall * random.Next(0.15f, 0.3f)), 0.01f, 3.5f);
        }

        ink.Draw(canvas, Palette.Malachite.Fade(0.5f));
        canvas.DrawMist(new(top.X, top.Y + fall), width * 6, width * 1.2f, (int)top.X, 0.95f);
    }
}
