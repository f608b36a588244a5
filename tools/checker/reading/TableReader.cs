/*
 * Fills a Table with the rows of one JSON file and reports what doesn't fit its columns. Read
 * checks the encoding, then goes through the file once, by ReadData and ReadRows down to ReadRow,
 * or straight to ReadRow for a file of one row. The methods hand on the same reader by ref, and
 * each must leave it at the end of what it read, or the loops above it lose their place.
 */
using System.Text.Json;
using System.Text.Unicode;

namespace Cangming.Checker;

/// <summary>
/// Reads a table's file and tells what the game would take silently: columns it doesn't know, values it would
/// leave out, keys that are there twice.
/// </summary>
sealed class TableReader(Content content, Table table, byte[] json)
{
    /// <summary>Reads {"data":[row, …]}, or a file that is one single row.</summary>
    public void Read(bool isSingleRow)
    {
        if (json.AsSpan().StartsWith("\uFEFF"u8) || !Utf8.IsValid(json))
        {
            Report(0, "must be saved as UTF-8 without a byte order mark");
            return;
        }
        try
        {
            var reader = new Utf8JsonReader(json);
            reader.Read();
            if (reader.TokenType != JsonTokenType.StartObject)
            {
                Report(0, "must be a JSON object");
                return;
            }
            if (isSingleRow)
            {
                ReadRow(ref reader);
            }
            else
            {
                ReadData(ref reader);
            }

            // Reading on to the end makes the reader throw on anything after the object. IsRead is
            // set only after that, so a broken file stays unread, though rows from before the
            // break remain in the table.
            while (reader.Read()) { }
            table.IsRead = true;
        }
        catch (JsonException e)
        {
            // Cuts the position off the exception's message; without " LineNumber" in it, IndexOf
            // gives -1 and the reason is empty. LineNumber counts from 0, hence the 1 added below.
            var reason = e.Message[..Math.Max(e.Message.IndexOf(" LineNumber", StringComparison.Ordinal), 0)];
            content.Report(table.File, (int)(e.LineNumber ?? 0) + 1, $"is no JSON from here on, and the game won't start: {reason}");
        }
    }

    private void ReadData(ref Utf8JsonReader reader)
    {
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var isData = reader.ValueTextEquals("data");
            reader.Read();
            if (isData && reader.TokenType == JsonTokenType.StartArray)
            {
                ReadRows(ref reader);
            }
            else
            {
                Report(reader.TokenStartIndex, "must hold nothing but {\"data\":[row, …]}");
                reader.Skip();
            }
        }
    }

    private void ReadRows(ref Utf8JsonReader reader)
    {
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
        {
            if (reader.TokenType == JsonTokenType.StartObject)
            {
                ReadRow(ref reader);
            }
            else
            {
                Report(reader.TokenStartIndex, "a row must be an object");
                reader.Skip();
            }
        }
    }

    private void ReadRow(ref Utf8JsonReader reader)
    {
        var row = Activator.CreateInstance(table.RowType, nonPublic: true)!;
        table.Rows.Add(row);
        // The place must be known before the columns are read, as reports on the row may come from
        // there.
        content.Place(row, new RowPlace(table, json, (int)reader.TokenStartIndex));

        var seen = new HashSet<string>();
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            var name = reader.GetString()!;
            reader.Read();
            if (table.Find(name) is not { } column)
            {
                content.Report(row, name, $"there is no such column{Resembling(name)}");
                reader.Skip();
                continue;
            }
            if (!seen.Add(name))
            {
                content.Report(row, name, "the row has this column twice");
            }

            // The reader is a struct, so this keeps a copy that still stands at the start of the
            // value.
            var value = reader;
            if (JsonValue.Read(ref reader, column.Type) is { } read)
            {
                column[row] = read;
            }
            else
            {
                // For [1,"a",2] in a list of numbers, reading stops at "a". Going back and
                // skipping the whole list keeps the 2 from ending the loop over the row's columns.
                reader = value;
                reader.Skip();
                content.ReportUnreadable(row, name, $"must be {JsonValue.InWords(column.Type)}");
            }
        }

        // Waits until all columns are read, as the key may stand anywhere in the row. Index runs
        // for tables without HasKey too, since FindRow depends on it.
        if (table.Index(row) is { } other && table.HasKey)
        {
            content.Report(row, table.KeyColumn!.Name, $"must be there only once, but line {content.PlaceOf(other).Line} has it too");
        }
    }

    /// <summary>The column that was probably meant.</summary>
    private string Resembling(string name)
    {
        // A name that differs only in case comes first. Otherwise the lengths may differ by 1 and
        // the letters, place by place, by 2: nmae finds name, but uffId misses buffId, as all its
        // letters are shifted.
        var close = table.Columns.FirstOrDefault(column => column.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
            ?? table.Columns.FirstOrDefault(column => Math.Abs(column.Name.Length - name.Length) < 2
                && column.Name.Zip(name).Count(pair => pair.First != pair.Second) < 3);
        return close is null ? "" : $"; did you mean {close.Name}?";
    }

    private void Report(long offset, string rule) =>
        content.Report(table.File, json.AsSpan(0, (int)offset).Count((byte)'\n') + 1, rule);
}
