namespace vrel.game.item;

/// <summary>A standing order that hands out items of the warehouse. World to client on "GS.ItemAwardData".</summary>
[Record]
public sealed partial class ItemAwardData
{
    public partial byte group { get; set; }            // 0 to 11
    public partial byte lvLimit { get; set; }          // realm; 0 any
    public partial byte rootLimit { get; set; }        // number of spirit roots; 0 any
    public partial byte positionLimit { get; set; }    // office in the family; 0 any
    public partial byte timeLimit { get; set; }        // 0 on a new realm; 1 to 10 every so many years; 11 every 20
    public partial byte itemType { get; set; }         // kind the player picks items from; 0 all
    public partial List<int> items { get; }            // ItemTmpl ids, at most 10
}
