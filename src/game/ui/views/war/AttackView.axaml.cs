using Cangming.Game.Client;
using Cangming.Game.Display;

namespace Cangming.Game.UI.Views;

/// <summary>Sends members of the family against an island or a monster.</summary>
public sealed partial class AttackView : GameView
{
    private GameIsland? otherIsland;
    private GameEntity? otherEntity;
    private int holder; // of the island, when the world was last asked how they stand

    public AttackView()
    {
        InitializeComponent();
        NeedsFrames = true;
        nodes = ExploreRoleNode.AddTo(slots, OnSelectActor0, OnSelectActor1, OnSelectActor2, OnSelectActor3, OnSelectActor4,
            OnSelectActor5, OnSelectActor6, OnSelectActor7, OnSelectActor8, OnSelectActor9);
        panel.CloseClicked += (_, _) => Close();
        captureBtn.Click += (_, _) => OnCaptureClicked();
        plunderBtn.Click += (_, _) => OnPlunderClicked();
        attackBtn.Click += (_, _) => OnAttackClicked();
    }

    /// <summary>Where the party sets out: the island of its first member.</summary>
    private GameIsland? self => actorList is [var first, ..] ? GameScene.Current?.FindIsland(first.islandId) : null;

    public override bool OnBeforeOpen(object? param)
    {
        (otherIsland, otherEntity) = (param as GameIsland, param as GameEntity);
        if (otherIsland is not null)
        {
            islandTxt.ShowName(PooledNameLabel.NameType.islandName, otherIsland.id);
            island.SetData(DataPool.Instance.TryGetIslandData(otherIsland.id));
            AskRelation();
        }
        else if (otherEntity is not null)
        {
            islandTxt.ShowNormalText(otherEntity.tmpl?.name ?? "");
            monster.Show(otherEntity.tmpl);
        }

        island.IsVisible = captureBtn.IsVisible = plunderBtn.IsVisible = otherIsland is not null;
        monster.IsVisible = attackBtn.IsVisible = otherEntity is not null;
        return param is GameIsland or GameEntity;
    }

    /// <summary>Tells friends and enemies apart. Of nobody's islands the world says nothing.</summary>
    public void ShowRelation(ForceFriendShip known)
    {
        var host = known.data.Find(it => it.forceId != 0 && it.forceId == otherIsland?.hostForce);
        relation.Text = host.forceId == 0 ? "" : WJForceViewItem.GetFriendShipDesc(host.friendShip);
        relation.Classes.Set("warning", host.friendShip < 0);
        relation.Classes.Set("heading", host.friendShip >= WJForceViewItem.Friends);
    }

    public void UpdateTime()
    {
        var time = self is { } start && (otherIsland?.Position ?? otherEntity?.CellPosition) is { } target
            ? GameWar.GetTravelTime(actorList[0], start.Position, target)
            : null;
        timeTxt.Text = time is null ? "未知" : $"{time}旬";
    }

    public void OnCaptureClicked() => SendAgainstIsland(isAttack: true);

    public void OnPlunderClicked() => SendAgainstIsland(isAttack: false);

    public void OnAttackClicked()
    {
        if (otherEntity is not null)
        {
            Send(new C2S_StartExpedition { entityId = otherEntity.id, isAttack = true });
        }
    }

    protected override void OnEnable()
    {
        UpdateActorInfo();
        UpdateTime();
    }

    protected override void OnDisable()
    {
        (otherIsland, otherEntity) = (null, null);
        actorList.Clear();
        ClosePicker();
    }

    protected override void OnFrame()
    {
        DropGone();
        UpdateTime();
        guard.Show(actorList);
        if (otherEntity is { IsDestroyed: true } || otherIsland is { IsPlayers: true })
        {
            Tip.Show(otherEntity is null ? "这座岛已归本家，不必再去了。" : "对方已不在海上，不必再去了。");
            Close();
        }
        else if (otherIsland is not null && otherIsland.hostForce != holder)
        {
            AskRelation();
        }
    }

    private void AskRelation()
    {
        holder = otherIsland!.hostForce;
        relation.Text = " ";
        GameApp.Instance.RequestForceFriendShipData();
    }

    private void SendAgainstIsland(bool isAttack)
    {
        if (otherIsland is not null)
        {
            Send(new C2S_StartExpedition { islandId = otherIsland.id, isAttack = isAttack });
        }
    }

    private void Send(C2S_StartExpedition request)
    {
        request.actors.AddRange(actorList.Select(it => it.id));
        GameApp.Instance.Send(request);
        Close();
    }
}
