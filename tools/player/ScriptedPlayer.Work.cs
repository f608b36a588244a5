/*
 * Keeps the family's buildings busy: RunWorkshops goes through them once a season, lets
 * ChooseRecipe pick what to make and then lets Staff fill the empty places. ChooseRecipe ranks by
 * Gain what is left after CanPay and CanLead have thrown out recipes that lack means or a leader.
 * The recipe comes before the people, because who may take the first place depends on it.
 */
namespace Cangming.Player;

/// <summary>What the buildings make, and who works in them.</summary>
partial class ScriptedPlayer
{
    private const int Chances = 10_000;
    private const int YearsOfHabit = 5;     // what runs is thought over now and then

    private void RunWorkshops()
    {
        var isTimeToThink = isThrifty && GSWorld.NowWorldTime % (YearsOfHabit * GSWorld.PeriodsOfYear) == 0;
        foreach (var build in OwnBuilds.ToArray())
        {
            if (BuildingInfo.Find(build.typeId) is not { } row)
            {
                continue;
            }

            // A missing team and an endTime of 0 both count as standing still. The length check
            // also guards RecipesOf, which reads the first and last id of the row.
            if (row.buildingId.Length > 0 && (isTimeToThink || build.produces.FirstOrDefault()?.endTime is null or 0))
            {
                ChooseRecipe(build, row);
            }

            if (row.buildingId.Length == 0 || build.produces.FirstOrDefault()?.produceId > 0)
            {
                Staff(build);
            }
        }
    }

    /// <summary>What earns most in the time, of all that somebody here could make now.</summary>
    private void ChooseRecipe(BuildData build, BuildingInfo row)
    {
        var team = build.produces.FirstOrDefault();
        var leader = team == null ? null : copy.Actors.GetValueOrDefault(team.actorId[0]);
        // A leader already in place is the only one who counts; otherwise anybody idle on this
        // island may be the one who can lead.
        ActorData[] hands = leader != null ? [leader] : [.. Idle.Where(it => it.islandId == build.islandId)];
        var best = RecipesOf(row)
            .Where(static it => it.makingTime > 0)     // a rite is no trade
            .Where(it => it.needItem.Zip(it.needItemNum).All(need => Stock(need.First) - KeptForQuest(need.First) >= need.Second))
            .Where(it => CanPay(it) && build.resource >= it.costResource && (row.minPeople < 1 || Array.Exists(hands, who => CanLead(who, it))))
            .MaxBy(Gain);
        if (best != null && best.id != team?.produceId)
        {
            window.Ask(new C2S_ChangeBuildTeamProduce { islandId = build.islandId, buildId = build.buildId, produceId = best.id });
        }
    }

    private void Staff(BuildData build)
    {
        var team = build.produces.FirstOrDefault();
        var recipe = MakingItemInfo.Find(team?.produceId ?? 0);
        var places = Math.Min(BuildingInfo.Find(build.typeId)?.maxPeople ?? 0, 3);
        var skill = AttrHelper.BuildTypeToAttrType(build.typeId);
        for (var place = 0; place < places; place++)
        {
            // An id that the copy does not know counts as an empty place; people already there
            // stay.
            if (copy.Actors.ContainsKey(team?.actorId[place] ?? 0))
            {
                continue;
            }

            var isLeader = place == 0 && recipe != null;
            if (Idle.Where(it => it.islandId == build.islandId && (!isLeader || CanLead(it, recipe!)))
                .MaxBy(it => Attribute(it, skill)) is not { } worker)
            {
                // When nobody can lead, the places after the first are not tried either.
                return;
            }

            window.Ask(new C2S_ChangeBuildTeamActor { islandId = build.islandId, buildId = build.buildId, index = place, actorId = worker.id });
        }
    }

    /// <summary>
    /// Expected profit per unit of making time; the cost counts in full, only the yield is scaled
    /// by the chance. With 1 to 3 pieces worth 50 each the yield is 50 * 4 / 2 = 100; a
    /// successfulPro of 8000 makes that 80, and less a cost of 40, over a time of 8, it gives 5.
    /// </summary>
    private double Gain(MakingItemInfo recipe)
    {
        double yield = 0;
        if (RewardInfo.Find(recipe.successfulReward) is { } reward)
        {
            foreach (var groupId in reward.itemReward)
            {
                yield += RewardGroup.Find(groupId) is { itemID: [int itemId, ..] } group
                    ? Worth(itemId) * (group.itemNumMin[0] + group.itemNumMax[0]) / 2.0
                    : 0;
            }
        }

        double cost = recipe.lingShiCost;
        for (var i = 0; i < recipe.needItem.Length; i++)
        {
            cost += Worth(recipe.needItem[i]) * recipe.needItemNum[i];
        }

        return (yield * recipe.successfulPro / Chances - cost) / Math.Max(recipe.makingTime, 1);
    }

    private bool CanPay(MakingItemInfo recipe)
    {
        for (var i = 0; i < recipe.needItem.Length; i++)
        {
            if (Stock(recipe.needItem[i]) < recipe.needItemNum[i])
            {
                return false;
            }
        }

        return Money >= recipe.lingShiCost && (recipe.formulaItemId < 1 || Stock(recipe.formulaItemId) > 0);
    }

    /// <summary>
    /// A slot that the actor does not have reads as 0, which is below any profession id from 1 on.
    /// </summary>
    private static bool CanLead(ActorData actor, MakingItemInfo recipe) => actor.realm >= recipe.needState
        && (recipe.lifeProfessionId < 1 || actor.produceProfessionId.ElementAtOrDefault(GSActor.ProduceProfessionIdToIndex(recipe.lifeProfessionId)) >= recipe.lifeProfessionId);

    /// <summary>
    /// The first and last entries bound an inclusive range: 101 and 105 stand for five ids. OfType
    /// drops the ids that have no recipe.
    /// </summary>
    private static IEnumerable<MakingItemInfo> RecipesOf(BuildingInfo row) =>
        Enumerable.Range(row.buildingId[0], row.buildingId[^1] - row.buildingId[0] + 1).Select(static it => MakingItemInfo.Find(it)).OfType<MakingItemInfo>();

    private static bool IsInRange(int buildTypeId, int recipeId) =>
        BuildingInfo.Find(buildTypeId) is { buildingId: [int first, ..] range } && recipeId >= first && recipeId <= range[^1];
}
