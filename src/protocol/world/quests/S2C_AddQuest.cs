namespace vrel.game.quest;

/// <summary>The family has a new quest, or has got further with one.</summary>
[Record]
public sealed partial class S2C_AddQuest
{
    public partial QuestData quest { get; }
}
