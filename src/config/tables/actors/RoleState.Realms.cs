namespace Cangming.Config;

public sealed partial class RoleState
{
    public const int kMaxRealm = 30;
    public const int kRealmCount = 31;

    private static readonly Derived<RoleState?[]> realms = Derive(InitRealms);

    /// <summary>As <c>Find</c>, but faster, and only up to the highest realm.</summary>
    public static RoleState? GetRealm(int realm) => (uint)realm < kRealmCount ? realms.Value[realm] : null;

    /// <summary>How far the world has come: the highest realm that the year no longer holds back.</summary>
    public static int GetWorldLevel(int worldYear, int difficulty)
    {
        for (var level = 0; level < kMaxRealm; level++)
        {
            if (GetRealm(level + 1)?.forPeopleWorldLv.ElementAtOrDefault(difficulty) > worldYear)
            {
                return level;
            }
        }
        return kMaxRealm;
    }

    private static RoleState?[] InitRealms() => [.. Enumerable.Range(0, kRealmCount).Select(Find)];
}
