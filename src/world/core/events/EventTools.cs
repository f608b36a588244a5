namespace Cangming.World;

/// <summary>What all events need: texts with named places, and comparisons by number.</summary>
public static class EventTools
{
    /// <summary>Fills the places in braces that the event or its executor knows; others stay.</summary>
    public static string Format(string formatStr, EventNode context) => throw new NotImplementedException();

    /// <summary>Compares: 0 equal, 1 greater, 2 less, 3 not less, 4 not greater.</summary>
    public static bool MatchCondition(int v1, int cdtType, int v2) => throw new NotImplementedException();
}
