/*
 * Carries out one fighter's use of a skill and writes it into a FightData. UseSkill starts the
 * cooldown, takes the cost, then goes through the stages of the skill: CalcTargetList refills the
 * shared targetList, and UseOn handles each target in it. UseOn adds the damage of the stage, then
 * the buffs, and copies what changed on the target into the report.
 */
namespace Cangming.World;

/// <summary>What one fighter does in its turn.</summary>
partial class GSFightMgr
{
    /// <summary>Pays for the skill and notes what is left.</summary>
    public static void CalcSkillCost(GSActor actor, GSSkill skill, FightData data)
    {
        // Paid first, so that the values read below are what is left after the payment. A cost of
        // 0 leaves its two fields in data untouched.
        actor.CalcSkillCost(skill);
        if (skill.proto.needHp > 0)
        {
            data.changeHP = -skill.proto.needHp;
            data.hp = actor.attValue[AttrShowType.attr_hp];
        }

        if (skill.proto.needMp > 0)
        {
            data.changeMP = -skill.proto.needMp;
            data.mp = actor.attValue[AttrShowType.attr_mp];
        }

        if (skill.proto.needSpirit > 0)
        {
            data.changeSpirit = -skill.proto.needSpirit;
            data.spirit = actor.attValue[AttrShowType.attr_spirit];
        }
    }

    /// <summary>Puts on the target what the skill brings on that occasion (one of TriggerDefine.ETEE_).</summary>
    public static void OnActiveSkillBuffTrigger(GSActor actor, GSActor target, GSSkill skill, int eventType)
    {
        var triggers = skill.proto.triggerId;
        var buffs = skill.proto.triggerBuff;
        // The two arrays are read in pairs and the shorter one ends the loop. A buff id below 1,
        // an unknown trigger or another occasion passes over that pair alone.
        for (var i = 0; i < triggers.Length && i < buffs.Length; i++)
        {
            if (buffs[i] > 0 && TriggerInfo.Find(triggers[i]) is { } trigger && trigger.eventType == eventType)
            {
                target.TryAddBuff(actor, buffs[i], trigger);
            }
        }
    }

    private static void UseSkill(GSActor actor, GSSkill skill, FightData data)
    {
        skill.StartCoolDown();
        data.actorId1 = actor.id;
        data.skillId = skill.typeId;
        CalcSkillCost(actor, skill, data);
        // The skill's attribute group counts only while its stages run. The same call with false
        // after the loop takes it off, so a return in between would leave it on the actor.
        actor.CalcAttGroupEffect(skill.proto.skillAttributeId, true, true);
        var stages = skill.proto.damegePro.Length;
        // A skill without stages still gets one pass, with -1 handed to UseOn, so that its buffs
        // reach somebody. With three stages the passes are 0, 1 and 2, each with targets picked
        // afresh.
        for (var i = 0; i < Math.Max(stages, 1); i++)
        {
            CalcTargetList(i, actor, skill);
            foreach (var target in targetList)
            {
                // Stages pass over the actor even when the list holds him; a skill without stages
                // may land on him.
                if (stages == 0 || target != actor)
                {
                    UseOn(target, actor, skill, stages == 0 ? -1 : i, data.AddNewToDmgs());
                }
            }
        }

        actor.CalcAttGroupEffect(skill.proto.skillAttributeId, false, true);
    }

    /// <summary>One stage of the skill on one target; without a stage it does nothing but bring its buffs.</summary>
    private static void UseOn(GSActor target, GSActor actor, GSSkill skill, int stage, FightDmgData data)
    {
        // Cleared before, so that nothing older gets into this entry, and again at the end.
        // AddRange copies the entries, so the last clearing does not empty the report.
        target.ClearFightBuff();
        data.actorId2 = target.id;
        if (stage >= 0)
        {
            CalcSkillDmg(stage, actor, target, skill, data);
        }

        OnActiveSkillBuffTrigger(actor, target, skill, TriggerDefine.ETEE_Use);
        if (target.listFightBuff.Count > 0)
        {
            data.GetAddBuff(true).AddRange(target.listFightBuff);
        }

        if (target.listFightDelBuff.Count > 0)
        {
            data.GetDelBuff(true).AddRange(target.listFightDelBuff);
        }

        target.ClearFightBuff();
    }
}
