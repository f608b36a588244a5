namespace Cangming.World;

/// <summary>What the player's family reads about its matches.</summary>
partial class GSContestMgr
{
    private void ReportOnTheWay(GSContest contest, Match match, int round)
    {
        SendFightMail(contest, match.Winner, match, round, 0, "");
        SendFightMail(contest, match.Loser, match, round, 0, "");
    }

    /// <summary>Place 0 is none: the team goes on, or is out.</summary>
    private void SendFightMail(GSContest contest, GSContestTeam team, Match match, int round, int place, string reward)
    {
        if (!team.force.isPlayerForce)
        {
            return;
        }

        var name = contest.proto.name;
        var isWon = match.Winner == team;
        var rival = (isWon ? match.Loser : match.Winner).force.name;
        var content = (isWon, place) switch
        {
            (true, 0) => $"{team.force.name}在{name}中击败了{rival}，晋级第{round + 1}轮比赛",
            (true, _) => $"{team.force.name}在{name}中击败了{rival}，此为最后一轮比赛，获得比赛第{place}名",
            (false, 0) => $"你的参赛队伍在{name}中被{rival}击败，遗憾淘汰出局",
            (false, _) => $"你的参赛队伍在{name}中被{rival}击败,此为最后一轮比赛，获得比赛第{place}名",
        };
        team.force.AddFightMail(match.FightId, isWon, $"{name}第{round}轮战斗", reward == "" ? content : $"{content},获得奖励{reward}");
    }
}
