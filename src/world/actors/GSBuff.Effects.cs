namespace Cangming.World;

partial class GSBuff
{
    // Conditions of a fighter, as bits of its special state.
    private const int Dizzy = 1;
    private const int Tied = 2;
    private const int NoSkill = 7;

    /// <summary>What the buff does at once, to life and magic points above all.</summary>
    public static void CalcInstantEffect(GSActor actor, BuffInfo buffPro, EBuffEffectMode mode, int multiple, FightBuffData? fightBuff)
    {
        if (mode == EBuffEffectMode.EBEM_Start)
        {
            actor.CalcAttGroupEffect(buffPro.instantAttribute, true, false, multiple, fightBuff);
        }

        if (AmountOf(buffPro.hp, mode) is var hp and not 0)
        {
            actor.ChangeHP(actor.AmountOf(hp, AttrShowType.attr_hp_max) * multiple, fightBuff);
        }

        if (AmountOf(buffPro.mp, mode) is var mp and not 0)
        {
            actor.ChangeMP(actor.AmountOf(mp, AttrShowType.attr_mp_max) * multiple, fightBuff);
        }
    }

    /// <summary>Switches a special effect on or off.</summary>
    public static void CalBuffEffect(GSActor target, EBuffEffectType effectType, bool bSet)
    {
        switch (effectType)
        {
            case EBuffEffectType.EBET_Dizzy:
                SetCondition(target, Dizzy, bSet);
                break;
            case EBuffEffectType.EBET_Tie:
                SetCondition(target, Tied, bSet);
                break;
            case EBuffEffectType.EBET_NoSkill:
                SetCondition(target, NoSkill, bSet);
                break;
            case EBuffEffectType.EBET_RemoveDebuff:
                target.RemoveAllBuff(false);
                break;
        }
    }

    private static void SetCondition(GSActor target, int condition, bool bSet)
    {
        if (bSet)
        {
            target.SetSpecialState(condition);
        }
        else
        {
            target.UnSetSpecialState(condition);
        }
    }

    private static int AmountOf(int[] amounts, EBuffEffectMode mode) => amounts.Length >= 4 ? amounts[(int)mode] : 0;
}
