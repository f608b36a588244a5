namespace Cangming.World;

/// <summary>The buffs on an actor, one of each type.</summary>
partial class GSActor
{
    // How another actor stands to this one, as buffs and skills ask for it.
    private const int TargetSelf = 1;
    private const int TargetSameSide = 2;
    private const int TargetOther = 128;

    private const int RealmChange = 1;

    // No buff ends before; most periods need not look at the buffs at all.
    private int firstBuffEnd;

    /// <summary>Puts a buff on this actor, or prolongs or stacks it; false when it is refused.</summary>
    public bool TryAddBuff(GSActor? srcActor, int typeId, TriggerInfo? triggerPro = null)
    {
        if (srcActor == null || BuffInfo.Find(typeId) is not { } row
            || (triggerPro != null && !srcActor.TestTrigger(this, triggerPro))
            || !CheckCanAddBuff(srcActor, row))
        {
            return false;
        }

        FightBuffData? fightBuff = null;
        if (IsFighting())
        {
            fightBuff = new FightBuffData { buffId = typeId };
            listFightBuff.Add(fightBuff);
        }

        if (GetBuff(typeId) is { } buff)
        {
            if (row is { isAddTime: > 0, time: > 0 })
            {
                buff.Prolong();
                return true;
            }

            if (buff.warpTimes >= row.maxNum)
            {
                return true;
            }

            buff.Warp(fightBuff);
        }
        else if (row.time != 0 || row.roundTimes != 0)
        {
            buff = new GSBuff(row.id, 0, 1);
            buff.Init(this, row, fightBuff);
            mapBuff[row.id] = buff;
            PutBuffs(syncData);
        }
        else
        {
            GSBuff.CalcInstantEffect(this, row, EBuffEffectMode.EBEM_Start, 1, fightBuff);
        }

        RecalAttValue(false, true);
        return true;
    }

    public bool CheckCanAddBuff(GSActor srcActor, BuffInfo buffPro) =>
        (TargetTypeFlag(srcActor) & buffPro.targetLimit) != 0 && (GetSpecialState() & ~buffPro.targetAddStateLimit) == 0;

    /// <summary>1 this actor itself, 2 one of the same side (as everybody is outside fights), 128 any other.</summary>
    public int TargetTypeFlag(GSActor target) =>
        target.id == id ? TargetSelf : target.fightTeam == fightTeam ? TargetSameSide : TargetOther;

    public bool IsHaveBuff(int typeId) => mapBuff.ContainsKey(typeId);

    public GSBuff? GetBuff(int typeId) => mapBuff.GetValueOrDefault(typeId);

    /// <summary>Takes one stack off where there are more, or the whole buff; false when the actor lacks it.</summary>
    public bool RemoveBuff(int typeId, bool isWarp)
    {
        if (GetBuff(typeId) is not { } buff)
        {
            return false;
        }

        if (isWarp && buff.warpTimes > 1)
        {
            buff.UnWarp();
            RecalAttValue(false, true);
        }
        else
        {
            RemoveBuff(buff);
        }

        return true;
    }

    public void RemoveBuff(GSBuff buff)
    {
        if (!mapBuff.Remove(buff.typeId))
        {
            return;
        }

        PutBuffs(syncData);
        if (IsFighting())
        {
            listFightDelBuff.Add(buff.typeId);
        }

        buff.Destroy();
    }

    /// <summary>Removes the buffs that do good, or those that do harm.</summary>
    public void RemoveAllBuff(bool bBenefit)
    {
        if (bBenefit)
        {
            RemoveBuffs(static buff => buff.proto.useful >= 1);
        }
        else
        {
            RemoveBuffs(static buff => buff.proto.useful < 1);
        }
    }

    /// <summary>Removes the buffs that end with the realm (1).</summary>
    public void OnInterruptBuffEvent(int type)
    {
        if (type == RealmChange)
        {
            RemoveBuffs(static buff => buff.proto.upgradeClear > 0);
        }
    }

    public void UpdateAllBuff()
    {
        if (world.nowWorldTime <= firstBuffEnd)
        {
            return;
        }

        RemoveBuffs(static buff => buff.Update());
        firstBuffEnd = int.MaxValue;
        foreach (var (_, buff) in mapBuff)
        {
            if (buff.endTime >= 1)
            {
                firstBuffEnd = Math.Min(firstBuffEnd, buff.endTime);
            }
        }
    }

    /// <summary>Called for each new buff: it may end before the others.</summary>
    internal void ForgetFirstBuffEnd() => firstBuffEnd = 0;

    /// <summary>The chance to break through has lost all that was added to it: the buffs that stay give it anew.</summary>
    private void AllBuffChangeRealmBreakProb()
    {
        foreach (var (_, buff) in mapBuff)
        {
            RestoreAttGroupEffect(buff.proto.continuousAttribute, AttrShowType.attr_level_prob, buff.warpTimes);
        }
    }

    private void RemoveBuffs(Predicate<GSBuff> isOver)
    {
        List<GSBuff>? ended = null;
        foreach (var (_, buff) in mapBuff)
        {
            if (isOver(buff))
            {
                (ended ??= []).Add(buff);
            }
        }

        if (ended != null)
        {
            RemoveWaitDestroyBuff(ended);
        }
    }

    // The list is the caller's own: the end of one buff can end others.
    private void RemoveWaitDestroyBuff(List<GSBuff> listWaitDestroy)
    {
        foreach (var buff in listWaitDestroy)
        {
            RemoveBuff(buff);
        }
    }
}
