/*
 * Covers two subjects: the skills of a single member and the rules for what groups may learn. The
 * first go through OfActor, so an actor outside the sender's force ends the request silently. The
 * second go to the force and name a group instead of an actor.
 */
using vrel.game.skill;

namespace Cangming.World;

/// <summary>Skills of members, and what the scripture pavilion offers.</summary>
static class SkillCommands
{
    /// <summary>
    /// Adding to a group's list goes by the itemId of a book, but removing goes by skillTypeId, so
    /// the id sent for adding cannot simply be sent back for removing.
    /// </summary>
    public static readonly ForceCommand[] All =
    [
        ForceCommand.OfActor<C2S_LearnSkill>("C2S_LearnSkill", static it => it.actorId,
            static (actor, it) => actor.LearnSkillBook(it.itemId)),
        ForceCommand.OfActor<C2S_SkillChangeState>("C2S_SkillChangeState", static it => it.actorId,
            static (actor, it) => actor.SkillChangeState(it.skillId, it.state)),
        ForceCommand.OfActor<C2S_SkillChangeLock>("C2S_SkillChangeLock", static it => it.actorId,
            static (actor, it) => actor.SkillChangeLock(it.skillId, it.isLock)),
        ForceCommand.OfActor<C2S_RemoveSkill>("C2S_RemoveSkill", static it => it.actorId, Remove),
        ForceCommand.Of<C2S_AddSkillLearn>("C2S_AddSkillLearn", static (force, it) => force.AddSkillLearn(it.group, it.itemId)),
        ForceCommand.Of<C2S_RemoveSkillLearn>("C2S_RemoveSkillLearn",
            static (force, it) => force.RemoveSkillLearn(it.group, it.skillTypeId)),
        ForceCommand.Of<C2S_SetSkillLearnLvLimit>("C2S_SetSkillLearnLvLimit",
            static (force, it) => force.SetSkillLearnLvLimit(it.group, it.lv)),
        ForceCommand.Of<C2S_SetSkillLearnStatusLimit>("C2S_SetSkillLearnStatusLimit",
            static (force, it) => force.SetSkillLearnStatusLimit(it.group, it.status)),
        ForceCommand.Of<C2S_SetSkillLearnRootLimit>("C2S_SetSkillLearnRootLimit",
            static (force, it) => force.SetSkillLearnRootLimit(it.group, it.root)),
        ForceCommand.Of<C2S_SetSkillLearnPositionLimit>("C2S_SetSkillLearnPositionLimit",
            static (force, it) => force.SetSkillLearnPositionLimit(it.group, it.position)),
    ];

    private static void Remove(GSActor actor, C2S_RemoveSkill request)
    {
        // A skill still being studied is held in learnSkillTypeId, apart from the others, and
        // needs its own removal. With 301 under study, a request for 301 calls RemoveLearnSkill,
        // while one for 302 calls RemoveSkill(302).
        if (request.skillId == actor.learnSkillTypeId)
        {
            actor.RemoveLearnSkill();
        }
        else
        {
            actor.RemoveSkill(request.skillId);
        }
    }
}
