/*
 * Computes attValue from a base, a plain addition in attMod and a share of the base in baseAttPct.
 * ModAttModValue and CancelAttMod change the additions and raise flags; RecalAttValue then refills
 * the bases, runs CalAttMod for the attributes that are due and lets OnAttChange follow up. Until
 * that call attValue keeps its old figure.
 */
namespace Cangming.World;

/// <summary>How the value of an attribute follows from its base and what is added to it.</summary>
partial class GSActor
{
    public int CalAttMod(int nBaseValue, int index)
    {
        // The share counts on the base alone, not on attMod, and drops its fraction: base 505,
        // share 1000 and addition 30 give 505 + 30 + 50 = 585.
        var share = (long)(baseAttPct[index] / (double)FullShare * nBaseValue);
        var value = Narrow.ToInt((long)nBaseValue + attMod[index] + share);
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
        // The flags are not cleared here, so an attribute once changed is computed again on each
        // later call. After a change of realm, isRecal is needed for unflagged attributes to take
        // up their new bases.
        if (IsDead || (!isNeedRecalAtt && !isRecal))
        {
            return;
        }

        SetBases();
        for (var i = 0; i < AttrCount; i++)
        {
            // Life, magic points, spirit and toxicity are skipped even in a full run, or their
            // current amounts would be overwritten.
            if ((isRecal || attRecalFlag[i]) && !AttrHelper.IsNoCalcAtt(i))
            {
                attValue[i] = CalAttMod(baseAtt[i], i);
                // The value must be stored first, since ChangeLife reads it back through GetLife.
                // Attributes with a higher index still hold their old values at this point.
                OnAttChange(i);
            }
        }

        if (isSend)
        {
            RecordAttributes();
            SendSyncActorData();
        }
    }

    private void OnAttChange(int index)
    {
        if (index == AttrShowType.attr_wuxin)
        {
            UpdateFlair();
        }
        else if (index == AttrShowType.attr_life)
        {
            ChangeLife();
        }
    }

    private void ChangeLife()
    {
        // The last year is not lived out: with a span of 80, the actor dies at age 80.
        if (age >= GetLife())
        {
            OnDying(EventProc.kTrigType_Actor_ExcessDying);
        }
    }

    private void SetBases()
    {
        // Without a row for the realm all bases stay as they were, the fixed ones below included.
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

        // These bases are the same in every realm. At 10000 a share adds its own figure: 2000
        // makes 12000.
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
