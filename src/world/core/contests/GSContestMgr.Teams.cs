namespace Cangming.World;

/// <summary>Who comes to a contest.</summary>
partial class GSContestMgr
{
    private readonly List<GSContestTeam> teamList = [];

    public void InitConTestTeam(GSContest contest)
    {
        teamList.Clear();
        foreach (var (forceId, state) in contest.joinForce)
        {
            if (state != 0 && world.GetForce(forceId) is { } force)
            {
                AddTeam(contest, force, state == SendsBest ? SortByScore : Shuffle);
            }
        }

        if (world.playerForce?.GetHomeCenterIsland() is not { } home)
        {
            return;
        }

        var neighbours = new List<GSForce>();
        home.GetNearForce(contest.proto.scope, neighbours);
        foreach (var force in neighbours)
        {
            if (!contest.joinForce.ContainsKey(force.id))
            {
                AddTeam(contest, force, static actors => actors.Sort(static (a, b) => b.realm.CompareTo(a.realm)));
            }
        }
    }

    private void AddTeam(GSContest contest, GSForce force, Action<List<GSActor>> order)
    {
        var row = contest.proto;
        if (ForcesLvTmpl.GetPowerLvTmpl(force.GetPower()) is not { } level || level.id < row.forcesLv)
        {
            return;
        }

        var actors = force.actors.FindAll(actor => ContestRules.Admits(row, actor.realm, actor.age, actor.state));
        if (actors.Count == 0)
        {
            return;
        }

        order(actors);
        if (actors.Count > row.maxPeople)
        {
            actors.RemoveRange(row.maxPeople, actors.Count - row.maxPeople);
        }

        teamList.Add(new GSContestTeam(force, actors));
    }

    private static void SortByScore(List<GSActor> actors)
    {
        foreach (var actor in actors)
        {
            actor.UpdateScore();
        }

        actors.Sort(static (a, b) => (b.score, b.realm).CompareTo((a.score, a.realm)));
    }

    private static void Shuffle(List<GSActor> actors) => ConfigDataTools.RandomReorderList(GSWorld.ran, actors);
}
