/*
 * Paints one stone in layers whose order matters: shadow, mineral fill, dark side, cracks and
 * outline. The jagged outline is computed first, and the dark side and the cracks start from its
 * points so that they meet the edge. Equal seeds give equal stones only while the order of the
 * random calls stays the same.
 */
namespace Cangming.Painter.Brush;

public static class Stones
{
    /// <summary>A weathered stone: a lit face, a dark one, and cracks between them.</summary>
    public static void DrawStone(this SKCanvas canvas, SKPoint foot, float width, int seed, Rock rock)
    {
        const int Corners = 11;
        var random = new Random(seed);
        var height = width * random.Next(0.5f, 0.95f);
        var thin = Math.Clamp(width / 34, 0.7f, 3);
        // Here x runs from −1 to 1 across the width and y from 0 at the foot to 1 at the top. With
        // width 100 and height 70, At(0.5, 1) lies 25 right of the foot and 70 above it.
        SKPoint At(float x, float y) => new(foot.X + x * width / 2, foot.Y - y * height);

        // From the left foot over the top to the right foot, with shoulders at uneven heights.
        var lean = random.Around(0.35f);
        var outline = new SKPoint[Corners];
        for (var i = 0; i < Corners; i++)
        {
            var t = i / (Corners - 1f);
            var x = -MathF.Cos(t * MathF.PI);
            // In floats the sine of π falls just below zero, and its power would be NaN without
            // Max. The exponent broadens the shoulders: 0.31 becomes 0.49.
            var shoulder = MathF.Pow(Math.Max(0, MathF.Sin(t * MathF.PI)), 0.6f);
            outline[i] = At(x + lean * shoulder * 0.5f + random.Around(0.09f), shoulder * (1 + random.Around(0.16f)));
        }

        using var stone = Shapes.Straight(true, [.. outline, At(0.35f, -0.1f), At(-0.4f, -0.08f)]);
        canvas.DrawShadow(new(foot.X - width * 0.5f, foot.Y - height * 0.1f, foot.X + width * 0.62f, foot.Y + height * 0.16f), width * 0.06f + 1, 0.3f);
        canvas.FillMineral(stone, rock.Colours);

        // The upper bound is exclusive, so this is point 4 or 5.
        var top = Corners / 2 + random.Next(-1, 1);
        SKPoint[] spur = [outline[top], At(lean * 0.5f + random.Next(0, 0.25f), 0.62f), At(random.Next(-0.12f, 0.12f), 0.34f), At(random.Next(0.05f, 0.3f), -0.09f)];
        // Reversed, the outline leads from the right foot back to the top, so the polygon does not
        // cross itself.
        using var shade = Shapes.Straight(true, [.. spur, At(0.5f, -0.08f), .. outline[top..].Reverse()]);
        canvas.Save();
        canvas.ClipPath(stone, SKClipOperation.Intersect, true);
        canvas.FillPlain(shade, rock.Ink.Fade(0.36f), rock.Ink.Fade(0.22f));
        using var ink = new Ink();
        ink.Stroke(Shapes.Straight(false, spur), thin * 1.3f, Pressure.Falling);
        for (var crack = 0; crack < 7; crack++)
        {
            var from = outline[random.Next(1, Corners - 1)];
            ink.Stroke(from, new(from.X + (foot.X - from.X) * 0.2f + random.Around(0.08f) * width, from.Y + height * random.Next(0.15f, 0.5f)), random.Around(0.1f), thin * 1.1f, Pressure.Falling);
        }

        ink.Draw(canvas, rock.Ink.Fade(0.5f));
        canvas.Restore();
        // Drawn after Restore, or the clip would cut off the line's outer half.
        canvas.DrawInk(stone, thin, rock.Ink.Fade(0.9f));
    }
}
