namespace vrel.game;

/// <summary>A monster sets out to attack an island. World to client on "GS.MoveEntity".</summary>
[Record]
public sealed partial class EntityMove
{
    public partial int id { get; set; }
    public partial int x { get; set; }          // column of the island's centre
    public partial int y { get; set; }          // row
    public partial int endTime { get; set; }    // world time of arrival
}
