/*
 * Paints the loose objects of a scene: vessels, fire, smoke, boxes, flags, lamps, rails and
 * stones. Places and sizes are given in plot units and turned into canvas points by At, while many
 * line widths and small details stay in pixels. Larger things are put together from Drum, Flame,
 * Block and Rod, painted from back to front, since later strokes simply cover earlier ones. Disc
 * gives its path to the caller, who must dispose it; the other methods paint straight onto the
 * canvas.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Things that stand about; sizes are in cells.</summary>
public sealed partial class Plot
{
    private static readonly SKColor Bronze = SKColor.Parse("#B98A3A");
    private static readonly SKColor Timber = SKColor.Parse("#8A6238");

    /// <summary>A circle that lies flat.</summary>
    public SKPath Disc(float u, float v, float z, float radius)
    {
        var centre = At(u, v, z);
        using var disc = new SKPathBuilder();
        // A flat circle is seen as an oval twice as wide as it is high: half-width 1.414 and
        // half-height 0.707 times the radius in pixels.
        disc.AddOval(SKRect.Create(centre.X - radius * Cell * 1.414f, centre.Y - radius * Cell * 0.707f, radius * Cell * 2.828f, radius * Cell * 1.414f), SKPathDirection.Clockwise);
        return disc.Detach();
    }

    /// <summary>A round thing that stands: a jar, a drum, a well. The waist is its middle's radius.</summary>
    public void Drum(float u, float v, float z, float radius, float height, SKColor colour, float waist = 0, SKColor? lid = null)
    {
        var (foot, top) = (At(u, v, z), At(u, v, z + height));
        var (half, flat) = (radius * Cell * 1.414f, radius * Cell * 0.707f);
        // Places the curve's control points so that its middle passes through the waist: a quarter
        // of half plus three quarters of bulge comes to the waist's own half-width. With waist 0
        // the radius is used, bulge equals half, and the sides are straight.
        var bulge = (waist == 0 ? radius : waist) * Cell * 1.414f * 1.33f - half * 0.33f;
        // Goes up the left side, straight across the top, down the right side and back along the
        // front of the foot. The straight top is hidden by the cover painted afterwards.
        using var body = Shapes.Svg(FormattableString.Invariant(
            $"M{foot.X - half},{foot.Y} C{foot.X - bulge},{foot.Y - (foot.Y - top.Y) * 0.3f} {top.X - bulge},{top.Y + (foot.Y - top.Y) * 0.3f} {top.X - half},{top.Y} L{top.X + half},{top.Y} C{top.X + bulge},{top.Y + (foot.Y - top.Y) * 0.3f} {foot.X + bulge},{foot.Y - (foot.Y - top.Y) * 0.3f} {foot.X + half},{foot.Y} A{half},{flat} 0 0 1 {foot.X - half},{foot.Y}Z"));
        using var shader = SKShader.CreateLinearGradient(new(foot.X - half, 0), new(foot.X + half, 0), [colour.Light(0.1f), colour.Light(0.3f), colour, colour.Dark(0.4f)], [0, 0.25f, 0.55f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        Canvas.DrawPath(body, paint);
        Outline(body, 1.3f, colour);
        using var cover = Disc(u, v, z + height, radius);
        Canvas.FillPlain(cover, lid ?? colour.Dark(0.45f));
        Outline(cover, 1.3f, colour);
    }

    /// <summary>A bronze vessel on three legs with a fire under it.</summary>
    public void Cauldron(float u, float v, float z, float size, SKColor? fire = null)
    {
        var flame = fire ?? SKColor.Parse("#F08A3C");
        Shadow(u, v, size * 0.6f, size * 0.6f, z);
        foreach (var (a, b) in new[] { (-0.3f, -0.1f), (0.3f, -0.3f), (0.1f, 0.32f) })
        {
            Rod((u + a * size, v + b * size, z), (u + a * size * 0.8f, v + b * size * 0.8f, z + size * 0.5f), size * 9, Bronze.Dark(0.35f));
        }

        // This fire comes before the vessel, so that the belly hides its upper part.
        Flame(u, v, z, size * 0.5f, flame);
        Drum(u, v, z + size * 0.36f, size * 0.26f, size * 0.62f, Bronze, size * 0.46f, flame.Light(0.3f));
        foreach (var side in new[] { -1, 1 })
        {
            // The handles stand at plus and minus along u and the opposite along v, which puts
            // them left and right on the canvas.
            Rod((u + side * size * 0.3f, v - side * size * 0.3f, z + size * 0.9f), (u + side * size * 0.3f, v - side * size * 0.3f, z + size * 1.2f), size * 8, Bronze.Dark(0.15f));
        }

        // The vessel's rim is at 0.36 + 0.62 = 0.98 of size; the second fire starts at 0.95, just
        // inside it.
        Flame(u, v, z + size * 0.95f, size * 0.42f, flame);
    }

    /// <summary>
    /// Height comes from size alone, at 60 pixels for 1, and not from the plot's scale. Three
    /// tongues share one foot, each smaller and lighter than the one it covers. Size 0.5 gives s =
    /// 30, and as a tip stands at 1.4 of its tongue, the tips are about 42, 28 and 15 pixels up.
    /// </summary>
    public void Flame(float u, float v, float z, float size, SKColor? colour = null)
    {
        var fire = colour ?? SKColor.Parse("#F08A3C");
        var foot = At(u, v, z);
        var s = size * 60;
        Canvas.DrawGlow(new(foot.X, foot.Y - s * 0.5f), s * 1.5f, s * 1.4f, fire.Fade(0.45f));
        foreach (var (part, tone) in new[] { (1f, fire.Dark(0.08f)), (0.66f, fire.Light(0.45f)), (0.36f, fire.Light(0.85f)) })
        {
            var h = s * part;
            using var tongue = Shapes.Svg(FormattableString.Invariant($"M{foot.X - h * 0.4f},{foot.Y - h * 0.2f} C{foot.X - h * 0.5f},{foot.Y - h * 0.7f} {foot.X - h * 0.05f},{foot.Y - h * 0.8f} {foot.X - h * 0.08f},{foot.Y - h * 1.4f} C{foot.X + h * 0.3f},{foot.Y - h * 1.05f} {foot.X + h * 0.28f},{foot.Y - h * 0.8f} {foot.X + h * 0.34f},{foot.Y - h * 0.95f} C{foot.X + h * 0.5f},{foot.Y - h * 0.5f} {foot.X + h * 0.42f},{foot.Y} {foot.X},{foot.Y} C{foot.X - h * 0.25f},{foot.Y} {foot.X - h * 0.38f},{foot.Y - h * 0.05f} {foot.X - h * 0.4f},{foot.Y - h * 0.2f}Z"));
            Canvas.FillPlain(tongue, tone);
        }
    }

    /// <summary>A column of smoke or steam that leans with the wind.</summary>
    public void Smoke(float u, float v, float z, float height, SKColor? colour = null)
    {
        var foot = At(u, v, z);
        var tall = height * Rise;
        for (var i = 0; i < 9; i++)
        {
            // Nine puffs run from t = 0 to t = 1. On the way the radius grows from 0.09 to 0.22 of
            // the height, the strength falls from 0.62 to about 0.16, and the squared drift bends
            // the column more the higher it gets.
            var t = i / 8f;
            var radius = tall * (0.09f + 0.13f * t);
            Canvas.DrawGlow(new(foot.X + tall * 0.35f * t * t + Random.Around(0.08f) * tall, foot.Y - tall * t), radius * 1.2f, radius, (colour ?? Palette.Mist).Fade(0.62f * (1 - 0.75f * t)));
        }
    }

    /// <summary>
    /// The middle is wider than the mouth, 0.5 against 0.3 of size, which gives the belly; it
    /// stands on the ground.
    /// </summary>
    public void Jar(float u, float v, float size, SKColor colour)
    {
        Drum(u, v, 0, size * 0.3f, size * 0.8f, colour, size * 0.5f, Palette.Cinnabar);
    }

    /// <summary>
    /// The braces go on the two faces turned to the viewer, after the block. They run from 0.1 to
    /// 0.6 of size on a box 0.7 high, which leaves an even margin.
    /// </summary>
    public void Crate(float u, float v, float size, float z = 0)
    {
        Block(u, v, size, size, z, size * 0.7f, Timber.Light(0.15f));
        Rod((u - size / 2, v + size / 2, z + size * 0.1f), (u + size / 2, v + size / 2, z + size * 0.6f), 1.6f, Timber.Dark(0.4f));
        Rod((u + size / 2, v + size / 2, z + size * 0.1f), (u + size / 2, v - size / 2, z + size * 0.6f), 1.6f, Timber.Dark(0.5f));
    }

    /// <summary>A pole with a long flag.</summary>
    public void Banner(float u, float v, float height, SKColor colour, float z = 0)
    {
        Rod((u, v, z), (u, v, z + height), 4, Timber.Dark(0.25f));
        var top = At(u, v, z + height * 0.97f);
        var (wide, tall) = (26f, height * Rise * 0.6f);
        // The steps are relative and add up to zero: across, wide - 3 - 0.85 wide - 0.15 wide + 3;
        // down, 1 + tall - 9 + 10 - (tall + 2). A change to one step needs a matching change in
        // another, or the closing line will show.
        using var cloth = Shapes.Svg(FormattableString.Invariant($"M{top.X},{top.Y} q{wide * 0.5f},5 {wide},1 q5,{tall * 0.5f} -3,{tall} l-{wide * 0.4f},-9 l-{wide * 0.45f},10 q-4,-{tall * 0.5f} {-wide * 0.15f + 3},-{tall + 2}Z"));
        Canvas.FillMineral(cloth, colour.Light(0.15f), colour, colour.Dark(0.15f));
        Outline(cloth, 1.3f, colour);
        using var gold = Palette.Gold.Fill();
        Canvas.DrawCircle(At(u, v, z + height), 4, gold);
        Canvas.DrawCircle(top.X + wide * 0.5f, top.Y + tall * 0.4f, wide * 0.2f, gold);
    }

    /// <summary>A red lantern; on the ground it stands on a post.</summary>
    public void Lantern(float u, float v, float z = 0, SKColor? colour = null)
    {
        var paper = colour ?? SKColor.Parse("#D8573A");
        // Zero means on the ground: the lamp gets a post and is raised to its top. Any other z
        // hangs it at that height without a post.
        if (z == 0)
        {
            Rod((u, v, 0), (u, v, 0.62f), 4, Timber.Dark(0.3f));
            z = 0.62f;
        }

        var centre = At(u, v, z);
        Canvas.DrawGlow(centre, 24, 22, SKColor.Parse("#FFC36A").Fade(0.6f));
        using var body = Shapes.Blob(centre, 9, 10, 0, 1, 10);
        Canvas.FillPlain(body, paper.Light(0.4f), paper, paper.Dark(0.2f));
        Outline(body, 1.1f, paper);
        using var gold = Palette.Gold.Line(2);
        Canvas.DrawLine(centre.X - 4, centre.Y - 10, centre.X + 4, centre.Y - 10, gold);
        Canvas.DrawLine(centre.X, centre.Y + 10, centre.X, centre.Y + 18, gold);
    }

    /// <summary>A rail on posts from corner to corner.</summary>
    public void Fence(SKColor colour, float height, params ReadOnlySpan<(float U, float V)> corners)
    {
        // Each pair of neighbours makes one stretch, so fewer than two corners draw nothing, and a
        // closed fence must repeat its first corner at the end.
        for (var i = 1; i < corners.Length; i++)
        {
            var (a, b) = (corners[i - 1], corners[i]);
            // Counts the gaps, not the posts: a stretch of 1.2 has 4 gaps and 5 posts. The least
            // is 1, which keeps the division below from meeting zero. For a slanting stretch the
            // two sides are added, so its posts stand closer.
            var posts = Math.Max(1, (int)MathF.Round((MathF.Abs(a.U - b.U) + MathF.Abs(a.V - b.V)) / 0.3f));
            foreach (var up in new[] { 0.5f, 0.9f })
            {
                Rod((a.U, a.V, height * up), (b.U, b.V, height * up), 2.6f, colour);
            }

            for (var post = 0; post <= posts; post++)
            {
                var t = post / (float)posts;
                var (u, v) = (a.U + (b.U - a.U) * t, a.V + (b.V - a.V) * t);
                Rod((u, v, 0), (u, v, height * 1.1f), 4, colour.Dark(0.2f));
            }
        }
    }

    /// <summary>A stone that is written on.</summary>
    public void Tablet(float u, float v, float height, SKColor? colour = null, float z = 0)
    {
        var stone = colour ?? SKColor.Parse("#8FA09A");
        Block(u, v, 0.34f, 0.26f, z, 0.1f, stone.Dark(0.1f));
        Block(u, v, 0.26f, 0.1f, z + 0.1f, height, stone);
        for (var line = 0; line < 3; line++)
        {
            // The lines lie on the slab's front face, half its depth of 0.1 before the middle, at
            // -0.08, 0 and 0.08 across.
            Rod((u - 0.08f + line * 0.08f, v + 0.05f, z + 0.18f), (u - 0.08f + line * 0.08f, v + 0.05f, z + height * 0.92f), 1.6f, Palette.Gold.Dark(0.1f));
        }
    }

    /// <summary>
    /// The legs stand at 0.42 of the width and depth, a little inside the edges, and come first so
    /// that the board covers their tops. The board rests on them, so its upper face is at height +
    /// 0.05.
    /// </summary>
    public void Plank(float u, float v, float width, float depth, float height, SKColor? colour = null)
    {
        var timber = colour ?? Timber;
        foreach (var (a, b) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
        {
            Rod((u + a * width * 0.42f, v + b * depth * 0.42f, 0), (u + a * width * 0.42f, v + b * depth * 0.42f, height), 3.4f, timber.Dark(0.35f));
        }

        Block(u, v, width, depth, height, 0.05f, timber);
    }
}
