/*
 * Fills the static stores that the rest of the game reads: GAMECFG first, then StringConfig, then
 * each table in the order of All. An entry of All carries the loader of its table and a check
 * against the files of another provider. For a Saved table the check tells whether those files
 * have a row whose key is not loaded here, while an Unsaved one answers false without reading. The
 * loaded tables must therefore be in place before that check means anything.
 */
namespace Cangming.Config;

/// <summary>All that the game reads before a world can be: its settings, its texts, its tables.</summary>
public static class GameTables
{
    /// <summary>The tables that the game reads, in the order in which it reads them, and whether saves hold keys of their rows.</summary>
    public static IReadOnlyList<GameTable> All { get; } =
    [
        GameTable.Saved<BuffInfo>(),
        GameTable.Unsaved<EquipGenerateInfo>(),
        GameTable.Saved<EventTmpl>(),
        GameTable.Saved<VarTmpl>(),
        GameTable.Saved<FamilyTmpl>(),
        GameTable.Unsaved<FemaleName>(),
        GameTable.Unsaved<HeaderImage>(),
        GameTable.Unsaved<IslandResourceTmpl>(),
        GameTable.Saved<IslandTmpl>(),
        GameTable.Saved<ItemTmpl>(),
        GameTable.Saved<MakingItemInfo>(),
        GameTable.Unsaved<MaleName>(),
        GameTable.Unsaved<RewardGroup>(),
        GameTable.Unsaved<RewardInfo>(),
        GameTable.Unsaved<RoleAttributeUp>(),
        GameTable.Saved<RoleSpiritRoot>(),
        GameTable.Saved<RoleState>(),
        GameTable.Saved<RoleTalent>(),
        GameTable.Saved<SceneTmpl>(),
        GameTable.Saved<SkillInfo>(),
        GameTable.Unsaved<SkillActionTmpl>(),
        GameTable.Unsaved<StoreInfo>(),
        GameTable.Unsaved<SurName>(),
        GameTable.Unsaved<TriggerTmpl>(),
        GameTable.Unsaved<UnitAttrTmpl>(),
        GameTable.Saved<UnitCreateTmpl>(),
        GameTable.Unsaved<FamilyName>(),
        GameTable.Unsaved<IslandName>(),
        GameTable.Unsaved<SecondName>(),
        GameTable.Saved<BloodTmpl>(),
        GameTable.Saved<BuildingInfo>(),
        GameTable.Saved<ExpeditionTmpl>(),
        GameTable.Unsaved<MonsterGroup>(),
        GameTable.Saved<LifeProfessionInfo>(),
        GameTable.Saved<DisasterTmpl>(),
        GameTable.Saved<AdvertisingTmpl>(),
        GameTable.Saved<FightingLvTmpl>(),
        GameTable.Unsaved<EditProfession>(),
        GameTable.Unsaved<HelpTmpl>(),
        GameTable.Saved<QuestTmpl>(),
        GameTable.Unsaved<ForcesLvTmpl>(),
        GameTable.Saved<ActivityTmpl>(),
        GameTable.Saved<EntityTmpl>(),
        GameTable.Saved<EquipSpiritualTmpl>(),
        GameTable.Unsaved<EquipPromoteTmpl>(),
        GameTable.Saved<TdStoreInfo>(),
        GameTable.Saved<CharacterTmpl>(),
        GameTable.Unsaved<TriggerInfo>(),
        GameTable.Unsaved<FamilyStart>(),
    ];

    /// <summary>Stops at the first file that cannot be read.</summary>
    public static void Load(JsonFileProvider provider)
    {
        // A missing or empty file leaves the settings as they are. Values are laid over the
        // present ones with no reset before, so on a second load a setting that the file omits
        // keeps its value.
        GAMECFG.LoadConfig(provider.GetJsonFile("GAMECFG"));
        // This name carries its extension, unlike the one above. Null counts as a text without
        // lines, and keys loaded earlier stay unless the file names them again.
        StringConfig.LoadFromFile(provider.TryGetFileText("textConfig.txt"));
        // An exception leaves the loop at once: tables before the failing one are already filled,
        // those after it are untouched.
        foreach (var table in All)
        {
            table.Load(provider);
        }
    }
}
