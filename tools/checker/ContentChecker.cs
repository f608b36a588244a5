using Cangming.Checker.Assets;
using Cangming.Checker.Columns;
using Cangming.Checker.Events;
using Cangming.Checker.Tables;
using Cangming.Checker.Texts;

namespace Cangming.Checker;

/// <summary>Finds what is wrong in the game's content.</summary>
public static class ContentChecker
{
    /// <summary>One entry for each subject that has rules. Whatever else the content comes to hold gets its entry here.</summary>
    private static readonly Action<Content>[] ruleSets =
    [
        ColumnRules.Check,
        AdvertisingTmplRules.Check,
        BreakChanceRules.Check,
        BuffInfoRules.Check,
        BuildingInfoRules.Check,
        EntityTmplRules.Check,
        EquipmentRules.Check,
        ExpeditionTmplRules.Check,
        FamilyTmplRules.Check,
        ForcesLvTmplRules.Check,
        HeaderImageRules.Check,
        HelpTmplRules.Check,
        IslandTmplRules.Check,
        ItemSources.Check,
        ItemTmplRules.Check,
        LifeProfessionInfoRules.Check,
        MakingItemInfoRules.Check,
        MonsterGroupRules.Check,
        NameRules.Check,
        QuestTmplRules.Check,
        RewardRules.Check,
        RoleSpiritRootRules.Check,
        RoleStateRules.Check,
        RoleTalentRules.Check,
        SceneTmplRules.Check,
        SkillActionTmplRules.Check,
        SkillInfoRules.Check,
        StoreRules.Check,
        TriggerInfoRules.Check,
        UnitAttrTmplRules.Check,
        UnitCreateTmplRules.Check,
        EventTmplRules.Check,
        TextRules.Check,
        SettingsRules.Check,
        SoundRules.Check,
        TableFileRules.Check,
    ];

    /// <summary>Rules on what the packer has made of the content.</summary>
    private static readonly Action<Content, PackedContent>[] packedRuleSets =
    [
        BundleRules.Check,
        FontRules.Check,
        LayoutRules.Check,
        PictureRules.Check,
        ModelRules.Check,
        SoundRules.Check,
    ];

    public static Content Read(string folder) => new(ContentFiles.Read(folder));

    /// <summary>Everything that breaks a rule, by file and line. Without packed content only the sources are checked.</summary>
    public static IReadOnlyList<Finding> Check(Content content, PackedContent? packed = null)
    {
        foreach (var check in ruleSets)
        {
            check(content);
        }

        if (packed != null)
        {
            foreach (var check in packedRuleSets)
            {
                check(content, packed);
            }
        }
        return [.. content.Findings.OrderBy(finding => finding.File, StringComparer.Ordinal).ThenBy(finding => finding.Line)];
    }
}
