namespace Cangming.Painter.Interface;

/// <summary>What texts stand on. Lines lie on even pixels, so that they are as sharp at half the size.</summary>
public sealed class Panels : ISubject
{
    public IEnumerable<Work> Works =>
    [
        new Picture("ui/panel.64.png", 1024, 768, DrawPanel),
        new Picture("ui/title.32.png", 1024, 80, DrawTitle),
        new Picture("ui/note.24.png", 320, 192, DrawNote),
    ];

    /// <summary>Silk paper in a gold edge with a fret in each corner; the title strip covers the upper ones.</summary>
    private static void DrawPanel(SKCanvas canvas)
    {
        var area = SKRect.Create(1024, 768);
        DrawPaper(canvas, area);
        canvas.DrawRim(area, 2, Scrollwork.Wood);
        canvas.DrawRim(area.Inset(2), 4, Palette.DeepGold, Palette.Gold);
        canvas.DrawRim(area.Inset(10), 2, Palette.Ochre);
        foreach (var _ in canvas.EachCorner(area))
        {
            canvas.DrawBracket(52, 14);
            canvas.DrawFret(new(20, 20), 4, Palette.Ochre);
        }
    }

    /// <summary>Far hills in the evening, so faint that the view's name is all one reads.</summary>
    private static void DrawTitle(SKCanvas canvas)
    {
        using var strip = Shapes.Straight(true, new(0, 0), new(1024, 0), new(1024, 80), new(0, 80));
        canvas.FillPlain(strip, SKColor.Parse("#2A635B"), Palette.Jade, SKColor.Parse("#1A433F"));
        canvas.Roughen(strip, Texture.Grain, 0.08f);
        DrawHills(canvas, 44, 26, 3, Palette.LightMalachite.Fade(0.2f));
        DrawHills(canvas, 58, 18, 8, Palette.GreenInk.Fade(0.3f));
        using var gold = Palette.DeepGold.Fill();
        canvas.DrawRect(SKRect.Create(0, 76, 1024, 4), gold);
        using var line = Palette.Gold.Fade(0.55f).Line(2);
        using var notched = Scrollwork.Notched(new(7, 7, 1017, 69), 10);
        canvas.DrawPath(notched, line);
    }

    private static void DrawNote(SKCanvas canvas)
    {
        var area = SKRect.Create(320, 192);
        canvas.Save();
        canvas.ClipRoundRect(new SKRoundRect(area, 10), SKClipOperation.Intersect, true);
        DrawPaper(canvas, area);
        canvas.Restore();
        using var edge = Palette.DeepGold.Line(2);
        canvas.DrawRoundRect(new SKRoundRect(area.Inset(1), 9), edge);
        using var line = Palette.Ochre.Fade(0.8f).Line(2);
        using var notched = Scrollwork.Notched(area.Inset(7), 8);
        canvas.DrawPath(notched, line);
    }

    /// <summary>Paper of the colour that the controls on it share; only its edge has aged.</summary>
    private static void DrawPaper(SKCanvas canvas, SKRect area)
    {
        using var sheet = Scrollwork.Notched(area, 0);
        canvas.FillPlain(sheet, Palette.Parchment);
        canvas.Roughen(sheet, Texture.Silk, 0.03f);
        canvas.Deepen(sheet, 40, Palette.Ochre.Fade(0.35f));
    }

    private static void DrawHills(SKCanvas canvas, float level, float height, int seed, SKColor colour)
    {
        var crest = Enumerable.Range(0, 65).Select(i => new SKPoint(i * 16, level - height * Noise.Layered(i * 0.17f, 0.5f, 3, seed)));
        using var hills = Shapes.Straight(true, [new(0, 76), .. crest, new(1024, 76)]);
        canvas.FillPlain(hills, colour, colour.Fade(0.2f));
    }
}
