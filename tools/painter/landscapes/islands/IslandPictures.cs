/*
 * Turns each island layout in the content folder into three pictures: the full painting with its
 * sea, one for the map and one icon. The last two go through DrawSmall, which flattens the layout
 * and scales the canvas. The map picture takes its size in cells from the island table, matched by
 * the island's number.
 */
using System.Text.Json;

namespace Cangming.Painter.Landscapes;

/// <summary>Every island from near, on the map and as a sign.</summary>
public sealed class IslandPictures : ISubject
{
    private const int Cell = 48;

    private static readonly Lazy<Dictionary<int, (int Width, int Height)>> MapSizes = new(ReadMapSizes);

    public IEnumerable<string> Sources => ["islands", "tables/IslandTmpl.json"];

    public IEnumerable<Work> Works => Directory.EnumerateFiles(Path.Combine(Folders.Content, "islands"), "*.json")
        .Select(Layout.Read).SelectMany(PicturesOf);

    private static IEnumerable<Work> PicturesOf(Layout layout)
    {
        var number = layout.StaticRes;
        yield return new Picture($"islands/{number}.png", layout.Width, layout.Height, canvas => new IslandPainting(layout, canvas, 1).Draw(true));
        // An island whose number is missing from the table throws here, after its full picture has
        // been yielded.
        var (width, height) = MapSizes.Value[number];
        yield return new Picture($"map/{number}.png", width * Cell, height * Cell, canvas => DrawSmall(canvas, layout, width * Cell, height * Cell));
        yield return new Picture($"icons/island/{number}.png", 256, 192, canvas =>
        {
            // The glow comes first, as DrawSmall leaves the canvas shifted and scaled.
            canvas.DrawGlow(new(128, 100), 127, 90, Palette.Sea);
            DrawSmall(canvas, layout, 256, 192);
        });
    }

    /// <summary>The whole island without its sea, as large as fits.</summary>
    private static void DrawSmall(SKCanvas canvas, Layout layout, float width, float height)
    {
        // The smaller ratio fits both ways: 1280 by 640 into 256 by 192 gives 0.2, so 32 pixels
        // stay free above and below.
        var scale = Math.Min(width / layout.Width, height / layout.Height);
        canvas.Translate((width - layout.Width * scale) / 2, (height - layout.Height * scale) / 2);
        canvas.Scale(scale);
        new IslandPainting(layout.FromAfar(), canvas, scale).Draw(false);
    }

    private static Dictionary<int, (int Width, int Height)> ReadMapSizes()
    {
        using var table = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(Folders.Content, "tables", "IslandTmpl.json")));
        return table.RootElement.GetProperty("data").EnumerateArray().ToDictionary(
            row => row.GetProperty("staticRes").GetInt32(), row => (row.GetProperty("width").GetInt32(), row.GetProperty("height").GetInt32()));
    }
}
