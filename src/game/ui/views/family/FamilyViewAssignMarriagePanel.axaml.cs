using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>Marries two of the family to each other.</summary>
public sealed partial class FamilyViewAssignMarriagePanel : LiveControl, ActorListView.ICallBack
{
    public FamilyViewAssignMarriagePanel()
    {
        InitializeComponent();
        NeedsFrames = true;
        manBtn.Click += (_, _) => OnSelectManClicked();
        womenBtn.Click += (_, _) => OnSelectWomanClicked();
        ok.Click += (_, _) => OnOKClicked();
        cancel.Click += (_, _) => Hide();
    }

    public ActorData? manActorData { get; private set; }

    public ActorData? womenActorData { get; private set; }

    public bool isSelectingMan { get; private set; }

    public bool isSelectingWomen { get; private set; }

    public string Title => isSelectingMan ? "指婚：选男方" : "指婚：选女方";

    public void Show()
    {
        IsVisible = true;
        Clear();
    }

    public void Hide()
    {
        IsVisible = false;
        Clear();
    }

    public void Clear()
    {
        SetManActor(null);
        SetWomanActor(null);
        isSelectingMan = isSelectingWomen = false;
    }

    public void OnSelectManClicked() => Select(isMan: true);

    public void OnSelectWomanClicked() => Select(isMan: false);

    public void SetManActor(ActorData? actor) => ShowSide(manItemName, manItemIcon, manActorData = actor);

    public void SetWomanActor(ActorData? actor) => ShowSide(womenItemName, womenItemIcon, womenActorData = actor);

    public void OnOKClicked()
    {
        var fault = DataCache.Instance.playerForceData.money < FamilyCommands.MarriageCost ? $"灵石不足{FamilyCommands.MarriageCost},无法指婚!"
            : womenActorData is null ? "结婚缺少女方!"
            : manActorData is null ? "结婚缺少男方!"
            : null;
        if (fault is not null)
        {
            MessageBox.Show(fault);
            return;
        }

        GameApp.Instance.RequestAssignMarriage(manActorData!.id, womenActorData!.id);
        Hide();
    }

    public void GetShowActorList(List<ActorData> toList)
    {
        var (sex, partner) = isSelectingMan ? (GSConstants.ES_Man, womenActorData) : (GSConstants.ES_Woman, manActorData);
        toList.Clear();
        toList.AddRange(DataCache.Instance.GetActorList().Where(it => it.sex == sex && IsFree(it) && (partner is null || AreMatched(it, partner))));
    }

    public void OnClicked(ActorData data)
    {
        GameUI.CloseView(nameof(ActorListView));
        if (data.sex == GSConstants.ES_Man)
        {
            SetManActor(data);
        }
        else if (data.sex == GSConstants.ES_Woman)
        {
            SetWomanActor(data);
        }
    }

    public int MaxSupportSelectCount() => 1;

    public void OnSelectFinishClicked(ActorListView alv)
    {
    }

    /// <summary>Whoever has died, left or been wed gives up their place.</summary>
    protected override void OnFrame()
    {
        if (IsGone(manActorData))
        {
            SetManActor(null);
        }

        if (IsGone(womenActorData))
        {
            SetWomanActor(null);
        }
    }

    private static bool IsGone(ActorData? actor) => actor is not null && (actor.spouse != 0 || DataCache.Instance.TryGetActor(actor.id) is null);

    private static bool IsFree(ActorData actor) =>
        actor is { type: GSConstants.EAT_Role, islandId: not 0, spouse: 0, age: >= GSForce.MarriageAge, children.Count: 0 };

    // Two of the family's own line are never paired.
    private static bool AreMatched(ActorData a, ActorData b) =>
        (a.rank == 0 || b.rank == 0) && !GSForce.AreCloseKin((a.id, a.father, a.mother), (b.id, b.father, b.mother));

    private static void ShowSide(ActorDataAttrLabel name, ActorAvatarImage face, ActorData? actor)
    {
        name.Show(actor);
        face.Show(actor);
        face.IsVisible = actor is not null;
    }

    private void Select(bool isMan)
    {
        (isSelectingMan, isSelectingWomen) = (isMan, !isMan);
        GameUI.Open<ActorListView>(this);
    }
}
