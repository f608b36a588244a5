using vrel.game.contest;

namespace Cangming.World;

/// <summary>Announces and holds the contests between the player's family and the forces around it.</summary>
public sealed partial class GSContestMgr(GSWorld world)
{
    private const byte SendsBest = 1;

    /// <summary>By row of ActivityTmpl; one that was ever announced stays.</summary>
    public readonly OrderedDictionary<int, GSContest> contestMap = [];

    public void UpdateContestPrepare()
    {
        var year = world.nowWorldTimeYear;
        foreach (var (_, row) in ActivityTmpl.configs)
        {
            if (year < row.startTime || (year - row.startTime) % row.cycleTime != 0 || !GSWorld.ran.Hits(row.pro))
            {
                continue;
            }

            if (!contestMap.TryGetValue(row.id, out var contest))
            {
                contest = new GSContest(row);
                contestMap.Add(row.id, contest);
            }

            contest.time = year + row.cycleTime;
            contest.joinForce.Clear();
            if (world.playerForce is { } player)
            {
                contest.joinForce[player.id] = SendsBest;
                PushContestData(player, contest);
            }
        }
    }

    /// <summary>Holds the contests of this year.</summary>
    public void UpdateContestStart()
    {
        foreach (var (_, contest) in contestMap)
        {
            if (contest.time == world.nowWorldTimeYear)
            {
                ContestStart(contest);
                PushDelContestData(contest);
                contest.time = 0;
                contest.joinForce.Clear();
            }
        }
    }

    public void ChangeJionContest(GSForce force, int id, byte state)
    {
        if (contestMap.TryGetValue(id, out var contest))
        {
            contest.joinForce[force.id] = state;
            PushContestData(force, contest);
        }
    }

    public void PushInitContestData(GSForce force)
    {
        foreach (var (_, contest) in contestMap)
        {
            if (contest.time >= 1)
            {
                PushContestData(force, contest);
            }
        }
    }

    public void PushContestData(GSForce force, GSContest contest)
    {
        var record = new S2C_AddContestData();
        record.data.id = contest.id;
        record.data.time = contest.time;
        record.data.joinState = contest.joinForce.GetValueOrDefault(force.id);
        force.Send("S2C_AddContestData", record);
    }

    public void PushDelContestData(GSContest contest)
    {
        foreach (var (forceId, _) in contest.joinForce)
        {
            world.GetForce(forceId)?.Send("S2C_DelContestData", new S2C_DelContestData { id = contest.id });
        }
    }
}
