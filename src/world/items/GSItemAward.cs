namespace Cangming.World;

/// <summary>A standing order that hands out items of the warehouse; fields as in <see cref="vrel.game.item.ItemAwardData"/>.</summary>
public sealed class GSItemAward
{
    public byte lvLimit;
    public byte rootLimit;
    public byte positionLimit;
    public byte timeLimit;
    public byte itemType;
    public readonly List<int> items = [];
}
