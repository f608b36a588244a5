/*
 * Picks the fight skill for a round, takes its cost and counts its cooldown. GetCanUseSkill
 * returns the first usable entry of fightSkillList, which PlaceSkill keeps sorted with the lowest
 * skillPriority in front, so that order decides. FightResult clears the cooldowns at the end, so
 * none is carried into the next fight.
 */
namespace Cangming.World;

/// <summary>The fight skills in use.</summary>
partial class GSActor
{
    /// <summary>The skill for this round; null when none can be used.</summary>
    public GSSkill? GetCanUseSkill()
    {
        foreach (var skill in fightSkillList)
        {
            if (skill is { coolDown: < 1, proto.skillType: SkillDefine.ST_Active }
                && CheckSkillCost(skill) && CheckSkillLimit(skill))
            {
                return skill;
            }
        }

        return null;
    }

    public bool CheckSkillCost(GSSkill? skill) => skill != null
        && CanPay(AttrShowType.attr_hp, skill.proto.needHp)
        && CanPay(AttrShowType.attr_mp, skill.proto.needMp)
        && CanPay(AttrShowType.attr_spirit, skill.proto.needSpirit);

    /// <summary>Some skills wait until life or magic points have fallen far enough.</summary>
    public bool CheckSkillLimit(GSSkill skill) =>
        IsDownTo(AttrShowType.attr_hp, AttrShowType.attr_hp_max, skill.proto.hpValueRelease)
        && IsDownTo(AttrShowType.attr_mp, AttrShowType.attr_mp_max, skill.proto.mpValueRelease);

    /// <summary>
    /// Takes the cost without asking whether it can be paid; CheckSkillCost has to come first, as
    /// in GetCanUseSkill.
    /// </summary>
    public void CalcSkillCost(GSSkill skill)
    {
        if (skill.proto.needHp > 0)
        {
            ChangeHP(-skill.proto.needHp);
        }

        ChangeMP(-skill.proto.needMp);
        ChangeSpirit(-skill.proto.needSpirit);
    }

    public void ClearSkillCoolDown()
    {
        foreach (var skill in fightSkillList)
        {
            skill.coolDown = 0;
        }
    }

    public void UpdateSkillCoolDown()
    {
        foreach (var skill in fightSkillList)
        {
            // Stops at 0, where GetCanUseSkill takes the skill as ready.
            if (skill.coolDown > 0)
            {
                skill.coolDown--;
            }
        }
    }

    /// <summary>
    /// A cost of 0 or less can be paid whatever the value is, and a cost equal to the value can be
    /// paid too.
    /// </summary>
    private bool CanPay(int index, int cost) => cost <= 0 || attValue[index] >= cost;

    /// <summary>
    /// A percentage outside 1 to 99 sets no limit. With 30 and a maximum of 200 the skill opens at
    /// 60, since 60 * 100 equals 200 * 30. Multiplying as long avoids both rounding and overflow.
    /// </summary>
    private bool IsDownTo(int index, int maxIndex, int percent) =>
        percent is < 1 or > 99 || attValue[index] * 100L <= (long)attValue[maxIndex] * percent;
}
