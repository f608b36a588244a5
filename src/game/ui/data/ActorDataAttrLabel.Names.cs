namespace Cangming.Game.UI;

/// <summary>Writes names into any text. False, and the text stays, while the world is asked for one.</summary>
partial class ActorDataAttrLabel
{
    public static bool ShowActorName(RichText text, int id, string defaultName) => Write(text, Names.Actor(id, defaultName));

    public static bool ShowForceName(RichText text, int id, string defaultName) => Write(text, Names.Force(id, defaultName));

    public static bool ShowIslandName(RichText text, int id, string defaultName) => Write(text, Names.Island(id, defaultName));

    public static bool ShowActorsName(RichText text, List<int>? ids) => Write(text, Names.Actors(ids ?? []));

    public static void ShowItemsName(RichText text, IEnumerable<ItemData> items) => Write(text, Names.Items(items));

    public static void ShowSkillsName(RichText text, IEnumerable<SkillData> skills) => Write(text, Names.Skills(skills));

    public static void ShowBuffsName(RichText text, IEnumerable<BuffData> buffs) => Write(text, Names.Buffs(buffs));
}
