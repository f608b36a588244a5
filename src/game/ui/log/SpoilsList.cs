using System.Text.RegularExpressions;

namespace Cangming.Game.UI;

/// <summary>What a fight took or brought. A plundered store would fill the log for a page; the report of the fight names it all.</summary>
public static partial class SpoilsList
{
    private const int Named = 5;

    /// <summary>Keeps the dearest, and says how many more there are.</summary>
    public static string Shorten(string news)
    {
        var goods = Whole.Match(news) is { Success: true } match ? match.Value.Split('、') : [];
        return goods.Length <= Named + 1
            ? news
            : news[..^string.Join('、', goods).Length] + string.Join('、', goods.OrderByDescending(ValueOf).Take(Named)) + $"，另有{goods.Length - Named}样";
    }

    private static int ValueOf(string goods)
    {
        var parts = goods.Split('*');
        var price = parts[0] == "灵石" ? 1 : ItemTmpl.configs.Values.FirstOrDefault(it => it.name == parts[0])?.salePrice ?? 0;
        return int.TryParse(parts[^1], out var count) ? price * count : 0;
    }

    [GeneratedRegex("(?<=我方(失去|获得奖励)：).+$")]
    private static partial Regex Whole { get; }
}
