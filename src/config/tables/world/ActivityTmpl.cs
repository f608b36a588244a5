namespace Cangming.Config;

/// <summary>The contests between forces.</summary>
public sealed class ActivityTmpl : MapTable<int, ActivityTmpl>
{
    [AtLeast(1)] public int id;
    [Filled] public string name = "";
    public int startTime; // first year
    [AtLeast(1)] public int cycleTime; // years from one to the next, and from its announcement to the contest
    [Between(0, 10000)] public int pro;
    public int scope; // cells around the player's home
    [RowOf<ForcesLvTmpl>] public int forcesLv;
    [RowOf<RoleState>, NotAbove(nameof(maxState))] public int minState;
    [RowOf<RoleState>] public int maxState;
    public int maxAge;
    [Between(1, 10)] public int maxPeople;
    [Unread] public int activityType;
    [Entries(3), Reward] public int[] activityReward = []; // by place
    [Filled] public string playText = "";
    [Filled] public string finishText = "";
    [Between(0, 1)] public int isDie;
    [Filled] public string conditionText = "";

    protected override int Key => id;
}
