namespace vrel.game;

/// <summary>Wraps the record of a production team. Never sent: the route of this name carries a bare ProduceTeamData.</summary>
[Record]
public sealed partial class S2C_SyncProduceTeamData
{
    public partial ProduceTeamData data { get; }
}
