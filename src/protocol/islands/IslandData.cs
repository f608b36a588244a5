namespace vrel.game;

/// <summary>What a force knows of one island. World to client on "GS.AddOrUpdateIsland", whole or in part.</summary>
[Record]
public sealed partial class IslandData
{
    public partial int id { get; set; }
    public partial short tmplId { get; set; }                   // IslandTmpl id
    public partial short col { get; set; }                      // first column of the island on the world grid
    public partial short row { get; set; }                      // first row
    public partial int hostActor { get; set; }                  // 0 none
    public partial int hostForce { get; set; }                  // 0 unheld, 1 the player's family
    public partial byte state { get; set; }                     // always 0
    public partial int freeMortalsNum { get; set; }             // mortals living here
    public partial short actorsCount { get; set; }              // cultivators living here
    public partial short maxActorNum { get; set; }              // cultivators it can hold
    public partial bool openedFov { get; set; }                 // revealed to the family for good
    public partial int reiki { get; set; }                      // spiritual energy stored
    public partial int reikiMax { get; set; }
    public partial int reikiRecover { get; set; }               // gained per period
    public partial int reikiCost { get; set; }                  // used up per period
    public partial bool isAutoDispatch { get; set; }            // staffed by itself from the home-centre island
    public partial List<bool> autoDispatchRootLimit { get; }    // [i]: disciples with i + 1 spirit roots may be sent; 5 entries
    public partial List<short> autoDispatchLvNum { get; }       // [i]: disciples wanted of realm grade i + 1; 5 entries
    public partial List<BuildData> builds { get; }              // active buildings only
}
