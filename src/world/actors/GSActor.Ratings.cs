namespace Cangming.World;

/// <summary>What an actor is worth, and small things that are known of it.</summary>
partial class GSActor
{
    private const int HighestLoyalty = 10000;
    private const int FirstOfLine = 10000;
    private const int HeirPointsOfRealm = 100;

    public void ChangeLoyalty(int value)
    {
        loyalty = (int)Math.Clamp((long)loyalty + value, 1, HighestLoyalty);
        if (syncData != null)
        {
            syncData.loyalty = loyalty;
            SendSyncActorData();
        }
    }

    public void ChangeMoney(int v)
    {
        if (v == 0)
        {
            return;
        }

        money = Narrow.ToInt((long)money + v);
        if (syncData != null)
        {
            syncData.money = money;
        }
    }

    /// <summary>Experience in fights, for one level at most.</summary>
    public void AddFightExp(int value)
    {
        if (value == 0)
        {
            return;
        }

        fightExp = Narrow.ToInt((long)fightExp + value);
        if (FightingLvTmpl.Find(fightLevel) is not { } row)
        {
            return;
        }

        if (fightExp >= row.fightingExp)
        {
            if (FightingLvTmpl.Find(fightLevel + 1) != null)
            {
                fightLevel++;
                fightExp -= row.fightingExp;
            }
            else
            {
                fightExp = row.fightingExp;
            }
        }

        if (syncData != null)
        {
            syncData.fightLevel = fightLevel;
            syncData.fightExp = fightExp;
        }
    }

    /// <summary>Aptitude: what the talents, the root and comprehension are worth.</summary>
    public void UpdateFlair()
    {
        var worth = RoleSpiritRoot.Find(root)?.qualificationValue ?? 0;
        foreach (var talent in talents)
        {
            worth += talent.qualificationValue;
        }

        flair = Narrow.ToShort(worth + baseAtt[AttrShowType.attr_wuxin] / 2);
        if (syncData != null)
        {
            syncData.flair = flair;
        }
    }

    public void UpdateScore() => score = ScoreOf(attValue);

    /// <summary>What attributes are worth, by their index.</summary>
    public static int ScoreOf(IReadOnlyList<int> attributes)
    {
        long sum = 0;
        for (var i = 0; i < attributes.Count; i++)
        {
            sum += (long)attributes[i] * (UnitAttrConfig.GetAttrTmpl(i)?.score ?? 0);
        }

        return Narrow.ToInt(sum);
    }

    /// <summary>What the attributes are worth, if asked for as they are now.</summary>
    public int GetScore(bool isUpdate)
    {
        if (isUpdate)
        {
            UpdateScore();
        }

        return score;
    }

    /// <summary>The claim to lead the force: older generations of the family first, then realms.</summary>
    public int GetHeirPosition() =>
        (generation == 0 ? 0 : Math.Max(FirstOfLine - generation, 0)) + realm * HeirPointsOfRealm;

    /// <summary>The surname, two characters long when there is such a one.</summary>
    public string GetSurnname()
    {
        if (name.Length > 2)
        {
            var pair = name[..2];
            foreach (var row in SurName.configs)
            {
                if (row.surName == pair)
                {
                    return pair;
                }
            }
        }

        return name[..1];
    }

    /// <summary>Only pets take new names.</summary>
    public void ChangeName(string newName)
    {
        if (!IsPet())
        {
            return;
        }

        name = newName;
        world.SetActorName(id, newName);
        if (syncData != null)
        {
            syncData.name = newName;
        }
    }

    public void SetAttention(bool attention)
    {
        if (attention == isAttention)
        {
            return;
        }

        isAttention = attention;
        if (syncData != null)
        {
            syncData.isAttention = attention;
        }
    }

    public void ChangeAdVideoBuffNum(int n)
    {
        adVideoBuffNum += n;
        if (syncData != null)
        {
            syncData.adVideoBuffNum = adVideoBuffNum;
        }
    }
}
