namespace Cangming.Painter.Interface;

/// <summary>Straight rims and the ornaments of their corners.</summary>
public static class Scrollwork
{
    /// <summary>Dark lines beside gold.</summary>
    public static readonly SKColor Wood = SKColor.Parse("#6B4A1C");

    public static SKRect Inset(this SKRect area, float by) => new(area.Left + by, area.Top + by, area.Right - by, area.Bottom - by);

    /// <summary>A rectangle whose corners are cut out round.</summary>
    public static SKPath Notched(SKRect area, float notch)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(area.Left + notch, area.Top);
        path.LineTo(area.Right - notch, area.Top);
        Cut(area.Right, area.Top + notch);
        path.LineTo(area.Right, area.Bottom - notch);
        Cut(area.Right - notch, area.Bottom);
        path.LineTo(area.Left + notch, area.Bottom);
        Cut(area.Left, area.Bottom - notch);
        path.LineTo(area.Left, area.Top + notch);
        Cut(area.Left + notch, area.Top);
        path.Close();
        return path.Detach();

        void Cut(float x, float y) => path.ArcTo(notch, notch, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, x, y);
    }

    /// <summary>A band along the inside of an area, lit from the upper left when it has a second colour.</summary>
    public static void DrawRim(this SKCanvas canvas, SKRect area, float width, SKColor colour, SKColor? light = null)
    {
        using var dark = colour.Fill();
        using var lit = (light ?? colour).Fill();
        dark.IsAntialias = lit.IsAntialias = false;
        canvas.DrawRect(new(area.Left, area.Bottom - width, area.Right, area.Bottom), dark);
        canvas.DrawRect(new(area.Right - width, area.Top, area.Right, area.Bottom), dark);
        canvas.DrawRect(new(area.Left, area.Top, area.Right, area.Top + width), lit);
        canvas.DrawRect(new(area.Left, area.Top, area.Left + width, area.Bottom), lit);
    }

    /// <summary>Turns the canvas so that each corner of the area is drawn as if it were the upper left one.</summary>
    public static IEnumerable<int> EachCorner(this SKCanvas canvas, SKRect area)
    {
        for (var corner = 0; corner < 4; corner++)
        {
            canvas.Save();
            canvas.Translate(corner % 2 == 0 ? area.Left : area.Right, corner < 2 ? area.Top : area.Bottom);
            canvas.Scale(corner % 2 == 0 ? 1 : -1, corner < 2 ? 1 : -1);
            yield return corner;
            canvas.Restore();
        }
    }

    /// <summary>A gilded angle that holds the corner, as wide as told on both sides.</summary>
    public static void DrawBracket(this SKCanvas canvas, float length, float width)
    {
        foreach (var (inset, colour) in new[] { (0, Wood), (2, Palette.Gold), (6, Wood) })
        {
            using var paint = colour.Fill();
            canvas.DrawRect(new(inset, inset, length - inset, width - inset), paint);
            canvas.DrawRect(new(inset, inset, width - inset, length - inset), paint);
        }
    }

    /// <summary>The thunder fret, as on old bronze: a line that turns inwards on both sides of a corner.</summary>
    public static void DrawFret(this SKCanvas canvas, SKPoint corner, float step, SKColor colour)
    {
        using var line = colour.Line(2);
        line.StrokeCap = SKStrokeCap.Square;
        line.StrokeJoin = SKStrokeJoin.Miter;
        using var turns = Shapes.Straight(false, [.. new (int X, int Y)[] { (9, 2), (9, 0), (0, 0), (0, 9), (2, 9), (2, 2), (7, 2), (7, 4), (4, 4) }
            .Select(turn => new SKPoint(corner.X + 1 + turn.X * step, corner.Y + 1 + turn.Y * step))]);
        canvas.DrawPath(turns, line);
    }
}
