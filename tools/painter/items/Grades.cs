using System.Text.Json;

namespace Cangming.Painter.Items;

/// <summary>How precious each item is, 1 to 6.</summary>
public static class Grades
{
    public const string Table = "tables/ItemTmpl.json";

    private static readonly Lazy<Dictionary<int, int>> ByIcon = new(() =>
    {
        using var table = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(Folders.Content, Table)));
        return table.RootElement.GetProperty("data").EnumerateArray()
            .GroupBy(row => row.GetProperty("iconId").GetInt32(), row => row.GetProperty("colorLv").GetInt32())
            .ToDictionary(rows => rows.Key, rows => rows.Max());
    });

    /// <summary>The light around things of a grade; the names of items have the same colours.</summary>
    public static SKColor Colour(int grade) => grade switch
    {
        2 => SKColor.Parse("#5FA85A"),
        3 => SKColor.Parse("#3F86D0"),
        4 => SKColor.Parse("#9A5CC8"),
        5 => SKColor.Parse("#F0913A"),
        6 => SKColor.Parse("#EE6A9C"),
        _ => Palette.Parchment,
    };

    public static int Of(int icon) => ByIcon.Value.GetValueOrDefault(icon, 1);
}
