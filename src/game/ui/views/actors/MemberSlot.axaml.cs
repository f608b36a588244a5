using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>A place for one member of the family, whom a click chooses among the candidates.</summary>
public partial class MemberSlot : ActorDataPanel
{
    public MemberSlot()
    {
        InitializeComponent();
        PointerReleased += (_, _) => Choose();
    }

    /// <summary>Whether a member may stand here.</summary>
    public Func<ActorData, bool> IsCandidate { get; set; } = _ => true;

    public void Show(ActorData? actor)
    {
        SetData(actor);
        select.IsVisible = actor is null;
        face.IsVisible = actor is not null;
    }

    protected virtual void Choose()
    {
        var family = DataCache.Instance.playerForceData.id;
        var candidates = DataCache.Instance.GetActorList()
            .Where(it => it.forceId == family && it.islandId != 0 && (it.state < 1 || it == Data) && IsCandidate(it))
            .OrderByDescending(it => it == Data)
            .ThenByDescending(it => it.realm);
        SelectRoleListView.SetData([.. candidates], OnSelectRoleCallBack, null);
        if (Data is not null)
        {
            SelectRoleListView.AddSelect(Data.id);
        }

        GameUI.OpenView(nameof(SelectRoleListView), null);
    }

    private void OnSelectRoleCallBack(byte result, object? param) =>
        Show(SelectRoleListView.allActorList.Find(it => it.id == SelectRoleListView.GetFirstSelect()));
}
