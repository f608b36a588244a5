/*
 * Draws the things that hold hair, and the gem that other ornaments use too. Pin, crown and comb
 * move the canvas to their own origin, paint a fixed path there and restore it, while the band and
 * its stone use absolute positions. Material comes from a Metal, which does the filling and
 * outlining. The crown calls the pin method before it paints itself, so the pin seems to pass
 * through it.
 */
namespace Cangming.Painter.People;

/// <summary>What holds hair: pins, combs, bands, crowns.</summary>
public static class Pins
{
    /// <summary>A pin through a knot; its head is at the end.</summary>
    public static void DrawPin(this SKCanvas canvas, SKPoint point, SKPoint head, Metal metal, PinHead shape = PinHead.Bead)
    {
        canvas.Save();
        // The origin is the head and the x axis follows the pin, so the shaft runs back to minus
        // its length. From (206, 68) to (262, 112) the way is (56, 44): about 71 long, turned by
        // about 38 degrees.
        canvas.Translate(head.X, head.Y);
        var way = head - point;
        canvas.RotateRadians(MathF.Atan2(way.Y, way.X));
        using var shaft = Shapes.Straight(true, new(-way.Length, 0), new(-way.Length + 7, -1.6f), new(0, -2.1f), new(0, 2.1f), new(-way.Length + 7, 1.6f));
        metal.Fill(canvas, shaft, 1.1f);
        // Drawn after the turn, so the head points onwards from the shaft. Bead has no case of its
        // own: it falls to the last one, as would a new member without a path.
        using var end = Shapes.Svg(shape switch
        {
            PinHead.Cloud => "M-4,-3 C-4,-9 4,-11 7,-7 C11,-11 19,-7 16,-1 C21,3 15,10 9,7 C5,11 -3,9 -3,4Z",
            PinHead.Leaf => "M-5,-1 C0,-8 12,-9 23,-2 C14,5 3,6 -5,1Z",
            PinHead.Plain => "M-2,-2.6 L7,-2.9 L9,0 L7,2.9 L-2,2.6Z",
            _ => "M-3,0 C-3,-7 8,-7 8,0 C8,7 -3,7 -3,0Z",
        });
        metal.Fill(canvas, end, 1.3f);
        canvas.Restore();
    }

    /// <summary>A small crown around a topknot, held by a pin.</summary>
    public static void DrawCrown(this SKCanvas canvas, SKPoint foot, float width, float height, Metal metal, SKColor gem)
    {
        canvas.DrawPin(new(foot.X - width * 0.95f, foot.Y - height * 0.3f + 2), new(foot.X + width * 0.9f, foot.Y - height * 0.3f - 3), metal);
        canvas.Save();
        canvas.Translate(foot.X, foot.Y);
        // At width 40 and height 30 the path keeps its own size. Both axes scale separately, and
        // the inner lines and the gem stretch with them.
        canvas.Scale(width / 40, height / 30);
        using var crown = Shapes.Svg("M-17,2 C-20,-8 -21,-16 -23,-23 C-17,-21 -13,-20 -10,-25 C-7,-29 -3,-31 0,-37 C3,-31 7,-29 10,-25 C13,-20 17,-21 23,-23 C21,-16 20,-8 17,2 C8,7 -8,7 -17,2Z");
        metal.Fill(canvas, crown, 1.6f);
        using var ink = new Ink();
        ink.Flow(1.3f, new(-18, -5), new(0, 0), new(18, -5)).Flow(1.2f, new(-12, -9), new(-11, -18), new(-4, -19), new(-5, -12))
            .Flow(1.2f, new(12, -9), new(11, -18), new(4, -19), new(5, -12)).Draw(canvas, SKColor.Parse(metal.Deep).Dark(0.2f));
        canvas.DrawGem(new(0, -13), 3.6f, gem);
        canvas.Restore();
    }

    /// <summary>A band over the forehead, tied behind, with a stone in its middle.</summary>
    public static void DrawBand(this SKCanvas canvas, SKColor cloth, float width, SKColor? gem = null)
    {
        // Both edges are the same curve moved up or down by half the width, so the band stays
        // centred on the forehead at any width.
        SKPoint[] Edge(float low) => [new(100.5f, 152 + low), new(112, 142 + low), new(142, 137 + low), new(178, 141 + low), new(206, 152 + low), new(226, 164 + low)];
        using var band = Shapes.Straight(true, [.. Spline.Trace(Edge(-width / 2), 30), .. Spline.Trace(Edge(width / 2), 30).Reverse()]);
        canvas.FillMineral(band, cloth.Light(0.15f), cloth);
        canvas.DrawInk(band, 1.2f, cloth.Dark(0.7f));
        if (gem is not { } stone)
        {
            return;
        }

        // The setting lies at a fixed place over the band's point at (142, 137); if that curve
        // moves, the setting and its gem have to follow.
        using var setting = Shapes.Svg("M141,129 C148,131 151,134 150,138 C151,142 147,146 141,148 C135,146 131,142 132,138 C131,134 135,131 141,129Z");
        Metal.Gold.Fill(canvas, setting, 1.2f);
        canvas.DrawGem(new(141, 138.3f), 4.2f, stone);
    }

    /// <summary>A half-round comb that sits in the hair.</summary>
    public static void DrawComb(this SKCanvas canvas, SKPoint centre, float width, float turn, Metal metal)
    {
        canvas.Save();
        canvas.Translate(centre.X, centre.Y);
        canvas.RotateDegrees(turn);
        canvas.Scale(width / 40);
        using var comb = Shapes.Svg("M-20,4 C-18,-12 18,-12 20,4 C10,0 -10,0 -20,4Z");
        metal.Fill(canvas, comb, 1.6f);
        using var ink = new Ink();
        for (var i = -3; i <= 3; i++)
        {
            // The square of i lowers the dots towards the sides, from -4.5 in the middle to -0.45
            // at both ends, along the comb's arch.
            ink.Dot(new(i * 4.6f, -4.5f + i * i * 0.45f), 1.3f, 1.3f);
        }

        ink.Draw(canvas, SKColor.Parse(metal.Deep));
        canvas.Restore();
    }

    public static void DrawGem(this SKCanvas canvas, SKPoint centre, float radius, SKColor colour)
    {
        // One ink serves for rim, stone and glint, which relies on Draw leaving it empty. If it
        // kept the earlier dots, the glint's colour would cover the whole gem.
        using var stone = new Ink();
        stone.Dot(centre, radius + 0.9f, radius + 0.9f).Draw(canvas, colour.Dark(0.65f));
        stone.Dot(centre, radius, radius).Draw(canvas, colour);
        stone.Dot(new(centre.X - radius * 0.3f, centre.Y - radius * 0.35f), radius * 0.36f, radius * 0.28f).Draw(canvas, Palette.Snow.Fade(0.9f));
    }
}
