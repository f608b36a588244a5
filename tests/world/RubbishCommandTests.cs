using System.Reflection;

namespace Cangming.World.Tests;

/// <summary>Whatever a window sends, the world lives on, and nothing in it doubles or falls below nothing.</summary>
public sealed class RubbishCommandTests
{
    private const int Commands = 100_000;
    private const int CommandsAYear = 2000;

    private readonly GSWorld world = TestWorld.Create(seed: 5);
    private readonly RandomSource random = new(5);

    [Fact]
    public void Rubbish_harms_nothing()
    {
        GSForce family = world.Family();
        var window = new TestWindow(world);
        family.itemMgr.AddSpaceSize(500);
        Supply(family);
        ForceCommand[] commands = [.. ForceCommands.ByRoute.Values.OrderBy(it => it.Route, StringComparer.Ordinal)];
        for (int i = 1; i <= Commands && !family.isDead; i++)
        {
            ForceCommand command = commands[random.Next(commands.Length)];
            DataObject? record = command.RecordType == null ? null : (DataObject)Fill(Activator.CreateInstance(command.RecordType)!);
            window.Ask(command.Route, record);
            Assert.True(world.ErrorInfoQue.IsEmpty, $"{command.Route} {record}: {world.ErrorInfoQue.FirstOrDefault()}");
            if (i % CommandsAYear == 0)
            {
                world.PassYears(1);
                Check();
                Supply(family);
            }
        }
    }

    // A family with nothing left has nothing to go wrong with.
    private void Supply(GSForce family)
    {
        family.AddMoney(100_000);
        for (int i = 0; i < 20; i++)
        {
            family.itemMgr.AddNewItem(Pick([.. ItemTmpl.configs.Keys]), 5);
        }
    }

    private void Check()
    {
        Assert.True(world.ErrorInfoQue.IsEmpty, world.ErrorInfoQue.FirstOrDefault());
        Assert.Equal(world.actors.Count, world.actors.Select(it => it.id).Distinct().Count());
        GSActor[] settled = [.. world.islands.Values.SelectMany(it => it.actors)];
        Assert.Equal(settled.Length, settled.Distinct().Count());
        GSActor[] members = [.. world.forces.Values.SelectMany(it => it.actors.Concat(it.waitRecruitActors))];
        Assert.Equal(members.Length, members.Distinct().Count());
        GSItem[] items = [.. world.forces.Values.Select(it => it.itemMgr).Concat(world.actors.Select(it => it.itemMgr))
            .SelectMany(it => it.mapBag.Values.Concat(it.mapEquip.Values))];
        Assert.Equal(items.Length, items.Select(it => it.id).Distinct().Count());
        Assert.All(items, it => Assert.True(it.num > 0, $"{it.num} of item {it.id}"));
        Assert.All(world.forces.Values, it => Assert.True(it.money >= 0 && it.mortalsCount >= 0));
    }

    // Mostly numbers that mean something in this world, and some that mean nothing anywhere.
    private object Fill(object record)
    {
        foreach (PropertyInfo property in record.GetType().GetProperties(BindingFlags.Public | BindingFlags.Instance))
        {
            if (property.GetValue(record) is List<int> list)
            {
                list.AddRange(Enumerable.Range(0, random.Next(5)).Select(_ => Number(property.Name)));
            }
            else if (property.CanWrite)
            {
                property.SetValue(record, Value(property.Name, property.PropertyType));
            }
            else if (property.GetValue(record) is DataObject inner)
            {
                Fill(inner);
            }
        }

        foreach (FieldInfo field in record.GetType().IsValueType ? record.GetType().GetFields() : [])
        {
            field.SetValue(record, Value(field.Name, field.FieldType));
        }

        return record;
    }

    private object? Value(string name, Type type) => Type.GetTypeCode(type) switch
    {
        TypeCode.Int32 => Number(name),
        TypeCode.Int16 => unchecked((short)Number(name)),
        TypeCode.Byte => unchecked((byte)Number(name)),
        TypeCode.Boolean => random.Next(2) == 0,
        TypeCode.String => random.Next(3) == 0 ? null : new string('名', random.Next(9)),
        _ => null,
    };

    private int Number(string name)
    {
        GSForce family = world.playerForce!;
        int[] known = random.Next(10) == 0 ? [] : name switch
        {
            "man" or "women" or "actors" or "actorsId" => Ids(family.actors, it => it.id),
            _ when name.Contains("actor", StringComparison.OrdinalIgnoreCase) => Ids(family.actors, it => it.id),
            "islandId" => Ids(family.islands, it => it.id),
            "buildId" when random.Next(2) == 0 => [.. BuildingInfo.configs.Keys],
            "buildId" => Ids(family.islands.SelectMany(it => it.buildMgr.buildMap.Values), it => it.buildId),
            "produceId" => [.. MakingItemInfo.configs.Keys],
            "skillId" => Ids(family.actors.SelectMany(it => it.mapSkill.Values.Concat(it.mapFightSkill.Values)), it => it.GetId()),
            "itemId" => Ids(family.itemMgr.mapBag.Values, it => it.id),
            "typeId" or "itemTypeId" => Ids(family.shopItemList, it => it.typeId),
            "foceId" => Ids(world.forces.Values, it => it.id),
            _ => [0, 1, 2, 3, 5, 8, 12],
        };
        int[] rubbish = [0, -1, 1, 13, 256, 40000, int.MaxValue, int.MinValue, world.actors[random.Next(world.actors.Count)].id];
        return Pick(known.Length == 0 ? rubbish : known);
    }

    private int Pick(int[] choice) => choice[random.Next(choice.Length)];

    private static int[] Ids<T>(IEnumerable<T> things, Func<T, int> id) => [.. things.Select(id)];
}
