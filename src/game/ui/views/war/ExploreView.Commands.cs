using Cangming.Engine.UIKit;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What the player asks of the party. Every click is sent: the record may not know of the last one yet.</summary>
partial class ExploreView
{
    private static readonly SelectRolePost explorer = new("选一位出海的族人", "没有闲着的人。先从活计上撤下一位吧。", new BuildTrade(AttrShowType.attr_search, "寻宝"));

    private static readonly SelectRolePost leader = explorer with { Title = "选一位领队", WhyNobody = "闲着的人里，没有境界够当领队的。换个去处，或从活计上撤下一位。" };

    public static void OnSelectActor0() => SelectActor(0);

    public static void OnSelectActor1() => SelectActor(1);

    public static void OnSelectActor2() => SelectActor(2);

    public static void OnSelectActor3() => SelectActor(3);

    public static void OnSelectActor4() => SelectActor(4);

    public static void SelectActor(int index)
    {
        if (IsExploreing())
        {
            ShowTip("Expedition_101");
            return;
        }

        var selectId = Family.exploreActors.ElementAtOrDefault(index);
        SelectRoleListView.Ask(CheckActorList(index, selectId), index == 0 ? leader : explorer, selectId, chosen => OnSelectRoleCallBack(index, selectId, chosen));
    }

    /// <summary>The idle, behind the one who holds the place. Only the leader needs the realm of the destination.</summary>
    public static List<ActorData> CheckActorList(int index, int selectId) => proto is not { } row ? [] :
    [
        .. from it in DataCache.Instance.GetActorList()
           where it.forceId == Family.id && it.islandId != 0
           where it.id == selectId || (it.state == GSConstants.EAST_IDLE && (index != 0 || it.realm >= row.needState))
           orderby it.id != selectId, it.realm descending
           select it,
    ];

    /// <summary>The holder of a place may have moved up meanwhile, or left it to whoever came next.</summary>
    public static void OnSelectRoleCallBack(int index, int holder, int actorId)
    {
        if (IsExploreing())
        {
            // They set out by themselves while the list was open.
            ShowTip("Expedition_101");
            return;
        }

        if (actorId != holder && DataCache.Instance.TryGetActor(actorId)?.state > GSConstants.EAST_IDLE)
        {
            SelectRoleListView.TellBusy();
            return;
        }

        var party = Family.exploreActors;
        var place = holder > 0 ? party.IndexOf(holder) : index;
        var request = new C2S_ChangeExploreActor { index = place < 0 ? party.Count : place };
        if (actorId > 0)
        {
            request.id = actorId;
        }

        GameApp.Instance.Send(request);
    }

    public static void OnStatrExplore()
    {
        if (IsExploreing())
        {
            ShowTip("Expedition_102");
        }
        else if (Family.GetExploreActorsCount() < 1)
        {
            ShowTip("Expedition_103");
        }
        else if (DataPool.Instance.TryGetActorData(Family.exploreActors[0])?.realm < proto?.needState)
        {
            ShowTip("Expedition_106");
        }
        else if (proto is not null)
        {
            GameApp.Instance.Send(new C2S_StartExplore());
        }
    }

    public static void OnSelectChanged(bool isSelect) => GameApp.Instance.Send(new C2S_ChangeAuotExplore { auto = isSelect });

    public void OnSelectTabTypeChanged(TabView tv)
    {
        if (isSettingTab)
        {
            return;
        }

        if (!IsExploreing())
        {
            tabType = tv.SelectedIndex;
            GameApp.Instance.Send(new C2S_ChangeExploreId { id = tabType + 1 });
        }
        else if (tv.SelectedIndex + 1 != Family.exploreId)
        {
            ShowTip("Expedition_100");
            SetTab(tabType);
        }
    }

    private static void ShowTip(string key) => Tip.Show(StringConfig.GetValue(key));
}
