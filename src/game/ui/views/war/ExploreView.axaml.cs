using Cangming.Engine.UIKit;
using Cangming.Game.Client;
using Cangming.Game.Display;

namespace Cangming.Game.UI.Views;

/// <summary>The family's exploring party: where it goes, who is in it, and when it is back.</summary>
public sealed partial class ExploreView : GameView, DataCache.IForceDataListener
{
    private readonly ExploreRoleNode[] nodes;
    private int tabType;
    private bool isSettingTab;

    public ExploreView()
    {
        InitializeComponent();
        NeedsFrames = true;
        nodes = ExploreRoleNode.AddTo(slots, OnSelectActor0, OnSelectActor1, OnSelectActor2, OnSelectActor3, OnSelectActor4);
        for (var id = 1; ExpeditionTmpl.Find(id) is { } row; id++)
        {
            tab.Children.Add(new TabItem { Content = row.name });
        }

        panel.CloseClicked += (_, _) => Close();
        tab.OnSelectedChanged += OnSelectTabTypeChanged;
        toggle.Click += (_, _) => OnSelectChanged(toggle.IsChecked == true);
        startBtn.Click += (_, _) => OnStatrExplore();
    }

    private static ForceData Family => DataCache.Instance.playerForceData;

    private static ExpeditionTmpl? proto => ExpeditionTmpl.Find(Family.exploreId);

    public static bool IsExploreing() => Family.exploreEndTime != 0;

    public void UpdateInfo()
    {
        UpdateSelectExplore();
        UpdateActor();
        UpdateTime();
        toggle.IsChecked = Family.autoExplore;
    }

    public void UpdateSelectExplore()
    {
        SetTab(Family.exploreId - 1);
        if (proto is { } row)
        {
            desc.Text = row.description;
            needs.Text = $"领队须有{RoleState.Find(row.needState)?.stateName}的境界。寻常一人走一趟，约需{row.needTime}旬。";
        }
    }

    public void UpdateActor() => ExploreRoleNode.Fill(nodes, Family.exploreActors.Select(DataPool.Instance.TryGetActorData));

    public void UpdateTime()
    {
        if (!IsExploreing())
        {
            timeNode.IsVisible = false;
        }
        else if (proto is { } row)
        {
            var left = Math.Max(Family.exploreEndTime - (GameScene.Current?.nowWorldTime ?? 0), 0);
            (timeNode.IsVisible, time.Text) = (true, $"{left}旬");
            progressBar.Value = (row.needTime - Family.exploreSpeed * left) / row.needTime;
        }
    }

    void DataCache.IForceDataListener.OnInited() => UpdateInfo();

    // A choice stands until the world answers it, whatever else the world tells meanwhile.
    void DataCache.IForceDataListener.OnUpdated(ForceData data)
    {
        RedrawSoon();
        if (data.CheckMaskFlag(ForceData._FLAG_EXPLOREID))
        {
            UpdateSelectExplore();
        }

        if (data.CheckMaskFlag(ForceData._FLAG_AUTOEXPLORE))
        {
            toggle.IsChecked = Family.autoExplore;
        }
    }

    protected override void OnEnable()
    {
        UpdateInfo();
    }

    protected override void OnFrame()
    {
        UpdateTime();
        guard.IsVisible = !IsExploreing();
        guard.Show([.. Family.exploreActors.Select(DataCache.Instance.TryGetActor).OfType<ActorData>()]);
    }

    protected override void Redraw() => UpdateActor();

    private void SetTab(int index)
    {
        isSettingTab = true;
        tab.SelectedIndex = index;
        (tabType, isSettingTab) = (tab.SelectedIndex, false);
    }
}
