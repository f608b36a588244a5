/*
 * Gathers rows of broken waves into one Ink, working down from the top of the area, and draws them
 * all in a single call; the seed feeds both the gaps and the wobble.
 */
namespace Cangming.Painter.Brush;

public static class Waves
{
    /// <summary>Rows of thin waves, each broken off here and there, that widen towards the viewer.</summary>
    public static void DrawWaves(this SKCanvas canvas, SKRect area, float length, int seed, SKColor colour, float nearer = 1)
    {
        var random = new Random(seed);
        using var ink = new Ink();
        var y = area.Top;
        while (y < area.Bottom)
        {
            var t = (y - area.Top) / area.Height;
            var wave = length * (1 + (nearer - 1) * t);
            for (var x = area.Left - random.NextSingle() * wave; x < area.Right; x += wave * random.Next(0.2f, 2.2f))
            {
                var crests = random.Next(1, 5);
                var points = new SKPoint[crests * 8 + 1];
                for (var i = 0; i < points.Length; i++)
                {
                    // The absolute sine makes one hump of every eight steps, so two crests take 17
                    // points.
                    var rise = MathF.Abs(MathF.Sin(i * MathF.PI / 8)) * wave * 0.16f;
                    points[i] = new(x + i * wave / 8, y - rise + wave * 0.05f * Noise.At(x / wave + i / 8f, y, seed));
                }

                ink.Stroke(points, wave * 0.045f);
                // Skips the run just drawn; the loop step then adds the gap.
                x += crests * wave;
            }

            y += wave * 0.3f;
        }

        ink.Draw(canvas, colour);
    }
}
