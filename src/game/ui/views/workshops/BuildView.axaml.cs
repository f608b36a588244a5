using Cangming.Engine.UIKit;
using Cangming.Game.Client;
using Cangming.World;
using TabItem = Cangming.Engine.UIKit.TabItem;

namespace Cangming.Game.UI.Views;

/// <summary>The fields and workshops of all the family's islands, to be staffed and set to work from one place.</summary>
public sealed partial class BuildView : GameView, DataPool.IBuildDataListener, DataPool.IIslandDataListener, DataPool.IItemListener, DataPool.INamesListener
{
    private const int FirstKind = GSBuildMgr.ProduceBuildStart;
    private const int LastKind = GSBuildMgr.ProduceBuildEnd;

    private int tabType;

    public BuildView()
    {
        InitializeComponent();
        tab.Children.Add(new TabItem());
        for (var kind = FirstKind; kind <= LastKind; kind++)
        {
            tab.Children.Add(new TabItem { IsVisible = HasRecipes(BuildingKind.FirstLevel(kind)) });
        }

        panel.CloseClicked += (_, _) => Close();
        tab.OnSelectedChanged += OnSelectTabTypeChanged;
    }

    public void OnSelectTabTypeChanged(TabView tv)
    {
        tabType = tv.SelectedIndex;
        UpdateBuildList(tabType);
        ProduceContent.SetScrollPosition(0, 1);
    }

    public void UpdateBuildList(int type)
    {
        if (type >= tab.TabCount)
        {
            return;
        }

        var builds = DataPool.Instance.GetIslandMap().Values
            .Where(it => it.hostForce == DataCache.Instance.playerForceData.id)
            .SelectMany(it => it.builds)
            .Where(it => BuildingKind.Of(it.typeId) is >= FirstKind and <= LastKind && HasRecipes(it.typeId))
            .ToList();
        var byTab = builds.ToLookup(it => BuildingKind.Of(it.typeId) - FirstKind + 1);
        tab.GetTabItem(0)!.Content = $"全部 {builds.Count}";
        for (var i = 1; i < tab.TabCount; i++)
        {
            tab.GetTabItem(i)!.Content = $"{BuildingInfo.Find(BuildingKind.FirstLevel(FirstKind + i - 1))?.teamName} {byTab[i].Count()}";
        }

        ProduceContent.SetItems((type == 0 ? builds : byTab[type]).OrderByDescending(it => BuildingKind.LevelOf(it.typeId)));
        emptyTxt.IsVisible = ProduceContent.ItemCount == 0;
    }

    void DataPool.IBuildDataListener.OnUpdated(BuildData data) => RedrawSoon();

    void DataPool.IBuildDataListener.OnRemoved(BuildData data) => RedrawSoon();

    void DataPool.IIslandDataListener.OnUpdated(IslandData data) => RedrawSoon(data.CheckMaskFlag(IslandData._FLAG_HOSTFORCE));

    void DataPool.IItemListener.OnUpdated(ItemData? data) => RedrawSoon();

    void DataPool.INamesListener.OnNamesArrived() => RedrawSoon();

    protected override void OnEnable()
    {
        UpdateBuildList(tabType);
        ProduceContent.SetScrollPosition(0, 1);
    }

    protected override void Redraw() => UpdateBuildList(tabType);

    private static bool HasRecipes(int typeId) => BuildingInfo.Find(typeId)?.buildingId.Length > 0;
}
