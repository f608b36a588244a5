/*
 * Keeps an item for each building of one island and the grid's taken cells in step with them.
 * InitData has to come first, because it gives the island id and the grid that items are made
 * with. While the node is shown, DataPool reports changes, and records of other islands are
 * dropped by id. New and changed records pass through AddBuild, then SortChildItems ranks the
 * items for drawing, and FindBuild walks the children backwards to find the one a point means.
 */
using Avalonia;
using Cangming.Game.Client;

namespace Cangming.Game.Display;

/// <summary>The buildings on an island's picture. They follow what the world tells.</summary>
public sealed class IslandDetailBuilds : Node, DataPool.IBuildDataListener, DataPool.IIslandDataListener
{
    /// <summary>
    /// FindTouchPlace tries 30 points straight up from the middle, at 0, 6, 12 and so on to 29 * 6
    /// = 174 units, before it falls back to the middle.
    /// </summary>
    private const int TouchSteps = 30;
    private const double TouchStep = 6;

    private readonly List<IslandDetailBuildsItem> buildItems = [];
    private int islandDataId;
    private StaggeredBlockData blockData = null!; // given before anything else happens

    public void InitData(IslandData islandData, StaggeredBlockData blockData)
    {
        (islandDataId, this.blockData) = (islandData.id, blockData);
        SetBuildsData(islandData.builds);
    }

    public void SetBuildsData(IReadOnlyList<BuildData> builds)
    {
        // ToList ends the search before Remove takes items out of buildItems, which would
        // otherwise change under the enumeration.
        foreach (var item in buildItems.Where(item => !builds.Any(it => it.buildId == item.id)).ToList())
        {
            Remove(item);
        }

        foreach (var build in builds)
        {
            AddBuild(build);
        }

        SortChildItems();
        // AddBuild only ever adds marks, so the cells of buildings that left or moved come free
        // here.
        MarkTakenCells();
    }

    public void AddBuild(BuildData buildData)
    {
        var item = GetBuildItem(buildData.buildId);
        if (item is null)
        {
            item = Add(new IslandDetailBuildsItem(buildData.buildId, blockData));
            buildItems.Add(item);
        }

        // SetData gives the item its Position, w and h, so it has to run before the cells are
        // marked with them.
        item.SetData(buildData);
        blockData.SetDynamicBlockValue(item.Position, item.w, item.h);
    }

    public IslandDetailBuildsItem? GetBuildItem(int id) => buildItems.Find(it => it.id == id);

    /// <summary>The building that the player means with a point of the panel, the nearest first.</summary>
    public IslandDetailBuildsItem? FindBuild(Point point) =>
        Children.OfType<IslandDetailBuildsItem>().Reverse().FirstOrDefault(it => it.Covers(point))
        ?? buildItems.Find(it => it.StandsOn(blockData.LocateGrid(point)));

    /// <summary>Where a click means that building: its middle, or what shows of it above one that stands before it.</summary>
    public Point FindTouchPlace(IslandDetailBuildsItem item) => Enumerable.Range(0, TouchSteps)
        .Select(step => item.Position + new Point(0, step * TouchStep))
        .Where(it => FindBuild(it) == item)
        .Append(item.Position).First();

    /// <summary>Those that stand level keep their order, or they would change places with every record.</summary>
    public void SortChildItems()
    {
        var layers = All().Where(it => it.IsActive).Select(it => it.Get<IslandDetailBuildsLayer>()).OfType<IslandDetailBuildsLayer>()
            .Order(Comparer<IslandDetailBuildsLayer>.Create(IslandDetailBuildsLayer.Compare)).ToList();
        // The rank counts all active layers found, but only direct children take it. Gaps in Order
        // do no harm, as only the sequence matters.
        foreach (var (order, layer) in layers.Index().Where(it => it.Item.mTrans.Parent == this))
        {
            layer.mTrans.Order = order;
        }
    }

    void DataPool.IBuildDataListener.OnUpdated(BuildData data)
    {
        if (data.islandId == islandDataId)
        {
            AddBuild(data);
            SortChildItems();
        }
    }

    void DataPool.IBuildDataListener.OnRemoved(BuildData data)
    {
        if (data.islandId == islandDataId && GetBuildItem(data.buildId) is { } item)
        {
            Remove(item);
            MarkTakenCells();
        }
    }

    // Its spring can run dry, and be repaired.
    void DataPool.IIslandDataListener.OnUpdated(IslandData data)
    {
        // Other changes of the island leave the items as they are.
        if (data.id == islandDataId && data.CheckMaskFlag(IslandData._FLAG_REIKI))
        {
            buildItems.ForEach(it => it.ShowState());
        }
    }

    protected override void OnShown()
    {
        DataPool.Instance.AddBuildDataListener(this);
        DataPool.Instance.AddIslandDataListener(this);
        // Changes of the island that came while nothing was listening are caught up with here,
        // since ShowState reads the pool anew.
        buildItems.ForEach(it => it.ShowState());
    }

    protected override void OnHidden()
    {
        DataPool.Instance.RemoveBuildDataListener(this);
        DataPool.Instance.RemoveIslandDataListener(this);
    }

    private void Remove(IslandDetailBuildsItem item)
    {
        buildItems.Remove(item);
        // The picture is a child of the item, so it goes back to ABObjectPool before the item is
        // destroyed.
        item.DestoryShowObject();
        item.Destroy();
    }

    private void MarkTakenCells()
    {
        // The grid keeps only a yes or no for each cell, not whose it is, so the marks are wiped
        // and set again from the items that remain.
        blockData.ClearDynamicBlockData();
        buildItems.ForEach(it => blockData.SetDynamicBlockValue(it.Position, it.w, it.h));
    }
}
