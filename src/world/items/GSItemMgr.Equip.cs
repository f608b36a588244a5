namespace Cangming.World;

/// <summary>Wearing equipment.</summary>
partial class GSItemMgr
{
    /// <summary>Puts an item of this bag on the actor; what was worn there goes into the actor's bag.</summary>
    public void Equip(GSItem item, GSActor p) => throw new NotImplementedException();

    /// <summary>0, or the number of the reason why the actor cannot wear it.</summary>
    public int CanEquip(GSItem item, GSActor p) => throw new NotImplementedException();

    /// <summary>Takes what the actor wears into this bag.</summary>
    public void UnEquip(GSItem item, GSActor p) => throw new NotImplementedException();
}
