/*
 * Makes random requests for a family, to be sent as a window would send them. Next picks a command
 * and creates its record, Fill goes through the properties, and Draw chooses each number from
 * KnownNumbers or from the nonsense list. KnownNumbers reads the live world, so the world must not
 * change during a call. Commands, values and known numbers share one random source, so any added
 * or dropped roll changes everything that follows.
 */
using System.Reflection;

namespace Cangming.Player;

/// <summary>
/// Whatever a window can send, filled with anything: mostly numbers that mean something in this world, though seldom
/// to the one who asks, and some that mean nothing anywhere.
/// </summary>
public sealed class RubbishCommands(GSWorld world, RandomSource random)
{
    private static readonly int[] nonsense = [0, -1, 1, 3, 13, 256, 40_000, -40_000, int.MaxValue, int.MinValue];
    /// <summary>
    /// Sorted by route, so that the same roll means the same command however the dictionary happens
    /// to order its entries.
    /// </summary>
    private static readonly ForceCommand[] commands = [.. ForceCommands.ByRoute.Values.OrderBy(static it => it.Route, StringComparer.Ordinal)];

    /// <summary>
    /// One in twenty of the strings that are not null gets this length; the rest have 0 to 8
    /// characters.
    /// </summary>
    private const int LongName = 70_000;

    private readonly KnownNumbers known = new(world, random);

    /// <summary>Looks at the world, which must hold still meanwhile.</summary>
    public (string Route, DataObject? Record) Next()
    {
        while (true)
        {
            var command = commands[random.Next(commands.Length)];
            // These two get through once in 30 draws; otherwise another command is drawn.
            if (command.Route is "GS.OccupyIsland" or "GS.KickOutActor" && random.Next(30) > 0)
            {
                continue;   // Otherwise the family would soon be alone on the sea, or gone.
            }

            // A command that takes a record still gets null once in a hundred times.
            return (command.Route, command.RecordType == null || random.Next(100) == 0
                ? null
                : (DataObject)Fill(Activator.CreateInstance(command.RecordType)!));
        }
    }

    private object Fill(object record)
    {
        foreach (var property in record.GetType().GetProperties(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
        {
            // The new record's current value decides: lists and inner records that its constructor
            // made are filled in place, with 0 to 11 entries for a list. Anything else, null
            // included, is drawn by declared type.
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

    /// <summary>
    /// Narrowing wraps around instead of failing: 40,000 becomes -25,536 as a short, and 256
    /// becomes 0 as a byte. A type not listed throws, so a new kind of field is noticed and not
    /// left unfilled.
    /// </summary>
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
        // One number in eight is nonsense from the start. The others fall back to nonsense when
        // the world has none of the kind, since Next(0) would give an index into an empty array.
        var meant = random.Next(8) == 0 ? nonsense : known.For(name);
        return meant.Length == 0 ? nonsense[random.Next(nonsense.Length)] : meant[random.Next(meant.Length)];
    }
}
