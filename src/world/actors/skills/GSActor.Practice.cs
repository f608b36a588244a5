namespace Cangming.World;

/// <summary>The practice that raises methods from level to level.</summary>
partial class GSActor
{
    /// <summary>What the main skill gets of the practice when others are practised beside it.</summary>
    internal const double MajorShare = 0.6;

    // Talents and characters that speed up practice. Hardly anybody has one, and everybody practises in every period.
    private int practiceTraits;

    /// <summary>One period of learning and practice.</summary>
    public void UpdateSkillExp()
    {
        if (learnSkillTypeId > 0)
        {
            UpdateLearning();
        }

        if ((majorSkillId < 1 && minorSkillNum < 1) || RoleState.GetRealm(realm) is not { } row)
        {
            return;
        }

        var gain = Narrow.ToInt((long)row.skillAddExp * (attValue[AttrShowType.attr_wuxin] + skillExpSpeed) / 100);
        var majorShare = majorSkillId < 1 ? 0 : minorSkillNum < 1 ? gain : (int)(gain * MajorShare);
        var minorShare = minorSkillNum < 1 ? 0 : (gain - majorShare) / minorSkillNum;

        // A new level can bring skills or take some away.
        for (var i = 0; i < mapSkill.Count; i++)
        {
            var skill = mapSkill.GetAt(i).Value;
            if (!skill.IsStop())
            {
                var share = skill.IsMajor() ? majorShare : minorShare;
                var more = practiceTraits > 0 ? TalentAddSkillExp(skill, share) + CharacterAddSkillExp(skill, share) : 0;
                ChangeSkillExp(skill, share + more);
            }
        }
    }

    /// <summary>True when the skill reached its top level, where practice ends. What is left over at a new level is lost.</summary>
    public bool ChangeSkillExp(GSSkill skill, int value)
    {
        skill.exp = Narrow.ToInt((long)skill.exp + value);
        var isTop = false;
        if (skill.exp >= skill.maxExp && SkillInfo.Find(skill.typeId + 1) is { } row)
        {
            DelSkillEffect(skill.proto);
            skill.SetLevel(row);
            AddSkillEffect(row);
            if (NextLevel(row) is { } next)
            {
                skill.maxExp = next.skillExp;
            }
            else
            {
                isTop = true;
                SkillChangeState(skill, GSSkill.ESST_Stop, false);
            }
        }

        SendSyncSkillData(skill);
        return isTop;
    }

    public int TalentAddSkillExp(GSSkill skill, int value)
    {
        var speed = 0;
        foreach (var talent in talents)
        {
            speed += SpeedFor(skill, talent.skillSpeedId, talent.skillSpeedValue);
        }

        return ShareOf(value, speed);
    }

    public int CharacterAddSkillExp(GSSkill skill, int value)
    {
        var speed = 0;
        foreach (var character in characters)
        {
            speed += SpeedFor(skill, character.skillSpeedId, character.skillSpeedValue);
        }

        return ShareOf(value, speed);
    }

    private void CountPracticeTrait(int[] skillSpeedId, int sign) => practiceTraits += skillSpeedId.Length > 0 ? sign : 0;

    public void ModSkillExpSpeed(int value) => skillExpSpeed = Math.Max(skillExpSpeed + value, 0);

    private static int SpeedFor(GSSkill skill, int[] skillIds, int speed) =>
        skillIds.Length > 0 && (skillIds[0] == -1 || skillIds.Contains(skill.GetId())) ? speed : 0;

    private static int ShareOf(int value, int tenThousandths) => (int)((long)value * tenThousandths / FullShare);
}
