namespace vrel.game;

/// <summary>Gives one of the family's islands a new name. Client to world on "GS.RenameIsland".</summary>
[Record]
public sealed partial class RenameIsland
{
    public partial short id { get; set; }
    public partial string? name { get; set; }
}
