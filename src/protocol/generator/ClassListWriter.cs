using System.Collections.Immutable;

namespace Cangming.Generator;

/// <summary>Writes the list of all records with their type codes.</summary>
internal static class ClassListWriter
{
    private const int FirstCode = 1001;

    public static string Write(ImmutableArray<RecordName> records)
    {
        // A record's code is its place in this order.
        var ordered = records
            .OrderBy(record => record.Namespace, StringComparer.OrdinalIgnoreCase)
            .ThenBy(record => record.Name, StringComparer.OrdinalIgnoreCase)
            .ToList();

        var code = new CodeWriter("vrel.game");
        code.Add("[tovu.CoreModule.Attributes.RuntimeInitializeOnLoad]");
        code.Block("public static class __ClassList", () =>
        {
            code.Add("/// <summary>Enters every record in the table of type codes.</summary>");
            code.Block("public static void OnRuntimeInitialize()", ordered.Select((record, i) =>
                $"TypeCodeTable.Current.AddType<global::{record.FullName}>({FirstCode + i});"));
            code.Add("");
            code.Add("/// <summary>Makes an empty record of each class, by the class's full name.</summary>");
            code.Add("public static IReadOnlyDictionary<string, Func<DataObject>> Factories { get; } = new Dictionary<string, Func<DataObject>>");
            code.Add("{");
            foreach (var record in ordered)
                code.Add($"    [\"{record.FullName}\"] = static () => new global::{record.FullName}(),");
            code.Add("};");
        });
        return code.ToString();
    }
}
