namespace Cangming.World;

/// <summary>Ores, and the mortals and building places that the land offers.</summary>
partial class GSIsland
{
    internal const float MortalsGrowth = 0.012f;

    public void SetOreCount(int index, int v)
    {
        if (index is >= 0 and < MaxOreLevel)
        {
            oreCount[index] = Narrow.ToShort(v);
            UpdateMaxActorNum();
            PushUpdateMortalsNum();
        }
    }

    public void ModOreCount(int index, int v)
    {
        if (index is >= 0 and < MaxOreLevel)
        {
            SetOreCount(index, Narrow.ToInt((long)oreCount[index] + v));
        }
    }

    public void SetOreMiningProgress(int index, int v)
    {
        if (index is >= 0 and < MaxOreLevel)
        {
            oreMiningProgress[index] = Narrow.ToShort(v);
            PushUpdateMortalsNum();
        }
    }

    public void ModOreMiningProgress(int index, int v)
    {
        if (index is >= 0 and < MaxOreLevel)
        {
            SetOreMiningProgress(index, Narrow.ToInt((long)oreMiningProgress[index] + v));
        }
    }

    public void SetMortalsCount(int newMortalsCount)
    {
        freeMortalsNum = Math.Clamp(newMortalsCount, 0, tmpl.maxPeopleNum);
        PushUpdateMortalsNum();
    }

    public void GrowMortalsCount() => SetMortalsCount(freeMortalsNum + DrawBirths(freeMortalsNum));

    /// <summary>A year's births among so many mortals; the fraction of a person comes by chance.</summary>
    internal static int DrawBirths(int mortals)
    {
        var growth = mortals * MortalsGrowth;
        var whole = (int)growth;
        return GSWorld.ran.Hits((int)((growth - whole) * 10000)) ? whole + 1 : whole;
    }

    public void UpdateMaxActorNum()
    {
        var ores = 0;
        foreach (var count in oreCount)
        {
            ores += Math.Max(count, (short)0);
        }

        maxActorNum = Narrow.ToShort(Narrow.ToInt((long)ores * (IslandResourceTmpl.Find(1)?.fairyNum ?? 0)));
    }

    /// <summary>A cell for a first building of that kind of site.</summary>
    public V2Int32 RandomResourceSite(int siteType)
    {
        if (tmpl.GetResourceSite(siteType) is not { Length: > 1 } sites)
        {
            return V2Int32.Zero;
        }

        var pair = GSWorld.ran.Next(sites.Length / 2);
        return new V2Int32(sites[2 * pair], sites[2 * pair + 1]);
    }

    /// <summary>Whether there is ore of that level, from 1, or of a higher one.</summary>
    internal bool HasOre(int level)
    {
        for (var i = level - 1; i < MaxOreLevel; i++)
        {
            if (oreCount[i] > 0)
            {
                return true;
            }
        }

        return false;
    }
}
