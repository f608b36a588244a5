namespace Cangming.Config;

/// <summary>Rules for skills that players would make. The game has none yet.</summary>
public sealed class CreateSkill : MapTable<int, CreateSkill>
{
    [Unread] public int id;
    [Unread] public int createType;
    [Unread] public int[] reloRoot = [];
    [Unread] public int[] comprehension = [];
    [Unread] public int stateDescribe;
    [Unread] public int[] sex = [];
    [Unread] public int[] reloRoot2 = [];
    [Unread] public int[] comprehension2 = [];
    [Unread] public int stateDescribe2;
    [Unread] public int[] sex2 = [];
    [Unread] public int[] attGroupId = [];
    [Unread] public int[] attGroupPro = [];

    protected override int Key => id;
}
