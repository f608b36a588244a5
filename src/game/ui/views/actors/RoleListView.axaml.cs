using System.Globalization;
using Cangming.Game.Client;
using TabItem = Cangming.Engine.UIKit.TabItem;

namespace Cangming.Game.UI.Views;

/// <summary>The roster of the family or, opened with an island's id, of all who are known to live there.</summary>
public sealed partial class RoleListView : GameView, DataCache.IActorListDataListener
{
    private int tabType;
    private int islandId;

    public RoleListView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
        selectTabView.Children.AddRange(RealmTiers.Tabs.Select(it => new TabItem { Content = it }));
        selectTabView.OnSelectedChanged += _ => OnSelectTabTypeChanged();
    }

    /// <summary>Who is listed, in that order.</summary>
    public static List<ActorData> actorList { get; } = [];

    public override bool OnBeforeOpen(object? param) =>
        param is null || int.TryParse(Convert.ToString(param, CultureInfo.InvariantCulture), out islandId);

    public override void OnOpend()
    {
        if (actorList.Count == 0)
        {
            selectTabView.SelectedIndex = 0;
        }

        roleListView.SetScrollPosition(0, 1);
    }

    public void UpdateRoleList(int index) => UpdateRoleList(index, isOpen: false);

    private void UpdateRoleList(int index, bool isOpen)
    {
        if (index >= RealmTiers.Tabs.Length)
        {
            return;
        }

        // Strangers who were seen on an island before it was won are long gone from there.
        var isForeign = islandId != 0 && DataPool.Instance.TryGetIslandData(islandId)?.hostForce != DataCache.Instance.playerForceData.id;
        var known = isForeign ? DataPool.Instance.GetActorMap().Values : DataCache.Instance.GetActorList();
        var people = known.Where(it => islandId == 0 ? it.islandId != 0 : it.islandId == islandId).ToList();
        var listed = people.Where(it => RoleState.Find(it.realm) is not null && RealmTiers.Holds(it, index)).OrderByDescending(it => it.realm);
        var now = isOpen ? OpenList.Keep(listed, actorList, it => it.id) : listed.ToList();
        actorList.Clear();
        actorList.AddRange(now);
        roleListView.SetItems(actorList);
        emptyTxt.IsVisible = actorList.Count == 0;
        foreach (var (tab, name) in RealmTiers.Tabs.Index())
        {
            selectTabView.GetTabItem(tab)!.Content = $"{name} {people.Count(it => RealmTiers.Holds(it, tab))}人";
        }
    }

    void DataCache.IActorListDataListener.OnAdded(int id) => RedrawSoon();

    void DataCache.IActorListDataListener.OnRemoved(int id) => RedrawSoon();

    // A candidate who is taken in was on the list of members before, without an island.
    void DataCache.IActorListDataListener.OnUpdated(ActorData updateData) =>
        RedrawSoon(updateData.TestMaskValue(1L << ActorData._FLAG_ISLANDID | 1L << ActorData._FLAG_REALM));

    protected override void OnEnable() => UpdateRoleList(tabType);

    protected override void OnDisable() => islandId = 0;

    protected override void Redraw() => UpdateRoleList(tabType, isOpen: true);

    private void OnSelectTabTypeChanged()
    {
        tabType = selectTabView.SelectedIndex;
        roleListView.SetScrollPosition(0, 1);
        UpdateRoleList(tabType);
    }
}
