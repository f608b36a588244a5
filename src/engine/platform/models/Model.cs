using System.Text.Json;
using System.Text.Json.Serialization;

namespace Cangming.Engine.Platform;

/// <summary>A figure or an effect made of jointed parts, with the ways in which it moves.</summary>
public sealed record Model(ModelPart[] Parts, Dictionary<string, ModelAnimation> Animations)
{
    /// <summary>Seconds until an effect vanishes.</summary>
    public double Duration { get; init; }

    /// <summary>Seconds for which an effect follows its target.</summary>
    public double BindTargetTime { get; init; }

    public static Model Read(ReadOnlySpan<byte> json) => JsonSerializer.Deserialize(json, ModelJson.Default.Model)!;

    /// <summary>The place in the list of each part's parent; -1 without one.</summary>
    internal int[] Parents => field ??= [.. Parts.Select(part => Array.FindIndex(Parts, other => other.Name == part.Parent))];
}

[JsonSerializable(typeof(Model))]
[JsonSourceGenerationOptions(PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase, UseStringEnumConverter = true)]
internal sealed partial class ModelJson : JsonSerializerContext;
