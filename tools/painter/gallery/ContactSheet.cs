namespace Cangming.Painter.Gallery;

/// <summary>Pictures side by side with their names, for looking at them together.</summary>
public static class ContactSheet
{
    private const int Widest = 1800;
    private const int Gap = 12;
    private const int Label = 22;

    public static void Write(string file, IReadOnlyList<Picture> pictures)
    {
        var columns = (int)Math.Ceiling(Math.Sqrt(pictures.Count * 1.4));
        columns = Math.Min(columns, pictures.Count);
        var room = Math.Min((Widest - Gap) / columns - Gap, pictures.Max(picture => picture.Width));
        var rows = pictures.Chunk(columns).Select(row => (Pictures: row, Height: row.Max(picture => picture.Height * Scale(picture, room)))).ToList();
        var height = (int)rows.Sum(row => row.Height + Label + Gap) + Gap;

        using var surface = SKSurface.Create(new SKImageInfo(Gap + columns * (room + Gap), height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var typeface = SKTypeface.FromFile(Path.Combine(Folders.Content, "fonts", "LXGWWenKai-Regular.ttf"));
        using var font = new SKFont(typeface, 15);
        using var ink = new SKPaint { Color = Palette.Ink, IsAntialias = true };
        surface.Canvas.Clear(Palette.Parchment.Mix(Palette.Malachite, 0.25f));
        float y = Gap;
        foreach (var row in rows)
        {
            for (var i = 0; i < row.Pictures.Length; i++)
            {
                var picture = row.Pictures[i];
                var x = Gap + i * (room + Gap);
                var scale = Scale(picture, room);
                using var image = SKImage.FromEncodedData(Path.Combine(Folders.Art, picture.Name));
                surface.Canvas.DrawImage(image, SKRect.Create(x, y, picture.Width * scale, picture.Height * scale),
                    new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
                surface.Canvas.DrawText(picture.Name, x, y + row.Height + 16, SKTextAlign.Left, font, ink);
            }

            y += row.Height + Label + Gap;
        }

        using var pixels = surface.PeekPixels();
        using var target = File.Create(file);
        pixels.Encode(target, SKPngEncoderOptions.Default);
    }

    private static float Scale(Picture picture, float room) => Math.Min(1, room / picture.Width);
}
