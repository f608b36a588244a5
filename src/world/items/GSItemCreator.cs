namespace Cangming.World;

/// <summary>Makes every new item, with its id and its random attributes.</summary>
public static class GSItemCreator
{
    private static readonly Derived<Dictionary<int, Group>> equipGenerateGroupMap = EquipGenerateInfo.Derive(GroupRows);

    /// <summary>The highest id handed out or loaded.</summary>
    public static int maxCreateId { get; private set; }

    public static void InitGenerateGroupMap() => equipGenerateGroupMap.Renew();

    public static Group? FindGenerateGroup(int id) => equipGenerateGroupMap.Value.GetValueOrDefault(id);

    public static int GetCreateNewId() => ++maxCreateId;

    public static void UpdateMaxCreateId(int id) => maxCreateId = Math.Max(maxCreateId, id);

    /// <summary>For a new world, whose ids begin anew: a seeded run repeats to the last id.</summary>
    internal static void ForgetIds() => maxCreateId = 0;

    private static Dictionary<int, Group> GroupRows() =>
        EquipGenerateInfo.configs.Values.GroupBy(row => row.groupId).ToDictionary(rows => rows.Key, rows => new Group([.. rows]));

    /// <summary>A new item, as yet in no container; null when there is no such kind.</summary>
    public static GSItem? Create(int typeId, int num) =>
        ItemTmpl.Find(typeId) is { } proto ? Create(GetCreateNewId(), proto, num) : null;

    internal static GSItem Create(int id, ItemTmpl proto, int num)
    {
        var item = new GSItem(id, proto.id, proto);
        item.num = item.IsStackable ? Math.Min(proto.superposition, num) : Math.Max(proto.useNumber, 1);
        if (item.IsEquip && proto.equipGenerateId.Length > 0)
        {
            InitEquipAtt(item);
            item.UpdateScore();
        }

        return item;
    }

    public static void InitEquipAtt(GSItem item)
    {
        foreach (var groupId in item.proto.equipGenerateId)
        {
            if (groupId < 1)
            {
                return;
            }

            AddDrawn(item.att, groupId);
        }
    }

    /// <summary>Adds one drawn attribute of the group to those of the spirit.</summary>
    public static void AddSpriteAtt(GSItem item, int id) => AddDrawn(item.spriteAtt, id);

    private static void AddDrawn(List<AttEffect> effects, int groupId)
    {
        if (FindGenerateGroup(groupId) is not { } group
            || ConfigDataTools.SelectByChance(GSWorld.ran, group.Chances) is not (>= 0 and var drawn))
        {
            return;
        }

        var row = group.Rows[drawn];
        var value = GSWorld.ran.Next(row.attributeValue1[0], row.attributeValue1[1]);

        // Amounts and shares of the same attribute do not add up.
        var same = effects.FindIndex(effect => effect.type == row.attributeType1
            && AttrHelper.IsPercentageAttValue(effect.value) == AttrHelper.IsPercentageAttValue(value));
        if (same < 0)
        {
            effects.Add(new AttEffect((byte)row.attributeType1, value));
        }
        else
        {
            effects[same] = effects[same] with { value = effects[same].value + AttrHelper.ChangePercentageAttValue(value) };
        }
    }

    /// <summary>The attributes of which one is drawn, in the order of their table.</summary>
    public sealed record Group(EquipGenerateInfo[] Rows)
    {
        public int[] Chances { get; } = [.. Rows.Select(row => row.probability)];
    }
}
