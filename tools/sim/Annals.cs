using System.Text.RegularExpressions;
using vrel.game.contest;
using vrel.game.evt;

namespace Cangming.Sim;

/// <summary>What the family lived through, counted from what its window was told.</summary>
sealed partial class Annals
{
    private const int Memory = 5 * GSWorld.PeriodsOfYear;

    private ClientCopy copy = null!;
    private readonly HashSet<int> known = [];
    private readonly SortedDictionary<string, (int Count, int Won)> fights = new(StringComparer.Ordinal);
    private readonly Dictionary<int, int> lastHeard = [];
    private readonly List<int> falls = [];  // the years in which home was lost
    private int births;
    private int arrivals;
    private int spouses;
    private int relics;
    private int emptiedRelics;
    private int contests;
    private int wonContests;
    private int events;
    private int repeats;

    /// <summary>The share of the stories that had been heard in the five years before.</summary>
    public double Staleness => repeats / (double)Math.Max(events, 1);

    public void Watch(Window window)
    {
        copy = window.Copy;
        copy.Merging += Read;
    }

    public string Line() => $"lived through: {births} births, {arrivals} arrivals, {spouses / 2} weddings, "
        + $"{relics} relics searched and {emptiedRelics} emptied, {contests} contests and {wonContests} won, "
        + $"home {(falls.Count == 0 ? "never lost" : $"lost in {string.Join(", ", falls)}")}, "
        + $"{events} events of {lastHeard.Count} kinds\n"
        + $"fights: {string.Join(", ", fights.Select(static it => $"{it.Key} {it.Value.Count} (won {it.Value.Won})"))}";

    /// <summary>What a family should see in its life and has not seen yet.</summary>
    public string Lacks() => string.Join(", ", new[]
    {
        births > 0 ? null : "births", spouses > 0 ? null : "weddings", fights.ContainsKey("守卫") || fights.ContainsKey("守护") ? null : "raids",
        relics > 0 ? null : "relics", contests > 0 ? null : "contests",
    }.OfType<string>());

    private void Read(string route, DataObject? record)
    {
        switch (record)
        {
            case ActorData actor when actor.forceId == GSWorld.kCustomPlayerForceId || known.Contains(actor.id):
                MeetActor(actor);
                break;
            case FightMailData mail:
                ReadMail(mail);
                break;
            case EntityRelicExploreProgress { relicExploreActors.Count: > 0 } progress
                when copy.Relics.GetValueOrDefault(progress.relicEntityId) is not { relicExploreActors.Count: > 0 }:
                relics++;
                break;
            case EntityData relic when route == "GS.RemoveEntity" && copy.Relics.GetValueOrDefault(relic.id) is { relicExploreActors.Count: > 0 }:
                emptiedRelics++;
                break;
            case ForceData force when force.CheckMaskFlag(ForceData._FLAG_HOMECENTERISLANDID)
                && copy.Force.homeCenterIslandId > 0 && copy.Force.homeCenterIslandId != force.homeCenterIslandId:
                falls.Add(GSWorld.NowWorldTime / GSWorld.PeriodsOfYear + 1);
                break;
            case S2C_DelContestData:
                contests++;
                break;
            case ActorEventData { eventId: > 0 } it:
                Count(it.eventId);
                break;
            case ForceEventData { eventId: > 0 } it:
                Count(it.eventId);
                break;
            case IslandEventData { eventId: > 0 } it:
                Count(it.eventId);
                break;
        }
    }

    private void Count(int eventId)
    {
        events++;
        repeats += lastHeard.TryGetValue(eventId, out var time) && GSWorld.NowWorldTime - time <= Memory ? 1 : 0;
        lastHeard[eventId] = GSWorld.NowWorldTime;
    }

    private void MeetActor(ActorData actor)
    {
        if (known.Add(actor.id))
        {
            var isChild = actor is { mother: > 0, age: 0 };
            births += isChild ? 1 : 0;
            arrivals += isChild ? 0 : 1;
        }
        else if (actor is { spouse: > 0 } && copy.Actors.GetValueOrDefault(actor.id) is { spouse: 0 })
        {
            spouses++;
        }
    }

    private void ReadMail(FightMailData mail)
    {
        wonContests += mail.content?.Contains("第1名") == true ? 1 : 0;
        var kind = KindOfFight.Match(mail.title ?? "") is { Success: true } match ? match.Value : "其他";
        (var count, var won) = fights.GetValueOrDefault(kind);
        fights[kind] = (count + 1, won + (mail.win ? 1 : 0));
    }

    [GeneratedRegex("进攻|掠夺|守卫|守护|攻打|探险|突破|轮战斗")]
    private static partial Regex KindOfFight { get; }
}
