using System.Text.Json;

namespace Cangming.Config;

/// <summary>Reads the game's data files: tables, {"data":[row, …]}, and objects of settings.</summary>
static class TableReader
{
    public static List<TRow> Read<TRow>(string table, string? text) where TRow : new()
    {
        var rows = new List<TRow>();
        if (!string.IsNullOrEmpty(text))
        {
            var reader = new RecordReader(text);
            try
            {
                reader.ReadTable(rows);
            }
            catch (Exception e) when (IsFault(e))
            {
                throw new TableException($"{table}.json{reader.Place}: {e.Message}", e);
            }
        }
        return rows;
    }

    /// <summary>Lays the values of the file's object over the record; what the file lacks stays.</summary>
    public static void ReadOver(string file, string text, object record)
    {
        var reader = new RecordReader(text);
        try
        {
            reader.ReadObject(record);
        }
        catch (Exception e) when (IsFault(e))
        {
            throw new TableException($"{file}.json{reader.Place}: {e.Message}", e);
        }
    }

    // The last two: a value of another type than its column.
    private static bool IsFault(Exception e) => e is JsonException or InvalidOperationException or FormatException;
}
