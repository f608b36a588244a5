/*
 * Paints a square of sea that can be laid side by side: clouded colour first, then rows of small
 * crests in foam. Both take their strength from noise that repeats after exactly one tile. Crests
 * that cross the border are drawn again on the far side.
 */
namespace Cangming.Painter.Landscapes;

/// <summary>The sea under the map: it repeats in both directions without a seam.</summary>
public sealed class SeaTile : ISubject
{
    private const int Size = 2048;
    private const int Row = 32;
    private const int Wave = 64;

    public IEnumerable<Work> Works => [new Picture("sea.png", Size, Size, Paint)];

    private static void Paint(SKCanvas canvas)
    {
        canvas.DrawBlend(new(0, 0, Size, Size), 16, (x, y) =>
        {
            // The last two arguments are the repeats across the tile, 4 and 8; they must change
            // together with the divisors.
            var cloud = Noise.Layered(x / 512, y / 256, 4, 40, Size / 512, Size / 256);
            return Palette.Sea.Mix(cloud > 0 ? Palette.Shallows : Palette.DeepSea, MathF.Abs(cloud) * 0.55f);
        });

        using var ink = new Ink();
        for (var y = 0; y < Size; y += Row)
        {
            for (var x = 0; x < Size; x += Wave)
            {
                // Odd rows shift by half a wave, 32; the tile holds 64 rows, an even number, so
                // the pattern carries on across the border.
                DrawCrest(ink, x + y / Row % 2 * Wave / 2, y);
            }
        }

        ink.Draw(canvas, Palette.Foam.Fade(0.34f));
    }

    /// <summary>One crest; where the water is smooth it is thin or missing. What leaves one edge comes in at the other.</summary>
    private static void DrawCrest(Ink ink, int x, int y)
    {
        var strength = 0.55f + 1.1f * Noise.Layered(x / 256f, y / 128f, 2, 41, Size / 256, Size / 128);
        // This is reached where the noise falls below about -0.39.
        if (strength < 0.12f)
        {
            return;
        }

        var height = 8 + 5 * Noise.At(x / 128f, y / 64f, 42, Size / 128, Size / 64);
        Span<SKPoint> points = stackalloc SKPoint[13];
        foreach (var (right, down) in new[] { (0, 0), (-Size, 0), (0, Size), (-Size, Size) })
        {
            for (var i = 0; i < points.Length; i++)
            {
                var t = i / (points.Length - 1f);
                // A crest is 70 long on a spacing of 64, so neighbours overlap by 6.
                points[i] = new(x + right + t * (Wave + 6) - 3, y + down - height * MathF.Sin(MathF.PI * t));
            }

            ink.Stroke(points, 2.6f * Math.Min(1, strength));
        }
    }
}
