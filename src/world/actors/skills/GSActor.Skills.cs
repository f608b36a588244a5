namespace Cangming.World;

/// <summary>The skills that an actor holds, at most one level of each.</summary>
partial class GSActor
{
    /// <summary>The fight skills, the lowest priority first.</summary>
    public readonly List<GSSkill> fightSkillList = [];
    public readonly List<GSSkill> passiveSkillList = [];

    public GSSkill? GetSkill(int skillId) => throw new NotImplementedException();
    public GSSkill? GetSkillFromTypeId(int skillTypeId) => throw new NotImplementedException();
    public bool IsHaveSkill(int skillTypeId) => throw new NotImplementedException();

    /// <summary>Whether a skill of that quality or a better one is held.</summary>
    public bool IsHaveQualitySkill(int quality) => throw new NotImplementedException();
    public void InitRandomSkill(UnitCreateTmpl? createTmpl) => throw new NotImplementedException();

    /// <summary>Takes the skill up at once, if the actor could learn it.</summary>
    public bool TryAddSkill(int skillTypeId) => throw new NotImplementedException();
    public void AddSkill(GSSkill skill) => throw new NotImplementedException();
    public void loadAddSkill(int skillTypeId, int skillExp, byte skillState, bool isLock) => throw new NotImplementedException();
    public void RemoveSkill(int skillId) => throw new NotImplementedException();
    public void SkillChangeState(int skillId, byte newState) => throw new NotImplementedException();
    public void SkillChangeState(GSSkill skill, byte newState, bool bSend) => throw new NotImplementedException();
    public void SkillChangeLock(int skillId, bool isLock) => throw new NotImplementedException();
    public void SendSyncSkillData(GSSkill skill) => throw new NotImplementedException();
}
