namespace Cangming.Config;

/// <summary>The spirit roots.</summary>
public sealed class RoleSpiritRoot : MapTable<int, RoleSpiritRoot>
{
    [Between(1, short.MaxValue)] public int id;
    [Filled, Places(1)] public string name = ""; // {0}: its attributes
    [AtLeast(1)] public int expAdd;
    [Unread] public int basePro;
    [Unread] public int destinyPro;
    [Unread] public int physicalPro;
    [Between(1, 5)] public int spiritRootNum; // attributes drawn from the range
    [Between(1, short.MaxValue)] public int sensitivitySum; // shared among them
    [Filled, TextOf("Attr")] public int[] spiritRootRange = [];
    public int qualificationValue;

    protected override int Key => id;
}
