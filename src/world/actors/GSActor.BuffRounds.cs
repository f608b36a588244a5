namespace Cangming.World;

/// <summary>An actor's side, conditions and buffs in a fight.</summary>
partial class GSActor
{
    public bool IsFighting() => fightTeam > 0;

    public void SetFightTeam(int v) => fightTeam = v;

    public void SetFightDmgData(FightDmgData? data) => fightDmgData = data;

    public int GetSpecialState() => specialState;

    public void SetSpecialState(int s) => specialState |= s;

    public void UnSetSpecialState(int s) => specialState &= ~s;

    public void ClearFightBuff()
    {
        listFightBuff.Clear();
        listFightDelBuff.Clear();
    }

    /// <summary>Lets the buffs act at the start of a round, and notes what they did.</summary>
    public void UpdateRoundBuff()
    {
        FightBuffData? record = null;
        foreach (var buff in mapBuff.Values.ToArray())
        {
            record ??= new FightBuffData();
            buff.UpdateRound(record);
            if (!record.MaskFlagEmpty)
            {
                record.buffId = buff.typeId;
                listFightBuff.Add(record);
                record = null;
            }
        }
    }

    /// <summary>Removes the buffs that have acted in all their rounds.</summary>
    public void UpdateDelRoundBuff() =>
        RemoveBuffs(static buff => buff.proto.roundTimes >= 1 && buff.round > buff.proto.roundTimes);

    public void RemoveAllRoundBuff() => RemoveBuffs(static buff => buff.proto.roundTimes > 0);

    /// <summary>Whether the trigger goes off: its condition holds and its chance hits.</summary>
    public bool TestTrigger(GSActor? target, TriggerInfo triggerPro) =>
        TestStateTrigger(target, triggerPro) && GSWorld.ran.Hits(triggerPro.probability);

    public bool TestStateTrigger(GSActor? target, TriggerInfo triggerPro)
    {
        var p = triggerPro.stateParam1;
        return triggerPro.stateType switch
        {
            < 1 => true,
            TriggerDefine.ETST_HPLower => Compare(AttrShowType.attr_hp, AttrShowType.attr_hp_max, p) < 0,
            TriggerDefine.ETST_HPHigher => Compare(AttrShowType.attr_hp, AttrShowType.attr_hp_max, p) > 0,
            TriggerDefine.ETST_MPLower => Compare(AttrShowType.attr_mp, AttrShowType.attr_mp_max, p) < 0,
            TriggerDefine.ETST_MPHigher => Compare(AttrShowType.attr_mp, AttrShowType.attr_mp_max, p) > 0,
            TriggerDefine.ETST_SelfHaveBuff => IsHaveBuff(p),
            TriggerDefine.ETST_TargetHaveBuff => target?.IsHaveBuff(p) == true,
            TriggerDefine.ETST_TargetHPLower => target?.Compare(AttrShowType.attr_hp, AttrShowType.attr_hp_max, p) < 0,
            TriggerDefine.ETST_TargetHPHigher => target?.Compare(AttrShowType.attr_hp, AttrShowType.attr_hp_max, p) > 0,
            _ => false,
        };
    }

    /// <summary>Below, at or above the amount, or the share of the maximum; 0 without a maximum to take a share of.</summary>
    private int Compare(int index, int maxIndex, int amount)
    {
        if (!AttrHelper.IsPercentageAttValue(amount))
        {
            return attValue[index].CompareTo(amount);
        }

        return attValue[maxIndex] < 1
            ? 0
            : ((long)attValue[index] * FullShare).CompareTo((long)attValue[maxIndex] * AttrHelper.ChangePercentageAttValue(amount));
    }
}
