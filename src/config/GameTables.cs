namespace Cangming.Config;

/// <summary>All that the game reads before a world can be: its settings, its texts, its tables.</summary>
public static class GameTables
{
    /// <summary>The tables that the game reads, in the order in which it reads them.</summary>
    public static IReadOnlyList<GameTable> All { get; } =
    [
        GameTable.Of<BuffInfo>(),
        GameTable.Of<EquipGenerateInfo>(),
        GameTable.Of<EventTmpl>(),
        GameTable.Of<VarTmpl>(),
        GameTable.Of<FamilyTmpl>(),
        GameTable.Of<FemaleName>(),
        GameTable.Of<HeaderImage>(),
        GameTable.Of<IslandResourceTmpl>(),
        GameTable.Of<IslandTmpl>(),
        GameTable.Of<ItemTmpl>(),
        GameTable.Of<MakingItemInfo>(),
        GameTable.Of<MaleName>(),
        GameTable.Of<RewardGroup>(),
        GameTable.Of<RewardInfo>(),
        GameTable.Of<RoleAttributeUp>(),
        GameTable.Of<RoleSpiritRoot>(),
        GameTable.Of<RoleState>(),
        GameTable.Of<RoleTalent>(),
        GameTable.Of<SceneTmpl>(),
        GameTable.Of<SkillInfo>(),
        GameTable.Of<SkillActionTmpl>(),
        GameTable.Of<StoreInfo>(),
        GameTable.Of<SurName>(),
        GameTable.Of<TriggerTmpl>(),
        GameTable.Of<UnitAttrTmpl>(),
        GameTable.Of<UnitCreateTmpl>(),
        GameTable.Of<FamilyName>(),
        GameTable.Of<IslandName>(),
        GameTable.Of<SecondName>(),
        GameTable.Of<BloodTmpl>(),
        GameTable.Of<BuildingInfo>(),
        GameTable.Of<ExpeditionTmpl>(),
        GameTable.Of<MonsterGroup>(),
        GameTable.Of<LifeProfessionInfo>(),
        GameTable.Of<DisasterTmpl>(),
        GameTable.Of<AdvertisingTmpl>(),
        GameTable.Of<FightingLvTmpl>(),
        GameTable.Of<EditProfession>(),
        GameTable.Of<HelpTmpl>(),
        GameTable.Of<QuestTmpl>(),
        GameTable.Of<ForcesLvTmpl>(),
        GameTable.Of<ActivityTmpl>(),
        GameTable.Of<EntityTmpl>(),
        GameTable.Of<EquipSpiritualTmpl>(),
        GameTable.Of<EquipPromoteTmpl>(),
        GameTable.Of<TdStoreInfo>(),
        GameTable.Of<CharacterTmpl>(),
        GameTable.Of<TriggerInfo>(),
        GameTable.Of<FamilyStart>(),
    ];

    /// <summary>Stops at the first file that cannot be read.</summary>
    public static void Load(JsonFileProvider provider)
    {
        GAMECFG.LoadConfig(provider.GetJsonFile("GAMECFG"));
        StringConfig.LoadFromFile(provider.TryGetFileText("textConfig.txt"));
        foreach (var table in All)
        {
            table.Load(provider);
        }
    }
}
