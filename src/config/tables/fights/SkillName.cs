namespace Cangming.Config;

/// <summary>Names for skills that players would make. The game has none yet.</summary>
public sealed class SkillName : MapTable<int, SkillName>
{
    [Unread] public int id;
    [Unread] public int state;
    [Unread] public int spiritRoot;
    [Unread] public string[] name = [];

    protected override int Key => id;
}
