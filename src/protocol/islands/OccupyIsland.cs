namespace vrel.game;

/// <summary>Takes an island over for the family without a fight. Client to world on "GS.OccupyIsland".</summary>
[Record]
public sealed partial class OccupyIsland
{
    public partial int id { get; set; }
}
