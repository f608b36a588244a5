using Avalonia.Controls;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The buildings of an island by kind and level, to be raised many at once.</summary>
public sealed partial class BuildLevelView : OwnIslandView, DataPool.IBuildDataListener, DataPool.IItemListener, DataCache.IForceDataListener
{
    private readonly HashSet<(int BuildId, int TypeId)> awaited = [];
    private bool isStale;

    public BuildLevelView()
    {
        InitializeComponent();
        NeedsFrames = true;
        panel.CloseClicked += (_, _) => Close();
        levelContent.itemBinding = BindingLevel;
    }

    public override void OnOpend()
    {
        awaited.Clear();
        UpdateInfo();
    }

    /// <summary>The world has refused to raise a building: its group will not change, and may be tried again.</summary>
    public void OnRefused() => awaited.Clear();

    public void UpdateInfo()
    {
        isStale = false;
        levelContent.SetItems(island.builds.Where(it => BuildingInfo.Find(it.typeId)?.oneKeyUpgrade > 0).GroupBy(it => it.typeId).Select(it => it.ToList()));
        emptyTxt.IsVisible = levelContent.ItemCount == 0;
    }

    void DataPool.IBuildDataListener.OnUpdated(BuildData data) => isStale |= data.islandId == island.id;

    void DataPool.IBuildDataListener.OnRemoved(BuildData data) => isStale = true;

    void DataPool.IItemListener.OnUpdated(ItemData? data) => isStale = true;

    void DataCache.IForceDataListener.OnInited() => isStale = true;

    void DataCache.IForceDataListener.OnUpdated(ForceData data) => isStale |= data.CheckMaskFlag(ForceData._FLAG_MONEY);

    protected override void OnEnable()
    {
        base.OnEnable();
        DataPool.Instance.AddBuildDataListener(this);
        DataPool.Instance.AddItemListener(this);
        DataCache.Instance.AddForceDataListener(this);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        DataPool.Instance.RemoveBuildDataListener(this);
        DataPool.Instance.RemoveItemListener(this);
        DataCache.Instance.RemoveForceDataListener(this);
    }

    protected override void OnFrame()
    {
        if (isStale)
        {
            UpdateInfo();
        }
    }

    private void BindingLevel(Control trans, int index, object obj)
    {
        var node = (BuildLevelNode)trans;
        node.Awaited = awaited;
        node.SetData((List<BuildData>)obj);
    }
}
