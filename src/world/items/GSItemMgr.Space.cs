/*
 * Keeps an entry for each size added except 0, equal ones included, so that maxSize can fall back
 * to the next largest when one goes.
 */
namespace Cangming.World;

/// <summary>The room in a warehouse: that of the force's largest building.</summary>
partial class GSItemMgr
{
    public readonly List<int> spaceSizeList = [];   // largest first

    public void AddSpaceSize(int num)
    {
        if (num != 0)
        {
            spaceSizeList.Add(num);
            spaceSizeList.Sort((a, b) => b.CompareTo(a));
            ChangeMaxSize(Math.Max(num, maxSize));
        }
    }

    public void DelSpaceSize(int num)
    {
        // Takes out a single match: of 300, 300 and 100 one 300 stays and nothing changes; once
        // the list is empty, the room is 0.
        if (spaceSizeList.Remove(num))
        {
            ChangeMaxSize(spaceSizeList.Count > 0 ? spaceSizeList[0] : 0);
        }
    }

    private void ChangeMaxSize(int size)
    {
        if (size != maxSize)
        {
            maxSize = size;
            force?.PushForceUpdateWareSize();
        }
    }
}
