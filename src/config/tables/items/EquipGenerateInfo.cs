namespace Cangming.Config;

/// <summary>Random attributes of equipment: one of a group is drawn.</summary>
public sealed class EquipGenerateInfo : MapTable<int, EquipGenerateInfo>
{
    public int id;
    [AtLeast(1)] public int groupId;
    [Between(0, 10000)] public int probability;
    [Between(0, AttrShowType.attr_max - 1)] public int attributeType1;
    [Entries(2), DrawRange] public int[] attributeValue1 = [];

    protected override int Key => id;
}
