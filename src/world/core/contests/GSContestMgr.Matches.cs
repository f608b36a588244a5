using System.Text;

namespace Cangming.World;

/// <summary>How a contest goes: knock-out rounds, until up to four teams fight for the places.</summary>
partial class GSContestMgr
{
    private const int Finalists = 4;
    private const string PlaceNumbers = "一二三";

    private sealed record Match(GSContestTeam Winner, GSContestTeam Loser, int FightId);

    public void ContestStart(GSContest contest)
    {
        InitConTestTeam(contest);
        if (teamList.Count == 0)
        {
            return;
        }

        var round = 1;
        for (; teamList.Count > Finalists; round++)
        {
            KnockOut(contest, round);
        }

        var order = teamList switch
        {
            [var only] => [(only, null)],
            [var t0, var t1] => Rank(Fight(contest, t0, t1)),
            [var t0, var t1, var t2] => FightAmongThree(contest, t0, t1, t2),
            _ => FightAmongFour(contest, ref round),
        };
        AwardPlaces(contest, order, round);
        GSFightMgr.Clear();
    }

    private void KnockOut(GSContest contest, int round)
    {
        for (var i = teamList.Count / 2 * 2 - 2; i >= 0; i -= 2)
        {
            var match = Fight(contest, teamList[i], teamList[i + 1]);
            teamList.Remove(match.Loser);
            ReportOnTheWay(contest, match, round);
        }
    }

    /// <summary>A team that lost all its people in earlier fights loses without another.</summary>
    private static Match Fight(GSContest contest, GSContestTeam team1, GSContestTeam team2)
    {
        team1.actors.RemoveAll(static actor => actor.IsDead);
        team2.actors.RemoveAll(static actor => actor.IsDead);
        var isWon = team1.actors.Count > 0;
        if (isWon && team2.actors.Count > 0)
        {
            float deadRatio = contest.proto.isDie >= 1 ? 1 : 0;
            isWon = GSFightMgr.FightResult(team1.force, team2.force, team1.actors, team2.actors, deadRatio, 1);
        }
        else
        {
            GSFightMgr.CreateFightId();
        }

        return isWon ? new Match(team1, team2, GSFightMgr.fightId) : new Match(team2, team1, GSFightMgr.fightId);
    }

    private static (GSContestTeam Team, Match? Last)[] Rank(Match match) => [(match.Winner, match), (match.Loser, match)];

    private static (GSContestTeam Team, Match? Last)[] FightAmongThree(GSContest contest,
        GSContestTeam t0, GSContestTeam t1, GSContestTeam t2)
    {
        var a = Fight(contest, t0, t1);
        var b = Fight(contest, t0, t2);
        var c = Fight(contest, t1, t2);
        return (a.Winner == t0, b.Winner == t0, c.Winner == t1) switch
        {
            (false, false, false) => [(t2, c), (t1, a), (t0, a)],
            (false, false, true) => [(t1, c), (t2, b), (t0, b)],
            (false, true, _) => [(t1, a), (t0, b), (t2, b)],
            (true, false, _) => [(t2, b), (t0, a), (t1, a)],
            (true, true, false) => [(t0, b), (t2, c), (t1, c)],
            (true, true, true) => [(t0, a), (t1, c), (t2, c)],
        };
    }

    private (GSContestTeam Team, Match? Last)[] FightAmongFour(GSContest contest, ref int round)
    {
        var first = Fight(contest, teamList[0], teamList[1]);
        ReportOnTheWay(contest, first, round);
        var second = Fight(contest, teamList[2], teamList[3]);
        ReportOnTheWay(contest, second, round);
        round++;
        return [.. Rank(Fight(contest, first.Winner, second.Winner)), .. Rank(Fight(contest, first.Loser, second.Loser))];
    }

    private void AwardPlaces(GSContest contest, (GSContestTeam Team, Match? Last)[] order, int round)
    {
        var result = new StringBuilder(contest.proto.finishText);
        for (var i = 0; i < order.Length; i++)
        {
            var (team, last) = order[i];
            var place = i < PlaceNumbers.Length ? i + 1 : 0;
            var reward = "";
            if (place > 0)
            {
                GSRewardMgr.GetReward(contest.proto.activityReward[i], null, team.force, true);
                reward = GSRewardMgr.GetRewardString();
                result.Append(i == 0 ? "" : "。").Append($"第{PlaceNumbers[i]}名为{team.force.name}，获得{reward}");
            }

            if (last != null)
            {
                SendFightMail(contest, team, last, round, place, reward);
            }
        }

        foreach (var (forceId, _) in contest.joinForce)
        {
            world.GetForce(forceId)?.PushShowMessage(result.ToString(), GSConstants.SMT_Force);
        }
    }
}
