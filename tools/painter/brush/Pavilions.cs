/*
 * Builds a hall from the ground up: DrawPavilion lays a stone base, then adds a wall and a roof
 * for each storey while a running height climbs and the span shrinks. DrawRoof makes each roof and
 * can also be called alone. Painting goes from bottom to top because every upper wall must cover
 * part of the roof beneath it.
 */
namespace Cangming.Painter.Brush;

/// <summary>Small halls seen from the front, for landscapes.</summary>
public static class Pavilions
{
    /// <summary>A hall or tower of so many roofs that stands on a point.</summary>
    public static void DrawPavilion(this SKCanvas canvas, SKPoint foot, float width, int storeys = 2, SKColor? tiles = null)
    {
        var roof = tiles ?? SKColor.Parse("#2F5F7A");
        var line = Math.Max(0.7f, width / 70);
        // A width of 100 gives ground-floor walls of 62, a base of about 77 and lowest eaves of
        // about 96, so the width describes the eaves and not the walls.
        var (level, span) = (foot.Y, width * 0.62f);
        using var stone = SKColor.Parse("#B9A98A").Fill();
        canvas.DrawRect(foot.X - span * 0.62f, level - width * 0.05f, span * 1.24f, width * 0.05f, stone);
        level -= width * 0.05f;
        for (var storey = 0; storey < storeys; storey++)
        {
            var wall = width * (storey == 0 ? 0.26f : 0.15f);
            DrawWall(canvas, SKRect.Create(foot.X - span / 2, level - wall, span, wall), storey == 0 ? 5 : 4, line);
            level -= wall;
            var rise = width * (storey == storeys - 1 ? 0.22f : 0.13f);
            // A roof that carries a storey is low, with a ridge of 0.84 spans, wider than the 0.72
            // of the next wall; the last roof is taller and narrows to 0.42.
            canvas.DrawRoof(new(foot.X, level), span * 1.55f, span * (storey == storeys - 1 ? 0.42f : 0.84f), rise, roof, line);
            // Stops a little short of the ridge, so the next wall overlaps the roof and leaves no
            // gap.
            level -= rise * 0.94f;
            span *= 0.72f;
        }
    }

    private static void DrawWall(SKCanvas canvas, SKRect wall, int posts, float line)
    {
        using var plaster = SKColor.Parse("#F0E2C2").Fill();
        canvas.DrawRect(wall, plaster);
        using var lacquer = Palette.Cinnabar.Fill();
        for (var i = 0; i < posts; i++)
        {
            // Taking off one post's width first puts the last post flush with the right edge. It
            // needs at least two posts, or it divides by zero.
            var x = wall.Left + (wall.Width - line * 2.4f) * i / (posts - 1);
            canvas.DrawRect(x, wall.Top, line * 2.4f, wall.Height, lacquer);
        }

        using var shade = Palette.Ink.Fade(0.35f).Fill();
        canvas.DrawRect(wall.Left, wall.Top, wall.Width, wall.Height * 0.22f, shade);
    }

    /// <summary>A roof whose eaves sweep up at both ends.</summary>
    public static void DrawRoof(this SKCanvas canvas, SKPoint eaves, float width, float ridge, float rise, SKColor tiles, float line)
    {
        var (half, top, lift) = (width / 2, ridge / 2, rise * 0.42f);
        using var path = new SKPathBuilder();
        path.MoveTo(eaves.X - half, eaves.Y - lift);
        path.CubicTo(eaves.X - half * 0.7f, eaves.Y - lift * 0.6f, eaves.X - top * 1.1f, eaves.Y - rise * 0.6f, eaves.X - top, eaves.Y - rise);
        path.LineTo(eaves.X + top, eaves.Y - rise);
        path.CubicTo(eaves.X + top * 1.1f, eaves.Y - rise * 0.6f, eaves.X + half * 0.7f, eaves.Y - lift * 0.6f, eaves.X + half, eaves.Y - lift);
        path.QuadTo(eaves.X + half * 0.75f, eaves.Y + rise * 0.12f, eaves.X, eaves.Y + rise * 0.1f);
        path.QuadTo(eaves.X - half * 0.75f, eaves.Y + rise * 0.12f, eaves.X - half, eaves.Y - lift);
        path.Close();
        using var shape = path.Detach();
        canvas.FillPlain(shape, tiles.Light(0.18f), tiles, tiles.Dark(0.25f));
        using var ink = new Ink();
        // The slack above 0.8 lets the ninth rib in despite float rounding.
        for (var t = -0.8f; t <= 0.81f; t += 0.2f)
        {
            ink.Stroke(new(eaves.X + top * t, eaves.Y - rise), new(eaves.X + half * t * 0.94f, eaves.Y), t * 0.12f, line * 0.8f, Pressure.Even);
        }

        // The ribs run down to the level of the eaves, below the upswept ends, so the clip cuts
        // them. It must end before the gold line, half of which lies outside the shape.
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        ink.Draw(canvas, tiles.Dark(0.6f).Fade(0.6f));
        canvas.Restore();
        canvas.DrawGold(shape, line);
        using var gold = Palette.Gold.Fill();
        canvas.DrawRect(eaves.X - top - line, eaves.Y - rise - line * 2, ridge + line * 2, line * 2.2f, gold);
    }
}
