namespace vrel.game;

/// <summary>What the list of save slots shows of a save; stands at the head of its file.</summary>
[Record]
public sealed partial class RecorderSummuryData
{
    public partial string? name { get; set; }  // the leader's; empty without one
    public partial short age { get; set; }
    public partial byte realm { get; set; }    // RoleState
    public partial int worldTime { get; set; } // in periods
    public partial long realTime { get; set; } // when it was saved, local time as DateTime.ToBinary gives it
}
