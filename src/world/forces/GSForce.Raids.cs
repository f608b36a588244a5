namespace Cangming.World;

/// <summary>How forces raid the family, and how strong they are.</summary>
partial class GSForce
{
    /// <summary>World time of the last raid on another camp or an enemy.</summary>
    public int preInvadeTime { get; private set; }

    /// <summary>Raids the family when its power is within the bounds and this force is the stronger one.</summary>
    public bool AttackPlayerForce(int p1, int p2, int p3, EventNode context)
    {
        if (world.nowWorldTimeYear < world.playerForceProtectionTime || world.playerForce is not { } family
            || !RaidParty.IsFairPrey(GetPower(), family.GetPower(), p1, p2, context)
            || GetPlayerForceIslandInFov() is not { } target || !AttackIsland(target, p3))
        {
            return false;
        }

        target.OnAttackedBy(this);
        context.SetOtherIsland(target);
        return true;
    }

    public GSIsland? GetPlayerForceIslandInFov()
    {
        if (isPlayerForce)
        {
            return null;
        }

        foreach (var island in islands)
        {
            if (island.GetRandomEnemyForceIslandInFov(GSWorld.kCustomPlayerForceId) is { } target)
            {
                return target;
            }
        }

        return null;
    }

    /// <summary>Sends a party from all islands of the force against the island; false when nobody goes.</summary>
    public bool AttackIsland(GSIsland island, int attackType)
    {
        using var party = ListCache<GSActor>.Get();
        foreach (var actor in actors)
        {
            if (actor.state <= GSConstants.EAST_BuildWorkEnd)
            {
                party.Add(actor);
            }
        }

        RaidParty.Choose(party, attackType);
        return world.StartExpedition(this, island, null, party, true);
    }

    public int GetPower()
    {
        long power = 0;
        foreach (var island in islands)
        {
            power += island.GetPower();
        }

        return Narrow.ToInt(power);
    }

    /// <summary>The weakest island; of equals the first.</summary>
    public GSIsland? GetMaxPowerIsland() => islands.MinBy(static island => island.GetPower());

    public void ResetInvadeCoolingdown() => preInvadeTime = world.nowWorldTime;

    public bool IsCanInvade() => invadeCDTime < world.nowWorldTime - preInvadeTime;
}
