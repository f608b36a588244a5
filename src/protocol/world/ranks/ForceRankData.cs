namespace vrel.game.rank;

/// <summary>One row of the ranking of forces.</summary>
[Record]
public sealed partial class ForceRankData
{
    public partial int id { get; set; }
    public partial int power { get; set; }
    public partial byte type { get; set; } // FamilyTmpl.forcesType
    public partial short actorNum { get; set; }
    public partial short islandNum { get; set; }
}
