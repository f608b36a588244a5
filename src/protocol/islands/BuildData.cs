namespace vrel.game;

/// <summary>One building. World to client on "GS.AddBuildData" and within IslandData.</summary>
[Record]
public sealed partial class BuildData
{
    public partial int buildId { get; set; }
    public partial int islandId { get; set; }
    public partial int typeId { get; set; }                   // BuildingInfo id: kind × 1000 + level
    public partial int leaderId { get; set; }                 // always 0
    public partial int x { get; set; }                        // on the island's detail map
    public partial int y { get; set; }
    public partial byte level { get; set; }                   // never set: typeId tells the level
    public partial int plantId { get; set; }                  // picture of the plant's growth stage; 0 nothing grows
    public partial int guardId { get; set; }                  // actor id; 0 none
    public partial int resource { get; set; }                 // what is left of its reserve
    public partial bool autoSupplyReiki { get; set; }         // the island's energy is topped up with the family's money
    public partial List<ProduceTeamData> produces { get; }    // one team a building
}
