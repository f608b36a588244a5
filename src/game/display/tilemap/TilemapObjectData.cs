namespace Cangming.Game.Tilemap;

/// <summary>Something that the author of a map has placed on it.</summary>
public sealed class TilemapObjectData
{
    public string? layerName;
    public int Id;
    public byte objectType;
    public string? objectName;
    public string? typeStr;
    public float x;
    public float y;
    public float w;
    public float h;
    public Dictionary<string, string> properties = [];
}
