using System.Text.Json;
using System.Text.Json.Serialization;

namespace Cangming.Engine.Bundles;

/// <summary>Where the sprites of an atlas lie on its sheet.</summary>
public sealed record AtlasFile(double PixelsPerUnit, Dictionary<string, AtlasFile.Place> Sprites)
{
    public static AtlasFile Read(ReadOnlySpan<byte> json) => JsonSerializer.Deserialize(json, AtlasJson.Default.AtlasFile)!;

    public byte[] Write() => JsonSerializer.SerializeToUtf8Bytes(this, AtlasJson.Default.AtlasFile);

    /// <summary>Left and Top: how much of the canvas was cut off there.</summary>
    public sealed record Place(int X, int Y, int Width, int Height, int CanvasWidth, int CanvasHeight, int Left, int Top, int Border = 0);
}

[JsonSerializable(typeof(AtlasFile))]
[JsonSourceGenerationOptions(DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault)]
internal sealed partial class AtlasJson : JsonSerializerContext;
