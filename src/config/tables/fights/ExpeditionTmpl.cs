namespace Cangming.Config;

/// <summary>The explorations of the sea.</summary>
public sealed class ExpeditionTmpl : MapTable<int, ExpeditionTmpl>
{
    [WithoutGaps(1), Between(1, short.MaxValue)] public int id;
    [Filled] public string name = "";
    [Filled] public string description = "";
    [RowOf<RoleState>] public int needState; // of the first explorer
    [AtLeast(1)] public int needTime;
    [Between(0, 10000)] public int fightPro;
    [Filled, Between(1001, short.MaxValue), TextOf("Expedition")] public int[] fightText = [];
    [Between(0, 10000)] public int rewardPro;
    [Reward] public int rewardId;
    [Filled, Between(1001, short.MaxValue), TextOf("Expedition")] public int[] rewardText = [];
    [Filled, Between(1001, short.MaxValue), TextOf("Expedition")] public int[] otherText = []; // nothing found
    [RowOf<MonsterGroup>] public int monsterGroup;

    protected override int Key => id;
}
