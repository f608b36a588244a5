/*
 * Paints small works around the buildings: a market stall, a gate, a cave mouth, a water wheel and
 * a wreck. Stall and Gate are built in plot coordinates from blocks, rods and faces, so they keep
 * the slant of the ground. CaveMouth, WaterWheel and Wreck take one screen point from At and draw
 * flat shapes around it. No method returns a height or leaves anything behind for another; within
 * each, the order of painting decides what covers what.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Small works that are neither hall nor tool.</summary>
public sealed partial class Plot
{
    /// <summary>Cloth over four poles, goods below.</summary>
    public void Stall(float u, float v, float width, float depth, SKColor cloth, float height = 0.75f)
    {
        Shadow(u, v, width, depth);
        // The back poles are 0.2 higher than the front ones so that the cloth slopes towards the
        // viewer. They come first, as table and goods stand before them.
        Rod((u - width / 2, v - depth / 2, 0), (u - width / 2, v - depth / 2, height + 0.2f), 4, Timber);
        Rod((u + width / 2, v - depth / 2, 0), (u + width / 2, v - depth / 2, height + 0.2f), 4, Timber);
        Block(u, v + depth * 0.1f, width * 0.86f, depth * 0.6f, 0, 0.28f, Timber);
        for (var i = 0; i < 7; i++)
        {
            // Seven fruits from -0.36 to 0.36 of the width, in turn in a front and a back row.
            // Their height of 0.33 puts them just above the table's top at 0.28.
            var place = At(u - width * 0.36f + width * 0.12f * i, v + depth * (i % 2 == 0 ? 0.2f : 0), 0.33f);
            using var fruit = Random.Pick(Palette.Cinnabar, Palette.Gold, Palette.LightMalachite, Palette.Blossom).Fill();
            Canvas.DrawCircle(place, 5, fruit);
        }

        // The front poles wait until the goods are painted, and the cloth comes last, over
        // everything.
        Rod((u - width / 2, v + depth / 2, 0), (u - width / 2, v + depth / 2, height), 4, Timber.Dark(0.2f));
        Rod((u + width / 2, v + depth / 2, 0), (u + width / 2, v + depth / 2, height), 4, Timber.Dark(0.2f));
        const int Stripes = 6;
        for (var i = 0; i < Stripes; i++)
        {
            // The cloth is 1.12 times the stall's width, so it hangs over by 6 percent at each
            // side; every stripe takes a sixth of it.
            var (a, b) = (u - width * 0.56f + width * 1.12f * i / Stripes, u - width * 0.56f + width * 1.12f * (i + 1) / Stripes);
            // Seven corners: the slope from back to front, then a flap that hangs down 0.09 at its
            // sides and 0.14 in its middle, which gives the pointed hem.
            using var stripe = Face((a, v - depth * 0.6f, height + 0.24f), (b, v - depth * 0.6f, height + 0.24f), (b, v + depth * 0.62f, height), (b, v + depth * 0.62f, height - 0.09f), ((a + b) / 2, v + depth * 0.62f, height - 0.14f), (a, v + depth * 0.62f, height - 0.09f), (a, v + depth * 0.62f, height));
            Canvas.FillMineral(stripe, i % 2 == 0 ? cloth : Palette.Parchment, i % 2 == 0 ? cloth.Dark(0.12f) : Palette.Sand);
            Outline(stripe, 1, cloth);
        }
    }

    /// <summary>A gate of posts under small roofs.</summary>
    public void Gate(float u, float v, float width, float height, Style style)
    {
        foreach (var side in new[] { -1, 1 })
        {
            Block(u + side * width / 2, v, 0.16f, 0.16f, 0, 0.14f, SKColor.Parse("#C3B594"));
            // The post starts at 0.1, inside its foot stone of 0.14, so no gap can show between
            // them.
            Rod((u + side * width / 2, v, 0.1f), (u + side * width / 2, v, height), 9, style.Post);
        }

        // The beam is a little wider than the gate, so it sticks out past the middle of each post
        // by 3 percent of the width.
        Block(u, v, width * 1.06f, 0.08f, height * 0.8f, 0.2f, Palette.Jade);
        for (var sign = -1; sign <= 1; sign++)
        {
            // Three gold marks sit at half the beam's height. The beam's front is at v + 0.04, so
            // v + 0.05 puts them just before it.
            Rod((u + sign * width * 0.15f - 0.03f, v + 0.05f, height * 0.8f + 0.1f), (u + sign * width * 0.15f + 0.03f, v + 0.05f, height * 0.8f + 0.1f), 7, Palette.Gold);
        }

        Roof(u, v, width * 0.95f, 0.1f, height, 0.3f, style.Tiles, RoofForm.Hip, 0.2f);
    }

    /// <summary>An opening in rock, framed with timber or carved stone; what is deep inside may glow.</summary>
    public void CaveMouth(float u, float v, float width, SKColor frame, SKColor? glow = null)
    {
        var foot = At(u, v);
        var (half, tall) = (width * 45, width * 92);
        // Straight sides up to 0.55 of the height, then a curve whose control point at 1.25 pulls
        // the top to 0.9. Invariant formatting is needed because SVG reads a comma as the end of a
        // number.
        using var mouth = Shapes.Svg(FormattableString.Invariant($"M{foot.X - half},{foot.Y} V{foot.Y - tall * 0.55f} Q{foot.X},{foot.Y - tall * 1.25f} {foot.X + half},{foot.Y - tall * 0.55f} V{foot.Y}Z"));
        Canvas.FillPlain(mouth, SKColor.Parse("#14201F"), (glow ?? SKColor.Parse("#2B3A36")).Dark(0.3f));
        // Without a glow the opening just fades into a dull green; the extra light is for callers
        // that name a colour. It goes before the frame, which must stay on top.
        if (glow is { } light)
        {
            Canvas.DrawGlow(new(foot.X, foot.Y - tall * 0.25f), half * 0.9f, tall * 0.4f, light.Light(0.3f).Fade(0.8f));
        }

        // A dark line of 16 under one of 12 leaves a dark edge of 2 on each side, all times the
        // width. The path is closed, so the frame also runs along the ground.
        using var dark = frame.Dark(0.6f).Line(width * 16);
        using var post = frame.Line(width * 12);
        Canvas.DrawPath(mouth, dark);
        Canvas.DrawPath(mouth, post);
    }

    /// <summary>A wheel with buckets, seen from its side.</summary>
    public void WaterWheel(float u, float v, float radius)
    {
        // The hub is slightly higher than the radius, which keeps the rim just off the ground.
        var centre = At(u, v, radius * 1.05f);
        var size = radius * Rise;
        using var dark = Timber.Dark(0.5f).Line(7);
        using var wood = Timber.Light(0.1f).Line(4);
        using var spoke = Timber.Line(3);
        for (var i = 0; i < 12; i++)
        {
            // Twelve spokes, 30 degrees apart. Sideways they are squeezed to 0.62, so that the
            // wheel seems to stand at an angle to the viewer.
            var (x, y) = (MathF.Cos(i * MathF.Tau / 12) * size * 0.62f, MathF.Sin(i * MathF.Tau / 12) * size);
            Canvas.DrawLine(centre, new(centre.X + x, centre.Y + y), spoke);
            using var bucket = SKColor.Parse("#7FB8AC").Fill();
            Canvas.DrawRect(centre.X + x * 1.04f - 4, centre.Y + y * 1.04f - 4, 9, 8, bucket);
        }

        // The two rims follow the spokes and cover them; each is a thin light line on a wider dark
        // one, which gives it edges.
        foreach (var part in new[] { 1f, 0.7f })
        {
            Canvas.DrawOval(centre.X, centre.Y, size * 0.62f * part, size * part, dark);
            Canvas.DrawOval(centre.X, centre.Y, size * 0.62f * part, size * part, wood);
        }
    }

    /// <summary>A ship's hull, half in the ground, with a broken mast.</summary>
    public void Wreck(float u, float v, float size)
    {
        var p = At(u, v);
        // All shapes below are multiples of s, so the wreck scales as a whole; the mast alone uses
        // plot coordinates, scaled by size.
        var s = size * 60;
        // The mast goes first: the sail hangs over it, and the hull then hides its foot.
        Rod((u - 0.1f, v - 0.1f, size * 0.4f), (u + 0.2f, v - 0.5f, size * 2.4f), 8, Timber.Dark(0.3f));
        // The small letters q and l are relative, so only the first point needs the position p;
        // the hull below uses capitals and adds p to each point.
        using var sail = Shapes.Svg(FormattableString.Invariant($"M{p.X + s * 0.3f},{p.Y - s * 2.4f} q{s * 0.5f},{s * 0.2f} {s * 0.7f},{s * 0.9f} l{-s * 0.25f},{-s * 0.1f} l{s * 0.02f},{s * 0.4f} l{-s * 0.4f},{-s * 0.3f}Z"));
        Canvas.FillWash(sail, SKColor.Parse("#D9C59A"), SKColor.Parse("#B89F74"));
        Outline(sail, 1.3f, Palette.Earth);
        using var hull = Shapes.Svg(FormattableString.Invariant($"M{p.X - s * 1.5f},{p.Y - s * 0.95f} Q{p.X - s * 0.4f},{p.Y - s * 0.5f} {p.X + s * 1.2f},{p.Y - s * 0.75f} Q{p.X + s * 1.1f},{p.Y + s * 0.1f} {p.X + s * 0.5f},{p.Y + s * 0.3f} Q{p.X - s * 0.5f},{p.Y + s * 0.35f} {p.X - s * 0.95f},{p.Y + s * 0.1f} Q{p.X - s * 1.3f},{p.Y - s * 0.3f} {p.X - s * 1.5f},{p.Y - s * 0.95f}Z"));
        Canvas.FillMineral(hull, Timber.Dark(0.05f), Timber.Dark(0.3f), Timber.Dark(0.5f));
        using var ink = new Ink();
        for (var plank = 0; plank < 4; plank++)
        {
            // Each plank line is 0.2 of s lower than the one before and shorter at both ends, to
            // follow the narrowing hull.
            ink.Stroke(new(p.X - s * (1.25f - plank * 0.1f), p.Y - s * (0.62f - plank * 0.2f)), new(p.X + s * (1.1f - plank * 0.12f), p.Y - s * (0.5f - plank * 0.2f)), -0.12f, 2.5f);
        }

        ink.Draw(Canvas, Timber.Dark(0.7f));
        Outline(hull, 2, Timber);
        // The hole comes last so that it breaks through the planks and not they through it.
        using var hole = Shapes.Blob(new(p.X + s * 0.25f, p.Y - s * 0.12f), s * 0.26f, s * 0.2f, 0.6f, 4, 9);
        Canvas.FillPlain(hole, SKColor.Parse("#14201F"));
    }
}
