using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>Names for labels. None means that the world was just asked for one: the label is shown again when it has come.</summary>
public static class Names
{
    /// <summary>A link to the person, unless it shall be plain. It leads to nobody but the family's own.</summary>
    public static string? Actor(int id, string defaultName, bool isPlain = false) =>
        id <= 0 ? defaultName
        : DataPool.Instance.RequestActorName(id) is not { } name ? null
        : isPlain || DataCache.Instance.TryGetActor(id) is null ? RichText.Escape(name) : CommonTextClicker.OfActor(id, name);

    public static string? Force(int id, string defaultName) =>
        id <= 0 ? defaultName : DataPool.Instance.RequestForceName(id) is { } name ? RichText.Escape(name) : null;

    public static string? Island(int id, string defaultName) =>
        id <= 0 ? defaultName : DataPool.Instance.RequestIslandName(id) is { } name ? RichText.Escape(name) : null;

    public static string? Actors(List<int> ids)
    {
        // Every name is asked for at once, not one after the other.
        var names = ids.Where(it => it != 0).Select(it => Actor(it, "")).ToList();
        return ids.Count == 0 ? "无" : names.Contains(null) ? null : string.Join(",", names);
    }

    public static string Items(IEnumerable<ItemData> items) => string.Join(",", items.Select(it => ItemTmpl.Find(it.itemTmplId)?.name).OfType<string>());

    /// <summary>Their numbers, not their names.</summary>
    public static string Buffs(IEnumerable<BuffData> buffs) => string.Join(",", buffs.Select(it => BuffInfo.Find(it.tmplId)?.id).OfType<int>());

    public static string Skills(IEnumerable<SkillData> skills) => string.Join(",", skills.Select(it => SkillInfo.Find(it.typeId)?.name).OfType<string>());
}
