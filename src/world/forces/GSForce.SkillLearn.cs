namespace Cangming.World;

/// <summary>The scripture pavilion: what the force has its members learn.</summary>
partial class GSForce
{
    public readonly GSSkillLearn[] skillLearns =
        [.. Enumerable.Range(0, GSConstants.MaxSkillLearnGroup).Select(static _ => new GSSkillLearn())];

    public void AddSkillLearn(int group, int itemId) => throw new NotImplementedException();

    /// <summary>Other forces offer every skill whose book they get.</summary>
    public void AddSkillLearn(GSItem item) => throw new NotImplementedException();
    public void RemoveSkillLearn(int group, int skillTypeId) => throw new NotImplementedException();
    public void SetSkillLearnLvLimit(int group, int lv) => throw new NotImplementedException();
    public void SetSkillLearnStatusLimit(int group, byte status) => throw new NotImplementedException();
    public void SetSkillLearnRootLimit(int group, byte root) => throw new NotImplementedException();
    public void SetSkillLearnPositionLimit(int group, byte position) => throw new NotImplementedException();
    public void PushForceSkillLearnData() => throw new NotImplementedException();

    /// <summary>Starts the member on the best skill that is on offer to it.</summary>
    public void TryLearnSkill(GSActor? actor) => throw new NotImplementedException();

    /// <summary>Has the member give up its weakest method for a better one.</summary>
    public void TryChangeSkill(GSActor? actor) => throw new NotImplementedException();
}
