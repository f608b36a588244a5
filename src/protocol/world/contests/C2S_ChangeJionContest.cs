namespace vrel.game.contest;

/// <summary>Changes how the family takes part in a contest.</summary>
[Record]
public sealed partial class C2S_ChangeJionContest
{
    public partial int id { get; set; }     // ActivityTmpl
    public partial byte state { get; set; } // as ContestData.joinState
}
