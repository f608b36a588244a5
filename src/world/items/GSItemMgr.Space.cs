namespace Cangming.World;

/// <summary>The room in a warehouse: that of the force's largest building.</summary>
partial class GSItemMgr
{
    public readonly List<int> spaceSizeList = [];   // largest first

    public void AddSpaceSize(int num) => throw new NotImplementedException();
    public void DelSpaceSize(int num) => throw new NotImplementedException();
}
