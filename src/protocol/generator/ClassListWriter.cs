using System.Collections.Immutable;

namespace Cangming.Generator;

/// <summary>Writes the class that enters every record in the table of type codes.</summary>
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
            code.Block("public static void OnRuntimeInitialize()", ordered.Select((record, i) =>
                $"TypeCodeTable.Current.AddType<global::{record.FullName}>({FirstCode + i});")));
        return code.ToString();
    }
}
