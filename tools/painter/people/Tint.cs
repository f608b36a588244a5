namespace Cangming.Painter.People;

/// <summary>Paints in two colours what was thought in many: jade, shadow, white hair.</summary>
public static class Tint
{
    /// <summary>What is dark becomes the first colour, what is light the second.</summary>
    public static Action<SKCanvas> Of(string dark, string light, Action<SKCanvas> paint) => canvas =>
    {
        var (from, to) = (SKColor.Parse(dark), SKColor.Parse(light));
        float[] Row(byte low, byte high) => [(high - low) / 255f * 0.3f, (high - low) / 255f * 0.59f, (high - low) / 255f * 0.11f, 0, low / 255f];
        using var filter = SKColorFilter.CreateColorMatrix([.. Row(from.Red, to.Red), .. Row(from.Green, to.Green), .. Row(from.Blue, to.Blue), 0, 0, 0, 1, 0]);
        using var layer = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(layer);
        paint(canvas);
        canvas.Restore();
    };
}
