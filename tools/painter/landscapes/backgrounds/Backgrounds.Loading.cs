/*
 * Paints a boat on calm water before a low sun, from back to front. Air, sun and hills come first,
 * then the sun's reflection as strokes gathered in one Ink, and after it the islands and the boat,
 * which may cover it. The islands keep to the sides and leave the middle to the reflection and the
 * boat.
 */
namespace Cangming.Painter.Landscapes;

public sealed partial class Backgrounds
{
    /// <summary>One small boat before a great sun. The water below stays calm: progress is shown there.</summary>
    private static void DrawLoading(SKCanvas canvas)
    {
        const float Horizon = 930;
        DrawAir(canvas, Horizon, Colours("#E9C98F", "#F0DCAE", "#F1E6C8", "#DDE3C9"), Colours("#C9D3B0", "#7FB0A6", "#3F7F8A", "#2A6272"), 5);
        DrawSun(canvas, new(1280, 560), 310, SKColor.Parse("#CC5F3C"));
        canvas.DrawRange(new(0, Horizon - 300, Width, Horizon + 16), 0.7f, 33, SKColor.Parse("#9FBFB0"));
        canvas.DrawMist(new(1280, Horizon - 20), 2900, 70, 2, 0.9f);
        using (var gleam = new Ink())
        {
            // The sun on the water, broken by the waves.
            var random = new Random(3);
            // The rows move apart towards the viewer, from about 9 at the horizon to 22 at the
            // lower end.
            for (var y = Horizon + 12; y < Height - 60; y += 9 + (y - Horizon) * 0.03f)
            {
                // The reach shrinks from nearly 300 to 150 at y = 1380, before the random factor,
                // and stays above 0 because the loop ends well before 900 below the horizon.
                var reach = 300 * (1 - (y - Horizon) / 900) * random.Next(0.4f, 1);
                var centre = 1280 + random.Around(60);
                gleam.Stroke(new(centre - reach, y), new(centre + reach, y), random.Around(0.01f), 4 + (y - Horizon) * 0.012f);
            }

            gleam.Draw(canvas, SKColor.Parse("#E8906A").Fade(0.55f));
        }

        DrawIsland(canvas, 2, new(560, 985), 640);
        DrawIsland(canvas, 6, new(2060, 985), 620);
        canvas.DrawBoat(new(1330, 1060), 250, true, SKColor.Parse("#F0E2C2"));
        foreach (var (x, y, size, beat) in new[] { (900f, 380f, 130f, 0.9f), (770f, 450f, 100f, 0.4f), (1010f, 300f, 90f, 0.6f), (680f, 360f, 80f, 0.1f) })
        {
            canvas.DrawCrane(new(x, y), size, false, beat);
        }

        canvas.DrawCloud(new(1830, 420), 520, 12);
        canvas.DrawCloud(new(2120, 560), 300, 13);
        canvas.DrawCloud(new(420, 560), 340, 14);
        DrawSilk(canvas);
    }
}
