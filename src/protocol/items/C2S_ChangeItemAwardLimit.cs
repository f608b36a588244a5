namespace vrel.game.item;

/// <summary>Sets the conditions of an award group; fields as in ItemAwardData.</summary>
[Record]
public sealed partial class C2S_ChangeItemAwardLimit
{
    public partial byte group { get; set; }
    public partial byte lvLimit { get; set; }
    public partial byte rootLimit { get; set; }
    public partial byte positionLimit { get; set; }
    public partial byte timeLimit { get; set; }
    public partial byte itemType { get; set; }
}
