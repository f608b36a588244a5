using System.Text;
using System.Text.Json;

namespace Cangming.Checker;

/// <summary>Where a row stands in its file.</summary>
sealed record RowPlace(Table Table, byte[] Json, int Start)
{
    private const int Longest = 60;

    public int Line => LineAt(Start);

    /// <summary>The line of a column's value, and the value as it is written; null when the row leaves it out.</summary>
    public (int Line, string Value)? Find(string column)
    {
        var reader = new Utf8JsonReader(Json.AsSpan(Start));
        reader.Read();
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var isColumn = reader.ValueTextEquals(column);
            reader.Read();
            var start = (int)reader.TokenStartIndex;
            reader.Skip();
            if (isColumn)
            {
                var value = Encoding.UTF8.GetString(Json.AsSpan(Start + start, (int)reader.BytesConsumed - start));
                return (LineAt(Start + start), value.Length > Longest ? value[..Longest] + "…" : value);
            }
        }
        return null;
    }

    private int LineAt(int offset) => Json.AsSpan(0, offset).Count((byte)'\n') + 1;
}
