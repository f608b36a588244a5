namespace Cangming.World;

/// <summary>What the window learns of the items.</summary>
partial class GSItemMgr
{
    public void SendSyncItemData(GSItem item) => throw new NotImplementedException();
    public void SendItemDelete(GSItem item) => throw new NotImplementedException();

    /// <summary>Tells where the item was; where it is, it knows itself.</summary>
    public void SnedItemChangePos(GSItem item, int srcActorId, int srcForceId, short srcPos) => throw new NotImplementedException();
    public void Send(string route, DataObject record) => throw new NotImplementedException();
}
