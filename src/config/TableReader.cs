using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Cangming.Config;

/// <summary>Reads the rows of a table from its text.</summary>
static class TableReader
{
    public static TRow[] Read<TRow>(string table, string? json)
    {
        if (string.IsNullOrEmpty(json))
            return [];
        try
        {
            var type = (JsonTypeInfo<TableFile<TRow>>)TableJson.Default.GetTypeInfo(typeof(TableFile<TRow>))!;
            return JsonSerializer.Deserialize(json, type)?.data ?? [];
        }
        catch (JsonException e)
        {
            // The path reads "$.data[12].name": the thirteenth row, column "name".
            throw new TableException($"{table}.json, {e.Path}, line {e.LineNumber + 1}: {e.Message}", e);
        }
    }
}
