namespace Cangming.Config;

/// <summary>The ores of islands.</summary>
public sealed class IslandResourceTmpl : MapTable<int, IslandResourceTmpl>
{
    [Covers(1, 1)] public int id;
    [Unread] public int resourceType;
    [Unread] public string resourceName = "";
    [AtLeast(1)] public int fairyNum; // row 1: people that one unit of any ore lets an island hold

    protected override int Key => id;
}
