namespace Cangming.World;

/// <summary>A lasting effect on an actor.</summary>
public sealed class GSBuff(int typeId, float costTime, byte warpTimes)
{
    public int typeId { get; private set; } = typeId;
    public readonly float costTime = costTime;
    public byte warpTimes { get; private set; } = warpTimes;
    public int startTime { get; private set; }
    public int endTime { get; private set; }
    public short round { get; private set; }
    public BuffInfo proto { get; private set; } = null!;
    public GSActor owner { get; private set; } = null!;

    public void Init(GSActor actor, BuffInfo buffPro, FightBuffData? fightBuff) => throw new NotImplementedException();
    public static void CalcInstantEffect(GSActor actor, BuffInfo buffPro, int mode, int multiple, FightBuffData? fightBuff) => throw new NotImplementedException();
    public void CalcPersistEffect(BuffInfo buffPro, bool isAdd, int multiple) => throw new NotImplementedException();
    public bool Update() => throw new NotImplementedException();
    public void UpdateRound(FightBuffData fightBuff) => throw new NotImplementedException();
    public void Warp(FightBuffData? fightBuff) => throw new NotImplementedException();
    public void UnWarp() => throw new NotImplementedException();
    public void Destroy() => throw new NotImplementedException();
    public BuffData GetSnapData() => throw new NotImplementedException();
    public static void CalBuffEffect(GSActor? target, GSActor? src, BuffInfo buffProto, GSBuff? buff, bool bSet, int effectType, int param1, int param2, int param3) => throw new NotImplementedException();
    public static void BuffEffectDizzy(GSActor target, bool bSet) => throw new NotImplementedException();
    public static void BuffEffectTie(GSActor target, bool bSet) => throw new NotImplementedException();
    public static void BuffEffectNoSkill(GSActor target, bool bSet) => throw new NotImplementedException();
    public static void BuffEffectRemoveDebuff(GSActor target) => throw new NotImplementedException();
}
