using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>The family at a glance, who shall lead it next, and its marriages.</summary>
public sealed partial class FamilyView : GameView, ActorListView.ICallBack, DataCache.IForceDataListener, DataCache.IActorListDataListener
{
    private int shownTime;

    public FamilyView()
    {
        InitializeComponent();
        NeedsFrames = true;
        panel.CloseClicked += (_, _) => Close();
        marriageText.Text = $"花{FamilyCommands.MarriageCost}灵石，让两位年满{GSForce.MarriageAge}岁、未婚无子的族人结为道侣。至少一方须是客座弟子，近亲不可。";
        nextLeaderBtn.Click += (_, _) => OnSetNextLeaderActorClicked();
        marriageBtn.Click += (_, _) => assignMarriagePanel.Show();
    }

    public string Title => "点一位族人，指定为继任";

    private static ForceData Family => DataCache.Instance.playerForceData;

    public override void OnOpend() => ShowFamily();

    public void OnSetNextLeaderActorClicked() => GameUI.Open<ActorListView>(this);

    public void GetShowActorList(List<ActorData> toList)
    {
        toList.Clear();
        toList.AddRange(DataCache.Instance.GetActorList().Where(it => it.islandId != 0 && it.id != Family.actorLeaderId && it.type == GSConstants.EAT_Role));
    }

    public void OnClicked(ActorData? data)
    {
        GameApp.Instance.RequestSetForceNextLeaderId(data?.id ?? 0);
        GameUI.CloseView(nameof(ActorListView));
    }

    public int MaxSupportSelectCount() => 1;

    public void OnSelectFinishClicked(ActorListView alv)
    {
    }

    void DataCache.IForceDataListener.OnInited() => RedrawSoon();

    void DataCache.IForceDataListener.OnUpdated(ForceData data) => RedrawSoon(data.CheckMaskFlag(ForceData._FLAG_ACTORLEADERID));

    void DataCache.IActorListDataListener.OnAdded(int id)
    {
    }

    void DataCache.IActorListDataListener.OnUpdated(ActorData updateData)
    {
    }

    void DataCache.IActorListDataListener.OnRemoved(int id) => RedrawSoon(id == Family.nextLeaderId);

    protected override void Redraw() => ShowFamily();

    protected override void OnFrame()
    {
        if (GameScene.Current?.nowWorldTime is { } now && now != shownTime)
        {
            // Nobody tells how the mortals have grown, or that another year has passed.
            shownTime = now;
            forceDataPanel.RefreshAttrLabels();
        }
    }

    private void ShowFamily()
    {
        leaderActorAvatar.Show(DataCache.Instance.TryGetLeaderActor());
        forceDataPanel.SetData(Family);
    }
}
