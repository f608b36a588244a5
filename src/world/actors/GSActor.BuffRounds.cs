namespace Cangming.World;

/// <summary>Buffs and conditions in a fight.</summary>
partial class GSActor
{
    public void UpdateRoundBuff() => throw new NotImplementedException();
    public void UpdateDelRoundBuff() => throw new NotImplementedException();
    public void RemoveAllRoundBuff() => throw new NotImplementedException();
    public void ClearFightBuff() => throw new NotImplementedException();
    public bool IsFighting() => throw new NotImplementedException();
    public void SetFightTeam(int v) => throw new NotImplementedException();
    public void SetFightDmgData(FightDmgData? data) => throw new NotImplementedException();
    public int GetSpecialState() => throw new NotImplementedException();
    public void SetSpecialState(int s) => throw new NotImplementedException();
    public void UnSetSpecialState(int s) => throw new NotImplementedException();
    public bool TestTrigger(GSActor? target, TriggerInfo triggerPro) => throw new NotImplementedException();
    public bool TestStateTrigger(GSActor? target, TriggerInfo triggerPro) => throw new NotImplementedException();
}
