namespace Cangming.World;

/// <summary>What the window learns of the items.</summary>
partial class GSItemMgr
{
    public void SendSyncItemData(GSItem item)
    {
        if (IsWatched)
        {
            Send("GS.AddItem", item.GetSnapData());
        }
    }

    public void SendItemDelete(GSItem item)
    {
        if (IsWatched)
        {
            Send(nameof(S2C_ItemDelete), new S2C_ItemDelete
            {
                itemId = item.id,
                actorId = item.playerId,
                forceId = item.forceId,
                pos = item.pos,
            });
        }
    }

    /// <summary>Tells where the item was; where it is, it knows itself.</summary>
    public void SnedItemChangePos(GSItem item, int srcActorId, int srcForceId, short srcPos)
    {
        if (IsWatched)
        {
            Send(nameof(S2C_ItemChangePos), new S2C_ItemChangePos
            {
                itemId = item.id,
                srcActorId = srcActorId,
                srcForceId = srcForceId,
                srcPos = srcPos,
                destActorId = item.playerId,
                destForceId = item.forceId,
                destPos = item.pos,
            });
        }
    }

    public void Send(string route, DataObject record) => OwnersForce?.Send(route, record);

    // Nobody looks at most of the world's items: no records are made for them.
    private bool IsWatched => OwnersForce?.channel != null;
}
