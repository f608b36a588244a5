namespace Cangming.World;

/// <summary>When a raid is worth it, and who of those at hand goes.</summary>
static class RaidParty
{
    private const int Size = 10;

    /// <summary>The prey is as strong as the event wants it, and weaker than the raider, but not by too much.</summary>
    public static bool IsFairPrey(int ownPower, int preyPower, int least, int most, EventNode context)
    {
        var lead = ownPower - preyPower;
        return preyPower >= least && preyPower <= most && lead >= 0 && lead <= context.eventTmpl!.fourthValue;
    }

    /// <summary>Cuts the list to the party that the kind of attack wants.</summary>
    public static void Choose(List<GSActor> candidates, int attackType)
    {
        switch (attackType)
        {
            case 1:
                KeepStrongest(candidates, Size);
                break;
            case 2:
                KeepStrongest(candidates, 15);
                KeepAnyTen(candidates);
                break;
            case 3:
                KeepStrongest(candidates, 20);
                KeepAnyTen(candidates);
                break;
            case 4:
                KeepStrongest(candidates, 20);
                KeepLast(candidates, 18);
                KeepAnyTen(candidates);
                break;
            case 5:
                KeepStrongest(candidates, 20);
                KeepLast(candidates, 17);
                KeepAnyTen(candidates);
                break;
            case 6 when candidates.Count > Size:
                candidates.Sort(ActorFightComparer.Instance);
                KeepLast(candidates, Math.Min(candidates.Count - Size, Size));
                break;
        }
    }

    private static void KeepStrongest(List<GSActor> actors, int count)
    {
        if (actors.Count > count)
        {
            actors.Sort(ActorFightComparer.Instance);
            actors.RemoveRange(count, actors.Count - count);
        }
    }

    private static void KeepLast(List<GSActor> actors, int count)
    {
        if (actors.Count > count)
        {
            actors.RemoveRange(0, actors.Count - count);
        }
    }

    private static void KeepAnyTen(List<GSActor> actors)
    {
        if (actors.Count > Size)
        {
            ConfigDataTools.RandomReorderList(GSWorld.ran, actors);
            actors.RemoveRange(Size, actors.Count - Size);
        }
    }
}
