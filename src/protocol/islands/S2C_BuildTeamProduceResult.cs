namespace vrel.game;

/// <summary>What one production cycle yielded.</summary>
[Record]
public sealed partial class S2C_BuildTeamProduceResult
{
    public partial bool sucess { get; set; }
    public partial int msgId { get; set; }          // text "Making_" + number; 0 shows nothing
    public partial int actorId { get; set; }        // first worker; 0 none
    public partial int produceId { get; set; }      // MakingItemInfo id
    public partial int money { get; set; }          // spirit stones won
    public partial List<int> itemTypeId { get; }    // ItemTmpl ids won
    public partial List<int> itemNum { get; }       // how many of each
    public partial string? islandName { get; set; }
    public partial string? petName { get; set; }    // never set
}
