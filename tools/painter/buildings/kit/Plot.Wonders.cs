/*
 * Paints fire, glows, lightning and stars, and sets objects out in a ring. Glows go under the
 * shapes they belong to, because what is painted later covers them. Circle paints nothing itself:
 * it calls back to the caller in an order that keeps far objects behind the middle and near ones
 * before it.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Fire and light, by which the higher levels are known.</summary>
public sealed partial class Plot
{
    /// <summary>Light behind the whole building: draw it first.</summary>
    public void Halo(float z, SKColor colour, float radius = 205) => Canvas.DrawGlow(At(0, 0, z), radius, radius, colour.Light(0.35f).Fade(0.75f));

    /// <summary>
    /// A stack: the block ends at 0.3, the bowl at 0.38, and the flame starts there. A null fire is
    /// passed on, so Flame picks its own colour.
    /// </summary>
    public void Brazier(float u, float v, float z, SKColor? fire = null)
    {
        Block(u, v, 0.14f, 0.14f, z, 0.3f, SKColor.Parse("#5F7A84"));
        Drum(u, v, z + 0.3f, 0.13f, 0.08f, Palette.DeepGold);
        Flame(u, v, z + 0.38f, 0.3f, fire);
    }

    /// <summary>A shining ball; its radius is in pixels.</summary>
    public void Orb(float u, float v, float z, float radius, SKColor colour)
    {
        Canvas.DrawGlow(At(u, v, z), radius * 3, radius * 3, colour.Light(0.3f).Fade(0.8f));
        using var ball = Shapes.Blob(At(u, v, z), radius, radius, 0, 1);
        Canvas.FillPlain(ball, colour.Light(0.85f), colour, colour.Dark(0.15f));
        Canvas.DrawGold(ball, 1.2f + radius / 30);
    }

    /// <summary>Lightning that ends at a place.</summary>
    public void Bolt(float u, float v, float z, float height)
    {
        var (tip, tall) = (At(u, v, z), height * Rise);
        // Takes x in pixels and the height as a part of the whole, so a taller bolt becomes longer
        // but not wider.
        SKPoint Bend(float x, float part) => new(tip.X + x, tip.Y - tall * part);
        Canvas.DrawGlow(Bend(0, 0.45f), 50, tall * 0.65f, SKColor.Parse("#C9BCF0").Fade(0.8f));
        using var bolt = Shapes.Straight(true, tip, Bend(20, 0.46f), Bend(4, 0.44f), Bend(24, 1), Bend(2, 1), Bend(-16, 0.32f), Bend(3, 0.35f));
        Canvas.FillPlain(bolt, Palette.Mist, Palette.Gold);
        Outline(bolt, 1.4f, Palette.Plum);
    }

    /// <summary>
    /// Glows are painted at once, but the crossed rays are gathered in the ink and drawn at the
    /// end, so that no later glow covers an earlier star.
    /// </summary>
    public void Stars(int count, float height, float reach = 1.25f)
    {
        using var ink = new Ink();
        for (var i = 0; i < count; i++)
        {
            var star = At(Random.Next(-reach, reach), Random.Next(-reach, reach), Random.Next(0.4f, 1) * height);
            var ray = Random.Next(5f, 10f);
            Canvas.DrawGlow(star, ray * 1.6f, ray * 1.6f, Palette.Gold.Fade(0.8f));
            ink.Stroke(star - new SKPoint(ray, 0), star + new SKPoint(ray, 0), 0, 2.4f).Stroke(star - new SKPoint(0, ray), star + new SKPoint(0, ray), 0, 2.4f);
        }

        ink.Draw(Canvas, Palette.Mist);
    }

    /// <summary>Things in a ring; what stands in the middle is drawn between the far and the near ones.</summary>
    public void Circle(int count, float radius, Action<float, float> draw, Action centre)
    {
        // Angles start half a step in. With 8 places, the four from 157.5 to 292.5 degrees have U
        // + V below 0 and come before the centre, and the other four after it. The callback gets
        // places around the plot's middle; with count 0 only the centre is drawn.
        var places = Enumerable.Range(0, count).Select(i => (i + 0.5f) * MathF.Tau / count)
            .Select(angle => (U: MathF.Cos(angle) * radius, V: MathF.Sin(angle) * radius)).OrderBy(place => place.U + place.V).ToList();
        foreach (var (u, v) in places.Where(place => place.U + place.V < 0))
        {
            draw(u, v);
        }

        centre();
        foreach (var (u, v) in places.Where(place => place.U + place.V >= 0))
        {
            draw(u, v);
        }
    }
}
