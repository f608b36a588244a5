using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Who goes.</summary>
partial class AttackView
{
    private readonly ExploreRoleNode[] nodes;
    private readonly List<ActorData> actorList = [];
    private List<ActorData>? candidates;

    public void UpdateActorInfo()
    {
        ExploreRoleNode.Fill(nodes, actorList);
        captureBtn.IsEnabled = plunderBtn.IsEnabled = attackBtn.IsEnabled = actorList.Count > 0;
    }

    public void OnSelectActor0() => SelectActor(0);

    public void OnSelectActor1() => SelectActor(1);

    public void OnSelectActor2() => SelectActor(2);

    public void OnSelectActor3() => SelectActor(3);

    public void OnSelectActor4() => SelectActor(4);

    public void OnSelectActor5() => SelectActor(5);

    public void OnSelectActor6() => SelectActor(6);

    public void OnSelectActor7() => SelectActor(7);

    public void OnSelectActor8() => SelectActor(8);

    public void OnSelectActor9() => SelectActor(9);

    public void SelectActor(int index)
    {
        var id = actorList.ElementAtOrDefault(index)?.id ?? 0;
        var question = actorList.Count == 0
            ? new SelectRolePost("选一位领队", "族人都在海上，没有人能出征。", null)
            : new SelectRolePost("选一位同去的族人", "领队住的岛上，再没有能去的人了。", null);
        candidates = CheckActorList(id);
        SelectRoleListView.Ask(candidates, question, id, chosen => OnSelectRoleCallBack(id, chosen), filter: ActorFilter.ByState);
    }

    /// <summary>Who is at home on the leader's island and not yet of the party, behind the one who holds the place.</summary>
    public List<ActorData> CheckActorList(int selectId) =>
    [
        .. from it in DataCache.Instance.GetActorList()
           where it.forceId == DataCache.Instance.playerForceData.id && it.islandId != 0
           where it.id == selectId || (IsFree(it) && !actorList.Contains(it))
           where actorList.Count == 0 || it.islandId == actorList[0].islandId
           orderby it.id != selectId, it.state != GSConstants.EAST_IDLE, it.realm descending
           select it,
    ];

    /// <summary>Adds somebody, or (0) takes out the one who was marked.</summary>
    public void OnSelectRoleCallBack(int holder, int actorId)
    {
        if (actorId < 1)
        {
            actorList.RemoveAll(it => it.id == holder);
        }
        else if (SelectRoleListView.allActorList.Find(it => it.id == actorId) is { } actor && !actorList.Contains(actor))
        {
            if (!IsFree(actor))
            {
                SelectRoleListView.TellBusy();
            }
            else if (actorList.Count < nodes.Length)
            {
                actorList.Add(actor);
            }
            else
            {
                Tip.Show("一队至多十人。要换人，先撤下一位。");
            }
        }

        UpdateActorInfo();
        UpdateTime();
    }

    private static bool IsFree(ActorData? actor) => actor?.state is >= GSConstants.EAST_IDLE and <= GSConstants.EAST_BuildWorkEnd;

    /// <summary>Whoever has died, left or gone to sea meanwhile gives up their place: the world would leave them out without a word.</summary>
    private void DropGone()
    {
        if (actorList.RemoveAll(it => !IsFree(DataCache.Instance.TryGetActor(it.id))) > 0)
        {
            UpdateActorInfo();
            UpdateTime();
        }
    }

    /// <summary>Its answer would come to a party that is no more.</summary>
    private void ClosePicker()
    {
        if (SelectRoleListView.allActorList == candidates)
        {
            GameUI.CloseView(nameof(SelectRoleListView));
        }
    }
}
