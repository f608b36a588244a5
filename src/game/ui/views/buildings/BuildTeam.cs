using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>Who works in a building or guards it, and who could.</summary>
public static class BuildTeam
{
    public static int[] WorkersOf(BuildData build) => build.produces.FirstOrDefault()?.actorId ?? [];

    /// <summary>The one who leads, and whose skill and books count.</summary>
    public static ActorData? LeaderOf(BuildData build) => DataPool.Instance.TryGetActorData(WorkersOf(build).FirstOrDefault());

    public static MakingItemInfo? RecipeOf(BuildData build) =>
        build.produces.FirstOrDefault() is { produceId: > 0 } team ? MakingItemInfo.Find(team.produceId) : null;

    /// <summary>An actor's skill in the trade of a building, in hundredths of a percent.</summary>
    public static int SkillOf(ActorData? actor, int typeId) => BuildTrade.Of(typeId)?.SkillOf(actor) ?? 0;

    public static bool IsFull(BuildData build, BuildingInfo row) =>
        WorkersOf(build) is { Length: > 0 } workers && workers.Take(row.maxPeople).All(it => it != 0);

    /// <summary>
    /// The idle of the island who are up to the building's work, the best first; before them all the
    /// one who has the task now (0 for nobody), fit or not, so that it can be taken from them.
    /// </summary>
    public static List<ActorData> CheckActorList(BuildData build, int selectId)
    {
        // Those who await rebirth count as idle, though they have a place.
        var (recipe, workers) = (RecipeOf(build), WorkersOf(build));
        return
        [
            .. DataCache.Instance.GetActorList()
                .Where(it => it.islandId == build.islandId && it.forceId == DataCache.Instance.playerForceData.id)
                .Where(it => it.id == selectId || (it.state <= 0 && !workers.Contains(it.id) && (recipe is null || WorkRules.CanLead(recipe, new KnownWorker(it)))))
                .OrderByDescending(it => it.id == selectId)
                .ThenByDescending(it => SkillOf(it, build.typeId))
                .ThenByDescending(it => it.realm),
        ];
    }

    /// <summary>The points that the helpers of the island add to those who work in a building, and the kind that helps; none when none can.</summary>
    public static (int Kind, int Points)? HelpFor(BuildData build, BuildingInfo row)
    {
        if (row.buildingId.Length == 0 || MakingItemInfo.Find(row.buildingId[0]) is not { buildingAdditionId: > 0 and var kind })
        {
            return null;
        }

        var helper = DataPool.Instance.TryGetIslandData(build.islandId)?.builds
            .Find(it => BuildingKind.Of(it.typeId) == kind && it.produces.Count > 0 && BuildingInfo.Find(it.typeId) is not null);
        var skill = helper is null ? 0 : WorkersOf(helper).Sum(it => SkillOf(DataPool.Instance.TryGetActorData(it), build.typeId));
        return (kind, helper is null ? 0 : WorkRules.HelpOf(skill, BuildingInfo.Find(helper.typeId)!));
    }

    /// <summary>Lets the player choose who takes a place, or free it.</summary>
    public static void SelectActor(BuildData build, int index) =>
        Open(build, "派谁去", () => WorkersOf(build).ElementAtOrDefault(index), chosen => OnSelectRoleCallBack(build, index, chosen));

    public static void SelectGuard(BuildData build) =>
        Open(build, "派谁看守", () => build.guardId, chosen => SendChangeGuard(build, chosen));

    /// <summary>Gives the free places to the best who are idle.</summary>
    public static void AutoSelect(BuildData build, BuildingInfo row)
    {
        var free = Enumerable.Range(0, row.maxPeople).Where(it => WorkersOf(build).ElementAtOrDefault(it) == 0);
        var idle = CheckActorList(build, 0);
        if (idle.Count == 0)
        {
            // Only the leader must be up to the work, but as long as it is chosen, the same is asked of all who are sent.
            var isForHelpers = LeaderOf(build) is not null && DataCache.Instance.GetActorList()
                .Exists(it => it.islandId == build.islandId && it.state <= GSConstants.EAST_IDLE && !WorkersOf(build).Contains(it.id));
            if (isForHelpers)
            {
                Tip.Show($"{WhyNobody(build)}帮手不拘境界：先选容易的活计派满，再选回来。", 2 * Tip.ReadingTime);
            }
            else
            {
                Tip.Show(WhyNobody(build));
            }
        }

        foreach (var (place, actor) in free.Zip(idle))
        {
            Send(build, place, actor.id);
        }
    }

    public static void AutoUnSelect(BuildData build, BuildingInfo row)
    {
        for (var place = 0; place < row.maxPeople; place++)
        {
            Send(build, place, 0);
        }
    }

    private static string WhyNobody(BuildData build) =>
        RecipeOf(build) is not { } recipe ? "岛上没有闲着的人。"
        : $"岛上没有做得了{recipe.itemName}的闲人：要{RoleState.Find(recipe.needState)?.stateName}{(ProduceNeeds.CraftFor(recipe) is { } grade ? $"的{grade.name}" : "")}{(recipe.eventTypeGroup > 0 ? "，还没做过的" : "")}。";

    private static void Open(BuildData build, string question, Func<int> getHolder, Action<int> answer)
    {
        var holder = getHolder();
        var post = new SelectRolePost(question + BuildingInfo.Find(build.typeId)?.name, WhyNobody(build), BuildTrade.Of(build.typeId));
        SelectRoleListView.Ask(CheckActorList(build, holder), post, holder, Answer, subject: build);

        // Only the one who was marked loses the place: by now it may be another's.
        void Answer(int chosen)
        {
            if (chosen != 0 && chosen != holder && !IsFree(chosen))
            {
                SelectRoleListView.TellBusy();
            }
            else if (chosen != 0 || getHolder() == holder)
            {
                answer(chosen);
            }
        }

        bool IsFree(int id) => DataCache.Instance.TryGetActor(id) is { state: <= GSConstants.EAST_IDLE } actor && actor.islandId == build.islandId;
    }

    private static void OnSelectRoleCallBack(BuildData build, int place, int chosen)
    {
        if (RecipeOf(build) is { } recipe && DataPool.Instance.TryGetActorData(chosen)?.realm < recipe.needState
            && RoleState.Find(recipe.needState) is { } realm)
        {
            Tip.Show(StringConfig.GetFormatValue("Making_8", realm.stateName));
            return;
        }

        Send(build, place, chosen);
    }

    private static void Send(BuildData build, int place, int actorId) =>
        GameApp.Instance.SendChangeBuildTeamActor(build.islandId, build.buildId, place, actorId);

    private static void SendChangeGuard(BuildData build, int actorId) =>
        GameApp.Instance.Send(new C2S_ChangeBuildGuard { islandId = build.islandId, buildId = build.buildId, actorId = actorId });
}
