using System.Text;
using System.Text.RegularExpressions;

namespace Cangming.World;

/// <summary>What all events need: texts with named places, and comparisons by number.</summary>
public static partial class EventTools
{
    /// <summary>Fills the places in braces that the event or its executor knows; others stay.</summary>
    public static string Format(string formatStr, EventNode context)
    {
        var done = 0;
        StringBuilder? text = null;
        foreach (var place in Place.EnumerateMatches(formatStr))
        {
            text ??= StringBuilderCache.Acquire(formatStr.Length * 2);
            text.Append(formatStr, done, place.Index - done);
            var key = formatStr.Substring(place.Index + 1, place.Length - 2);
            done = place.Index + place.Length;
            if (context.strDic.TryGetValue(key, out var value) || (value = context.executor.EscapeValue(key)) != key)
            {
                text.Append(value);
            }
            else
            {
                text.Append(formatStr, place.Index, place.Length);
            }
        }

        return text == null
            ? formatStr
            : StringBuilderCache.GetAndRelease(text.Append(formatStr, done, formatStr.Length - done));
    }

    /// <summary>Compares: 0 equal, 1 greater, 2 less, 3 not less, 4 not greater.</summary>
    public static bool MatchCondition(int v1, int cdtType, int v2) => cdtType switch
    {
        0 => v1 == v2,
        1 => v1 > v2,
        2 => v1 < v2,
        3 => v1 >= v2,
        4 => v1 <= v2,
        _ => throw new InvalidOperationException($"cdtType error! {cdtType}"),
    };

    /// <summary>
    /// The executor's attribute for a key such as att_5, the world's variable for one such as VAR_name;
    /// the key itself when there is none.
    /// </summary>
    internal static string EscapeValue(string key, GSWorld world, Func<int, string> attributeText)
    {
        if (key.StartsWith("att", StringComparison.Ordinal))
        {
            return int.TryParse(ArgumentOf(key), out var attribute) ? attributeText(attribute) : key;
        }

        return world.EscapeVariable(key);
    }

    /// <summary>What stands behind the separator; null without one.</summary>
    internal static string? ArgumentOf(string key) => key.Split('_', '#', '-') is [_, var argument, ..] ? argument : null;

    [GeneratedRegex(@"\{\w+\}")]
    private static partial Regex Place { get; }
}
