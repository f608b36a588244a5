namespace Cangming.World;

/// <summary>The attributes as others read and change them.</summary>
partial class GSActor
{
    private const int FullShare = 10000;
    private const int MoveSpeed = 18;

    public int GetAttValue(int index) => index switch
    {
        >= 0 and < AttrCount => attValue[index],
        AttrShowType.attr_root => root,
        AttrShowType.attr_loyalty => loyalty,
        AttrShowType.attr_flair => flair,
        AttrShowType.attr_sex => sex,
        AttrShowType.attr_remaining_life => GetLife() - age,
        AttrShowType.attr_is_force_leader => force?.ActorLeader == this ? 1 : 0,
        AttrShowType.attr_character_num => GetCharacterCount(),
        AttrShowType.attr_spouse => spouse,
        AttrShowType.attr_child_num => children.Count,
        _ => 0,
    };

    /// <summary>Sets the value itself, until it is next computed.</summary>
    public void SetAttValue(int index, int value)
    {
        if (index is >= 0 and < AttrCount)
        {
            attValue[index] = value;
            RecordAttributes();
        }
        else if (index == AttrShowType.attr_loyalty && value != loyalty)
        {
            loyalty = value;
            OnLoyaltyChanged();
        }
    }

    /// <summary>As <see cref="SetAttValue"/>, by an amount.</summary>
    public void ModAttValue(int index, int value)
    {
        if (index is >= 0 and < AttrCount)
        {
            attValue[index] = Narrow.ToInt((long)attValue[index] + value);
            RecordAttributes();
        }
        else if (index == AttrShowType.attr_loyalty)
        {
            loyalty = Narrow.ToInt((long)loyalty + value);
            OnLoyaltyChanged();
        }
    }

    public void OnLoyaltyChanged()
    {
        if (syncData != null)
        {
            syncData.loyalty = loyalty;
        }

        world.eventProc.OnLoyaltyChanged(this);
    }

    /// <summary>Adds to what is added to the base, which takes effect with the next computation.</summary>
    public void ModAttModValue(int index, int value)
    {
        if (index is < 0 or >= AttrCount)
        {
            return;
        }

        var modifiers = AttrHelper.IsPercentageAttValue(value) ? baseAttPct : attMod;
        modifiers[index] += AttrHelper.ChangePercentageAttValue(value);
        SetAttRecalFlag(index);
    }

    public void SetAttRecalFlag(int index)
    {
        attRecalFlag[index] = true;
        isNeedRecalAtt = true;
    }

    /// <summary>Leaves the attribute its base alone.</summary>
    public void CancelAttMod(int index, bool bRecal)
    {
        if (index is < 0 or >= AttrCount)
        {
            return;
        }

        attMod[index] = 0;
        baseAttPct[index] = 0;
        SetAttRecalFlag(index);
        if (bRecal)
        {
            RecalAttValue(false, true);
        }
    }

    /// <summary>Nothing to do: the bases follow from the realm.</summary>
    public void InitBaseAttr(int value_yanzhi, int value_zhili, int value_tizhi, int value_qiyun)
    {
    }

    /// <summary>Computes all attributes and fills life, magic points and spirit.</summary>
    public void InitAttValue()
    {
        RecalAttValue(true, false);
        attValue[AttrShowType.attr_hp] = attValue[AttrShowType.attr_hp_max];
        attValue[AttrShowType.attr_mp] = attValue[AttrShowType.attr_mp_max];
        attValue[AttrShowType.attr_spirit] = attValue[AttrShowType.attr_spirit_max];
    }

    /// <summary>The life span in years.</summary>
    public int GetLife() => attValue[AttrShowType.attr_life];

    public int GetMoveSpeed() => attValue[AttrShowType.attr_speed] != 0 ? MoveSpeed : 0;

    /// <summary>How well the actor works in such a building, in ten-thousandths where the work calls for nothing.</summary>
    public int GetBuildAttValue(int typeId)
    {
        var index = AttrHelper.BuildTypeToAttrType(typeId);
        return index < 0 ? FullShare : GetAttValue(index);
    }
}
