/*
 * Formats a list of records as an indented block in braces, using a pooled builder that goes back
 * once the text is copied out. A null list gives "null" inside the braces.
 */
using System.Text;

namespace tovu.CoreModule;

public static partial class DataObjectExtension
{
    /// <summary>Text for the log, one record after the other.</summary>
    public static string ToFormatString<T>(this List<T>? list, string newLineIndent) where T : DataObject?
    {
        var text = StringBuilderCache.Acquire(64);
        text.Append('{');
        if (list is null)
        {
            text.Append("null");
        }
        else
        {
            var indent = newLineIndent + "\t";
            for (var i = 0; i < list.Count; i++)
            {
                // Each record gets the deeper indent, so lists nested in it line up one tab
                // further in.
                text.Append(i == 0 ? "\r\n" : ",\r\n").Append(indent).Append(list[i]?.ToFormatString(indent) ?? "null");
            }
        }

        text.Append("\r\n").Append(newLineIndent).Append('}');
        return StringBuilderCache.GetAndRelease(text);
    }
}
