namespace Cangming.World;

/// <summary>Bloodlines, the talents that come with them, and how children get them.</summary>
partial class GSActor
{
    private const int MostInheritedBloods = 5;

    [ThreadStatic]
    private static OrderedDictionary<int, int>? parentsBloods;

    /// <summary>The family's blood, or those of the template that are drawn; then their talents.</summary>
    public void InitRandomBloods(UnitCreateTmpl createTmpl, int familyBlood)
    {
        if (createTmpl.privateBloodPurity is [int least, int bound, ..])
        {
            if (familyBlood >= 1)
            {
                bloods[familyBlood] = GSWorld.ran.Next(least, bound);
            }
            else
            {
                for (var i = 0; i < Math.Min(createTmpl.privateBlood.Length, createTmpl.privateBloodPro.Length); i++)
                {
                    if (GSWorld.ran.Hits(createTmpl.privateBloodPro[i]))
                    {
                        bloods[createTmpl.privateBlood[i]] = GSWorld.ran.Next(least, bound);
                    }
                }
            }
        }

        InitBloodTalents();
    }

    public void InitBloodTalents()
    {
        foreach (var (bloodId, purity) in bloods)
        {
            for (var i = purity / GAMECFG.Instance.bloodTalentValue; i > 0; i--)
            {
                AddBloodTalent(RoleTalentSelectHelper.RandomBloodTalent(this, bloodId, purity));
            }
        }
    }

    /// <summary>A child gets some of its parents' bloodlines, the purer the likelier, and keeps the five purest.</summary>
    public static void SetBloodsFromParent(OrderedDictionary<int, int> fatherBloods, OrderedDictionary<int, int> motherBloods,
        OrderedDictionary<int, int> result)
    {
        var sum = parentsBloods ??= [];
        sum.Clear();
        foreach (var (bloodId, purity) in fatherBloods)
        {
            sum[bloodId] = purity;
        }

        foreach (var (bloodId, purity) in motherBloods)
        {
            sum[bloodId] = sum.GetValueOrDefault(bloodId) + purity;
        }

        var inherited = new List<(int BloodId, int Purity)>();
        foreach (var (bloodId, purity) in sum)
        {
            if (GSWorld.ran.Next(100) < purity / 2)
            {
                var drawn = GSWorld.ran.Next(purity / 2, (int)(purity * 1.5));
                inherited.Add((bloodId, drawn));
            }
        }

        var kept = inherited.Count > MostInheritedBloods
            ? inherited.OrderByDescending(it => it.Purity).Take(MostInheritedBloods)
            : inherited;
        foreach (var (bloodId, purity) in kept)
        {
            result[bloodId] = purity;
        }
    }

    /// <summary>Rolls so many times for an ordinary talent, at a chance in percent; as many are then had in all.</summary>
    public void AddBloodTalents(int times, int pro)
    {
        var hits = 0;
        for (var i = 0; i < times; i++)
        {
            if (GSWorld.ran.Next(100) < pro)
            {
                hits++;
            }
        }

        if (hits > 0)
        {
            RoleTalentSelectHelper.SelectTalentData(hits, this);
        }
    }

    public void AddBloodTalent(int talentId) => AddBloodTalent(RoleTalent.Find(talentId));

    /// <summary>Nobody has a blood talent twice. The attributes follow when they are next computed.</summary>
    public void AddBloodTalent(RoleTalent? t)
    {
        if (t != null && FindBloodTalent(t.id) == null)
        {
            bloodTalents.Add(t);
            TakeEffect(t);
        }
    }

    public RoleTalent? FindBloodTalent(int talentId)
    {
        foreach (var talent in bloodTalents)
        {
            if (talent.id == talentId)
            {
                return talent;
            }
        }

        return null;
    }

    public int GetBloodTalentNum(int bloodId) => bloodTalents.Count(talent => talent.bloodId == bloodId);

    /// <summary>Purer blood may bring one more of its talents.</summary>
    public void ChangeBloods(int bloodId, int value)
    {
        var purity = bloods.GetValueOrDefault(bloodId) + value;
        bloods[bloodId] = purity;
        if (value > 0 && GetBloodTalentNum(bloodId) < purity / GAMECFG.Instance.bloodTalentValue
            && RoleTalentSelectHelper.RandomBloodTalent(this, bloodId, purity) is { } talent)
        {
            AddBloodTalent(talent);
            RecalAttValue(false, true);
            PutBloodTalents(syncData);
        }

        PutBloods(syncData);
    }

    /// <summary>Changes the purest bloodline (1) or a drawn one (2); false when there is none.</summary>
    public bool ChangeBloodEvent(int param1, int param2, int param3, EventNode context)
    {
        var bloodId = param1 switch
        {
            1 => GetPurestBlood(),
            2 when bloods.Count > 0 => bloods.GetAt(GSWorld.ran.Next(bloods.Count)).Key,
            _ => 0,
        };
        if (bloodId < 1)
        {
            return false;
        }

        var value = GSWorld.ran.Next(param2, param3);
        ChangeBloods(bloodId, value);
        if (BloodTmpl.Find(bloodId) is { } row)
        {
            context.strDic["血脉名称"] = row.name;
            context.strDic["血脉纯度"] = value.ToString();
        }

        return true;
    }

    private int GetPurestBlood()
    {
        var purest = 0;
        var best = 0;
        foreach (var (bloodId, purity) in bloods)
        {
            if (purity > best)
            {
                (purest, best) = (bloodId, purity);
            }
        }

        return purest;
    }
}
