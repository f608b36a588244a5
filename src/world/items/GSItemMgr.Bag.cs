namespace Cangming.World;

/// <summary>The bag, by template as well: buildings and spirits ask for their materials every period.</summary>
partial class GSItemMgr
{
    private static readonly List<GSItem> nothing = [];

    private readonly Dictionary<int, List<GSItem>> bagByTemplate = [];

    /// <summary>The first item of that template in the bag.</summary>
    public GSItem? GetBagTypeIdItem(int typeId) => FindAll(typeId) is [var first, ..] ? first : null;

    /// <summary>Whether the bag holds so many units of that template, and at least one.</summary>
    public bool IsHaveItem(int typeId, int num) => GetItemNum(typeId) >= Math.Max(num, 1);

    /// <summary>How many units of that template lie in the bag.</summary>
    public int GetItemNum(int typeId)
    {
        var found = 0;
        foreach (var item in FindAll(typeId))
        {
            found += item.Units;
        }

        return found;
    }

    private List<GSItem> FindAll(int typeId) => bagByTemplate.GetValueOrDefault(typeId, nothing);

    private bool PutInBag(GSItem item)
    {
        if (!mapBag.TryAdd(item.id, item))
        {
            return false;
        }

        if (!bagByTemplate.TryGetValue(item.itemTmplId, out var alike))
        {
            bagByTemplate[item.itemTmplId] = alike = [];
        }

        alike.Add(item);
        return true;
    }

    private bool TakeFromBag(GSItem item) => mapBag.Remove(item.id) && bagByTemplate[item.itemTmplId].Remove(item);
}
