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
    }

    /// <summary>What is listed, in that order.</summary>
    public static List<IslandData> islandList { get; } = [];

    public void UpdateIslandList()
    {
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
        RedrawSoon(data.CheckMaskFlag(IslandData._FLAG_HOSTFORCE) && IsOwn(data) != owned.Exists(it => it.id == data.id));

    void DataCache.IForceDataListener.OnInited() => RedrawSoon();

    void DataCache.IForceDataListener.OnUpdated(ForceData data) => RedrawSoon(data.CheckMaskFlag(ForceData._FLAG_HOMECENTERISLANDID));

    protected override void OnEnable()
    {
        UpdateIslandList();
        listView.SetScrollPosition(0, 1);
    }

    protected override void Redraw() => UpdateIslandList();

    private static bool IsOwn(IslandData island) => island.hostForce == DataCache.Instance.playerForceData.id;

    private static bool IsOfTab(IslandData island, int tab) => tab == 0 || tab == Math.Min(IslandTmpl.Find(island.tmplId)!.islandType, tabs.Length - 1);

    private void OnSelectTabTypeChanged()
    {
        tabType = selectTabView.SelectedIndex;
        listView.SetScrollPosition(0, 1);
        UpdateIslandList();
    }
}
