namespace Cangming.Painter.Buildings;

/// <summary>The tools and signs of the crafts, by which a building is known.</summary>
public sealed partial class Plot
{
    private static readonly SKColor Steel = SKColor.Parse("#9FB2BA");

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
        Smoke(u, v, size * 1.9f, smoke, SKColor.Parse("#D9D5C8"));
        Block(u, v, size, size, 0, size * 0.95f, stone);
        Block(u, v, size * 0.62f, size * 0.62f, size * 0.95f, size * 0.75f, stone.Dark(0.08f));
        Block(u, v, size * 0.7f, size * 0.7f, size * 1.7f, size * 0.14f, stone.Light(0.15f));
        Courses(u, v, size, 0, size * 0.95f, stone);
        Courses(u, v, size * 0.62f, size * 0.95f, size * 0.75f, stone);
        using var mouth = Face((u - size * 0.28f, v + size / 2, 0.03f), (u + size * 0.28f, v + size / 2, 0.03f), (u + size * 0.28f, v + size / 2, size * 0.4f), (u, v + size / 2, size * 0.62f), (u - size * 0.28f, v + size / 2, size * 0.4f));
        Canvas.FillPlain(mouth, flame.Light(0.3f), flame, flame.Light(0.7f));
        Outline(mouth, 3, stone);
        Flame(u, v + size / 2, 0.02f, size * 0.45f, flame);
    }

    /// <summary>The joints of a block's stones.</summary>
    public void Courses(float u, float v, float width, float z, float height, SKColor stone)
    {
        var rows = Math.Max(2, (int)MathF.Round(height / 0.11f));
        for (var row = 1; row <= rows; row++)
        {
            var (low, high) = (z + height * (row - 1) / rows, z + height * row / rows);
            if (row < rows)
            {
                Rod((u - width / 2, v + width / 2, high), (u + width / 2, v + width / 2, high), 1, stone.Dark(0.4f).Fade(0.7f));
                Rod((u + width / 2, v + width / 2, high), (u + width / 2, v - width / 2, high), 1, stone.Dark(0.55f).Fade(0.7f));
            }

            for (var along = row % 2 == 0 ? 0.12f : 0.24f; along < width; along += 0.24f)
            {
                Rod((u - width / 2 + along, v + width / 2, low), (u - width / 2 + along, v + width / 2, high), 1, stone.Dark(0.4f).Fade(0.7f));
                Rod((u + width / 2, v + width / 2 - along, low), (u + width / 2, v + width / 2 - along, high), 1, stone.Dark(0.55f).Fade(0.7f));
            }
        }
    }

    /// <summary>Cloth over four poles, goods below.</summary>
    public void Stall(float u, float v, float width, float depth, SKColor cloth, float height = 0.75f)
    {
        Shadow(u, v, width, depth);
        Rod((u - width / 2, v - depth / 2, 0), (u - width / 2, v - depth / 2, height + 0.2f), 4, Timber);
        Rod((u + width / 2, v - depth / 2, 0), (u + width / 2, v - depth / 2, height + 0.2f), 4, Timber);
        Block(u, v + depth * 0.1f, width * 0.86f, depth * 0.6f, 0, 0.28f, Timber);
        for (var i = 0; i < 7; i++)
        {
            var place = At(u - width * 0.36f + width * 0.12f * i, v + depth * (i % 2 == 0 ? 0.2f : 0), 0.33f);
            using var fruit = Random.Pick(Palette.Cinnabar, Palette.Gold, Palette.LightMalachite, Palette.Blossom).Fill();
            Canvas.DrawCircle(place, 5, fruit);
        }

        Rod((u - width / 2, v + depth / 2, 0), (u - width / 2, v + depth / 2, height), 4, Timber.Dark(0.2f));
        Rod((u + width / 2, v + depth / 2, 0), (u + width / 2, v + depth / 2, height), 4, Timber.Dark(0.2f));
        const int Stripes = 6;
        for (var i = 0; i < Stripes; i++)
        {
            var (a, b) = (u - width * 0.56f + width * 1.12f * i / Stripes, u - width * 0.56f + width * 1.12f * (i + 1) / Stripes);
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
            Rod((u + side * width / 2, v, 0.1f), (u + side * width / 2, v, height), 9, style.Post);
        }

        Block(u, v, width * 1.06f, 0.08f, height * 0.8f, 0.2f, Palette.Jade);
        for (var sign = -1; sign <= 1; sign++)
            Rod((u + sign * width * 0.15f - 0.03f, v + 0.05f, height * 0.8f + 0.1f), (u + sign * width * 0.15f + 0.03f, v + 0.05f, height * 0.8f + 0.1f), 7, Palette.Gold);
        Roof(u, v, width * 0.95f, 0.1f, height, 0.3f, style.Tiles, RoofForm.Hip, 0.2f);
    }

    /// <summary>Mats of drying things, one above the other.</summary>
    public void DryingRack(float u, float v, float width, SKColor goods, int levels = 3)
    {
        for (var side = -1; side <= 1; side += 2)
            Rod((u + side * width / 2, v, 0), (u + side * width / 2, v, 0.24f * levels + 0.12f), 3.6f, Timber.Dark(0.2f));
        for (var level = 0; level < levels; level++)
        {
            var z = 0.12f + level * 0.24f;
            Block(u, v, width, 0.26f, z, 0.03f, SKColor.Parse("#D8BE8E"));
            using var ink = new Ink();
            for (var i = 0; i < width * 26; i++)
                ink.Dot(At(u + Random.Next(-0.45f, 0.45f) * width, v + Random.Next(-0.1f, 0.1f), z + 0.04f), 4, 2.6f);
            ink.Draw(Canvas, goods);
        }
    }

    /// <summary>Yellow papers with red signs on a line.</summary>
    public void Charms((float U, float V, float Z) from, (float U, float V, float Z) to, int count)
    {
        Rod(from, to, 1.6f, Timber.Dark(0.3f));
        for (var i = 0; i < count; i++)
        {
            var t = (i + 0.5f) / count;
            var top = At(from.U + (to.U - from.U) * t, from.V + (to.V - from.V) * t, from.Z + (to.Z - from.Z) * t);
            Charm(top, 11, Random.Around(8));
        }
    }

    public void Charm(SKPoint top, float width, float turn)
    {
        Canvas.Save();
        Canvas.Translate(top.X, top.Y);
        Canvas.RotateDegrees(turn);
        using var paper = SKColor.Parse("#F0C95A").Fill();
        using var edge = Palette.Earth.Dark(0.3f).Line(1);
        using var sign = Palette.Cinnabar.Line(width * 0.14f);
        var sheet = SKRect.Create(-width / 2, 0, width, width * 2.3f);
        Canvas.DrawRect(sheet, paper);
        Canvas.DrawRect(sheet, edge);
        using var mark = Shapes.Svg(FormattableString.Invariant($"M{-width * 0.25f},{width * 0.4f} h{width * 0.5f} m{-width * 0.25f},0 v{width * 0.9f} q{width * 0.3f},{-width * 0.3f} {width * 0.2f},{width * 0.4f} m{-width * 0.45f},{-width * 0.7f} l{width * 0.5f},{width * 0.2f}"));
        Canvas.DrawPath(mark, sign);
        Canvas.Restore();
    }

    /// <summary>An open scroll that floats.</summary>
    public void Scroll(float u, float v, float z, float width, float height)
    {
        var centre = At(u, v, z);
        var (half, tall) = (width * 32, height * 32);
        Canvas.DrawGlow(centre, half * 1.7f, tall * 1.9f, SKColor.Parse("#FFE9A8").Fade(0.7f));
        using var sheet = Shapes.Svg(FormattableString.Invariant($"M{centre.X - half},{centre.Y - tall} Q{centre.X},{centre.Y - tall + 9} {centre.X + half},{centre.Y - tall} V{centre.Y + tall} Q{centre.X},{centre.Y + tall + 9} {centre.X - half},{centre.Y + tall}Z"));
        Canvas.FillWash(sheet, Palette.Parchment, Palette.Sand);
        Outline(sheet, 1.4f, Palette.Earth);
        using var writing = Palette.Ink.Fade(0.6f).Line(2);
        for (var x = -0.7f; x <= 0.71f; x += 0.28f)
            Canvas.DrawLine(centre.X + half * x, centre.Y - tall * 0.7f + 6, centre.X + half * x, centre.Y + tall * Random.Next(0.2f, 0.8f), writing);
        using var roller = Palette.DeepGold.Line(7);
        Canvas.DrawLine(centre.X - half, centre.Y - tall - 3, centre.X - half, centre.Y + tall + 3, roller);
        Canvas.DrawLine(centre.X + half, centre.Y - tall - 3, centre.X + half, centre.Y + tall + 3, roller);
    }

    /// <summary>Bronze rings that turn in each other.</summary>
    public void Sphere(float u, float v, float z, float radius, SKColor? metal = null)
    {
        var centre = At(u, v, z);
        var size = radius * Cell * 1.414f;
        var bronze = metal ?? Bronze;
        Canvas.DrawGlow(centre, size * 1.5f, size * 1.5f, SKColor.Parse("#FFE9A8").Fade(0.5f));
        foreach (var (turn, narrow) in new[] { (0f, 1f), (25f, 0.35f), (-40f, 0.5f), (80f, 0.25f) })
        {
            Canvas.Save();
            Canvas.Translate(centre.X, centre.Y);
            Canvas.RotateDegrees(turn);
            using var dark = bronze.Dark(0.55f).Line(6);
            using var light = bronze.Light(0.3f).Line(3);
            Canvas.DrawOval(0, 0, size, size * narrow, dark);
            Canvas.DrawOval(0, 0, size, size * narrow, light);
            Canvas.Restore();
        }

        using var heart = SKColor.Parse("#FFF3C8").Fill();
        Canvas.DrawCircle(centre, size * 0.2f, heart);
    }

    /// <summary>A post with arms to strike at.</summary>
    public void Dummy(float u, float v, float height = 0.8f)
    {
        Rod((u, v, 0), (u, v, height), 11, Timber);
        foreach (var (side, z) in new[] { (-0.2f, 0.75f), (0.22f, 0.6f), (-0.2f, 0.42f) })
            Rod((u, v, height * z), (u + side, v - side, height * z + 0.06f), 5, Timber.Dark(0.2f));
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
        Canvas.DrawOval(centre.X - 2, centre.Y, 22 * size, 27 * size, skin);
        Canvas.DrawOval(centre.X - 2, centre.Y, 22 * size, 27 * size, line);
        Canvas.DrawCircle(centre.X - 2, centre.Y, 7 * size, red);
    }

    /// <summary>An opening in rock, framed with timber or carved stone; what is deep inside may glow.</summary>
    public void CaveMouth(float u, float v, float width, SKColor frame, SKColor? glow = null)
    {
        var foot = At(u, v);
        var (half, tall) = (width * 45, width * 92);
        using var mouth = Shapes.Svg(FormattableString.Invariant($"M{foot.X - half},{foot.Y} V{foot.Y - tall * 0.55f} Q{foot.X},{foot.Y - tall * 1.25f} {foot.X + half},{foot.Y - tall * 0.55f} V{foot.Y}Z"));
        Canvas.FillPlain(mouth, SKColor.Parse("#14201F"), (glow ?? SKColor.Parse("#2B3A36")).Dark(0.3f));
        if (glow is { } light)
            Canvas.DrawGlow(new(foot.X, foot.Y - tall * 0.25f), half * 0.9f, tall * 0.4f, light.Light(0.3f).Fade(0.8f));
        using var dark = frame.Dark(0.6f).Line(width * 16);
        using var post = frame.Line(width * 12);
        Canvas.DrawPath(mouth, dark);
        Canvas.DrawPath(mouth, post);
    }

    /// <summary>A wheel with buckets, seen from its side.</summary>
    public void WaterWheel(float u, float v, float radius)
    {
        var centre = At(u, v, radius * 1.05f);
        var size = radius * Rise;
        using var dark = Timber.Dark(0.5f).Line(7);
        using var wood = Timber.Light(0.1f).Line(4);
        using var spoke = Timber.Line(3);
        for (var i = 0; i < 12; i++)
        {
            var (x, y) = (MathF.Cos(i * MathF.Tau / 12) * size * 0.62f, MathF.Sin(i * MathF.Tau / 12) * size);
            Canvas.DrawLine(centre, new(centre.X + x, centre.Y + y), spoke);
            using var bucket = SKColor.Parse("#7FB8AC").Fill();
            Canvas.DrawRect(centre.X + x * 1.04f - 4, centre.Y + y * 1.04f - 4, 9, 8, bucket);
        }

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
        var s = size * 60;
        Rod((u - 0.1f, v - 0.1f, size * 0.4f), (u + 0.2f, v - 0.5f, size * 2.4f), 8, Timber.Dark(0.3f));
        using var sail = Shapes.Svg(FormattableString.Invariant($"M{p.X + s * 0.3f},{p.Y - s * 2.4f} q{s * 0.5f},{s * 0.2f} {s * 0.7f},{s * 0.9f} l{-s * 0.25f},{-s * 0.1f} l{s * 0.02f},{s * 0.4f} l{-s * 0.4f},{-s * 0.3f}Z"));
        Canvas.FillWash(sail, SKColor.Parse("#D9C59A"), SKColor.Parse("#B89F74"));
        Outline(sail, 1.3f, Palette.Earth);
        using var hull = Shapes.Svg(FormattableString.Invariant($"M{p.X - s * 1.5f},{p.Y - s * 0.95f} Q{p.X - s * 0.4f},{p.Y - s * 0.5f} {p.X + s * 1.2f},{p.Y - s * 0.75f} Q{p.X + s * 1.1f},{p.Y + s * 0.1f} {p.X + s * 0.5f},{p.Y + s * 0.3f} Q{p.X - s * 0.5f},{p.Y + s * 0.35f} {p.X - s * 0.95f},{p.Y + s * 0.1f} Q{p.X - s * 1.3f},{p.Y - s * 0.3f} {p.X - s * 1.5f},{p.Y - s * 0.95f}Z"));
        Canvas.FillMineral(hull, Timber.Dark(0.05f), Timber.Dark(0.3f), Timber.Dark(0.5f));
        using var ink = new Ink();
        for (var plank = 0; plank < 4; plank++)
            ink.Stroke(new(p.X - s * (1.25f - plank * 0.1f), p.Y - s * (0.62f - plank * 0.2f)), new(p.X + s * (1.1f - plank * 0.12f), p.Y - s * (0.5f - plank * 0.2f)), -0.12f, 2.5f);
        ink.Draw(Canvas, Timber.Dark(0.7f));
        Outline(hull, 2, Timber);
        using var hole = Shapes.Blob(new(p.X + s * 0.25f, p.Y - s * 0.12f), s * 0.26f, s * 0.2f, 0.6f, 4, 9);
        Canvas.FillPlain(hole, SKColor.Parse("#14201F"));
    }
}
