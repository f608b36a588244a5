/*
 * Turns condition texts into groups of tests and keeps each group under its text, so that repeated
 * checks skip the parsing. Parse cuts the text from left to right at the nearest && or ||, and
 * GVarTerm splits each piece. Callers asking for the same text share one group object, so a change
 * to its tests shows up for all of them.
 */
namespace Cangming.World;

/// <summary>Takes texts such as a&gt;=3&amp;&amp;b==x apart, each once.</summary>
public sealed class GVarConditionParser
{
    /// <summary>
    /// A set of characters, not a separator: &gt;= is found as one operator because both its
    /// characters are in it.
    /// </summary>
    public const string kVarCdt_split = "=><";

    private const string And = "&&";
    private const string Or = "||";

    public static readonly GVarConditionParser Instance = new();

    public readonly Dictionary<string, GVarConditionGroup> vcgs = [];

    public GVarConditionGroup GetGroup(string text)
    {
        if (!vcgs.TryGetValue(text, out var group))
        {
            group = Parse(text);
            vcgs.Add(text, group);
        }

        return group;
    }

    private static GVarConditionGroup Parse(string text)
    {
        var group = new GVarConditionGroup();
        while (text.Length > 0)
        {
            var and = text.IndexOf(And, StringComparison.Ordinal);
            var or = text.IndexOf(Or, StringComparison.Ordinal);
            // The nearer joiner wins. In a>=3&&b==x, && is at 4 and || at -1, so the piece is a>=3
            // and b==x is left for the next round.
            var isAnd = and >= 0 && (or < 0 || and < or);
            var end = isAnd ? and : or;
            var piece = end > 0 ? text[..end] : text;
            // The length of And serves for both joiners, as each has two characters.
            text = end > 0 ? text[(end + And.Length)..] : "";
            if (GVarTerm.Parse(piece, kVarCdt_split) is { } term)
            {
                // The last test is also marked as "or". That has no effect, since Match reads only
                // the first test's mark, and only when there are several.
                group.cdts.Add(new GVarCondition(term.Name, term.Operator, term.Value, end <= 0 || !isAnd));
            }
            else
            {
                Logger.Error("[{0}]VarCondition无法解析!", piece);
            }
        }

        return group;
    }
}
