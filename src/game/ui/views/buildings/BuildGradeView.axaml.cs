using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>One building of the family: what it is, what its next level costs, who works there and what for.</summary>
public sealed partial class BuildGradeView : GameView,
    DataPool.IBuildDataListener, DataPool.IIslandDataListener, DataPool.IItemListener, DataPool.IActorDataListener, DataCache.IForceDataListener, DataCache.IQuestListener
{
    private const double LargestPicture = 2;

    private BuildData? build;

    public BuildGradeView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
        InitCommands();
    }

    private BuildingInfo? Row => BuildingInfo.Find(build?.typeId ?? 0);

    public override bool OnBeforeOpen(object? param)
    {
        if (param is not BuildData data || Household.HasLost(data))
        {
            return false;
        }

        build = data;
        UpdateInfo();
        return true;
    }

    void DataPool.IBuildDataListener.OnUpdated(BuildData data) => RedrawSoon();

    void DataPool.IBuildDataListener.OnRemoved(BuildData data)
    {
        RedrawSoon();
        if (data.buildId == build?.buildId)
        {
            Close();
        }
    }

    void DataPool.IIslandDataListener.OnUpdated(IslandData data)
    {
        RedrawSoon(data.id == build?.islandId);
        if (Household.HasLost(build))
        {
            Close();
        }
    }

    void DataPool.IItemListener.OnUpdated(ItemData? data) => RedrawSoon();

    void DataPool.IActorDataListener.OnUpdated(ActorData data) => RedrawSoon(build is not null && BuildTeam.WorkersOf(build).Contains(data.id));

    void DataCache.IForceDataListener.OnInited() => RedrawSoon();

    void DataCache.IForceDataListener.OnUpdated(ForceData data) =>
        RedrawSoon(data.TestMaskValue(1L << ForceData._FLAG_MONEY | 1L << ForceData._FLAG_AUTOSELLSPRITEEQUIP));

    // The next quest's fingers may go on here.
    void DataCache.IQuestListener.OnUpdated(QuestData updateData) => RedrawSoon();

    void DataCache.IQuestListener.OnRemoved(short id) => RedrawSoon();

    void DataCache.IQuestListener.OnShow()
    {
    }

    // Many buildings can change in one frame: what they tell is shown once.
    protected override void Redraw() => UpdateInfo();

    private void UpdateInfo()
    {
        if (build is null || Row is not { } row)
        {
            return;
        }

        panel.Header = BuildTitle.Of(row);
        desc.Text = row.describe;
        picture.Sprite = BuildPicture.Find(row);
        picture.MaxWidth = (picture.Sprite?.Size.Width ?? 0) * LargestPicture;
        ShowGuard(build);
        ShowNeeds(build, row);
        ShowPanels(build, row);
    }

    private void ShowPanels(BuildData build, BuildingInfo row)
    {
        var kind = BuildingKind.Of(build.typeId);
        workers.IsVisible = row.maxPeople > 0;
        produce.IsVisible = row.buildingId.Length > 0;
        stall.IsVisible = kind == BuildingKind.Market;
        meritShop.IsVisible = kind == BuildingKind.MeritHall;
        reiki.IsVisible = kind == BuildingKind.Spring;
        panelNode.IsVisible = panelNode.Children.Any(it => it.IsVisible);
        if (reiki.IsVisible)
        {
            reiki.SetData(DataPool.Instance.TryGetIslandData(build.islandId));
            reikiToggle.IsChecked = build.autoSupplyReiki;
        }

        if (workers.IsVisible)
        {
            workers.UpdateActor(build, row);
        }

        if (kind == BuildingKind.PetGarden)
        {
            produce.UpdatePet(build, row);
        }
        else if (produce.IsVisible)
        {
            produce.UpdateProduce(build, row);
        }

        if (stall.IsVisible)
        {
            stall.UpdateShopInfo();
        }

        if (meritShop.IsVisible)
        {
            meritShop.UpdateMeritShopInfo(build);
        }
    }
}
