namespace Cangming.World;

/// <summary>The fight skills in use.</summary>
partial class GSActor
{
    /// <summary>The skill for this round; null when none can be used.</summary>
    public GSSkill? GetCanUseSkill() => throw new NotImplementedException();
    public bool CheckSkillCost(GSSkill? skill) => throw new NotImplementedException();
    public bool CheckSkillLimit(GSSkill skill) => throw new NotImplementedException();
    public void CalcSkillCost(GSSkill skill) => throw new NotImplementedException();
    public void ClearSkillCoolDown() => throw new NotImplementedException();
    public void UpdateSkillCoolDown() => throw new NotImplementedException();
}
