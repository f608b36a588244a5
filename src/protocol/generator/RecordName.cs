/*
 * Identifies a record by value, without its fields, for the type-code table.
 */
namespace Cangming.Generator;

internal sealed record RecordName(string Namespace, string Name)
{
    public string FullName => $"{Namespace}.{Name}";
}
