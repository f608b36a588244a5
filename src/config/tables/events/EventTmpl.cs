namespace Cangming.Config;

/// <summary>Everything that happens by itself, to the world, a force, an island or a person.</summary>
public sealed class EventTmpl : MapTable<int, EventTmpl>
{
    [Between(1, ushort.MaxValue)] public int id;
    [NotAbove(nameof(maxState))] public int minState;
    public int maxState;
    [NotAbove(nameof(ageMax))] public int ageMin;
    public int ageMax;
    [Between(1, short.MaxValue)] public int eventGroupId; // one of a group happens at a time
    public int pro;
    [GroupsOf(2)] public int[] proAdd = []; // attribute, factor
    [AtLeast(1)] public int trigType;
    public int[] status = []; // work states; none: any
    [Between(0, 6)] public int triggerForceType; // whose: GSForce.kTriggerForceType_
    [ValueOf<EventTmpl>(nameof(eventGroupId), OrNone = true)] public int nextEventGroupId;
    [AtLeast(1)] public int eventGroupIdWeight;
    public string desc = "";
    public string varCdt = "";
    [GroupsOf(3), Between(0, 4, Place = 1)] public int[] attrCdt = []; // attribute, test (EventTools.MatchCondition), value
    [GroupsOf(2), Between(0, 1, Place = 0), RowOf<RoleTalent>(Place = 1)] public int[] talentCdt = []; // 0 lacks 1 has, talent
    [RowOf<CharacterTmpl>] public int[] characterCdt = [];
    [RowOfOrNone<RoleTalent>] public int rewardTalent;
    [GroupsOf(3), Between(0, 2, Place = 1)] public int[] rewardAttr = []; // attribute, 0 set 1 add 2 subtract, value
    public string changeVar = "";
    [Unread] public string header = "";
    public int onlyTrigOnce;
    [Unread] public int[] useItem = [];
    [GroupsOf(4)] public int[] execFunc = []; // function and its three values
    [Between(0, 7)] public int messageType; // headlines: 0 world, 1 islands, 5 people; stories: 7, 6, 2; 3 crafts, 4 goods
    [Between(0, 15)] public int difficultyDisable; // a bit for each difficulty
    public int fourthValue; // greatest lead in strength over who is attacked
    [Between(0, 1)] public int includeSpiritBeast;

    protected override int Key => id;
}
