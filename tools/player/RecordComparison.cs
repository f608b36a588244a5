/*
 * Compares two values by content and describes the first difference as a path with both values.
 * Find chooses by type: records go through their properties, lists through their entries, and both
 * call Find again for what they hold; the rest is left to Equals. The specific list types come
 * before the general IList, which would match them too. Each level puts its part in front on the
 * way back, so a result may read ".builds[0].typeId 3 and not 4".
 */
using System.Collections;
using System.Reflection;

namespace Cangming.Player;

/// <summary>Compares records field by field, whatever their flags say.</summary>
static class RecordComparison
{
    /// <summary>Where somebody was when first seen. Their island tells where they are.</summary>
    private static readonly string[] toldOnce = [nameof(ActorData.x), nameof(ActorData.y)];

    /// <summary>
    /// Reflection runs once for each type. The dictionary has no lock, so comparisons must not run
    /// at the same time on several threads.
    /// </summary>
    private static readonly Dictionary<Type, PropertyInfo[]> fieldsOf = [];

    /// <summary>Names the first field that differs, with both values; null when none does.</summary>
    public static string? Find(object? expected, object? actual) => (expected, actual) switch
    {
        (DataObject one, DataObject other) => FindInRecord(one, other),
        (List<int> one, List<int> other) => one.SequenceEqual(other) ? null : $" {Text(one)} and not {Text(other)}",
        (List<ItemData> one, List<ItemData> other) => FindInList(Sort(one, static it => it.id), Sort(other, static it => it.id)),
        (List<SkillData> one, List<SkillData> other) => FindInList(Sort(one, static it => it.typeId), Sort(other, static it => it.typeId)),
        (IList one, IList other) => FindInList(one, other),
        _ => Equals(expected, actual) ? null : $" {expected ?? "null"} and not {actual ?? "null"}",
    };

    private static string? FindInRecord(DataObject expected, DataObject actual)
    {
        // The properties are those of the expected record, so the actual one must be of the same
        // type or one derived from it for GetValue to work.
        foreach (var field in FieldsOf(expected.GetType()))
        {
            if (Find(field.GetValue(expected), field.GetValue(actual)) is { } difference)
            {
                return $".{field.Name}{difference}";
            }
        }

        return null;
    }

    private static string? FindInList(IList expected, IList actual)
    {
        // Checked first, so that the loop can index both lists and a missing entry is reported as
        // a count, not as a row of shifted values.
        if (expected.Count != actual.Count)
        {
            return $" has {expected.Count} entries and not {actual.Count}";
        }

        for (var i = 0; i < expected.Count; i++)
        {
            if (Find(expected[i], actual[i]) is { } difference)
            {
                return $"[{i}]{difference}";
            }
        }

        return null;
    }

    // Things in a bag and skills have no order of their own.
    private static T[] Sort<T>(List<T> list, Func<T, int> id) => [.. list.OrderBy(id)];

    private static string Text(List<int> list) => $"[{string.Join(", ", list)}]";

    private static PropertyInfo[] FieldsOf(Type type)
    {
        if (!fieldsOf.TryGetValue(type, out var fields))
        {
            // DeclaredOnly leaves out what the base class declares, so only the record's own
            // properties are compared.
            fields = type.GetProperties(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly);
            // The shortened list is what gets cached, so an actor's x and y are skipped wherever
            // an actor turns up.
            fields = type == typeof(ActorData) ? [.. fields.Where(static it => !toldOnce.Contains(it.Name))] : fields;
            fieldsOf.Add(type, fields);
        }

        return fields;
    }
}
