namespace Cangming.World;

/// <summary>The buffs on an actor.</summary>
partial class GSActor
{
    public bool TryAddBuff(GSActor? srcActor, int typeId, TriggerInfo? triggerPro = null) => throw new NotImplementedException();
    public bool CheckCanAddBuff(GSActor srcActor, BuffInfo buffPro) => throw new NotImplementedException();
    public int TargetTypeFlag(GSActor target) => throw new NotImplementedException();
    public bool IsHaveBuff(int typeId) => throw new NotImplementedException();
    public GSBuff? GetBuff(int typeId) => throw new NotImplementedException();
    public bool RemoveBuff(int typeId, bool isWarp) => throw new NotImplementedException();
    public void RemoveBuff(GSBuff buff) => throw new NotImplementedException();
    public void RemoveAllBuff(bool bBenefit) => throw new NotImplementedException();
    public void OnInterruptBuffEvent(int type) => throw new NotImplementedException();
    public void UpdateAllBuff() => throw new NotImplementedException();
}
