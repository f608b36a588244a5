using System.Text.Json;
using System.Text.Json.Serialization;

namespace Cangming.Config;

/// <summary>The description of an island from which its layout and its pictures are made.</summary>
public sealed partial record IslandPlan(int StaticRes, int Columns, int Rows, double[][] Land, IslandPlan.Obstacle[] Blocked, IslandPlan.Site[] Sites)
{
    public int Width => IslandGrid.CellWidth * Columns;

    public int Height => IslandGrid.CellHeight / 2 * Rows;

    public static string FileOf(int staticRes) => $"islands/{staticRes}.json";

    public static IslandPlan? Parse(ReadOnlySpan<byte> json) => JsonSerializer.Deserialize(json, PlanJson.Default.IslandPlan);

    /// <param name="Area">An ellipse: centre and radii.</param>
    /// <param name="Height">How far it rises above its centre.</param>
    public sealed record Obstacle(string Kind, double[] Area, double Height = 0);

    /// <param name="Type">The kind of site, as tables number them.</param>
    /// <param name="Cell">Column and row of the bottom cell.</param>
    public sealed record Site([property: JsonPropertyName("site")] int Type, int[] Cell, int[] Footprint, int[] Centre);

    [JsonSerializable(typeof(IslandPlan))]
    [JsonSourceGenerationOptions(PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase, RespectRequiredConstructorParameters = true)]
    private sealed partial class PlanJson : JsonSerializerContext;
}
