/*
 * Applies the recorded outcome of a blow or a buff to one fighter: hit points, floating numbers,
 * and the start and end of buff effects. PlayingAbility hands each FightDmgData to two fighters,
 * the one who strikes (ShowAttackerDamageHpChanged) and the one who is struck (ShowDamageInfo).
 * Hit points in the records are totals and go to SetHp as they are; the changes are merely shown.
 * Mask flags tell which fields of a record count, and NextScreenPoint keeps numbers of the same
 * moment apart.
 */
using Avalonia;

namespace Cangming.Game.Display;

/// <summary>What is done to the fighter.</summary>
partial class BattleViewActor
{
    /// <summary>Units of the window between numbers that come at once.</summary>
    private const double LineHeight = 34;

    private double lastNumberTime = -1;
    private int numbersAtOnce;

    public List<BuffTmpl> buffList { get; } = [];

    /// <summary>
    /// While there is no manager the number is dropped, and NextScreenPoint is not evaluated
    /// either, so nothing is counted.
    /// </summary>
    private static BattleNumManager? Numbers => BattleNumManager.Instance;

    public void ShowAttackerDamageHpChanged(FightDmgData dmg)
    {
        if (dmg.CheckMaskFlag(FightDmgData._FLAG_HP1))
        {
            SetHp(dmg.hp1);
        }
    }

    public void ShowDamageInfo(FightDmgData dmg)
    {
        if (dmg.CheckMaskFlag(FightDmgData._FLAG_HP2))
        {
            SetHp(dmg.hp2);
        }

        // The order decides: a miss hides any change, and a critical loss of -120 shows as 120. A
        // critical gain does not match the second case and is shown as healing.
        switch (dmg)
        {
            case { miss: true }:
                Numbers?.ShowEnemyMissHint(NextScreenPoint());
                break;
            case { changeHP2: < 0, crit: true }:
                Numbers?.ShowCritDamageByEnemy(-dmg.changeHP2, NextScreenPoint());
                break;
            case { changeHP2: not 0 }:
                ShowChange(dmg.changeHP2);
                break;
        }

        if (dmg.CheckMaskFlag(FightDmgData._FLAG_ADDBUFF))
        {
            AddBuff(dmg.addBuff);
        }

        if (dmg.CheckMaskFlag(FightDmgData._FLAG_DELBUFF))
        {
            RemoveBuff(dmg.delBuff);
        }
    }

    public void AddBuff(List<FightBuffData> buffs)
    {
        foreach (var buff in buffs)
        {
            if (buff.CheckMaskFlag(FightBuffData._FLAG_CHANGEHP))
            {
                ShowChange(buff.changeHP);
            }

            if (buff.CheckMaskFlag(FightBuffData._FLAG_HP))
            {
                SetHp(buff.hp);
            }
        }
    }

    public void RemoveBuff(List<int> buffTmplIds)
    {
        for (var i = buffTmplIds.Count - 1; i >= 0; i--)
        {
            RemoveBuff(buffTmplIds[i]);
        }
    }

    public void AddBuff(int buffTmplId)
    {
        if (BuffTmpl.Find(buffTmplId) is { } buff)
        {
            buffList.Add(buff);
            PlayPassingEffect(buff.buffBeginEffectId);
            mBattle.effectManager.PlayBuffEffect(buff, -1, this);
        }
    }

    /// <summary>
    /// The lasting effect is stopped even if buffList does not hold the buff. One added twice loses
    /// both entries here, but its end effect plays once.
    /// </summary>
    public void RemoveBuff(int buffTmplId)
    {
        mBattle.effectManager.StopPlayBuffEffect(buffTmplId, this);
        if (buffList.Find(it => it.id == buffTmplId) is { } buff)
        {
            buffList.RemoveAll(it => it.id == buffTmplId);
            PlayPassingEffect(buff.buffEndEffectId);
        }
    }

    /// <summary>Buffs have no icons on the stage.</summary>
    public void RefreshBuffShow()
    {
    }

    private void PlayPassingEffect(int effectId) =>
        mBattle.effectManager.PlayInActor(BattleEffectManager.NO_EFFECT_PLAY_ID, effectId, this, 1, EffectDuration);

    /// <summary>
    /// Zero counts as damage: -30 shows 30 lost, 0 shows 0 lost, 25 shows 25 healed.
    /// </summary>
    private void ShowChange(int change)
    {
        if (change < 1)
        {
            Numbers?.ShowEnemyTakedDamage(-change, NextScreenPoint());
        }
        else
        {
            Numbers?.ShowHeal(change, NextScreenPoint());
        }
    }

    /// <summary>At the fighter's head; the blows of a series and the pill after them stand above each other.</summary>
    private Point NextScreenPoint()
    {
        // The first number of a moment stands at 0, the second 34 units higher, the third 68.
        numbersAtOnce = lastNumberTime == FrameClock.Now ? numbersAtOnce + 1 : 0;
        lastNumberTime = FrameClock.Now;
        // Standing counts y downwards and the stage upwards, hence the minus: a Top of -150 gives
        // a point 138 above the feet.
        return mBattle.ToScreen(Position + new Point(0, -Standing.Top * 0.92), numbersAtOnce * LineHeight);
    }
}
