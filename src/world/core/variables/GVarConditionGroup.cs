namespace Cangming.World;

/// <summary>The tests of one text. What joins the first two of them joins them all.</summary>
public sealed class GVarConditionGroup
{
    public readonly List<GVarCondition> cdts = [];

    public bool Match(GVarContext vars)
    {
        var isAny = cdts.Count > 1 && cdts[0].bOr;
        foreach (var cdt in cdts)
        {
            if (vars.MatchCondition(cdt) == isAny)
            {
                return isAny;
            }
        }

        return !isAny;
    }
}
