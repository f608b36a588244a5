/*
 * Builds terraces, steps, halls and round towers out of flat faces, blocks and rods. Hall and
 * Tower stack storeys: each paints walls, then a roof, then moves up and shrinks for the next.
 * Walls and RoundWall paint only the faces turned to the viewer and leave posts, windows and door
 * to Side. Heights flow through the calls: Terrace, Walls, Hall and Tower return the level they
 * reach, and a caller builds on from there. Since new paint covers old, the order runs from back
 * to front and from bottom to top.
 */
namespace Cangming.Painter.Buildings;

public sealed partial class Plot
{
    /// <summary>A stone base with a lighter rim, and steps before its left front.</summary>
    public float Terrace(float u, float v, float width, float depth, float height, SKColor? stone = null, float steps = 0.5f)
    {
        var colour = stone ?? SKColor.Parse("#C3B594");
        Shadow(u, v, width, depth);
        Block(u, v, width, depth, 0, height, colour);
        // The rim lies on top of the base and is 0.05 thick, which is why the returned height is
        // 0.05 more than the one asked for.
        Block(u, v, width + 0.05f, depth + 0.05f, height, 0.05f, colour.Light(0.35f), 1.1f);
        // A steps width of zero or less leaves the steps out.
        if (steps > 0)
        {
            Steps(u, v + depth / 2, steps, height);
        }

        return height + 0.05f;
    }

    /// <summary>Steps that lead down to the lower left.</summary>
    public void Steps(float u, float v, float width, float height)
    {
        // One step for each 0.09 of height or part of it, and at least two: 0.34 gives 4, 0.14
        // gives 2.
        var count = Math.Max(2, (int)MathF.Ceiling(height / 0.09f));
        // The blocks share their back edge at v. For a height of 0.34 the first is 0.34 high and
        // 0.09 deep, the last 0.085 high and 0.36 deep, so the steps reach 0.36 forward.
        for (var i = count - 1; i >= 0; i--)
        {
            Block(u, v + (count - i) * 0.045f, width, (count - i) * 0.09f, 0, height * (i + 1) / count, SKColor.Parse("#D9CDAF"), 0.9f);
        }
    }

    /// <summary>Walls with posts, a door on the left front and windows; gives the height of their top.</summary>
    public float Walls(float u, float v, float width, float depth, float z, float height, Style style, bool door = true)
    {
        var (u0, u1, v0, v1, top) = (u - width / 2, u + width / 2, v - depth / 2, v + depth / 2, z + height);
        // Just the faces at v1 and u1 can be seen, so the two at the back are not painted.
        using var left = Face((u0, v1, z), (u1, v1, z), (u1, v1, top), (u0, v1, top));
        using var right = Face((u1, v0, z), (u1, v1, z), (u1, v1, top), (u1, v0, top));
        Canvas.FillPlain(left, style.Wall.Dark(0.32f), style.Wall, style.Wall);
        Canvas.FillPlain(right, style.Wall.Dark(0.48f), style.Wall.Dark(0.2f), style.Wall.Dark(0.24f));
        Side((u0, v1), (u1, v1), z, height, style, door, 0);
        // Runs from the near corner backwards, without a door; the shade darkens its timber and
        // windows in keeping with the darker wall.
        Side((u1, v1), (u1, v0), z, height, style, false, 0.24f);
        return top;
    }

    private void Side((float U, float V) from, (float U, float V) to, float z, float height, Style style, bool door, float shade)
    {
        // The sum of both distances is exact for walls along an axis; a slanted face of a round
        // tower counts as longer than its straight line.
        var length = MathF.Abs(to.U - from.U) + MathF.Abs(to.V - from.V);
        // Bays are about 0.42 wide: a wall of 1.6 gets 4. At least one bay remains, which keeps
        // the divisions by bays valid.
        var bays = Math.Max(1, (int)MathF.Round(length / 0.42f));
        (float, float, float) Place(float along, float up) => (from.U + (to.U - from.U) * along, from.V + (to.V - from.V) * along, z + height * up);
        for (var bay = 0; bay < bays; bay++)
        {
            var (a, b) = ((bay + 0.2f) / bays, (bay + 0.8f) / bays);
            // Integer division picks the middle bay, or the one right of the middle: bay 1 of 3,
            // bay 2 of 4. With a single bay the door takes it and no window is left.
            var isDoor = door && bay == bays / 2;
            var (low, high) = isDoor ? (0.02f, 0.8f) : (0.34f, 0.76f);
            using var opening = Face(Place(a, low), Place(b, low), Place(b, high), Place(a, high));
            Canvas.FillPlain(opening, isDoor ? Palette.Ink.Mix(style.Post, 0.35f) : SKColor.Parse("#F0CF86").Dark(shade + 0.12f));
            Outline(opening, 1.5f, style.Post);
            if (isDoor)
            {
                continue;
            }

            // Bars at 0.25, 0.5 and 0.75 of the window's width.
            for (var bar = 0.25f; bar < 0.8f; bar += 0.25f)
            {
                Rod(Place(a + (b - a) * bar, low), Place(a + (b - a) * bar, high), 1, style.Post.Dark(0.3f));
            }

            Rod(Place(a, (low + high) / 2), Place(b, (low + high) / 2), 1, style.Post.Dark(0.3f));
        }

        // The beam runs over the openings, which end at 0.8 or lower, and the posts then cross it.
        Rod(Place(0, 0.86f), Place(1, 0.86f), 3.2f, Palette.Malachite.Dark(shade + 0.15f));
        // One post more than bays, so both ends have one; the cast stops an integer division that
        // would put nearly all posts at the start.
        for (var post = 0; post <= bays; post++)
        {
            Rod(Place(post / (float)bays, 0), Place(post / (float)bays, 0.98f), 4.4f, style.Post.Dark(shade));
        }
    }

    /// <summary>A hall, or a tower of storeys that shrink upwards; gives the height of its top.</summary>
    public float Hall(float u, float v, float width, float depth, float z, Style style, int storeys = 1, float wall = 0.55f, float shrink = 0.72f)
    {
        // The loop ends only when storey equals storeys, so storeys must be at least 1.
        for (var storey = 1; ; storey++)
        {
            z = Walls(u, v, width, depth, z, wall, style, storey == 1);
            var last = storey == storeys;
            var height = Math.Min(width, depth) * (last ? 0.5f : 0.3f) + 0.1f;
            var top = Roof(u, v, width, depth, z, height, style.Tiles, last ? style.Roof : RoofForm.Hip);
            if (last)
            {
                return top;
            }

            // The next storey starts halfway up this roof and hides its upper part. For 1.6 by
            // 1.35 with walls of 0.52 from z 0, the roof is 0.505 high and the second storey
            // starts at about 0.77.
            z += height * 0.5f;
            (width, depth, wall) = (width * shrink, depth * shrink, wall * 0.8f);
        }
    }

    /// <summary>A round tower; gives the height of its top.</summary>
    public float Tower(float u, float v, float radius, float z, Style style, int storeys, float wall = 0.5f, float shrink = 0.82f)
    {
        for (var storey = 1; ; storey++)
        {
            RoundWall(u, v, radius, z, wall, style);
            z += wall;
            var last = storey == storeys;
            var height = radius * (last ? 0.95f : 0.5f) + 0.08f;
            var top = RoundRoof(u, v, radius, z, height, style.Tiles);
            if (last)
            {
                return top;
            }

            // As in Hall, but the next storey starts at 0.42 of the roof's height, and the walls
            // lose just 8 percent each time.
            z += height * 0.42f;
            (radius, wall) = (radius * shrink, wall * 0.92f);
        }
    }

    private void RoundWall(float u, float v, float radius, float z, float height, Style style)
    {
        const int Sides = 8;
        (float U, float V) Corner(int i) => (u + MathF.Cos((i + 0.5f) * MathF.Tau / Sides) * radius, v + MathF.Sin((i + 0.5f) * MathF.Tau / Sides) * radius);
        // A face is kept if its middle is nearer to the viewer than the tower's centre. Of eight
        // faces three remain; the 0.01 drops the two seen exactly edge-on, where rounding could go
        // either way.
        foreach (var i in Enumerable.Range(0, Sides).Where(i => Corner(i).U + Corner(i + 1).U + Corner(i).V + Corner(i + 1).V > (u + v) * 2 + 0.01f))
        {
            var (a, b) = (Corner(i + 1), Corner(i));
            // Light comes from the left: the left face gets 0, the front one 0.12 and the right
            // one about 0.25. The division needs a radius other than zero.
            var shade = Math.Clamp(0.12f + 0.14f * ((a.U + b.U) / 2 - u - (a.V + b.V) / 2 + v) / radius, 0, 0.4f);
            using var wall = Face((a.U, a.V, z), (b.U, b.V, z), (b.U, b.V, z + height), (a.U, a.V, z + height));
            Canvas.FillPlain(wall, style.Wall.Dark(shade + 0.3f), style.Wall.Dark(shade), style.Wall.Dark(shade));
            Side(a, b, z, height, style, false, shade);
        }
    }
}
