namespace Cangming.World;

/// <summary>Who may learn which skill.</summary>
public static class SkillLearning
{
    /// <summary>What <see cref="Check"/> answers when only the number of skills stands in the way.</summary>
    public const int TooManySkills = 10;

    /// <summary>0 when the pupil may learn the skill, otherwise the number of the reason why not.</summary>
    public static int Check(int skillTypeId, ISkillPupil pupil, bool isLearning = false)
    {
        if (SkillInfo.Find(skillTypeId) is not { } row)
        {
            return 1;
        }

        return pupil.HasSkill(skillTypeId) ? 2
            : isLearning ? 3
            : pupil.Realm < row.skillState ? 4
            : !HasRootsFor(row, pupil) ? 5
            : pupil.Comprehension < row.comprehension ? 6
            : row.sex > 0 && row.sex != pupil.Sex ? 7
            : row.traitId > 0 && !pupil.HasTalent(row.traitId) ? 8
            : row.beforeSkillId > 0 && !pupil.HasSkill(row.beforeSkillId) ? 9
            : !HasRoomFor(row, pupil) ? TooManySkills
            : 0;
    }

    private static bool HasRootsFor(SkillInfo row, ISkillPupil pupil)
    {
        foreach (var rootType in row.reloRoot)
        {
            if (rootType < 1)
            {
                break;
            }

            if (!pupil.HasRoot(rootType))
            {
                return false;
            }
        }

        return true;
    }

    private static bool HasRoomFor(SkillInfo row, ISkillPupil pupil) => pupil.CountSkills(row.skillCategory)
        < (row.skillCategory == SkillDefine.ST_Fight ? GSConstants.MaxFightSkill : GSConstants.MaxGongfaSkill);
}
