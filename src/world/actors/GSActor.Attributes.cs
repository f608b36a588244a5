namespace Cangming.World;

/// <summary>The attributes: a base by realm, what is added to it, and the value that follows.</summary>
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
        AttrShowType.attr_character_num => characters.Count,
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

        int[] modifiers = AttrHelper.IsPercentageAttValue(value) ? baseAttPct : attMod;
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

    public int CalAttMod(int nBaseValue, int index)
    {
        long share = (long)(baseAttPct[index] / (double)FullShare * nBaseValue);
        int value = Narrow.ToInt((long)nBaseValue + attMod[index] + share);
        return index switch
        {
            AttrShowType.attr_exp_addition or AttrShowType.attr_hp_add or AttrShowType.attr_spirit_add => Math.Max(value, 0),
            AttrShowType.attr_level_prob => Math.Clamp(value, 0, FullShare),
            _ => value,
        };
    }

    /// <summary>Computes the attributes that were ever changed, or all of them. A life cut short ends here.</summary>
    public void RecalAttValue(bool isRecal, bool isSend)
    {
        if (IsDead || (!isNeedRecalAtt && !isRecal))
        {
            return;
        }

        SetBases();
        for (int i = 0; i < AttrCount; i++)
        {
            if ((isRecal || attRecalFlag[i]) && !AttrHelper.IsNoCalcAtt(i))
            {
                attValue[i] = CalAttMod(baseAtt[i], i);
                OnAttChange(i);
            }
        }

        if (isSend)
        {
            RecordAttributes();
            SendSyncActorData();
        }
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
        int index = AttrHelper.BuildTypeToAttrType(typeId);
        return index < 0 ? FullShare : GetAttValue(index);
    }

    private void OnAttChange(int index)
    {
        if (index == AttrShowType.attr_wuxin)
        {
            UpdateFlair();
        }
        else if (index == AttrShowType.attr_life && age >= GetLife())
        {
            OnDying(EventProc.kTrigType_Actor_ExcessDying);
        }
    }

    private void SetBases()
    {
        if (RoleState.GetRealm(realm) is not { } row)
        {
            return;
        }

        baseAtt[AttrShowType.attr_life] = row.life;
        baseAtt[AttrShowType.attr_level_prob] = row.breachProbability;
        baseAtt[AttrShowType.attr_hp_max] = row.att_hp;
        baseAtt[AttrShowType.attr_hp_add] = row.hp_add;
        baseAtt[AttrShowType.attr_mp_max] = row.att_mp;
        baseAtt[AttrShowType.attr_mp_add] = row.mp_add;
        baseAtt[AttrShowType.attr_wuli] = row.forceValue;
        baseAtt[AttrShowType.attr_defense] = row.att_defense;
        baseAtt[AttrShowType.attr_speed] = row.att_speed;
        baseAtt[AttrShowType.attr_fight_speed] = row.fight_speed;
        baseAtt[AttrShowType.attr_mining] = row.att_mining;
        baseAtt[AttrShowType.attr_magic_attack] = row.attr_magic_attack;
        baseAtt[AttrShowType.attr_magic_defense] = row.att_magic_defense;
        baseAtt[AttrShowType.attr_spirit_max] = row.att_spirit_max;
        baseAtt[AttrShowType.attr_spirit_add] = row.att_spirit_add;
        baseAtt[AttrShowType.attr_drug_max] = row.drug_max;
        baseAtt[AttrShowType.attr_drug_reduce] = row.drug_reduce;
        baseAtt[AttrShowType.attr_sprite_exp] = row.sprite_exp;

        baseAtt[AttrShowType.attr_search] = FullShare;
        baseAtt[AttrShowType.attr_plant] = FullShare;
        baseAtt[AttrShowType.attr_medicine] = FullShare;
        baseAtt[AttrShowType.attr_forging] = FullShare;
        baseAtt[AttrShowType.attr_symbol] = FullShare;
        baseAtt[AttrShowType.attr_zhenfa] = FullShare;
        baseAtt[AttrShowType.attr_cultivate] = FullShare;
        baseAtt[AttrShowType.attr_hit] = FullShare;
        baseAtt[AttrShowType.attr_dodge] = 500;
        baseAtt[AttrShowType.attr_crit] = 500;
        baseAtt[AttrShowType.attr_crit_amount] = 15000;
    }
}
