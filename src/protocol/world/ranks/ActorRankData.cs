namespace vrel.game.rank;

/// <summary>One row of the ranking of actors or of geniuses.</summary>
[Record]
public sealed partial class ActorRankData
{
    public partial int id { get; set; }
    public partial byte realm { get; set; } // RoleState
    public partial int power { get; set; }
    public partial short age { get; set; }
}
