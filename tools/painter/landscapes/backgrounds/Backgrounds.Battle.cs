namespace Cangming.Painter.Landscapes;

public sealed partial class Backgrounds
{
    /// <summary>A plateau above the clouds at dusk. Its ground is pale and even, so that fighters stand out.</summary>
    private static void DrawBattle(SKCanvas canvas)
    {
        const float Edge = 800;
        using var all = Shapes.Svg($"M0,0 H{Width} V{Height} H0Z");
        canvas.FillPlain(all, Colours("#2F5F7A", "#5F959A", "#B9C4A0", "#EBC98C", "#E8A878"));
        canvas.Roughen(all, Texture.Wash, 0.1f, 5);
        DrawSun(canvas, new(1280, 560), 120, SKColor.Parse("#F3D9A0"));
        canvas.DrawRange(new(0, 330, Width, 860), 0.8f, 61, SKColor.Parse("#7FA8A0"));
        canvas.DrawMist(new(1280, 780), 2900, 100, 5, 0.9f);
        new Mountain(new(300, 900), 900, 700, 71) { Folds = 15, Steepness = 2.6f }.Draw(canvas);
        new Mountain(new(2290, 900), 900, 740, 83) { Folds = 15, Steepness = 2.6f }.Draw(canvas);
        foreach (var (x, width) in new[] { (300f, 1200f), (1280f, 1500f), (2290f, 1200f), (800f, 1300f), (1780f, 1300f) })
            canvas.DrawMist(new(x, 815), width, 90, (int)x, 0.95f);
        foreach (var (x, y, width) in new[] { (900f, 770f, 360f), (1700f, 780f, 400f), (1300f, 800f, 260f) })
            canvas.DrawCloud(new(x, y), width, (int)x);
        DrawPlateau(canvas, Edge);
        DrawSilk(canvas);
    }

    private static void DrawPlateau(SKCanvas canvas, float edge)
    {
        var rim = Enumerable.Range(0, 81).Select(i => i * Width / 80f).Select(x => new SKPoint(
            x, edge + 30 * Noise.Layered(x / 340, 0.5f, 3, 7) + 60 * MathF.Pow(MathF.Abs(x / Width * 2 - 1), 3))).ToArray();
        using var ground = Shapes.Straight(true, [.. rim, new(Width, Height), new(0, Height)]);
        canvas.FillPlain(ground, Colours("#C9C08F", "#D6CA9C", "#C4B787", "#A89C72"));
        canvas.Save();
        canvas.ClipPath(ground, SKClipOperation.Intersect, true);
        var random = new Random(8);
        foreach (var colour in new[] { SKColor.Parse("#93AE78"), SKColor.Parse("#E3D6AC") })
        {
            for (var i = 0; i < 26; i++)
            {
                var y = edge + MathF.Pow(random.NextSingle(), 1.4f) * 640;
                canvas.DrawGlow(new(random.NextSingle() * Width, y), random.Next(160, 420), 26 + (y - edge) * 0.09f, colour.Fade(0.5f));
            }
        }

        canvas.Restore();
        using var ink = new Ink();
        for (var i = 0; i < 90; i++)
        {
            // Cracks lie flat, and are longer near the viewer.
            var y = edge + 30 + MathF.Pow(random.NextSingle(), 1.3f) * 600;
            var length = (30 + (y - edge) * 0.3f) * random.Next(0.5f, 1.5f);
            var x = random.NextSingle() * Width;
            ink.Stroke(new(x, y), new(x + length, y + random.Around(length * 0.2f)), random.Around(0.14f), 2 + (y - edge) * 0.005f, Pressure.Falling);
        }

        ink.Draw(canvas, Palette.Earth.Fade(0.45f));
        using var line = Shapes.Straight(false, rim);
        canvas.DrawGold(line, 4);
        foreach (var x in Enumerable.Range(0, 46).Select(_ => random.NextSingle() * Width))
        {
            var y = edge + 60 * MathF.Pow(MathF.Abs(x / Width * 2 - 1), 3) + random.Next(15, 50);
            if (MathF.Abs(x - 1280) > 560 || random.Next(3) == 0)
                canvas.DrawBush(new(x, y), random.Next(18, 34), random.Next());
        }

        foreach (var (x, y, size) in new[] { (170f, 960f, 190f), (330f, 1010f, 120f), (2400f, 970f, 210f), (2240f, 1010f, 130f), (90f, 1330f, 260f), (2480f, 1350f, 280f) })
            canvas.DrawStone(new(x, y), size, (int)x, Rock.Teal);
        canvas.DrawPine(new(150, 930), 420, 5);
        canvas.DrawPine(new(2420, 940), 460, 9);
    }
}
