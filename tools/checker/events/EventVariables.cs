/*
 * Checks the columns in which events write, test and show the world's variables. Check looks at
 * the names in VarTmpl first, then splits the changes and conditions of each event into parts that
 * must match a pattern, whose first group is the variable's name. Each name found, also those in
 * the event's text, must have a row in VarTmpl.
 */
using System.Text.RegularExpressions;

namespace Cangming.Checker.Events;

/// <summary>How events write and test the world's variables.</summary>
static partial class EventVariables
{
    public static void Check(Content content)
    {
        // The patterns below take names of the same letters and digits, so a variable with any
        // other sign could not be written or tested.
        foreach (var variable in content.Rows<VarTmpl>().Where(variable => !Name.IsMatch(variable.name)))
        {
            content.Report(variable, nameof(variable.name), "must be letters and digits only");
        }

        foreach (var row in content.Rows<EventTmpl>())
        {
            if (row.changeVar.Length > 0)
            {
                // Split keeps empty parts, so a ; at the end leaves one that fails the pattern.
                CheckParts(content, row, nameof(row.changeVar), row.changeVar.Split(';'), Change, "must read a=1;b+=2;c-=1, without blanks, negative numbers or a ; at the end");
            }

            if (row.varCdt.Contains("&&") && row.varCdt.Contains("||"))
            {
                content.Report(row, nameof(row.varCdt), "may not have both && and ||: only the first would count");
            }
            else if (row.varCdt.Length > 0)
            {
                CheckParts(content, row, nameof(row.varCdt), row.varCdt.Split(["&&", "||"], StringSplitOptions.None), Test, "must read a>=3 with one of ==, >, <, >=, <=, joined by && or by ||, without blanks");
            }

            foreach (var name in EventTexts.Variables(row.desc))
            {
                CheckDeclared(content, row, nameof(row.desc), name);
            }
        }
    }

    private static void CheckParts(Content content, EventTmpl row, string column, string[] parts, Regex form, string how)
    {
        // Stops at the first malformed part, so a column gets this report once; names in the parts
        // before it have been checked by then.
        foreach (var match in parts.Select(part => form.Match(part)))
        {
            if (match.Success)
            {
                CheckDeclared(content, row, column, match.Groups[1].Value);
            }
            else
            {
                content.Report(row, column, how);
                return;
            }
        }
    }

    private static void CheckDeclared(Content content, EventTmpl row, string column, string name)
    {
        // The comparison is exact, so Gold and gold are two variables.
        if (!content.Rows<VarTmpl>().Any(variable => variable.name == name))
        {
            content.Report(row, column, $"the variable {name} must have a row in VarTmpl, or tests on it never hold");
        }
    }

    [GeneratedRegex("^[A-Za-z0-9]+$")]
    private static partial Regex Name { get; }

    /// <summary>
    /// A minus sign is refused after the operator, which rules out negative numbers.
    /// </summary>
    [GeneratedRegex(@"^([A-Za-z0-9]+)(?:=|\+=|-=)[^=+\-\s]*$")]
    private static partial Regex Change { get; }

    /// <summary>
    /// In a&gt;=3 the name is a; a=3 fails, because a single = is no test.
    /// </summary>
    [GeneratedRegex(@"^([A-Za-z0-9]+)(?:==|>=|<=|>|<)[^=<>\s]+$")]
    private static partial Regex Test { get; }
}
