namespace vrel.game.quest;

/// <summary>Claims the reward of a finished quest.</summary>
[Record]
public sealed partial class C2S_CompleteQuest
{
    public partial short id { get; set; } // QuestTmpl
}
