/*
 * Supplies painters for the pictures of effects. Each method only returns an action; colours are
 * parsed and paths built when that action runs, so a malformed colour fails at painting and not at
 * the call. Sizes are in the caller's units, and a picture reaches only as far as the reach given
 * with the painter, so a larger radius or height may need a larger reach too. Trigrams, Slash and
 * Tongue scale the canvas and leave it scaled, so whoever draws on afterwards must save and
 * restore around them.
 */
namespace Cangming.Painter.Fighters;

/// <summary>What effects are made of, painted around the origin.</summary>
public static class Lights
{
    public static Action<SKCanvas> Glow(string colour, float width, float height, float strength = 0.9f) => canvas =>
    {
        canvas.DrawGlow(default, width, height, SKColor.Parse(colour).Fade(strength));
        // A paler glow of 45 percent of the size lies on the first and makes a bright core.
        canvas.DrawGlow(default, width * 0.45f, height * 0.45f, SKColor.Parse(colour).Light(0.8f).Fade(strength));
    };

    /// <summary>Strokes that fly out to all sides.</summary>
    public static Action<SKCanvas> Star(string colour, float radius, int rays, int seed = 1) => canvas =>
    {
        // A fixed seed repeats the same star at each painting. Rays share this one sequence, so
        // adding or reordering a draw below changes the rays that follow.
        var random = new Random(seed);
        using var deep = new Ink();
        using var light = new Ink();
        for (var i = 0; i < rays; i++)
        {
            // The random shift is counted in shares of the circle, so it narrows as rays grow in
            // number: with 12 rays a share is 30 degrees.
            var angle = (i + random.Around(0.5f)) * MathF.Tau / rays;
            // The two ranges lie apart, so a ray runs outwards even after the light stroke trims
            // it to 1.2 times near and 0.9 times far: at worst 0.36 to 0.495 of the radius.
            var (near, far) = (radius * random.Next(0.12f, 0.3f), radius * random.Next(0.55f, 1));
            SKPoint At(float reach) => new(MathF.Cos(angle) * reach, MathF.Sin(angle) * reach);
            deep.Stroke(At(near), At(far), 0.03f, radius * 0.11f);
            light.Stroke(At(near * 1.2f), At(far * 0.9f), 0.03f, radius * 0.05f);
        }

        // Deep goes first, so that the thinner, shorter light strokes lie on it and keep a
        // coloured rim.
        deep.Draw(canvas, SKColor.Parse(colour));
        light.Draw(canvas, SKColor.Parse(colour).Light(0.85f));
    };

    public static Action<SKCanvas> Ring(string colour, float radius, float width, float flatness = 1) => canvas =>
    {
        using var ring = Shapes.Blob(default, radius, radius * flatness, 0, 1, 24);
        // The faded line is 2.2 times as wide and must come first, to show as a soft border on
        // both sides of the bright one.
        canvas.DrawInk(ring, width * 2.2f, SKColor.Parse(colour).Fade(0.45f));
        canvas.DrawInk(ring, width, SKColor.Parse(colour).Light(0.6f));
    };

    /// <summary>A circle on the ground with the eight trigrams.</summary>
    public static Action<SKCanvas> Trigrams(string colour, float radius, float flatness) => canvas =>
    {
        // Scaling before anything is drawn flattens rings, signs and line widths together; 1
        // leaves the circle round.
        canvas.Scale(1, flatness);
        Ring(colour, radius, 1.6f)(canvas);
        Ring(colour, radius * 0.62f, 1.2f)(canvas);
        using var lines = new Ink();
        for (var sign = 0; sign < 8; sign++)
        {
            for (var row = 0; row < 3; row++)
            {
                // Rows lie at 0.7, 0.785 and 0.87 of the radius, between the inner ring at 0.62
                // and the outer one.
                var reach = radius * (0.7f + 0.085f * row);
                // Turns the point (reach, side) by 45 degrees for each sign, so a bar lies across
                // the spoke and its rows stack outwards.
                SKPoint At(float side) => new(MathF.Cos(sign * MathF.PI / 4) * reach - MathF.Sin(sign * MathF.PI / 4) * side, MathF.Sin(sign * MathF.PI / 4) * reach + MathF.Cos(sign * MathF.PI / 4) * side);
                var half = radius * 0.17f;
                // The bits of the sign choose its bars, the lowest for the innermost row: 0 gives
                // three whole bars, 5 a broken, a whole and a broken one, 7 three broken.
                if ((sign >> row & 1) == 0)
                {
                    lines.Stroke(At(-half), At(half), 0, 2.2f, Pressure.Even);
                }
                else
                {
                    // The gap runs from -0.2 to 0.2 of half a bar, a fifth of its length.
                    lines.Stroke(At(-half), At(-half * 0.2f), 0, 2.2f, Pressure.Even).Stroke(At(half * 0.2f), At(half), 0, 2.2f, Pressure.Even);
                }
            }
        }

        lines.Draw(canvas, SKColor.Parse(colour).Light(0.7f));
    };

    /// <summary>The trace of a blade: a crescent, brightest at its outer edge.</summary>
    public static Action<SKCanvas> Slash(string colour, float length) => canvas =>
    {
        // The paths are drawn 100 wide, from -50 to 50, so this makes the crescent as wide as
        // length.
        canvas.Scale(length / 100);
        using var wide = Shapes.Svg("M-50,18 C-30,-22 28,-28 50,10 C24,-12 -18,-8 -50,18Z");
        // Shares its ends and outer curve with the wide shape, but its inner curve runs closer to
        // the outer, which leaves a thin sliver.
        using var edge = Shapes.Svg("M-50,18 C-30,-22 28,-28 50,10 C26,-21 -26,-17 -50,18Z");
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3);
        using var air = SKColor.Parse(colour).Fade(0.7f).Fill();
        air.MaskFilter = soft;
        canvas.DrawPath(wide, air);
        canvas.FillPlain(wide, SKColor.Parse(colour).Light(0.4f).Fade(0.85f), SKColor.Parse(colour).Fade(0.25f));
        canvas.FillPlain(edge, SKColor.Parse("#FFFDF0"));
    };

    /// <summary>A curl of flame, water or mist that stands on the origin.</summary>
    public static Action<SKCanvas> Tongue(string light, string body, string deep, float height) => canvas =>
    {
        // The paths stand 100 high, so width and outline grow with the height: a tongue of 66 is
        // drawn at 0.66.
        canvas.Scale(height / 100);
        using var outer = Shapes.Svg("M0,2 C-30,-2 -30,-32 -16,-50 C-14,-40 -8,-38 -6,-46 C-2,-64 -14,-78 2,-100 C4,-82 20,-74 20,-54 C24,-58 24,-64 24,-68 C36,-44 34,-4 0,2Z");
        using var inner = Shapes.Svg("M0,0 C-17,-2 -16,-22 -8,-34 C-4,-28 0,-34 2,-54 C12,-42 16,-34 16,-24 C18,-10 12,-1 0,0Z");
        canvas.FillPlain(outer, SKColor.Parse(body), SKColor.Parse(body), SKColor.Parse(deep));
        canvas.DrawInk(outer, 2.4f, SKColor.Parse(deep).Dark(0.25f).Fade(0.8f));
        canvas.FillPlain(inner, SKColor.Parse(light), SKColor.Parse(body).Light(0.5f));
    };

    /// <summary>A pointed crystal or stone that stands on the origin.</summary>
    public static Action<SKCanvas> Spike(string light, string body, string deep, float height, float width) => canvas =>
    {
        // Points are multiplied here and the canvas stays unscaled, so the outline keeps its 1.3
        // whatever the size.
        using var whole = Shapes.Straight(true, new(-width / 2, 2), new(-width * 0.42f, -height * 0.55f), new(width * 0.06f, -height), new(width * 0.46f, -height * 0.5f), new(width / 2, 2));
        // Shares the tip and the right side with the whole, so painting it second shades that side
        // and leaves a ridge near the middle.
        using var face = Shapes.Straight(true, new(-width * 0.05f, 2), new(-width * 0.02f, -height * 0.5f), new(width * 0.06f, -height), new(width * 0.46f, -height * 0.5f), new(width / 2, 2));
        canvas.FillMineral(whole, SKColor.Parse(light), SKColor.Parse(body));
        canvas.FillMineral(face, SKColor.Parse(body), SKColor.Parse(deep));
        canvas.DrawInk(whole, 1.3f, SKColor.Parse(deep).Dark(0.5f));
    };

    public static Action<SKCanvas> Drop(string colour, float size) => canvas =>
    {
        using var ink = new Ink();
        ink.Dot(default, size, size).Draw(canvas, SKColor.Parse(colour));
        // The ink is used again, so Draw has to leave it empty, or the first dot would be
        // repainted in the light colour. For size 4 the gleam sits at (-1, -1.2).
        ink.Dot(new(-size * 0.25f, -size * 0.3f), size * 0.4f, size * 0.35f).Draw(canvas, SKColor.Parse(colour).Light(0.85f));
    };
}
