namespace Cangming.World;

/// <summary>What events do to forces.</summary>
partial class GSForce
{
    internal static readonly EventFunctions<GSForce> eventFunctions = new("势力")
    {
        [0] = static (force, tmplId, type, _, context) => context.Tell("招收弟子", force.CreateDisciple(tmplId, type)),
        [1] = static (force, rewardId, _, _, context) => context.Tell("道具奖励", force.GetItemReward(rewardId)),
        [2] = static (force, monsterGroupId, _, _, _) => force.MonsterBattle(monsterGroupId),
        [7] = static (force, least, most, party, context) => force.AttackPlayerForce(least, most, party, context),
        [8] = static (force, _, _, _, _) => force.world.SaveRecord(),
        [11] = static (force, disasterId, _, _, _) => force.world.TryStartDisaster(disasterId),
        [12] = static (force, unchartedId, _, _, _) => force.world.TryStartUncharted(unchartedId),
        [18] = static (force, filter, change, _, context) => force.ChangeAroundForceFriendShip(filter, change, context),
    };

    /// <summary>A new person of the family (0) or from outside (1); the name as a link, null when nobody came.</summary>
    public string? CreateDisciple(int tmplId, int discipleType)
    {
        switch (discipleType)
        {
            case 0:
                return world.AddFamilyDiscipleActor(this, GSWorld.FindUnit(tmplId)).Link;
            case 1:
                return world.AddOutsiderDiscipleActor(this, tmplId).Link;
            case 2:
                Logger.Error("生成弟子失败,类型错误!");
                return null;
            default:
                return null;
        }
    }

    /// <summary>Gives the reward to the force; what it was, as a text.</summary>
    public string GetItemReward(int rewardId)
    {
        GSRewardMgr.GetReward(rewardId, null, this, true);
        return GSRewardMgr.GetRewardString();
    }

    /// <summary>Monsters raid the home island.</summary>
    public bool MonsterBattle(int monsterGroupId)
    {
        GSFightMgr.MonsterAttackIsland(this, monsterGroupId, homeCenterIslandId);
        return true;
    }

    /// <summary>Changes the friendship with somebody in view, whom the event then knows; false when nobody is.</summary>
    public bool ChangeAroundForceFriendShip(int filterFlag, int changeValue, EventNode context)
    {
        if (RandomSelectForceInFov(filterFlag) is not { } other)
        {
            return false;
        }

        context.SetOtherForce(other);
        world.ChangeForcesFriendship(id, other.id, Narrow.ToShort(changeValue));
        return true;
    }
}
