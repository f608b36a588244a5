namespace Cangming.World;

/// <summary>What a warehouse sells at its worth.</summary>
partial class GSItemMgr
{
    /// <summary>Sells units of a bag item, 0 for all.</summary>
    public void SellItem(int itemId, int num) => throw new NotImplementedException();

    /// <summary>Makes room by selling the poorest equipment when the warehouse is nearly full.</summary>
    public void AutoSellEquip() => throw new NotImplementedException();
}
