namespace Cangming.World;

/// <summary>What events do to islands.</summary>
partial class GSIsland
{
    private const int BuildLevelUpAction = 2;
    private const int BuildRepairAction = 3;

    internal static readonly EventFunctions<GSIsland> eventFunctions = new("岛屿")
    {
        [2] = static (island, monsterGroupId, _, _, _) => island.MonsterBattle(monsterGroupId),
        [7] = static (island, least, most, party, context) => island.AttackPlayerIsland(least, most, party, context),
        [8] = static (island, _, _, _, _) => island.world.SaveRecord(),
        [12] = static (island, minRealm, maxRealm, num, _) => island.MoveActorFromCenterIsland(minRealm, maxRealm, num),
        [13] = static (island, minRealm, maxRealm, num, _) => island.MoveActorToCenterIsland(minRealm, maxRealm, num),
        [14] = static (island, action, buildTypeId, _, _) => island.AutoBuildEvent(action, buildTypeId),
        [15] = static (island, buildId, firstProduceId, produceIdEnd, _) => island.AutoBuildProduce(buildId, firstProduceId, produceIdEnd),
        [24] = static (island, entityTmplId, range, _, _) => island.AddGSEntity(entityTmplId, range),
        [25] = static (island, least, most, party, context) => island.AttackEnemyCampIsland(least, most, party, context),
        [26] = static (island, least, most, party, context) => island.AttackFriendShipEnemyIsland(least, most, party, context),
    };

    /// <summary>Monsters raid the island.</summary>
    public bool MonsterBattle(int monsterGroupId)
    {
        GSFightMgr.MonsterAttackIsland(force, monsterGroupId, this);
        return true;
    }

    /// <summary>Raises (2) or repairs (3) the first building of exactly that kind and level.</summary>
    public bool AutoBuildEvent(int action, int buildTypeId)
    {
        if (force == null)
        {
            return false;
        }

        foreach (var build in buildMgr.buildMap.Values)
        {
            if (build.typeId == buildTypeId)
            {
                return action switch
                {
                    BuildLevelUpAction => buildMgr.BuildLevelUp(force, build.buildId) == 0,
                    BuildRepairAction => buildMgr.BuildRepair(force, build.buildId) == 0,
                    _ => false,
                };
            }
        }

        return false;
    }

    /// <summary>Lets the building make the first of these products whose recipe the host has, if any.</summary>
    public bool AutoBuildProduce(int param1, int param2, int param3)
    {
        if (force == null || buildMgr.FindBuild(param1) is not { } build)
        {
            return false;
        }

        for (var produceId = param2; produceId < param3; produceId++)
        {
            if (MakingItemInfo.Find(produceId) is { } product
                && (product.formulaItemId < 1 || force.itemMgr.IsHaveItem(product.formulaItemId, 1)))
            {
                build.SetTeamProduce(produceId);
                break;
            }
        }

        return true;
    }

    /// <summary>Puts a monster or relic on the sea around the island; false without room.</summary>
    public bool AddGSEntity(int entityTmplId, int range) =>
        world.FindEntityPlace(
            Math.Max(col_min - range, 0), Math.Min(col_max + range, world.cols - 1),
            Math.Max(row_min - range, 0), Math.Min(row_max + range, world.rows - 1), out var x, out var z)
        && world.AddGSEntity(entityTmplId, this, x, z);
}
