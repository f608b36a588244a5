namespace Cangming.World;

/// <summary>How an actor learns new skills and practises those it holds.</summary>
partial class GSActor
{
    /// <summary>0 when the actor may learn the skill, otherwise the number of the reason why not.</summary>
    public int CanLearnSkill(int skillTypeId, bool checkLearn) => throw new NotImplementedException();
    public void LearnSkillBook(int itemId) => throw new NotImplementedException();
    public void LearnSkill(int skillTypeId) => throw new NotImplementedException();
    public void RemoveLearnSkill() => throw new NotImplementedException();

    /// <summary>One period of learning and practice.</summary>
    public void UpdateSkillExp() => throw new NotImplementedException();

    /// <summary>True when the skill reached its top level.</summary>
    public bool ChangeSkillExp(GSSkill skill, int value) => throw new NotImplementedException();
    public int TalentAddSkillExp(GSSkill skill, int value) => throw new NotImplementedException();
    public int CharacterAddSkillExp(GSSkill skill, int value) => throw new NotImplementedException();
    public void ModSkillExpSpeed(int value) => throw new NotImplementedException();
}
