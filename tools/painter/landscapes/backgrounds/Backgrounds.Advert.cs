/*
 * Paints a moonlit water scene from back to front: air, stars, moon, hills and islands, then a
 * shade over the land, and only then boats and lanterns. DrawNight multiplies the colours already
 * on the canvas, so whatever should glow has to be drawn after it. DrawSilk closes the picture
 * with a texture over the whole area.
 */
namespace Cangming.Painter.Landscapes;

public sealed partial class Backgrounds
{
    /// <summary>A night to rest in: a moon, lanterns on the water, and nothing else to do.</summary>
    private static void DrawAdvert(SKCanvas canvas)
    {
        const float Horizon = 860;
        DrawAir(canvas, Horizon, Colours("#17304F", "#24506E", "#3F7F8A", "#7FB0A6"), Colours("#5F9AA0", "#2A5F78", "#16344F"), 9);
        // The fixed seed gives the same scatter on each run. Stars and lanterns draw on this one
        // sequence, so another number of stars also moves the lanterns.
        var random = new Random(4);
        for (var star = 0; star < 130; star++)
        {
            canvas.DrawGlow(new(random.NextSingle() * Width, random.NextSingle() * 620), random.Next(3, 8), random.Next(3, 8), SKColor.Parse("#FFF3D0"));
        }

        DrawSun(canvas, new(1280, 360), 170, SKColor.Parse("#F4E6B8"));
        canvas.DrawRange(new(0, Horizon - 330, Width, Horizon + 16), 0.75f, 91, SKColor.Parse("#3F7486"));
        canvas.DrawRange(new(0, Horizon - 170, Width, Horizon + 16), 0.7f, 95, SKColor.Parse("#2F5F78"));
        canvas.DrawMist(new(1280, Horizon), 2900, 60, 2, 0.5f);
        DrawIsland(canvas, 9, new(520, 1010), 800);
        DrawIsland(canvas, 3, new(2080, 980), 700);
        DrawNight(canvas, Horizon);

        foreach (var (x, y, width) in new[] { (1010f, 1010f, 130f), (1530f, 960f, 90f), (1640f, 1120f, 190f) })
        {
            canvas.DrawBoat(new(x, y), width, x < 1280, SKColor.Parse("#C9A06A"));
            canvas.DrawGlow(new(x, y - width * 0.3f), width * 0.9f, width * 0.7f, SKColor.Parse("#FFC36A").Fade(0.6f));
        }

        foreach (var i in Enumerable.Range(0, 46))
        {
            // Lanterns drift from the middle to the front.
            var near = MathF.Pow(random.NextSingle(), 0.8f);
            // The height runs from 900 to almost 1400 and the sideways spread grows from 0.35 to
            // 1.35 of the random offset, so the lanterns fan out towards the viewer.
            var place = new SKPoint(1280 + random.Around(1100) * (0.35f + near), Horizon + 40 + near * 500);
            var size = 5 + near * 17;
            canvas.DrawGlow(place, size * 4, size * 2.6f, SKColor.Parse("#FFB04F").Fade(0.7f));
            using var flower = Shapes.Blob(place, size, size * 0.8f, 0.2f, i);
            canvas.FillPlain(flower, SKColor.Parse("#FFF0B8"), SKColor.Parse("#F0803F"));
        }

        DrawSilk(canvas);
    }

    /// <summary>Darkens the land and the water; the sky is dark already.</summary>
    private static void DrawNight(SKCanvas canvas, float horizon)
    {
        var area = new SKRect(0, horizon - 420, Width, Height);
        // White changes nothing under Multiply, so the shade sets in at y = 440 without a hard
        // edge; the tint below keeps about half of the red but three quarters of the blue.
        using var shader = area.Downwards(SKColors.White, SKColor.Parse("#7F9CC4"), SKColor.Parse("#7F9CC4"), SKColor.Parse("#7F9CC4"));
        using var shade = new SKPaint { Shader = shader, BlendMode = SKBlendMode.Multiply };
        canvas.DrawRect(area, shade);
    }
}
