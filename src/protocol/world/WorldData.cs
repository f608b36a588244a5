namespace vrel.game;

/// <summary>The clock and difficulty a run of the world starts with. World to client on "GS.SetWorldData".</summary>
[Record]
public sealed partial class WorldData
{
    public partial int worldTime { get; set; }  // in periods, when this run began
    public partial byte diffculty { get; set; } // 0 to 3
}
