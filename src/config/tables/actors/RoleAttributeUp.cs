namespace Cangming.Config;

/// <summary>Groups of changes of attributes, by which talents, characters, skills and buffs act.</summary>
public sealed class RoleAttributeUp : MapTable<int, RoleAttributeUp>
{
    [AtLeast(1)] public int id;
    [Unread] public int functionTypeId;
    [Between(0, 101)] public int[] attributeType = [];
    [AsLongAs(nameof(attributeType))] public int[] attributeValue = [];

    protected override int Key => id;
}
