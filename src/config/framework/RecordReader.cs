/*
 * Walks a JSON text once, token by token, and sets the public fields of rows or settings objects
 * through reflection. ReadTable and ReadObject are the ways in; both hand their objects to
 * ReadFields, where the type of each field picks the parser in ReadValue. They share one
 * forward-only reader, so each step must leave it on the last token of what it read. After a
 * fault, row and column keep their values, and TableReader puts Place into its message.
 */
using System.Reflection;
using System.Text;
using System.Text.Json;

namespace Cangming.Config;

/// <summary>
/// Fills public fields from JSON, by name. Unlike a serializer it needs no code for each column,
/// and compiling that would take most of the time in which the game starts.
/// </summary>
ref struct RecordReader(string text)
{
    private Utf8JsonReader json = new(Encoding.UTF8.GetBytes(text));

    /// <summary>
    /// Counts from 1 inside the data array; 0 keeps the row out of Place.
    /// </summary>
    private int row;

    private string column = "";

    /// <summary>
    /// Takes the reader by ref because it is a struct: a copy would advance alone and leave the
    /// loop in ReadList behind.
    /// </summary>
    private delegate T ValueReader<T>(ref Utf8JsonReader json);

    /// <summary>Where the reader stands, for people.</summary>
    public readonly string Place => (row > 0 ? $", row {row}" : "") + (column != "" ? $", column {column}" : "");

    public void ReadTable<TRow>(List<TRow> rows) where TRow : new()
    {
        var columns = Columns(typeof(TRow));
        json.Read();
        Expect(ref json, JsonTokenType.StartObject);
        while (json.Read() && json.TokenType == JsonTokenType.PropertyName)
        {
            // Compared before the next Read, which moves from the name to its value.
            var isData = json.ValueTextEquals("data");
            json.Read();
            if (!isData)
            {
                json.Skip();
                continue;
            }
            Expect(ref json, JsonTokenType.StartArray);
            while (json.Read() && json.TokenType != JsonTokenType.EndArray)
            {
                row++;
                var record = new TRow();
                ReadFields(record, columns);
                rows.Add(record);
            }
            row = 0;
        }
        json.Read(); // complains of anything behind the end
    }

    public void ReadObject(object record)
    {
        json.Read();
        ReadFields(record, Columns(record.GetType()));
        json.Read();
    }

    private static Dictionary<string, FieldInfo> Columns(Type record) =>
        record.GetFields(BindingFlags.Public | BindingFlags.Instance).ToDictionary(field => field.Name);

    private void ReadFields(object record, Dictionary<string, FieldInfo> columns)
    {
        Expect(ref json, JsonTokenType.StartObject);
        while (json.Read() && json.TokenType == JsonTokenType.PropertyName)
        {
            // Set before the value is read, so that a fault in the value names its column.
            column = json.GetString()!;
            json.Read();
            if (columns.TryGetValue(column, out var field))
            {
                field.SetValue(record, ReadValue(field.FieldType));
            }
            else
            {
                // Steps over a whole nested list or object, so that the loop meets the next name.
                json.Skip();
            }
        }
        column = "";
    }

    /// <summary>
    /// A value must fit the field: 1.5 for an int throws FormatException, which TableReader wraps
    /// with the place, while a field type not listed here throws NotSupportedException, which it
    /// lets through.
    /// </summary>
    private object ReadValue(Type type) =>
        type == typeof(int) ? json.GetInt32()
        : type == typeof(string) ? ReadText(ref json)
        : type == typeof(int[]) ? ReadList((ref Utf8JsonReader entry) => entry.GetInt32())
        : type == typeof(string[]) ? ReadList(ReadText)
        : type == typeof(float) ? json.GetSingle()
        : type == typeof(float[]) ? ReadList((ref Utf8JsonReader entry) => entry.GetSingle())
        : type == typeof(short) ? json.GetInt16()
        : type == typeof(bool) ? json.GetBoolean()
        : throw new NotSupportedException($"No column can be a {type}.");

    private T[] ReadList<T>(ValueReader<T> read)
    {
        Expect(ref json, JsonTokenType.StartArray);
        var entries = new List<T>();
        while (json.Read() && json.TokenType != JsonTokenType.EndArray)
        {
            entries.Add(read(ref json));
        }

        return [.. entries];
    }

    private static string ReadText(ref Utf8JsonReader json)
    {
        Expect(ref json, JsonTokenType.String);
        return json.GetString()!;
    }

    private static void Expect(ref Utf8JsonReader json, JsonTokenType type)
    {
        if (json.TokenType != type)
        {
            throw new JsonException($"{json.TokenType} stands where {type} should.");
        }
    }
}
