/*
 * Turns the JSON value at a reader into the type of a column's field, and words that type for
 * reports. Read and ReadList call each other for the entries of a list. Null stands for every
 * misfit, and the reader may then be left in the middle of a list, so a caller that reads on must
 * keep a copy of it from before.
 */
using System.Text.Json;

namespace Cangming.Checker;

/// <summary>The values that a column can have.</summary>
static class JsonValue
{
    /// <summary>The value at the reader, or null when it is of another type.</summary>
    public static object? Read(ref Utf8JsonReader reader, Type type)
    {
        if (type.IsArray)
        {
            return ReadList(ref reader, type.GetElementType()!);
        }

        // The TryGet calls refuse what doesn't fit instead of throwing: 40000 for a short gives
        // null, and so does 1.5 for an int.
        return reader.TokenType switch
        {
            JsonTokenType.String when type == typeof(string) => reader.GetString(),
            JsonTokenType.True or JsonTokenType.False when type == typeof(bool) => reader.GetBoolean(),
            JsonTokenType.Number when type == typeof(int) => reader.TryGetInt32(out var number) ? number : null,
            JsonTokenType.Number when type == typeof(short) => reader.TryGetInt16(out var number) ? number : null,
            JsonTokenType.Number when type == typeof(float) => reader.TryGetSingle(out var number) ? number : null,
            _ => null,
        };
    }

    public static string InWords(Type type) => type switch
    {
        { IsArray: true } => $"a list, each entry {InWords(type.GetElementType()!)}",
        _ when type == typeof(string) => "a text",
        _ when type == typeof(bool) => "true or false",
        _ when type == typeof(float) => "a number",
        _ when type == typeof(short) => "a whole number up to 32767",
        _ => "a whole number up to 2147483647",
    };

    private static Array? ReadList(ref Utf8JsonReader reader, Type type)
    {
        if (reader.TokenType != JsonTokenType.StartArray)
        {
            return null;
        }

        var values = new List<object>();
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
        {
            // One bad entry spoils the whole list, so that no shortened list gets into a row.
            if (Read(ref reader, type) is not { } value)
            {
                return null;
            }

            values.Add(value);
        }
        // The array needs the column's own element type, since an object[] can't be set in an
        // int[] field.
        var list = Array.CreateInstance(type, values.Count);
        for (var i = 0; i < values.Count; i++)
        {
            list.SetValue(values[i], i);
        }

        return list;
    }
}
