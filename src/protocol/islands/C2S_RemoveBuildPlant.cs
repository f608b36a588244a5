namespace vrel.game.build;

/// <summary>Clears an island of all plants grown from seeds of one grade.</summary>
[Record]
public sealed partial class C2S_RemoveBuildPlant
{
    public partial int islandId { get; set; }
    public partial byte lv { get; set; }    // seed grade
}
