namespace Cangming.Sim;

/// <summary>The stages of cultivation, several realms each.</summary>
static class Stage
{
    public static readonly string[] Names = ["凡人", "炼气", "筑基", "金丹", "元婴", "化神", "渡劫"];
    private static readonly int[] firstRealms = [0, 1, 11, 15, 19, 23, 27];

    public static int Of(int realm) => Array.FindLastIndex(firstRealms, it => realm >= it);

    /// <summary>How many people each stage has.</summary>
    public static string Count(List<GSActor> actors) =>
        string.Join(' ', Names.Select((name, i) => (name, count: actors.Count(it => Of(it.realm) == i)))
            .Where(static it => it.count > 0)
            .Select(static it => $"{it.name} {it.count}"));
}
