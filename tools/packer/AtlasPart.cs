/*
 * Packs the sprites of one atlas onto a single sheet and writes an index of where each one lies.
 * Of only describes the work as a Part. Make runs when the part's files are asked for: it decodes
 * the pictures, crops them, lets Shelves place them, draws the sheet, and yields first the index,
 * then the encoded image. Pictures, areas and places all follow the order of the sprite list, so
 * one index fits them all.
 */
using System.Runtime.InteropServices;
using Cangming.Engine.Bundles;
using SkiaSharp;

namespace Cangming.Packer;

/// <summary>Puts pictures on one sheet, without their transparent edges.</summary>
static class AtlasPart
{
    private const int JpegQuality = 95;

    public static Part Of(string name, double pixelsPerUnit, IReadOnlyList<SpriteSource> sprites)
    {
        // The recipe holds what the source files can't show: names, order, borders and scale. A
        // sprite without a file adds no source, so only the recipe tells of it.
        var recipe = $"{name} {pixelsPerUnit} {string.Join(' ', sprites.Select(sprite => $"{sprite.Name}:{sprite.Border}"))}";
        return new Part(recipe, [.. sprites.Select(sprite => sprite.File).OfType<string>()], () => Make(name, pixelsPerUnit, sprites));
    }

    private static IEnumerable<PackedFile> Make(string name, double pixelsPerUnit, IReadOnlyList<SpriteSource> sprites)
    {
        var pictures = sprites.Select(Read).ToList();
        // A sprite with a border keeps its full rectangle, so its offset is (0, 0).
        var areas = pictures.Select((picture, i) => sprites[i].Border > 0 ? picture.Info.Rect : Crop(picture)).ToList();
        var (places, size) = Shelves.Arrange([.. areas.Select(area => area.Size)]);
        using var sheet = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(sheet))
        {
            canvas.Clear(SKColors.Transparent);
            for (var i = 0; i < pictures.Count; i++)
            {
                canvas.DrawBitmap(pictures[i], areas[i], SKRect.Create(places[i], areas[i].Size), SKSamplingOptions.Default);
            }
        }

        // An entry holds the place on the sheet, the full size and the offset of the cropped area.
        // If a picture of 100 by 80 shows something only in columns 10 to 29 and rows 5 to 44, it
        // takes 20 by 40 on the sheet and has the offset (10, 5). Two sprites with the same name
        // throw here.
        var entries = sprites.Select((sprite, i) => (sprite.Name, Place: new AtlasFile.Place(
            places[i].X, places[i].Y, areas[i].Width, areas[i].Height,
            pictures[i].Width, pictures[i].Height, areas[i].Left, areas[i].Top, sprite.Border))).ToDictionary();
        pictures.ForEach(picture => picture.Dispose());
        yield return new PackedFile($"{name}.atlas", new AtlasFile(pixelsPerUnit, entries).Write());
        yield return new PackedFile($"{name}.sheet", Encode(sheet));
    }

    private static SKBitmap Read(SpriteSource sprite)
    {
        if (sprite.File == null)
        {
            // Without a border, Crop leaves one pixel of this on the sheet, while the entry still
            // gives 64 by 64 as the full size.
            var empty = new SKBitmap(new SKImageInfo(64, 64, SKColorType.Bgra8888, SKAlphaType.Premul));
            empty.Erase(SKColors.Transparent);
            return empty;
        }

        using var codec = SKCodec.Create(sprite.File) ?? throw new InvalidDataException($"{sprite.File} is no picture.");
        // With premultiplied alpha a fully transparent pixel is 0, which is what Crop looks for,
        // and four bytes a pixel let it read each as one uint.
        return SKBitmap.Decode(codec, new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
    }

    /// <summary>The part that isn't transparent; one pixel at least.</summary>
    private static SKRectI Crop(SKBitmap picture)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan());
        // Right and bottom are exclusive. A row with visible pixels from 3 to 7 gives left 3 and
        // right 8, so right stays 0 only if no row shows anything.
        var (left, top, right, bottom) = (picture.Width, picture.Height, 0, 0);
        for (var row = 0; row < picture.Height; row++)
        {
            var line = pixels.Slice(row * picture.Width, picture.Width);
            var first = line.IndexOfAnyExcept(0u);
            if (first >= 0)
            {
                (left, right) = (Math.Min(left, first), Math.Max(right, line.LastIndexOfAnyExcept(0u) + 1));
                (top, bottom) = (Math.Min(top, row), row + 1);
            }
        }

        return right == 0 ? new SKRectI(0, 0, 1, 1) : new SKRectI(left, top, right, bottom);
    }

    private static byte[] Encode(SKBitmap sheet)
    {
        using var pixels = sheet.PeekPixels();
        // Alpha is the top byte of each pixel. A single pixel that isn't opaque, such as one in a
        // gap between pictures, rules out JPEG, which has no alpha.
        var isOpaque = true;
        foreach (var pixel in MemoryMarshal.Cast<byte, uint>(sheet.GetPixelSpan()))
        {
            isOpaque &= pixel >> 24 == 255;
        }

        // Large landscapes become a tenth as large, and nobody can tell.
        using var data = isOpaque
            ? pixels.Encode(new SKJpegEncoderOptions(JpegQuality, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore))
            : pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 5));
        return data!.ToArray();
    }
}
