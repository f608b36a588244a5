/*
 * Checks that type codes count up from 1001 in the order of namespace, then name, ignoring case.
 */
namespace Cangming.Tests.Protocol;

public class TypeCodeTests
{
    private static readonly Dictionary<string, int> Codes = Register();

    private static Dictionary<string, int> Register()
    {
        // Fills the table, so it must run before Current is read.
        __ClassList.OnRuntimeInitialize();
        // A line such as "1001 : name," becomes a pair; lines without both parts are dropped.
        return TypeCodeTable.Current.ToString().Split("\r\n")
            .Select(line => line.Trim('\t', ',').Split(" : "))
            .Where(entry => entry.Length == 2)
            .ToDictionary(entry => entry[1], entry => int.Parse(entry[0]));
    }

    [Fact]
    public void Codes_follow_the_names_without_a_gap()
    {
        var records = Codes.Keys.Where(name => name.StartsWith("vrel."))
            .OrderBy(name => name[..name.LastIndexOf('.')], StringComparer.OrdinalIgnoreCase)
            .ThenBy(name => name[name.LastIndexOf('.')..], StringComparer.OrdinalIgnoreCase)
            .ToList();

        Assert.Equal(Enumerable.Range(1001, records.Count), records.Select(name => Codes[name]));
    }
}
