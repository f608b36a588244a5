namespace Cangming.World;

/// <summary>Somebody who might learn a skill, in the world or in the window.</summary>
public interface ISkillPupil
{
    int Realm { get; }

    int Sex { get; }

    int Comprehension { get; }

    bool HasRoot(int rootType);

    bool HasTalent(int talentId);

    /// <summary>At whatever level.</summary>
    bool HasSkill(int skillTypeId);

    int CountSkills(int category);
}
