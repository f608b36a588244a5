namespace vrel.game.quest;

/// <summary>One quest of the family.</summary>
[Record]
public sealed partial class QuestData
{
    public partial short id { get; set; }  // QuestTmpl
    public partial short num { get; set; } // progress towards QuestTmpl.number
}
