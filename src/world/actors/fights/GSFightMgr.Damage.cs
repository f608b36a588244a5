/*
 * Works out what one skill does to one target and writes it into the replay record. CalcSkillDmg
 * is the entry: it relies on hitTargetMap and critTargetMap being filled for this use of the
 * skill, takes the damage from GetDamage, changes HP, then handles life drain, hit triggers and
 * experience. The shares for defence, reduction and drain all go through ShareBeyond, which sets a
 * strength of one side against a resistance of the other.
 */
namespace Cangming.World;

/// <summary>What a hit does.</summary>
partial class GSFightMgr
{
    public static void CalcSkillDmg(int index, GSActor actor, GSActor target, GSSkill skill, FightDmgData data)
    {
        data.actorId2 = target.id;
        if (!hitTargetMap.Contains(target.id))
        {
            data.miss = true;
            return;
        }

        // Pure damage passes by defence, crits and reduction. The flat amount reaches HP with its
        // own sign: -50 becomes a damage of 50, and HP changes by -50.
        var damage = skill.proto.damageType == SkillDefine.SDT_Pure
            ? -skill.GetDamege(index)
            : GetDamage(index, actor, target, skill, data);
        target.ChangeHP(-damage);
        data.changeHP2 = -damage;
        // Read after the change, as the record shows what is left and the test for a kill below
        // depends on it.
        data.hp2 = target.attValue[AttrShowType.attr_hp];
        CalSuckBloodEffect(actor, target, damage, data);
        OnActiveSkillBuffTrigger(actor, target, skill, TriggerDefine.ETEE_Hit);
        if (data.hp2 <= 0)
        {
            actor.AddFightExp(RoleState.GetRealm(target.realm)?.fightingExp ?? 0);
        }
    }

    /// <summary>The share of the target's defence that counts.</summary>
    public static float CalDecDefenseCoef(GSActor actor1, GSActor actor2, GSSkill skill) =>
        skill.proto.damageType == SkillDefine.SDT_Attack
            ? 1 - ShareBeyond(actor1, AttrShowType.attr_dec_defense, actor2, AttrShowType.attr_undec_defense)
            : 1 - ShareBeyond(actor1, AttrShowType.attr_dec_magic_defense, actor2, AttrShowType.attr_undec_magic_defense);

    /// <summary>The share of the damage that gets through to actor 2.</summary>
    public static float CalDerateCoef(GSActor actor1, GSActor actor2) =>
        1 - ShareBeyond(actor2, AttrShowType.attr_derate, actor1, AttrShowType.attr_underate);

    /// <summary>Lets the attacker live on what its target lost.</summary>
    public static void CalSuckBloodEffect(GSActor actor1, GSActor actor2, int damage, FightDmgData data)
    {
        // The fraction is cut off: a share of 0.25 of 50 damage gives 12. Below 1 nothing is
        // healed and the record's fields for the attacker stay untouched.
        var stolen = (int)(ShareBeyond(actor1, AttrShowType.attr_blood, actor2, AttrShowType.attr_unblood) * damage);
        if (stolen >= 1)
        {
            actor1.ChangeHP(stolen);
            data.changeHP1 = stolen;
            data.hp1 = actor1.attValue[AttrShowType.attr_hp];
        }
    }

    private static int GetDamage(int index, GSActor actor, GSActor target, GSSkill skill, FightDmgData data)
    {
        var (attack, defence) = skill.proto.damageType == SkillDefine.SDT_Attack
            ? (actor.attValue[AttrShowType.attr_wuli], target.attValue[AttrShowType.attr_defense])
            : (actor.attValue[AttrShowType.attr_magic_attack], target.attValue[AttrShowType.attr_magic_defense]);
        // Attack 100 against defence 80 of which half counts leaves 60; it never falls below 0. A
        // skill share of one and a half times FullShare makes that 90, and a flat 10 makes it 100,
        // before any crit.
        var force = Math.Max(attack - CalDecDefenseCoef(actor, target, skill) * defence, 0);
        var damage = force * skill.GetDamegePro(index) / FullShare + skill.GetDamege(index);
        if (critTargetMap.Contains(target.id))
        {
            data.crit = true;
            damage *= actor.attValue[AttrShowType.attr_crit_amount] / (float)FullShare;
        }

        // A hit costs at least 1, even when the reduction swallows everything.
        return (int)Math.Max(damage * CalDerateCoef(actor, target), 1);
    }

    /// <summary>
    /// Clamped to 0 to 1: a resistance above the strength gives 0 rather than a bonus for the other
    /// side, and a surplus beyond FullShare counts as 1.
    /// </summary>
    private static float ShareBeyond(GSActor actor, int strength, GSActor other, int resistance) =>
        Math.Clamp((actor.attValue[strength] - other.attValue[resistance]) / (float)FullShare, 0, 1);
}
