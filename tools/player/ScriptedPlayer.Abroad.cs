using vrel.game.contest;
using vrel.game.foreign;

namespace Cangming.Player;

/// <summary>Explorations, relics, contests, friends and enemies.</summary>
partial class ScriptedPlayer
{
    private const int Party = 3;
    private const int Company = 10;
    private const int GiftFund = 30_000;
    private const byte SendsBest = 1;

    /// <summary>A small party searches the sea again and again, as far out as its leader may go.</summary>
    private void SendExplorers()
    {
        var force = copy.Force;
        if (force.exploreEndTime != 0 || Members.Count() < 6)
        {
            return;
        }

        foreach (var explorer in Idle.Where(it => it.id != force.actorLeaderId).OrderByDescending(static it => it.realm)
            .Take(Party - force.exploreActors.Count).ToArray())
        {
            window.Ask(new C2S_ChangeExploreActor { id = explorer.id, index = force.exploreActors.Count });
        }

        var realm = force.exploreActors.Count == 0 ? 0 : copy.Actors.GetValueOrDefault(force.exploreActors[0])?.realm ?? 0;
        if (ExpeditionTmpl.configs.Values.LastOrDefault(it => it.needState < realm) is { } area)
        {
            window.Ask(new C2S_ChangeExploreId { id = area.id });
            window.Ask(new C2S_StartExplore());
        }
    }

    private void SearchRelics()
    {
        foreach (var relic in copy.Entities.Values.ToArray())
        {
            if (EntityTmpl.Find(relic.tmplId) is not { type: 1 } row || copy.Relics.GetValueOrDefault(relic.id)?.relicExploreActors.Count > 0)
            {
                continue;
            }

            ActorData[] explorers = [.. AtHand.OrderByDescending(Strength).Take(2 * Party)];
            if (explorers.Length > 0 && explorers[0].realm >= HighestGuard(row))
            {
                foreach (var worker in explorers.Where(static it => it.state != GSConstants.EAST_IDLE))
                {
                    window.Ask(new C2S_UnsetActorProduce { actorId = worker.id });
                }

                var request = new EntityRelicStartExplore { relicEntityId = relic.id };
                request.actorsId.AddRange(explorers.Select(static it => it.id));
                window.Ask("GS.StartExploreRelic", request);
            }
        }
    }

    // Monster groups are numbered by the stage of their realm.
    private static int HighestGuard(EntityTmpl relic)
    {
        var highest = 0;
        for (var i = 1; i < relic.triggerBattles.Length; i += 3)
        {
            highest = Math.Max(highest, relic.triggerBattles[i] / 10);
        }

        return highest switch { <= 1 => 4, 2 => 9, 3 => 12, 4 => 16, 5 => 20, _ => 24 };
    }

    private void JoinContests()
    {
        foreach (var contest in copy.Contests.Values.Where(static it => it.joinState != SendsBest).ToArray())
        {
            window.Ask(new C2S_ChangeJionContest { id = contest.id, state = SendsBest });
        }
    }

    private void SendGifts()
    {
        if (isThrifty || Spare < GiftFund || Idle.FirstOrDefault() is not { } envoy)
        {
            return;
        }

        int[] neighbours = [.. copy.Islands.Values.Select(static it => it.hostForce).Where(it => it > 0 && it != family).Distinct()];
        if (neighbours.Length > 0)
        {
            var year = GSWorld.NowWorldTime / GSWorld.PeriodsOfYear;
            window.Ask(new C2S_ForeignGift { foceId = neighbours[year % neighbours.Length], actorId = envoy.id, money = Money / 10 });
        }
    }
}
