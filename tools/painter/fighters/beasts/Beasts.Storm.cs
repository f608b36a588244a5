/*
 * Paints a storm cloud with a huge eye, carried by a FloatRig. The rig gets a cloud painter, two
 * lightning painters in place of tentacle pieces, a glow for the ground and a last painter for the
 * eye. DrawFlash makes both lightning pieces and takes their zigzag from a seed.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

public static partial class Beasts
{
    /// <summary>The eye of a storm, when the storm has seen you.</summary>
    public static Puppet StormEye()
    {
        string[] cloud = ["#C4C8DC", "#7C84AC", "#474E7C"];
        return new FloatRig(120, new(-50, 18), new(-30, 26), new(-8, 30), new(14, 29), new(36, 24), new(54, 16)) { Half = 40, Spread = 6 }.Make(
            canvas =>
            {
                canvas.DrawGlow(new(0, -10), 120, 84, SKColor.Parse("#B8A8F4").Fade(0.5f));
                foreach (var (x, y, size) in new[] { (-54f, -14f, 28f), (54f, -16f, 28f), (-34f, -46f, 32f), (34f, -48f, 32f), (0f, -58f, 34f), (-62f, 8f, 22f), (62f, 8f, 22f), (-30f, 12f, 30f), (30f, 12f, 30f), (0f, 16f, 30f) })
                {
                    // The number (int)(x + y) depends only on the place, -68 for the first puff,
                    // and differs for all ten. Moving a puff therefore changes it.
                    using var puff = Shapes.Blob(new(x, y), size, size * 0.86f, 0.1f, (int)(x + y), 13);
                    canvas.DrawForm(puff, cloud);
                    canvas.DrawLine("#E8E4F8", 2, new(x - size * 0.5f, y + size * 0.2f), new(x - size * 0.3f, y - size * 0.5f), new(x + size * 0.3f, y - size * 0.5f), new(x + size * 0.45f, y), new(x + size * 0.1f, y + size * 0.1f));
                }
            },
            (canvas, i) => DrawFlash(canvas, 40, i),
            (canvas, i) => DrawFlash(canvas, 34 - i % 3 * 6, i + 9),
            canvas => canvas.DrawGlow(default, 90, 14, SKColor.Parse("#9A8AE0").Fade(0.6f)),
            canvas =>
            {
                canvas.DrawForm(["#2A2C54", "#14142E"], new(-50, -16), new(-24, -40), new(10, -44), new(48, -20), new(24, 4), new(-18, 6));
                // Smaller than the dark form beneath, which stays visible as a rim.
                canvas.DrawForm(["#FFFCEC", "#E4DCF4", "#B8A8E0"], new(-43, -16), new(-20, -34), new(10, -37), new(41, -19), new(20, -2), new(-16, 0));
                canvas.DrawGem(new(-4, -18), 16, SKColor.Parse("#7A5AD0"));
                canvas.DrawSpots("#14102C", (-6, -18, 7));
                canvas.DrawSpots("#FFFFFF", (-11, -24, 3.6f));
                for (var i = 0; i < 10; i++)
                {
                    // Ten steps of 0.63 make 6.3, just over a full circle, so the rays stand
                    // almost evenly. They run from radius 9 to 15 and clear the pupil, whose
                    // radius is 7.
                    canvas.DrawLine("#E0C8FF", 1.5f, new(-4 + MathF.Cos(i * 0.63f) * 9, -18 + MathF.Sin(i * 0.63f) * 9), new(-4 + MathF.Cos(i * 0.63f) * 15, -18 + MathF.Sin(i * 0.63f) * 15));
                }
            });
    }

    private static void DrawFlash(SKCanvas canvas, float length, int seed)
    {
        // A fixed seed repeats the same bolt on every repaint, so the lightning does not flicker
        // by chance.
        var random = new Random(seed);
        // Next leaves out its upper bound, so the bends fall at x 5 to 10, then -11 to -5, then 2
        // to 8: right, left, right. The bolt starts and ends at x 0, which lets another piece join
        // on.
        SKPoint[] bolt = [default, new(random.Next(5, 11), length * 0.3f), new(random.Next(-11, -4), length * 0.5f), new(random.Next(2, 9), length * 0.76f), new(0, length)];
        using var ink = new Ink();
        for (var i = 1; i < bolt.Length; i++)
        {
            ink.Stroke(bolt[i - 1], bolt[i], 0, 7, Pressure.Even);
        }

        ink.Draw(canvas, SKColor.Parse("#9A7AF0").Fade(0.75f));
        for (var i = 1; i < bolt.Length; i++)
        {
            // The thin pale core comes after the wide violet stroke, or the violet would tint it.
            ink.Stroke(bolt[i - 1], bolt[i], 0, 3, Pressure.Even);
        }

        ink.Draw(canvas, SKColor.Parse("#FDFAFF"));
    }
}
