/*
 * Builds records by reflection, for tests that must cover them all. Create makes an empty record
 * and Fill walks its public fields and declared properties, going down into children through
 * FillProperty and Value. Random numbers are drawn in a fixed order, so the same seed gives the
 * same record.
 */
using System.Collections;
using System.Reflection;

namespace Cangming.Tests.Protocol;

/// <summary>Fills any record, with its children, through the accessors that the game uses.</summary>
internal static class Sample
{
    /// <summary>Every record of the game, by its full name.</summary>
    public static readonly Dictionary<string, Type> Records = typeof(RecordAttribute).Assembly.GetTypes()
        .Where(type => type.IsDefined(typeof(RecordAttribute)))
        .ToDictionary(type => type.FullName!);

    public static DataObject Empty(string fullName) => (DataObject)Activator.CreateInstance(Records[fullName])!;

    public static DataObject Create(string fullName, Random random)
    {
        var record = Empty(fullName);
        Fill(record, random);
        return record;
    }

    /// <summary>
    /// Takes the record as an object so that a struct stays in its box; filling an unboxed copy
    /// would be lost.
    /// </summary>
    public static void Fill(object record, Random random)
    {
        var type = record.GetType();
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
        {
            field.SetValue(record, Value(field.FieldType, random));
        }

        foreach (var property in type.GetProperties().Where(property => property.DeclaringType == type))
        {
            FillProperty(record, property, random);
        }
    }

    private static void FillProperty(object record, PropertyInfo property, Random random)
    {
        // Accessor names start the property's name with a capital: actorId is set through
        // SetActorId.
        var title = char.ToUpperInvariant(property.Name[0]) + property.Name[1..];
        var value = property.GetValue(record);
        if (property.CanWrite)
        {
            property.SetValue(record, Value(property.PropertyType, random));
        }
        else if (value is int[] array)
        {
            for (var i = 0; i < array.Length; i++)
            {
                Call(record, "Set" + title, i, random.Next());
            }
        }
        else if (value is not IList)
        {
            Fill(value!, random);
        }
        else if (record.GetType().GetMethod("AddNewTo" + title) is { } addNew)
        {
            // A null between two filled children makes the tests cover gaps in a list.
            Fill(addNew.Invoke(record, null)!, random);
            Call(record, "AddNullTo" + title);
            Fill(addNew.Invoke(record, null)!, random);
        }
        else
        {
            for (var i = 0; i < 3; i++)
            {
                Call(record, "AddTo" + title, Value(property.PropertyType.GenericTypeArguments[0], random));
            }
        }
    }

    private static object Value(Type type, Random random)
    {
        if (type == typeof(string))
        {
            return "沧溟" + random.Next(1000);
        }

        if (type == typeof(bool))
        {
            // Not random, since false is the default and a lost field would go unnoticed; numbers
            // below start at 1 for the same effect.
            return true;
        }

        if (type == typeof(float))
        {
            // Eighths are exact in binary, so no rounding blurs a comparison.
            return random.Next(1, 100) / 8f;
        }

        if (type.IsPrimitive)
        {
            // Values up to 99 fit even the one-byte types. Bool and float are primitive too and
            // had to be handled above.
            return Convert.ChangeType(random.Next(1, 100), type);
        }

        var plain = Activator.CreateInstance(type)!;
        Fill(plain, random);
        return plain;
    }

    private static void Call(object record, string method, params object[] arguments) =>
        record.GetType().GetMethod(method)!.Invoke(record, arguments);
}
