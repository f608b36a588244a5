using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The buildings of an island by kind and level, to be raised many at once.</summary>
public sealed partial class BuildLevelView : OwnIslandView, DataPool.IBuildDataListener, DataPool.IItemListener, DataCache.IForceDataListener
{
    private readonly HashSet<(int BuildId, int TypeId)> awaited = [];

    public BuildLevelView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
        levelContent.itemBinding = (row, _, _) => ((BuildLevelNode)row).Awaited = awaited;
    }

    public override void OnOpend()
    {
        awaited.Clear();
        UpdateInfo();
        levelContent.SetScrollPosition(0, 1);
    }

    /// <summary>The world has refused to raise a building: its group will not change, and may be tried again.</summary>
    public void OnRefused() => awaited.Clear();

    public void UpdateInfo()
    {
        levelContent.SetItems(island.builds.Where(it => BuildingInfo.Find(it.typeId)?.oneKeyUpgrade > 0).GroupBy(it => it.typeId).Select(it => it.ToList()));
        emptyTxt.IsVisible = levelContent.ItemCount == 0;
    }

    void DataPool.IBuildDataListener.OnUpdated(BuildData data) => RedrawSoon(data.islandId == island.id);

    void DataPool.IBuildDataListener.OnRemoved(BuildData data) => RedrawSoon();

    void DataPool.IItemListener.OnUpdated(ItemData? data) => RedrawSoon();

    void DataCache.IForceDataListener.OnInited() => RedrawSoon();

    void DataCache.IForceDataListener.OnUpdated(ForceData data) => RedrawSoon(data.CheckMaskFlag(ForceData._FLAG_MONEY));

    protected override void Redraw() => UpdateInfo();
}
