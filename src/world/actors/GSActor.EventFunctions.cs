/*
 * Turns the function number of an event into an action on one actor, and holds a few of those
 * actions itself. OnExecuteEvent and ExecFunc reach the table through RunAll and Run, which hand
 * over three numbers and the event's context; each lambda decides what its numbers mean.
 * OnExecuteEvent stops at a false result, so the event is then neither shown nor remembered,
 * though its attribute rewards were given before. Actions with something to report pass their text
 * to context.Tell.
 */
namespace Cangming.World;

/// <summary>What events do to actors.</summary>
partial class GSActor
{
    /// <summary>
    /// The keys are the numbers that events carry in execFunc, so renumbering an entry changes what
    /// existing events do. IsHatching depends on them too: it takes function 0 with 3 as second
    /// parameter for the pet case.
    /// </summary>
    internal static readonly EventFunctions<GSActor> eventFunctions = new("角色")
    {
        [0] = static (actor, tmplId, type, blood, context) => context.Tell("招收弟子", actor.CreateDisciple(tmplId, type, blood)),
        [1] = static (actor, rewardId, _, _, context) => context.Tell("道具奖励", actor.GetItemReward(rewardId)),
        [3] = static (actor, buffId, _, _, _) => actor.TryAddBuff(actor, buffId),
        [4] = static (actor, buffId, _, _, _) => actor.RemoveBuff(buffId, false),
        [5] = static (actor, way, _, _, _) => way == 1 ? actor.LeaveForce() : way == 2 && actor.DefectForce(),
        [6] = static (actor, monsterGroupId, _, _, _) => actor.MonsterBattle(monsterGroupId),
        [8] = static (actor, _, _, _, _) => actor.world.SaveRecord(),
        [9] = static (actor, way, _, _, _) => actor.GetActorType() == GSConstants.EAT_Role && actor.LookingToGeMarried(way),
        [10] = static (actor, type, _, _, _) => actor.DistributeLegacy(type),
        [11] = static (actor, autoUseType, _, _, context) => actor.TryUseItem(autoUseType, context),
        [16] = static (actor, skillId, _, _, _) => actor.TryAddSkill(skillId),
        [17] = static (actor, itemTmplId, _, _, _) => actor.RemoveItemEvent(itemTmplId),
        [18] = static (actor, filter, change, _, context) => actor.force?.ChangeAroundForceFriendShip(filter, change, context) == true,
        [19] = static (actor, forces, actors, _, context) => actor.KillOtherForceRandomRole(forces, actors, context),
        [20] = static (actor, forces, actors, _, context) => actor.RobOtherForceRandomRole(forces, actors, context),
        [21] = static (actor, num, type, least, context) => actor.ChangeTalentEvent(num, type, least, context),
        [22] = static (actor, way, least, bound, context) => actor.ChangeWuxinEvent(way, least, bound, context),
        [23] = static (actor, rootId, attribute, num, _) => actor.ChangeRootEvent(rootId, attribute, num),
        [27] = static (actor, _, _, _, context) => actor.RandomActiveBuildEvent(context),
        [28] = static (actor, way, character, other, _) => actor.ChangeCharacterEvent(way, character, other),
        [30] = static (actor, way, least, bound, context) => actor.ChangeBloodEvent(way, least, bound, context),
        [31] = static (actor, least, bound, _, context) => actor.ChangeRealmEvent(least, bound, context),
    };

    /// <summary>A new person, child (2) or pet (3) for the force; the name as a link, null when nobody came.</summary>
    public string? CreateDisciple(int tmplId, int discipleType, int blood)
    {
        // A beast may hatch when its keeper is dead, and their island lost.
        var nest = island != null && island.force != force ? force?.homeCenterIslandId ?? 0 : islandId;
        // Without a force only a birth (2) can succeed; unknown types give null as well. Only the
        // pet uses nest: the force's home when the actor's island now belongs to another force,
        // else the actor's own island.
        return (discipleType switch
        {
            0 when force != null => world.AddFamilyDiscipleActor(force, GSWorld.FindUnit(tmplId)),
            1 when force != null => world.AddOutsiderDiscipleActor(force, tmplId),
            2 => GiveBirth(tmplId),
            3 when force != null => world.AddPet(force, tmplId, blood, nest),
            _ => null,
        })?.Link;
    }

    /// <summary>Gives the reward to the actor; what it was, as a text.</summary>
    public string GetItemReward(int rewardId)
    {
        // GetRewardString takes no argument and tells what the call before it has given, so no
        // other reward may come between the two.
        GSRewardMgr.GetReward(rewardId, this, null, true);
        return GSRewardMgr.GetRewardString();
    }

    /// <summary>Monsters come to islands and forces, never to one person alone.</summary>
    public bool MonsterBattle(int monsterGroupId)
    {
        Logger.Error("[角色]不支持的事件类型-怪物来袭");
        return false;
    }

    /// <summary>Loses one of these items, if the bag holds one.</summary>
    public bool RemoveItemEvent(int typeId)
    {
        // Asked first, so that the event fails when the item is missing; true comes back only
        // after one piece was taken.
        if (!itemMgr.IsHaveItem(typeId, 1))
        {
            return false;
        }

        itemMgr.RemoveItemTypeId(typeId, 1);
        return true;
    }

    /// <summary>
    /// The mother is this actor and the father her spouse, found by id. An unknown or dead spouse
    /// gives null without a log entry, while the wrong sex is logged as an error.
    /// </summary>
    private GSActor? GiveBirth(int tmplId)
    {
        if (sex != GSConstants.ES_Woman)
        {
            Logger.Error("[{0}]生孩子失败,性别错误!", name);
            return null;
        }

        return world.FindActor(spouse) is { IsDead: false } father ? world.AddChildActor(father, this, tmplId) : null;
    }
}
