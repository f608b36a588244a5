namespace Cangming.World;

/// <summary>What an item is and where it lay when this was made.</summary>
public sealed class ItemSaveInfo(GSItem item)
{
    public int id = item.id;
    public int itemTmplId = item.itemTmplId;
    public int num = item.num;
    public short pos = item.pos;
    public int playerId = item.playerId;
    public int forceId = item.forceId;
}
