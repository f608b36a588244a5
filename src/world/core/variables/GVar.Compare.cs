/*
 * Tests a variable against an operand, which is escaped first just as in an assignment. Kind then
 * picks the test, so an _auto variable is compared as what it holds now. Whatever cannot be tested
 * goes through Refuse and counts as false.
 */
namespace Cangming.World;

/// <summary>How events test a variable.</summary>
partial class GVar
{
    public bool MatchCondition(string op, string value, GSWorld world)
    {
        value = world.EscapeValue(value);
        return Kind switch
        {
            VarType._int => MatchInt(op, value),
            VarType._str => MatchText(op, value),
            VarType._list => MatchList(op, value),
            _ => false,
        };
    }

    /// <summary>
    /// With 5 held, &gt;= 3 gives the order 1 and holds. The operand must be an integer whatever
    /// the operator.
    /// </summary>
    private bool MatchInt(string op, string value) => int.TryParse(value, out var number)
        ? Compare(op, intValue.CompareTo(number)) ?? Refuse("整形变量条件不支持的操作[{0}]!", op)
        : Refuse("{0}只能用于整数!, 值[{1}]转换失败!", op, value);

    /// <summary>
    /// Equality is exact and takes null as an empty text; the other operators go by the invariant
    /// culture's sort order.
    /// </summary>
    private bool MatchText(string op, string value) => op == "=="
        ? (strValue ?? "") == value
        : Compare(op, string.Compare(strValue, value, StringComparison.InvariantCulture))
            ?? Refuse("字符串变量条件不支持的操作[{0}]!", op);

    /// <summary>
    /// Here &gt; means "contains" and &lt; means "does not contain". A list that is still null
    /// contains nothing, so &lt; holds for it.
    /// </summary>
    private bool MatchList(string op, string value) => op switch
    {
        ">" => listValue?.Contains(value) == true,
        "<" => listValue?.Contains(value) != true,
        _ => Refuse("列表变量条件不支持的操作[{0}]!", op),
    };

    /// <summary>
    /// Null stands for an unknown operator, which keeps it apart from a test that fails and lets
    /// the callers report it.
    /// </summary>
    private static bool? Compare(string op, int order) => op switch
    {
        "==" => order == 0,
        ">" => order > 0,
        "<" => order < 0,
        ">=" => order >= 0,
        "<=" => order <= 0,
        _ => null,
    };

    // A variable that takes any value also takes any test.
    private bool Refuse(string error, params object[] args)
    {
        if (varType != VarType._auto)
        {
            Logger.Error(error, args);
        }

        return false;
    }
}
