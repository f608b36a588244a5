/*
 * Lays finished pictures out in a grid and writes it as one PNG. ReadCropped loads them from the
 * art folder, so they must have been painted before Write is called. Write then settles columns,
 * cell width and row heights, which fix the size of the surface, and only then draws.
 */
namespace Cangming.Painter.Gallery;

/// <summary>Pictures side by side with their names, for looking at them together; transparent edges are left out.</summary>
public static class ContactSheet
{
    private const int Widest = 1800;
    private const int Gap = 12;
    private const int Label = 22;

    /// <summary>
    /// Needs at least one picture, since the number of columns divides the width.
    /// </summary>
    public static void Write(string file, IEnumerable<Picture> pictures)
    {
        // Decoding runs in parallel, and AsOrdered keeps the order given by the caller.
        var images = pictures.AsParallel().AsOrdered().Select(picture => (picture.Name, Image: ReadCropped(picture))).ToList();
        var columns = Math.Min(images.Count, (int)Math.Ceiling(Math.Sqrt(images.Count * 1.7)));
        // Ten pictures make 5 columns, as the root of 17 rounds up; a cell then has at most 1788 /
        // 5 - 12 = 345 pixels. Narrower pictures make narrower cells, and Scale never enlarges.
        var room = Math.Min((Widest - Gap) / columns - Gap, images.Max(image => image.Image.Width));
        float Scale(SKImage image) => Math.Min(1, room / (float)image.Width);
        var rows = images.Chunk(columns).Select(row => (Images: row, Height: row.Max(image => image.Image.Height * Scale(image.Image)))).ToList();
        var height = (int)rows.Sum(row => row.Height + Label + Gap) + Gap;

        using var surface = SKSurface.Create(new SKImageInfo(Gap + columns * (room + Gap), height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var typeface = SKTypeface.FromFile(Path.Combine(Folders.Content, "fonts", "LXGWWenKai-Regular.ttf"));
        using var font = new SKFont(typeface, 15);
        using var ink = Palette.Ink.Fill();
        surface.Canvas.Clear(Palette.Meadow.Mix(Palette.Parchment, 0.3f));
        float y = Gap;
        foreach (var row in rows)
        {
            float x = Gap;
            foreach (var (name, image) in row.Images)
            {
                var (width, high) = (image.Width * Scale(image), image.Height * Scale(image));
                // Centred in its cell and set on the foot of its row, so that figures of different
                // height stand on one line.
                surface.Canvas.DrawImage(image, SKRect.Create(x + (room - width) / 2, y + row.Height - high, width, high),
                    new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
                surface.Canvas.DrawText(name, x, y + row.Height + 16, SKTextAlign.Left, font, ink);
                image.Dispose();
                x += room + Gap;
            }

            y += row.Height + Label + Gap;
        }

        using var pixels = surface.PeekPixels();
        using var target = File.Create(file);
        pixels.Encode(target, SKPngEncoderOptions.Default);
    }

    private static SKImage ReadCropped(Picture picture)
    {
        using var bitmap = SKBitmap.Decode(Path.Combine(Folders.Art, picture.Name));
        var pixels = bitmap.Pixels;
        // Starts inside out, so the first visible pixel sets all four edges. Right and bottom lie
        // one past the last pixel.
        var (left, top, right, bottom) = (bitmap.Width, bitmap.Height, 0, 0);
        for (var i = 0; i < pixels.Length; i++)
        {
            if (pixels[i].Alpha == 0)
            {
                continue;
            }

            var (x, y) = (i % bitmap.Width, i / bitmap.Width);
            (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), Math.Max(bottom, y + 1));
        }

        using var image = SKImage.FromBitmap(bitmap);
        // Without a visible pixel right stays 0, and a single pixel stands in, as an empty cut has
        // no image.
        return image.Subset(right > left ? new(left, top, right, bottom) : new(0, 0, 1, 1));
    }
}
