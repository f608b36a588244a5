namespace Cangming.World;

/// <summary>The talents an actor has.</summary>
partial class GSActor
{
    public bool ExistedTalent(int v)
    {
        foreach (var talent in talents)
        {
            if (talent.id == v)
            {
                return true;
            }
        }

        return false;
    }

    public int GetTalentCount() => talents.Count;

    /// <summary>Nobody has a talent twice, or two that exclude each other.</summary>
    public bool CanAddTalent(RoleTalent? t)
    {
        if (t == null)
        {
            return false;
        }

        foreach (var talent in talents)
        {
            if (talent.id == t.id || (t.exclusiveId != 0 && talent.exclusiveId == t.exclusiveId))
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>The talent, if it could be added. The attributes follow when they are next computed.</summary>
    public RoleTalent? AddTalent(int talentId) =>
        RoleTalent.Find(talentId) is { } talent && AddTalent(talent) ? talent : null;

    public bool AddTalent(RoleTalent? t)
    {
        if (!CanAddTalent(t))
        {
            return false;
        }

        talents.Add(t!);
        TakeEffect(t!);
        return true;
    }

    public void DelTalent(RoleTalent t)
    {
        CalcAttGroupEffect(t.attrValueId, false);
        CountPracticeTrait(t.skillSpeedId, -1);
        loyaltyDeduct -= t.deductLoyalty;
        talents.Remove(t);
        UpdateFlair();
    }

    /// <summary>Someone who has enough talents loses the least of them; then as many of the type are drawn.</summary>
    public bool ChangeTalentEvent(int param1, int param2, int param3, EventNode context)
    {
        if (talents.Count >= param3)
        {
            RoleTalent[] sorted = [.. talents.OrderByDescending(talent => talent.qualificationValue)];
            talents.Clear();
            talents.AddRange(sorted);
            for (var i = Math.Min(param1, sorted.Length); i > 0; i--)
            {
                DelTalent(talents[^1]);
            }
        }

        var names = new List<string>();
        for (var i = 0; i < param1; i++)
        {
            if (RoleTalentSelectHelper.AddRandomTalent(this, param2) is { } talent)
            {
                names.Add(talent.name);
            }
        }

        RecalAttValue(false, true);
        PutTalents(syncData);
        context.strDic["天赋名称"] = string.Join('、', names);
        return true;
    }

    /// <summary>Sets comprehension to a drawn number (1) or adds it (2).</summary>
    public bool ChangeWuxinEvent(int param1, int param2, int param3, EventNode context)
    {
        var value = GSWorld.ran.Next(param2, param3);
        if (param1 == 1)
        {
            baseAtt[AttrShowType.attr_wuxin] = value;
        }
        else if (param1 == 2)
        {
            baseAtt[AttrShowType.attr_wuxin] += value;
        }

        SetAttRecalFlag(AttrShowType.attr_wuxin);
        RecalAttValue(false, true);
        context.strDic["悟性点数"] = value.ToString();
        return true;
    }

    /// <summary>How much better the talents make dealings with other forces, as a factor.</summary>
    public float GetTalentForeignFriendly()
    {
        var sum = 0;
        foreach (var talent in talents)
        {
            sum += talent.foreignFriendly;
        }

        return sum / (float)FullShare;
    }

    private void TakeEffect(RoleTalent talent)
    {
        CalcAttGroupEffect(talent.attrValueId, true);
        CountPracticeTrait(talent.skillSpeedId, 1);
        loyaltyDeduct += talent.deductLoyalty;
        UpdateFlair();
    }
}
