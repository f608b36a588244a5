namespace Cangming.World;

/// <summary>Changes of several attributes at once: by talents, characters, skills, buffs and equipment.</summary>
partial class GSActor
{
    /// <summary>
    /// Applies a row of <see cref="RoleAttributeUp"/>, or takes it back. Toxicity and experience are given either way.
    /// </summary>
    public void CalcAttGroupEffect(int id, bool isAdd, bool isRecalAtt = false, int multiple = 1, FightBuffData? fightBuff = null)
    {
        if (id < 1 || RoleAttributeUp.Find(id) is not { } group)
        {
            return;
        }

        var sign = isAdd ? 1 : -1;
        for (var i = 0; i < Math.Min(group.attributeType.Length, group.attributeValue.Length); i++)
        {
            if (group.attributeValue[i] != 0)
            {
                ApplyChange(group.attributeType[i], group.attributeValue[i], sign, multiple, fightBuff);
            }
        }

        if (isRecalAtt)
        {
            RecalAttValue(false, true);
        }
    }

    /// <summary>Applies once more what a row does to one attribute, which has lost it.</summary>
    private void RestoreAttGroupEffect(int id, int attribute, int multiple)
    {
        if (RoleAttributeUp.Find(id) is not { } group)
        {
            return;
        }

        for (var i = 0; i < Math.Min(group.attributeType.Length, group.attributeValue.Length); i++)
        {
            if (group.attributeType[i] == attribute)
            {
                ApplyChange(attribute, group.attributeValue[i], 1, multiple, null);
            }
        }
    }

    /// <summary>Puts the effects of a worn item on the actor, or takes them off; the caller then computes the attributes.</summary>
    public void CalcEquipEffect(GSItem item, bool isAdd)
    {
        var sign = isAdd ? 1 : -1;
        foreach (var effect in item.att)
        {
            ModAttModValue(effect.type, effect.value * sign);
        }

        foreach (var effect in item.spriteAtt)
        {
            ModAttModValue(effect.type, effect.value * sign);
        }
    }

    private void ApplyChange(int type, int value, int sign, int multiple, FightBuffData? fightBuff)
    {
        switch (type)
        {
            case AttrShowType.attr_hp:
                ChangeHP(AmountOf(value, AttrShowType.attr_hp_max) * sign * multiple, fightBuff);
                break;
            case AttrShowType.attr_mp:
                ChangeMP(AmountOf(value, AttrShowType.attr_mp_max) * sign * multiple, fightBuff);
                break;
            case AttrShowType.attr_drug:
                ChangeDurg(value * multiple);
                break;
            case AttrShowType.attr_exp:
                AddExp(value * multiple);
                break;
            default:
                ModAttModValue(type, Multiply(value, multiple) * sign);
                break;
        }
    }

    /// <summary>A plain amount, or the share of a maximum that the value stands for.</summary>
    internal int AmountOf(int value, int maxIndex) => AttrHelper.IsPercentageAttValue(value)
        ? (int)(AttrHelper.ChangePercentageAttValue(value) / (double)FullShare * attValue[maxIndex])
        : value;

    private static int Multiply(int value, int multiple)
    {
        if (multiple <= 1 || !AttrHelper.IsPercentageAttValue(value))
        {
            return value * multiple;
        }

        var share = AttrHelper.ChangePercentageAttValue(value) * multiple;
        return share < 1 ? share - AttrHelper.PercentageAttValue : share + AttrHelper.PercentageAttValue;
    }
}
