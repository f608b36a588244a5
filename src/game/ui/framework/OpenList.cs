namespace Cangming.Game.UI;

/// <summary>Nothing in an open list changes places, or a click would meet the wrong row: what is new comes at the end.</summary>
public static class OpenList
{
    public static List<T> Keep<T>(IEnumerable<T> now, IEnumerable<T> shown, Func<T, int> idOf)
    {
        var places = shown.Select(idOf).Distinct().Index().ToDictionary(it => it.Item, it => it.Index);
        return [.. now.OrderBy(it => places.GetValueOrDefault(idOf(it), int.MaxValue))];
    }
}
