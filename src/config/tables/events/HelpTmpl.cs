namespace Cangming.Config;

/// <summary>The pages of the help, in the order shown.</summary>
public sealed class HelpTmpl : ListTable<HelpTmpl>
{
    [WithoutGaps(1)] public int id; // topic
    [Unread] public string strategyName = "";
    [Filled] public string childName = "";
    [Filled] public string describe = "";
    [Between(1, 3, OrNone = true)] public int iconType; // items, talents, skills
    public int[] iconId = [];
}
