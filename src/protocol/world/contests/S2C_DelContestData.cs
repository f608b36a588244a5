namespace vrel.game.contest;

/// <summary>A contest is over.</summary>
[Record]
public sealed partial class S2C_DelContestData
{
    public partial int id { get; set; } // ActivityTmpl
}
