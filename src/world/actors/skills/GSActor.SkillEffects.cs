/*
 * Puts on an actor what a skill gives and takes it off again. AddSkill and RemoveSkill call the
 * two halves, and ChangeSkillExp calls both at a new level, first with the old row and then with
 * the new one. Each row must come off as it went on, or its values stay behind in the attributes.
 */
namespace Cangming.World;

/// <summary>What holding a skill gives: fight skills, attributes, a better chance to break through.</summary>
partial class GSActor
{
    public void AddSkillEffect(SkillInfo row)
    {
        if (row.skillCategory != SkillDefine.ST_Fight)
        {
            foreach (var skillTypeId in row.activationSkillId)
            {
                // Only fight skills are brought along. AddSkill calls back into this method for
                // them, but their category skips the loop, so it goes no deeper.
                if (SkillInfo.Find(skillTypeId) is { skillCategory: SkillDefine.ST_Fight } fightSkill)
                {
                    AddSkill(new GSSkill(fightSkill, id));
                }
            }
        }

        SkillChangeRealmBreakProb(row, true);
        CalcAttGroupEffect(row.roleAttributeId, true, true);
    }

    public void DelSkillEffect(SkillInfo row)
    {
        foreach (var skillTypeId in row.activationSkillId)
        {
            // RemoveSkill leaves alone what is not held or cannot be forgotten, and itself calls
            // DelSkillEffect for what it removes.
            RemoveSkill(GSSkill.GetIdFromTypeId(skillTypeId));
        }

        SkillChangeRealmBreakProb(row, false);
        CalcAttGroupEffect(row.roleAttributeId, false, true);
    }

    public void SkillChangeRealmBreakProb(SkillInfo? row, bool bAdd)
    {
        // Both ends of the range count: with breakState 3 and 5, realms 3, 4 and 5 get the bonus.
        // Fewer than two entries give none.
        if (row is { breakState: [int lowest, int highest, ..], breakStatePro: > 0 } && lowest <= realm && realm <= highest)
        {
            ModAttModValue(AttrShowType.attr_level_prob, bAdd ? row.breakStatePro : -row.breakStatePro);
        }
    }

    public void AllSkillChangeRealmBreakProb()
    {
        // This only adds, so the attribute must not contain these bonuses yet; a second call would
        // count them twice.
        foreach (var (_, skill) in mapSkill)
        {
            SkillChangeRealmBreakProb(skill.proto, true);
        }

        foreach (var (_, skill) in mapFightSkill)
        {
            SkillChangeRealmBreakProb(skill.proto, true);
        }
    }
}
