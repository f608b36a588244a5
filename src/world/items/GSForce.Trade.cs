namespace Cangming.World;

/// <summary>The yearly trade of the family's markets.</summary>
partial class GSForce
{
    public readonly OrderedDictionary<int, short> sellUpItemMap = [];   // most units sold a year, by template
    public bool autoSellSpriteEquip;

    public void SellUpItem(int itemId, short num) => throw new NotImplementedException();
    public void SellDownItem(int typeId) => throw new NotImplementedException();
    public void ChangeAutoSellSpriteEquip(bool auto) => throw new NotImplementedException();
    public void UpdateAutoSell() => throw new NotImplementedException();
}
