/*
 * Paints the gear of workshops and training grounds out of the same Block, Rod, Face, Smoke and
 * Flame calls that the other objects use. Most pieces are stacks, in which each block starts at
 * the height where the one below ends, so a changed height must be carried on to all that stands
 * above it. Marks on a surface, such as joints, a furnace mouth or drying goods, are painted after
 * the block that bears them.
 */
namespace Cangming.Painter.Buildings;

/// <summary>The tools of the crafts, by which a workshop is known.</summary>
public sealed partial class Plot
{
    private static readonly SKColor Steel = SKColor.Parse("#9FB2BA");

    /// <summary>
    /// Foot, neck and head meet at 0.2 and 0.3 of size, and the top lies at 0.4; the narrow neck
    /// gives the shape.
    /// </summary>
    public void Anvil(float u, float v, float size = 1)
    {
        Block(u, v, 0.26f * size, 0.26f * size, 0, 0.2f * size, Timber.Dark(0.2f));
        Block(u, v, 0.12f * size, 0.16f * size, 0.2f * size, 0.1f * size, Steel.Dark(0.5f));
        Block(u, v, 0.4f * size, 0.18f * size, 0.3f * size, 0.1f * size, Steel.Dark(0.35f));
    }

    /// <summary>A sword with its point in the ground.</summary>
    public void Sword(float u, float v, float height, SKColor? steel = null, float z = 0)
    {
        var blade = steel ?? Steel;
        Rod((u, v, z), (u, v, z + height * 0.72f), 6.5f, blade.Dark(0.45f));
        // The same line again, narrower and lighter, leaves a dark rim of 1.25 pixels on each
        // side.
        Rod((u, v, z), (u, v, z + height * 0.72f), 4, blade.Light(0.3f));
        var guard = At(u, v, z + height * 0.72f);
        using var gold = Palette.Gold.Line(4);
        Canvas.DrawLine(guard.X - 10, guard.Y, guard.X + 10, guard.Y, gold);
        Rod((u, v, z + height * 0.74f), (u, v, z + height), 5, Palette.Cinnabar);
    }

    /// <summary>A stone furnace with fire in its mouth and smoke above.</summary>
    public void Furnace(float u, float v, float size, SKColor stone, SKColor? fire = null, float smoke = 1.2f)
    {
        var flame = fire ?? SKColor.Parse("#F08A3C");
        Shadow(u, v, size, size);
        // Smoke is painted first so that the stone covers its lower edge. It starts at 1.9 of
        // size, just above the cap, which ends at 1.7 + 0.14 = 1.84. Its height does not grow with
        // size.
        Smoke(u, v, size * 1.9f, smoke, SKColor.Parse("#D9D5C8"));
        Block(u, v, size, size, 0, size * 0.95f, stone);
        Block(u, v, size * 0.62f, size * 0.62f, size * 0.95f, size * 0.75f, stone.Dark(0.08f));
        Block(u, v, size * 0.7f, size * 0.7f, size * 1.7f, size * 0.14f, stone.Light(0.15f));
        Courses(u, v, size, 0, size * 0.95f, stone);
        Courses(u, v, size * 0.62f, size * 0.95f, size * 0.75f, stone);
        // Five corners on the front face make a pointed arch. It comes after the joints, to cover
        // those that would cross the opening.
        using var mouth = Face((u - size * 0.28f, v + size / 2, 0.03f), (u + size * 0.28f, v + size / 2, 0.03f), (u + size * 0.28f, v + size / 2, size * 0.4f), (u, v + size / 2, size * 0.62f), (u - size * 0.28f, v + size / 2, size * 0.4f));
        Canvas.FillPlain(mouth, flame.Light(0.3f), flame, flame.Light(0.7f));
        Outline(mouth, 3, stone);
        Flame(u, v + size / 2, 0.02f, size * 0.45f, flame);
    }

    /// <summary>The joints of a block's stones.</summary>
    public void Courses(float u, float v, float width, float z, float height, SKColor stone)
    {
        // A height of 0.95 gives round(8.6) = 9 rows; even a low block has 2. Only one width is
        // taken, so the block must be square for the lines to meet its faces.
        var rows = Math.Max(2, (int)MathF.Round(height / 0.11f));
        for (var row = 1; row <= rows; row++)
        {
            var (low, high) = (z + height * (row - 1) / rows, z + height * row / rows);
            // The upper edge of the last row is the block's own edge and gets no line.
            if (row < rows)
            {
                Rod((u - width / 2, v + width / 2, high), (u + width / 2, v + width / 2, high), 1, stone.Dark(0.4f).Fade(0.7f));
                Rod((u + width / 2, v + width / 2, high), (u + width / 2, v - width / 2, high), 1, stone.Dark(0.55f).Fade(0.7f));
            }

            // Odd rows start at 0.24 and even ones at 0.12, so the upright joints shift by half a
            // stone from row to row.
            for (var along = row % 2 == 0 ? 0.12f : 0.24f; along < width; along += 0.24f)
            {
                Rod((u - width / 2 + along, v + width / 2, low), (u - width / 2 + along, v + width / 2, high), 1, stone.Dark(0.4f).Fade(0.7f));
                Rod((u + width / 2, v + width / 2 - along, low), (u + width / 2, v + width / 2 - along, high), 1, stone.Dark(0.55f).Fade(0.7f));
            }
        }
    }

    /// <summary>Mats of drying things, one above the other.</summary>
    public void DryingRack(float u, float v, float width, SKColor goods, int levels = 3)
    {
        for (var side = -1; side <= 1; side += 2)
        {
            // With 3 levels the posts reach 0.84, and the mats lie at 0.12, 0.36 and 0.60.
            Rod((u + side * width / 2, v, 0), (u + side * width / 2, v, 0.24f * levels + 0.12f), 3.6f, Timber.Dark(0.2f));
        }

        for (var level = 0; level < levels; level++)
        {
            var z = 0.12f + level * 0.24f;
            Block(u, v, width, 0.26f, z, 0.03f, SKColor.Parse("#D8BE8E"));
            // Each level has its own ink, drawn before the next mat, so that a higher mat covers
            // the goods below it.
            using var ink = new Ink();
            for (var i = 0; i < width * 26; i++)
            {
                // The spread stays within the mat: 0.1 of its half-depth of 0.13, and 0.45 of the
                // width on either side. The height is just above the mat's top at 0.03.
                ink.Dot(At(u + Random.Next(-0.45f, 0.45f) * width, v + Random.Next(-0.1f, 0.1f), z + 0.04f), 4, 2.6f);
            }

            ink.Draw(Canvas, goods);
        }
    }

    /// <summary>A post with arms to strike at.</summary>
    public void Dummy(float u, float v, float height = 0.8f)
    {
        Rod((u, v, 0), (u, v, height), 11, Timber);
        foreach (var (side, z) in new[] { (-0.2f, 0.75f), (0.22f, 0.6f), (-0.2f, 0.42f) })
        {
            // Adding to u what is taken from v sends an arm sideways on the canvas; the sign picks
            // the side.
            Rod((u, v, height * z), (u + side, v - side, height * z + 0.06f), 5, Timber.Dark(0.2f));
        }

        Rod((u, v, height * 0.86f), (u, v, height * 0.93f), 12, Palette.Cinnabar);
    }

    /// <summary>A great drum on a stand.</summary>
    public void GreatDrum(float u, float v, float size = 1)
    {
        Block(u, v, 0.34f * size, 0.3f * size, 0, 0.2f * size, Timber.Dark(0.2f));
        var centre = At(u, v, 0.5f * size);
        using var red = Palette.Cinnabar.Fill();
        using var skin = Palette.Sand.Fill();
        using var line = Palette.Ink.Line(1.6f);
        Canvas.DrawOval(centre.X + 9 * size, centre.Y - 3, 25 * size, 29 * size, red);
        Canvas.DrawOval(centre.X + 9 * size, centre.Y - 3, 25 * size, 29 * size, line);
        // The skin is smaller than the red body and lies to its left. At size 1 it ends 20 pixels
        // right of the centre and the body 34, so a red strip shows as the drum's side.
        Canvas.DrawOval(centre.X - 2, centre.Y, 22 * size, 27 * size, skin);
        Canvas.DrawOval(centre.X - 2, centre.Y, 22 * size, 27 * size, line);
        Canvas.DrawCircle(centre.X - 2, centre.Y, 7 * size, red);
    }
}
