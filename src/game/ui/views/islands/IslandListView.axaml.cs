using Avalonia.Controls;
using Cangming.Game.Client;
using TabItem = Cangming.Engine.UIKit.TabItem;

namespace Cangming.Game.UI.Views;

/// <summary>The family's islands, by their size.</summary>
public sealed partial class IslandListView : GameView, DataPool.IIslandDataListener, DataCache.IForceDataListener
{
    private static readonly string[] tabs = ["全部", "小岛", "中岛", "大岛"];

    private List<IslandData> owned = [];
    private int tabType;

    public IslandListView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
        selectTabView.Children.AddRange(tabs.Select(it => new TabItem { Content = it }));
        selectTabView.OnSelectedChanged += _ => OnSelectTabTypeChanged();
        listView.itemBinding = BindingInfo;
    }

    /// <summary>What is listed, in that order.</summary>
    public static List<IslandData> islandList { get; } = [];

    public void UpdateIslandList()
    {
        NeedsFrames = false;
        owned = [.. DataPool.Instance.GetIslandMap().Values.Where(IsOwn)];
        islandList.Clear();
        if (owned.TrueForAll(it => IslandTmpl.Find(it.tmplId) is not null))
        {
            islandList.AddRange(owned.Where(it => IsOfTab(it, tabType)));
            foreach (var (tab, name) in tabs.Index())
            {
                selectTabView.GetTabItem(tab)!.Content = $"{name} {owned.Count(it => IsOfTab(it, tab))}";
            }
        }

        listView.SetItems(islandList);
        emptyTxt.IsVisible = islandList.Count == 0;
    }

    void DataPool.IIslandDataListener.OnUpdated(IslandData data) =>
        NeedsFrames |= data.CheckMaskFlag(IslandData._FLAG_HOSTFORCE) && IsOwn(data) != owned.Exists(it => it.id == data.id);

    void DataCache.IForceDataListener.OnInited() => NeedsFrames = true;

    void DataCache.IForceDataListener.OnUpdated(ForceData data) => NeedsFrames |= data.CheckMaskFlag(ForceData._FLAG_HOMECENTERISLANDID);

    protected override void OnEnable()
    {
        DataPool.Instance.AddIslandDataListener(this);
        DataCache.Instance.AddForceDataListener(this);
        UpdateIslandList();
    }

    protected override void OnDisable()
    {
        DataPool.Instance.RemoveIslandDataListener(this);
        DataCache.Instance.RemoveForceDataListener(this);
    }

    protected override void OnFrame() => UpdateIslandList();

    private static bool IsOwn(IslandData island) => island.hostForce == DataCache.Instance.playerForceData.id;

    private static bool IsOfTab(IslandData island, int tab) => tab == 0 || tab == Math.Min(IslandTmpl.Find(island.tmplId)!.islandType, tabs.Length - 1);

    private static void BindingInfo(Control row, int index, object item)
    {
        if (item is IslandData island)
        {
            ((IslandNode)row).SetIsland(island);
        }
    }

    private void OnSelectTabTypeChanged()
    {
        tabType = selectTabView.SelectedIndex;
        listView.SetScrollPosition(0, 1);
        UpdateIslandList();
    }
}
