using System.Reflection;

namespace Cangming.Player;

/// <summary>
/// Sends whatever a window can send, filled with anything: mostly numbers that mean something in this world, though
/// seldom to the one who asks, and some that mean nothing anywhere.
/// </summary>
public sealed class RubbishPlayer(Window window, GSWorld world, RandomSource random)
{
    private static readonly int[] nonsense = [0, -1, 1, 3, 13, 256, 40_000, -40_000, int.MaxValue, int.MinValue];
    private static readonly ForceCommand[] commands = [.. ForceCommands.ByRoute.Values.OrderBy(static it => it.Route, StringComparer.Ordinal)];

    private const int FewMembers = 12;
    private const int Storage = 500;
    private const int LongName = 70_000;

    private readonly GSForce family = world.playerForce!;
    private readonly KnownNumbers known = new(world, random);

    /// <summary>What was sent last, for whoever finds the damage.</summary>
    public string LastCommand { get; private set; } = "";

    public void Play(int times)
    {
        Supply();
        for (var i = 0; i < times; i++)
        {
            var command = commands[random.Next(commands.Length)];
            if (command.Route is "GS.OccupyIsland" or "GS.KickOutActor" && random.Next(30) > 0)
            {
                continue;   // Otherwise the family would soon be alone on the sea, or gone.
            }

            var record = command.RecordType == null || random.Next(100) == 0
                ? null
                : (DataObject)Fill(Activator.CreateInstance(command.RecordType)!);
            LastCommand = $"{command.Route} {record}";
            window.Ask(command.Route, record);
        }
    }

    /// <summary>A family that has nothing left has nothing to go wrong with.</summary>
    private void Supply()
    {
        while (family.actors.Count < FewMembers)
        {
            world.AddNewActor(UnitCreateTmpl.Find(11)!, family);
        }

        if (family.itemMgr.maxSize < Storage)
        {
            family.itemMgr.AddSpaceSize(Storage);
        }

        family.AddMoney(2000);
        int[] items = [.. ItemTmpl.configs.Keys];
        family.itemMgr.AddNewItem(items[random.Next(items.Length)], random.Next(1, 20));
    }

    private object Fill(object record)
    {
        foreach (var property in record.GetType().GetProperties(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
        {
            switch (property.GetValue(record))
            {
                case List<int> numbers:
                    numbers.AddRange(Enumerable.Range(0, random.Next(12)).Select(_ => Draw(property.Name)));
                    break;
                case List<bool> flags:
                    flags.AddRange(Enumerable.Range(0, random.Next(12)).Select(_ => random.Next(2) == 0));
                    break;
                case DataObject inner:
                    Fill(inner);
                    break;
                default:
                    property.SetValue(record, DrawValue(property.Name, property.PropertyType));
                    break;
            }
        }

        return record;
    }

    private object? DrawValue(string name, Type type) => Type.GetTypeCode(type) switch
    {
        TypeCode.Int32 => Draw(name),
        TypeCode.Int16 => unchecked((short)Draw(name)),
        TypeCode.Byte => unchecked((byte)Draw(name)),
        TypeCode.Boolean => random.Next(2) == 0,
        TypeCode.String => random.Next(4) == 0 ? null : new string(random.Next(2) == 0 ? '名' : '<', random.Next(20) == 0 ? LongName : random.Next(9)),
        _ => throw new NotSupportedException($"{name} is a {type}."),
    };

    private int Draw(string name)
    {
        var meant = random.Next(8) == 0 ? nonsense : known.For(name);
        return meant.Length == 0 ? nonsense[random.Next(nonsense.Length)] : meant[random.Next(meant.Length)];
    }
}
