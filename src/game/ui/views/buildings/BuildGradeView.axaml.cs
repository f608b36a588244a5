using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>One building of the family: what it is, what its next level costs, who works there and what for.</summary>
public sealed partial class BuildGradeView : GameView,
    DataPool.IBuildDataListener, DataPool.IIslandDataListener, DataPool.IItemListener, DataPool.IActorDataListener, DataCache.IForceDataListener
{
    private const int Market = 17;
    private const int MeritHall = 21;
    private const double LargestPicture = 2;

    private BuildData? build;
    private bool isStale;

    public BuildGradeView()
    {
        InitializeComponent();
        NeedsFrames = true;
        panel.CloseClicked += (_, _) => Close();
        InitCommands();
    }

    private BuildingInfo? Row => BuildingInfo.Find(build?.typeId ?? 0);

    public override bool OnBeforeOpen(object? param)
    {
        if (param is not BuildData data)
        {
            return false;
        }

        build = data;
        UpdateInfo();
        return true;
    }

    void DataPool.IBuildDataListener.OnUpdated(BuildData data) => isStale = true;

    void DataPool.IBuildDataListener.OnRemoved(BuildData data)
    {
        isStale = true;
        if (data.buildId == build?.buildId)
        {
            Close();
        }
    }

    void DataPool.IIslandDataListener.OnUpdated(IslandData data) => isStale |= data.id == build?.islandId;

    void DataPool.IItemListener.OnUpdated(ItemData? data) => isStale = true;

    void DataPool.IActorDataListener.OnUpdated(ActorData data) => isStale |= build is not null && BuildTeam.WorkersOf(build).Contains(data.id);

    void DataCache.IForceDataListener.OnInited() => isStale = true;

    void DataCache.IForceDataListener.OnUpdated(ForceData data) => isStale = true;

    protected override void OnEnable()
    {
        DataPool.Instance.AddBuildDataListener(this);
        DataPool.Instance.AddIslandDataListener(this);
        DataPool.Instance.AddItemListener(this);
        DataPool.Instance.AddActorDataListener(this);
        DataCache.Instance.AddForceDataListener(this);
    }

    protected override void OnDisable()
    {
        DataPool.Instance.RemoveBuildDataListener(this);
        DataPool.Instance.RemoveIslandDataListener(this);
        DataPool.Instance.RemoveItemListener(this);
        DataPool.Instance.RemoveActorDataListener(this);
        DataCache.Instance.RemoveForceDataListener(this);
    }

    // Many buildings can change in one frame: what they tell is shown once.
    protected override void OnFrame()
    {
        if (isStale)
        {
            UpdateInfo();
        }
    }

    private void UpdateInfo()
    {
        isStale = false;
        if (build is null || Row is not { } row)
        {
            return;
        }

        panel.Header = row.name == row.teamName ? row.name : $"{row.teamName} · {row.name}";
        desc.Text = row.describe;
        picture.Sprite = BuildPicture.Find(row);
        picture.MaxWidth = (picture.Sprite?.Size.Width ?? 0) * LargestPicture;
        ShowGuard(build);
        ShowNeeds(build, row);
        ShowPanels(build, row);
    }

    private void ShowPanels(BuildData build, BuildingInfo row)
    {
        var kind = GSBuildMgr.GetBuildType(build.typeId);
        workers.IsVisible = row.maxPeople > 0;
        produce.IsVisible = row.buildingId.Length > 0;
        stall.IsVisible = kind == Market;
        meritShop.IsVisible = kind == MeritHall;
        reiki.IsVisible = kind == GSBuildMgr.ReikiOreBuild;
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

        if (kind == BuildProducePanel.Pets)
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
