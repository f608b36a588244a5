using System.Globalization;

namespace Cangming.Config;

/// <summary>The texts that the player reads, by key. Only the main thread uses it.</summary>
public static class StringConfig
{
    private const string TipFamily = "LoadingTip_";

    private static readonly Dictionary<string, string> strDic = [];

    private static readonly List<string> loadingTips = [];

    private static readonly HashSet<string> reported = [];

    /// <summary>Adds lines of "key:text". Nothing is trimmed; a later text takes the place of an earlier one.</summary>
    public static void LoadFromFile(string? content)
    {
        var lines = new StringReader(content ?? "");
        while (lines.ReadLine() is { } line)
        {
            var colon = line.IndexOf(':');
            if (colon >= 0)
            {
                SetValue(line[..colon], line[(colon + 1)..]);
            }
        }
    }

    public static void Clear()
    {
        strDic.Clear();
        loadingTips.Clear();
    }

    /// <summary>Null removes the text.</summary>
    public static void SetValue(string key, string? text)
    {
        if (text is null)
        {
            strDic.Remove(key);
            return;
        }
        strDic[key] = text;
        if (key.StartsWith(TipFamily, StringComparison.Ordinal))
        {
            loadingTips.Add(text);
        }
    }

    public static string? GetValue(string key) => strDic.GetValueOrDefault(key);

    /// <summary>The text "type_id"; without one "type->id".</summary>
    public static string GetValue(string type, int id) => GetValue($"{type}_{id}") ?? $"{type}->{id}";

    /// <summary>The text with its places filled; the key itself when there is no text.</summary>
    public static string GetFormatValue(string key, params ReadOnlySpan<object?> args)
    {
        if (GetValue(key) is { } text)
        {
            return string.Format(CultureInfo.InvariantCulture, text, args);
        }

        if (reported.Add(key))
        {
            Logger.Error("The text {0} is missing.", key);
        }

        return key;
    }

    /// <inheritdoc cref="GetValue(string, int)"/>
    public static string GetFormatValueById(string type, int id, params ReadOnlySpan<object?> args) =>
        string.Format(CultureInfo.InvariantCulture, GetValue(type, id), args);

    /// <summary>Empty when there are no tips.</summary>
    public static string RandomLoadingTip() => loadingTips.Count == 0 ? "" : loadingTips[Roll.Next(loadingTips.Count)];

    /// <summary>The date of a world time, which counts periods of ten days.</summary>
    public static string GetTimeString(int worldTime)
    {
        var (year, period) = Math.DivRem(worldTime, 36);
        var third = (period % 3) switch { 0 => "上旬", 1 => "中旬", _ => "下旬" };
        return $"第{year + 1}年 {period / 3 + 1}月 {third}";
    }
}
