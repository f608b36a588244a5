namespace Cangming.Painter.Brush;

/// <summary>
/// A mountain of overlapping folds: each is deep in colour at its crest and pale at its foot, so that the next one
/// in front stands out against it.
/// </summary>
public sealed record Mountain(SKPoint Foot, float Width, float Height, int Seed)
{
    /// <summary>Taken in turn by the folds.</summary>
    public Rock[] Rocks { get; init; } = [Rock.Blue, Rock.Green, Rock.Teal];

    /// <summary>How steep it stands: 1 a round hill, 2 a peak, 4 a needle.</summary>
    public float Steepness { get; init; } = 2;

    public int Folds { get; init; } = 9;

    /// <summary>How far the folds in front come forward, as a part of the width.</summary>
    public float Depth { get; init; } = 0.12f;

    public void Draw(SKCanvas canvas)
    {
        var random = new Random(Seed);
        var folds = new List<(float Depth, float Side)> { (0, random.Around(0.08f)) };
        for (var i = 1; i < Folds; i++)
        {
            // Left and right in turn, and further out towards the front.
            var depth = i / (Folds - 1f);
            var side = (i % 2 == 0 ? 1 : -1) * random.Next(0.15f, 0.35f + 0.5f * depth);
            folds.Add((depth, side * 0.72f));
        }

        for (var i = 0; i < folds.Count; i++)
        {
            var (depth, side) = folds[i];
            var top = i == 0 ? 1 : Envelope(side) * (0.93f - 0.62f * depth) * random.Next(0.85f, 1.08f);
            var width = Width * (i == 0 ? 0.62f : random.Next(0.36f, 0.5f));
            var foot = new SKPoint(Foot.X + side * Width / 2, Foot.Y + (depth - 0.5f) * Depth * Width);
            // The height counts from the middle of the foot, not from its far side.
            DrawFold(canvas, random, Rocks[i % Rocks.Length], foot, width, (Height - (0.5f - depth) * Depth * Width) * top);
        }
    }

    private float Envelope(float side) => MathF.Pow(1 - MathF.Pow(MathF.Abs(side), 1.6f), 0.5f + Steepness * 0.4f);

    private void DrawFold(SKCanvas canvas, Random random, Rock rock, SKPoint foot, float width, float height)
    {
        var crest = Crest(random, foot, width, height);
        using var line = Shapes.Soft(false, crest);
        using var shape = Shapes.Soft(false, [.. crest, new(foot.X + width * 0.25f, foot.Y + width * 0.05f), new(foot.X - width * 0.25f, foot.Y + width * 0.05f)]);
        var colours = rock.Colours;
        canvas.FillMineral(shape, [.. colours, colours[^1].Fade(0)]);

        var thin = Math.Clamp(MathF.Sqrt(height) / 9, 0.8f, 4);
        using var ink = new Ink();
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        Shade(canvas, ink, random, rock, crest, foot, thin);
        Wrinkle(ink, random, crest, foot, height, thin);
        ink.Draw(canvas, rock.Ink.Fade(0.34f));
        canvas.Restore();
        canvas.DrawGold(line, thin);
        Moss(ink, random, crest, thin);
        ink.Draw(canvas, Palette.Moss.Fade(0.85f));
        Plant(canvas, random, crest, height);
    }

    /// <summary>The outline from the left foot over the top to the right foot.</summary>
    private SKPoint[] Crest(Random random, SKPoint foot, float width, float height)
    {
        const int Steps = 28;
        var (seed, lean) = (random.Next(), random.Around(0.18f));
        var crest = new SKPoint[Steps + 1];
        for (var i = 0; i <= Steps; i++)
        {
            var t = i * 2f / Steps - 1;
            var rise = MathF.Pow(Math.Max(0, MathF.Cos(t * MathF.PI / 2)), 0.55f + 0.4f * Steepness);
            var bumps = Noise.Layered(t * 3.2f, 0.5f, 3, seed) * 0.16f * rise;
            crest[i] = new(
                foot.X + (t * 0.5f + lean * rise * 0.5f + 0.05f * Noise.At(t * 4, 9.5f, seed) * rise) * width,
                foot.Y - height * Math.Clamp(rise * 0.95f + bumps, 0, 1));
        }

        return crest;
    }

    /// <summary>A spur winds down from the top; the side away from the light lies in shadow.</summary>
    private static void Shade(SKCanvas canvas, Ink ink, Random random, Rock rock, SKPoint[] crest, SKPoint foot, float thin)
    {
        const int Steps = 9;
        var top = Array.FindIndex(crest, point => point.Y == crest.Min(other => other.Y));
        var (seed, drift) = (random.Next(), random.Next(-0.05f, 0.3f));
        var width = crest[^1].X - crest[0].X;
        var spur = new SKPoint[Steps];
        for (var i = 0; i < Steps; i++)
        {
            var t = i / (Steps - 1f);
            var bend = drift * t + 0.1f * MathF.Sqrt(t) * Noise.At(t * 4, 3.5f, seed);
            spur[i] = new(crest[top].X + bend * width, crest[top].Y + (foot.Y - crest[top].Y) * t * 0.96f);
        }

        using var side = Shapes.Soft(true, [.. spur, .. crest[top..].Reverse()]);
        canvas.FillPlain(side, rock.Ink.Fade(0.3f), rock.Ink.Fade(0.16f), rock.Ink.Fade(0));
        ink.Stroke(Shapes.Trace(Shapes.Soft(false, spur.AsSpan(0, 7)), thin * 4).First(), thin * 1.8f, Pressure.Falling);
    }

    /// <summary>Long strokes like hemp fibres that run down from the crest and lean outwards.</summary>
    private static void Wrinkle(Ink ink, Random random, SKPoint[] crest, SKPoint foot, float height, float thin)
    {
        for (var i = 4; i < crest.Length - 4; i++)
        {
            for (var start = random.Next(0.03f, 0.12f); start < 0.6f; start += random.Next(0.2f, 0.5f))
            {
                var rise = foot.Y - crest[i].Y;
                var outwards = (crest[i].X - foot.X) * 0.45f;
                var from = new SKPoint(crest[i].X + outwards * start + random.Around(thin * 2), crest[i].Y + rise * start);
                var length = rise * random.Next(0.12f, 0.34f);
                if (length > height * 0.04f)
                {
                    ink.Stroke(from, new SKPoint(from.X + outwards * length / rise, from.Y + length), random.Around(0.06f), thin * 1.4f, Pressure.Falling);
                }
            }
        }
    }

    /// <summary>Small pines where a great mountain's crest is not too steep.</summary>
    private static void Plant(SKCanvas canvas, Random random, SKPoint[] crest, float height)
    {
        if (height < 130)
        {
            return;
        }

        var tall = 12 + MathF.Sqrt(height);
        for (var i = 3; i < crest.Length - 3; i++)
        {
            var step = crest[i + 1] - crest[i - 1];
            if (MathF.Abs(step.Y) < step.X * 1.3f && random.NextSingle() < 0.4f)
            {
                canvas.DrawPine(new(crest[i].X, crest[i].Y + tall * 0.12f), tall * random.Next(0.7f, 1.1f), random.Next());
            }
        }
    }

    private static void Moss(Ink ink, Random random, SKPoint[] crest, float thin)
    {
        for (var i = 3; i < crest.Length - 4; i++)
        {
            if (random.NextSingle() > 0.4f)
            {
                continue;
            }

            for (var dots = random.Next(1, 5); dots > 0; dots--)
            {
                var place = Shapes.Middle(crest[i], crest[i + 1]);
                ink.Dot(new(place.X + random.Around(thin * 5), place.Y + random.Next(-1.5f, 2) * thin), thin * random.Next(0.9f, 1.8f), thin * random.Next(0.7f, 1.1f));
            }
        }
    }
}
