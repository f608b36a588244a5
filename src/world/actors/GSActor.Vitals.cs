namespace Cangming.World;

/// <summary>Life, magic points, spirit and toxicity: what is used up and recovers.</summary>
partial class GSActor
{
    /// <summary>Within 0 and the maximum. Wounded members of the player's family may take something for it at once.</summary>
    public void ChangeHP(int dmg)
    {
        ChangeVital(AttrShowType.attr_hp, dmg, attValue[AttrShowType.attr_hp_max]);
        if (force is { isPlayerForce: true } && attValue[AttrShowType.attr_hp] < attValue[AttrShowType.attr_hp_max])
        {
            itemMgr.TryUseItem(kAutoUseTypeHpLess);
        }
    }

    public void ChangeMP(int mp) => ChangeVital(AttrShowType.attr_mp, mp, attValue[AttrShowType.attr_mp_max]);

    public void ChangeSpirit(int value) =>
        ChangeVital(AttrShowType.attr_spirit, value, attValue[AttrShowType.attr_spirit_max]);

    /// <summary>Toxicity has no upper bound.</summary>
    public void ChangeDurg(int value) => ChangeVital(AttrShowType.attr_drug, value, int.MaxValue);

    public void UpdateRecover()
    {
        ChangeHP(attValue[AttrShowType.attr_hp_add]);
        ChangeMP(attValue[AttrShowType.attr_mp_add]);
        ChangeSpirit(attValue[AttrShowType.attr_spirit_add]);
        ChangeDurg(attValue[AttrShowType.attr_drug_reduce]);
    }

    /// <summary>As <see cref="ChangeHP(int)"/>, told in a fight's record.</summary>
    internal void ChangeHP(int amount, FightBuffData? fightBuff)
    {
        ChangeHP(amount);
        if (fightBuff != null && amount != 0)
        {
            fightBuff.changeHP = amount;
            fightBuff.hp = attValue[AttrShowType.attr_hp];
        }
    }

    /// <summary>As <see cref="ChangeMP(int)"/>, told in a fight's record.</summary>
    internal void ChangeMP(int amount, FightBuffData? fightBuff)
    {
        ChangeMP(amount);
        if (fightBuff != null && amount != 0)
        {
            fightBuff.changeMP = amount;
            fightBuff.mp = attValue[AttrShowType.attr_mp];
        }
    }

    private void ChangeVital(int index, int change, int max)
    {
        var value = (int)Math.Max(Math.Min((long)attValue[index] + change, max), 0);
        if (value != attValue[index])
        {
            attValue[index] = value;
            RecordAttributes();
        }
    }
}
