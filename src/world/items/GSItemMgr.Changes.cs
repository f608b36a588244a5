namespace Cangming.World;

/// <summary>What comes into the container and what leaves it.</summary>
partial class GSItemMgr
{
    /// <summary>Lays an item into the bag, whether there is room or not. An actor may put it to use at once.</summary>
    public void AddItem(GSItem item) => throw new NotImplementedException();

    /// <summary>Adds new units, as many as there is room for; tells how many.</summary>
    public int AddNewItem(int typeId, int num) => throw new NotImplementedException();

    /// <summary>Merges stacks that are not full.</summary>
    public void Stack() => throw new NotImplementedException();

    /// <summary>Takes units of an item away, 0 for all. Effects of a worn item stay: the caller takes them off first.</summary>
    public void RemoveItem(GSItem item, int num, bool isEquip) => throw new NotImplementedException();

    /// <summary>Takes units of that template out of the bag, or all there are when they are fewer.</summary>
    public void RemoveItemTypeId(int typeId, int num) => throw new NotImplementedException();

    /// <summary>Nothing is left, and nobody is told.</summary>
    public void Clear() => throw new NotImplementedException();
}
