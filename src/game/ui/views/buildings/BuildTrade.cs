using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>The skill that counts in a building: an attribute of its workers, in hundredths of a percent.</summary>
public sealed record BuildTrade(int Attribute, string Name)
{
    /// <summary>None where everybody is as good as the next. Those who help another building lend it their skill in its trade.</summary>
    public static BuildTrade? Of(int typeId)
    {
        var helped = BuildingInfo.Find(typeId)?.affectBuildingId ?? 0;
        var attribute = AttrHelper.BuildTypeToAttrType(helped > 0 ? BuildingKind.FirstLevel(helped) : typeId);
        return NameOf(attribute) is { } name ? new BuildTrade(attribute, name) : null;
    }

    public int SkillOf(ActorData? actor) => actor?.attr.ElementAtOrDefault(Attribute) ?? 0;

    public string PercentOf(ActorData? actor) => $"{SkillOf(actor) / 100}%";

    public static string? NameOf(int attribute) => attribute switch
    {
        AttrShowType.attr_medicine => "炼丹",
        AttrShowType.attr_forging => "炼器",
        AttrShowType.attr_plant => "种植",
        AttrShowType.attr_symbol => "制符",
        AttrShowType.attr_zhenfa => "阵法",
        AttrShowType.attr_mining => "挖矿",
        AttrShowType.attr_cultivate => "养殖",
        AttrShowType.attr_search => "寻宝",
        _ => null,
    };
}
