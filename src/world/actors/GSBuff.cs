namespace Cangming.World;

/// <summary>One effect that lasts on an actor, for some time, some rounds of a fight, or for ever.</summary>
public sealed partial class GSBuff(int typeId, float costTime, byte warpTimes)
{
    private const int ForEver = -1;

    public readonly int typeId = typeId;
    public readonly float costTime = costTime;

    /// <summary>How many times the effect is stacked.</summary>
    public byte warpTimes { get; private set; } = warpTimes;

    public int startTime { get; private set; }
    public int endTime { get; private set; }
    public short round { get; private set; }
    public BuffInfo proto { get; private set; } = null!;
    public GSActor owner { get; private set; } = null!;

    /// <summary>Begins on the actor, with what it does on arrival.</summary>
    public void Init(GSActor actor, BuffInfo buffPro, FightBuffData? fightBuff)
    {
        Bind(actor, buffPro);
        CalcInstantEffect(actor, buffPro, EBuffEffectMode.EBEM_Start, warpTimes, fightBuff);
        CalcPersistEffect(true, warpTimes);
    }

    /// <summary>Goes on where it was saved: what it does on arrival was done long ago.</summary>
    public void Resume(GSActor actor, BuffInfo buffPro, int savedEndTime)
    {
        Bind(actor, buffPro);
        if (savedEndTime > 0)
        {
            endTime = savedEndTime;
        }

        CalcPersistEffect(true, warpTimes);
    }

    /// <summary>Whether the time is up.</summary>
    public bool Update() => endTime >= 1 && endTime < owner.world.nowWorldTime;

    public void Prolong() => endTime += proto.time;

    public void UpdateRound(FightBuffData fightBuff)
    {
        if (proto.roundTimes >= 1)
        {
            round++;
            CalcInstantEffect(owner, proto, EBuffEffectMode.EBEM_Inter, 1, fightBuff);
        }
    }

    public void Warp(FightBuffData? fightBuff)
    {
        warpTimes++;
        CalcInstantEffect(owner, proto, EBuffEffectMode.EBEM_Start, 1, fightBuff);
        CalcPersistEffect(true, 1);
    }

    public void UnWarp()
    {
        warpTimes--;
        CalcPersistEffect(false, 1);
    }

    /// <summary>Takes the lasting effect off; what the buff did at once stays.</summary>
    public void Destroy()
    {
        CalcPersistEffect(false, warpTimes);
        owner.RecalAttValue(false, true);
    }

    /// <summary>The full record, the receiver's own.</summary>
    public BuffData GetSnapData() => new() { tmplId = typeId };

    private void Bind(GSActor actor, BuffInfo buffPro)
    {
        owner = actor;
        proto = buffPro;
        actor.ForgetFirstBuffEnd();
        startTime = actor.world.nowWorldTime;
        endTime = buffPro.time == ForEver ? ForEver : startTime + buffPro.time;
    }

    private void CalcPersistEffect(bool isAdd, int multiple) =>
        owner.CalcAttGroupEffect(proto.continuousAttribute, isAdd, false, multiple);
}
