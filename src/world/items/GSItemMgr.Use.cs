namespace Cangming.World;

/// <summary>Using items up.</summary>
partial class GSItemMgr
{
    /// <summary>Uses a bag item on the actor, or on nobody; false when it was not used.</summary>
    public bool UseItem(GSItem? item, GSActor? p, int useMaxNum, bool showTip) => throw new NotImplementedException();

    /// <summary>0, or the number of the reason why the actor cannot use it.</summary>
    public int CanUseItem(GSItem item, GSActor p) => throw new NotImplementedException();

    /// <summary>The owner uses the first item that is meant for that occasion and does something now.</summary>
    public ItemTmpl? TryUseItem(int autoUseType) => throw new NotImplementedException();

    /// <summary>The owner uses one of the first of these templates that it has.</summary>
    public ItemTmpl? TryUseItem(List<int> items) => throw new NotImplementedException();

    /// <summary>Uses a talisman up, for the ten-thousandths by which it keeps its owner from dying.</summary>
    public int UseSymbolFightLivePro() => throw new NotImplementedException();
}
