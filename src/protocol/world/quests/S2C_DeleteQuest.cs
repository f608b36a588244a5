namespace vrel.game.quest;

/// <summary>A quest is dropped.</summary>
[Record]
public sealed partial class S2C_DeleteQuest
{
    public partial short id { get; set; } // QuestTmpl
}
