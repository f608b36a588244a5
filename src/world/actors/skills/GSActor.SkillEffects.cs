namespace Cangming.World;

/// <summary>What holding a skill gives: fight skills, attributes, a better chance to break through.</summary>
partial class GSActor
{
    public void AddSkillEffect(SkillInfo row) => throw new NotImplementedException();
    public void DelSkillEffect(SkillInfo row) => throw new NotImplementedException();
    public void SkillChangeRealmBreakProb(SkillInfo? row, bool bAdd) => throw new NotImplementedException();
    public void AllSkillChangeRealmBreakProb() => throw new NotImplementedException();
}
