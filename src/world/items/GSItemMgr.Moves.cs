namespace Cangming.World;

/// <summary>Items on their way to another container.</summary>
partial class GSItemMgr
{
    /// <summary>Moves units of an item, 0 for all, into the other bag; false when nothing moved.</summary>
    public bool MoveToOther(GSItem? item, GSItemMgr otherMgr, int num) => throw new NotImplementedException();

    /// <summary>Moves a whole item as the player of the force asks.</summary>
    public static void MoveItemToOther(GSForce force, C2S_ItemChangePos request) => throw new NotImplementedException();

    /// <summary>Gives a member one unit of a warehouse item, which pleases them.</summary>
    public void AwardItem(int itemId, int actorId) => throw new NotImplementedException();

    /// <summary>Moves one unit of what the actor has into the other container, if there is room.</summary>
    public void RecoverItem(GSItem item, GSItemMgr otherMgr) => throw new NotImplementedException();
}
