/*
 * Applies what a buff does to an actor at once and switches its special conditions.
 * CalcInstantEffect takes the amount for the given mode from the buff's row, lets the actor turn
 * it into points against its maximum, and passes it to ChangeHP or ChangeMP, which keep the bounds
 * and fill in the fight record. CalBuffEffect turns an effect type into a special state or a
 * removal of buffs, and ignores types it does not list. The methods are static and keep no state
 * of their own.
 */
namespace Cangming.World;

partial class GSBuff
{
    /// <summary>What the buff does at once, to life and magic points above all.</summary>
    public static void CalcInstantEffect(GSActor actor, BuffInfo buffPro, EBuffEffectMode mode, int multiple, FightBuffData? fightBuff)
    {
        // The attribute group is applied in the start mode alone, so later modes do not add it
        // again.
        if (mode == EBuffEffectMode.EBEM_Start)
        {
            actor.CalcAttGroupEffect(buffPro.instantAttribute, true, false, multiple, fightBuff);
        }

        // A zero skips the call altogether. That matters because ChangeHP may make a wounded
        // member of the player's force use an item even when the change is 0.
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
                BuffEffectDizzy(target, bSet);
                break;
            case EBuffEffectType.EBET_Tie:
                BuffEffectTie(target, bSet);
                break;
            case EBuffEffectType.EBET_NoSkill:
                BuffEffectNoSkill(target, bSet);
                break;
            case EBuffEffectType.EBET_RemoveDebuff:
                BuffEffectRemoveDebuff(target);
                break;
        }
    }

    public static void BuffEffectDizzy(GSActor target, bool bSet) => SetCondition(target, EState.ES_Dizzy, bSet);

    public static void BuffEffectTie(GSActor target, bool bSet) => SetCondition(target, EState.ES_Tie, bSet);

    public static void BuffEffectNoSkill(GSActor target, bool bSet) => SetCondition(target, EState.ES_NoSkill, bSet);

    public static void BuffEffectRemoveDebuff(GSActor target) => target.RemoveAllBuff(false);

    private static void SetCondition(GSActor target, EState condition, bool bSet)
    {
        if (bSet)
        {
            target.SetSpecialState((int)condition);
        }
        else
        {
            target.UnSetSpecialState((int)condition);
        }
    }

    /// <summary>
    /// The mode's number is the index. A row with fewer than four amounts, an empty one included,
    /// counts as 0: [5, 0, 0, 8] gives 8 for mode 3, while [5, 0, 8] gives 0 for any mode.
    /// </summary>
    private static int AmountOf(int[] amounts, EBuffEffectMode mode) => amounts.Length >= 4 ? amounts[(int)mode] : 0;
}
