using Cangming.Game.Client;
using Cangming.Game.UI.Views;

namespace Cangming.Gallery;

/// <summary>Whom and what views are opened for, in whichever family is loaded.</summary>
public static class Subjects
{
    public static ForceData Family => DataCache.Instance.playerForceData;

    public static ActorData Leader => DataCache.Instance.TryGetLeaderActor()!;

    public static IEnumerable<ActorData> Members => DataCache.Instance.GetActorList().Where(it => it.islandId != 0);

    /// <summary>The member who has the most to show.</summary>
    public static ActorData Scholar => Members.MaxBy(it => it.skills.Count)!;

    public static IslandData Home => DataPool.Instance.TryGetIslandData(Family.homeCenterIslandId)!;

    /// <summary>The building at home that is at work and has the most to show.</summary>
    public static BuildData Workshop =>
        Home.builds.MaxBy(it => (BuildTeam.RecipeOf(it) is not null, BuildTeam.WorkersOf(it).Count(id => id != 0)))!;
}
