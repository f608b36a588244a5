namespace Cangming.Game.UI.Views;

/// <summary>The entries of the drop-down above every list of people: whom they keep and how they sort.</summary>
public static class ActorFilter
{
    private const int Followed = 6;
    private const int ByFlair = 7;
    private const int ByAge = 8;
    private const int ByIsland = 9;
    public const int ByState = 10;
    private const int Pets = 11;

    public static string[] Names { get; } =
        ["全部", "单灵根", "双灵根", "三灵根", "四灵根", "五灵根", "已关注", "按资质", "按年龄", "按岛屿", "按状态", "灵兽"];

    public static bool Keeps(int filter, ActorData actor) => filter switch
    {
        >= 1 and <= 5 => actor.GetRootTypeCount() == filter,
        Followed => actor.isAttention,
        Pets => actor.type == GSConstants.EAT_Pet,
        _ => true,
    };

    public static bool IsSorting(int filter) => filter is >= ByFlair and <= ByState;

    /// <summary>Sorts as the entry says, and within that by realm, the highest first.</summary>
    public static IEnumerable<ActorData> Sort(int filter, IEnumerable<ActorData> actors) => actors.Order(Comparer<ActorData>.Create(filter switch
    {
        ByFlair => CompareActorByFlair,
        ByAge => CompareActorByAgeAndRealm,
        ByIsland => CompareActorIsland,
        ByState => CompareActorState,
        _ => (a, b) => b.realm.CompareTo(a.realm),
    }));

    public static int CompareActorByFlair(ActorData a, ActorData b) => (b.flair, b.realm).CompareTo((a.flair, a.realm));

    public static int CompareActorByAgeAndRealm(ActorData a, ActorData b) => (b.age, b.realm).CompareTo((a.age, a.realm));

    public static int CompareActorIsland(ActorData a, ActorData b) => (b.islandId, b.realm).CompareTo((a.islandId, a.realm));

    public static int CompareActorState(ActorData a, ActorData b) => (a.state, b.realm).CompareTo((b.state, a.realm));
}
