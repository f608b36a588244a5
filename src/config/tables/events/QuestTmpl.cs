namespace Cangming.Config;

/// <summary>The quests of the player's family.</summary>
public sealed class QuestTmpl : MapTable<int, QuestTmpl>
{
    [Covers(1, 2), Between(1, short.MaxValue)] public int id;
    [Filled] public string name = "";
    [Filled] public string describe = "";
    [Between(1, 14)] public int type; // what counts, see GSQuest.QET_
    public int parameter; // a building, recipe, item or island, by type
    [Unread] public int parameter2;
    [Reward] public int rewardId;
    [Between(0, short.MaxValue)] public int number;
    [RowOfOrNone<QuestTmpl>] public int nextQuest;
    public string openTheUi = "";
    public string[] guide = [];
    public string[] constraintGuide = [];

    protected override int Key => id;

    /// <summary>The name, with how much is done of what there is to do.</summary>
    public string GetTitle(int done) => number > 0 ? $"{name}({Math.Min(done, number)}/{number})" : name;
}
