/*
 * Checks buffs by who gives them, since an item or a building asks more of a buff than its own row
 * shows. Givers collects the buff ids from items, buildings, realms and events, and Check groups
 * them by buff, so that each rule looks at a buff once and names a giver as the reason. Buffs of
 * buildings go on to CheckOfBuilding.
 */
namespace Cangming.Checker.Tables;

static class BuffInfoRules
{
    private const int FromOneself = 1;

    public static void Check(Content content)
    {
        foreach (var (buff, givers) in Givers(content).GroupBy(giver => giver.Buff).Select(group => (content.Find<BuffInfo>(group.Key), group)))
        {
            if (buff is null)
            {
                // An id without a row in BuffInfo has no columns to check here.
                continue;
            }

            var first = givers.First();
            // targetLimit is a set of bits: 3 contains 1 and passes, 2 doesn't.
            if ((buff.targetLimit & FromOneself) == 0)
            {
                content.Report(buff, nameof(buff.targetLimit), $"must contain 1, as the actor gets the buff from itself: {first.Name} gives it");
            }

            if (buff.maxNum < 1 && givers.FirstOrDefault(giver => giver.Row is ItemTmpl) is { } item)
            {
                content.Report(buff, nameof(buff.maxNum), $"must be at least 1 for a buff of an item: {item.Name} gives it");
            }

            if (givers.FirstOrDefault(giver => giver.Row is BuildingInfo) is { } building)
            {
                // Records compare by value, and Name includes the column. So one building with the
                // same buff in buffAdd and islandBuff counts as two givers, as does an item or an
                // event with that buff.
                CheckOfBuilding(content, buff, building, givers.FirstOrDefault(giver => giver != building));
            }
        }
    }

    private sealed record Giver(int Buff, object Row, string Name);

    /// <summary>All that gives an actor a buff without anybody else's skill.</summary>
    private static IEnumerable<Giver> Givers(Content content)
    {
        var givers = new List<(int Buff, object Row, string Column)>();
        givers.AddRange(content.Rows<ItemTmpl>().Select(item => (item.buffId, (object)item, nameof(item.buffId))));
        foreach (var building in content.Rows<BuildingInfo>())
        {
            givers.AddRange([(building.buffAdd, building, nameof(building.buffAdd)), (building.islandBuff, building, nameof(building.islandBuff))]);
        }

        foreach (var realm in content.Rows<RoleState>())
        {
            givers.AddRange([(realm.npcBreachProFailBuff, realm, nameof(realm.npcBreachProFailBuff)), (realm.advertisingBuff, realm, nameof(realm.advertisingBuff))]);
        }

        foreach (var happening in content.Rows<EventTmpl>())
        {
            // execFunc holds calls of four numbers, and 3 gives the buff whose id comes next:
            // 3,501,0,0,1,20 yields buff 501, while the rest of two numbers is dropped.
            givers.AddRange(happening.execFunc.Chunk(4).Where(call => call is [3, ..] and { Length: 4 }).Select(call => (call[1], (object)happening, nameof(happening.execFunc))));
        }

        // An id of 0 means that the column gives no buff. Without this filter all those rows would
        // form a group of their own.
        return givers.Where(giver => giver.Buff > 0).Select(giver => new Giver(giver.Buff, giver.Row, $"{content.NameOf(giver.Row)}, {giver.Column}"));
    }

    private static void CheckOfBuilding(Content content, BuffInfo buff, Giver building, Giver? other)
    {
        if (other != null)
        {
            content.Report(buff, nameof(buff.id), $"a building's buff may be used only once, but {building.Name} and {other.Name} both have it");
        }

        (string Column, int Value, int Right)[] fixedColumns =
        [
            (nameof(buff.time), buff.time, -1),
            (nameof(buff.maxNum), buff.maxNum, 1),
            (nameof(buff.roundTimes), buff.roundTimes, 0),
            (nameof(buff.isAddTime), buff.isAddTime, 0),
            (nameof(buff.isStorageBuff), buff.isStorageBuff, 0),
            (nameof(buff.upgradeClear), buff.upgradeClear, 0),
        ];
        // Right is the one value allowed for each column, and each column that differs gets its
        // own report.
        foreach (var (column, _, right) in fixedColumns.Where(column => column.Value != column.Right))
        {
            content.Report(buff, column, $"must be {right} for a buff of a building: {building.Name} gives it");
        }
    }
}
