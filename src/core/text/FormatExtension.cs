/*
 * Writes an array or list as one line in braces, such as {1,2,3}. The public overloads only fix
 * the element type; Join does the work for them, and the indent plays no part in its result.
 */
using System.Globalization;
using System.Text;

namespace tovu.CoreModule;

/// <summary>Lists of plain values on one line, for the log.</summary>
public static class FormatExtension
{
    public static string ToFormatString(this int[]? array, string newLineIndent) => Join<int>(array);

    public static string ToFormatString(this List<bool>? list, string newLineIndent) => Join(list);

    public static string ToFormatString(this List<short>? list, string newLineIndent) => Join(list);

    public static string ToFormatString(this List<int>? list, string newLineIndent) => Join(list);

#nullable disable annotations // Lists whose texts may be null and lists whose texts may not are both welcome.
    public static string ToFormatString(this List<string> list, string newLineIndent) => Join(list);
#nullable restore annotations

    private static string Join<T>(IReadOnlyList<T>? values)
    {
        // A missing list gives {null}, an empty one {}.
        if (values is null)
        {
            return "{null}";
        }

        var text = StringBuilderCache.Acquire(64);
        text.Append('{');
        for (var i = 0; i < values.Count; i++)
        {
            // The comma precedes each value but the first; a null text adds nothing, so a, null, b
            // gives {a,,b}.
            text.Append(CultureInfo.InvariantCulture, $"{(i == 0 ? "" : ",")}{values[i]}");
        }

        text.Append('}');
        return StringBuilderCache.GetAndRelease(text);
    }
}
