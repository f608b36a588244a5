namespace Cangming.World;

/// <summary>How islands raid each other.</summary>
partial class GSIsland
{
    private const int LeastActorsToRaid = 3;
    private const int EnemyFriendship = -300;
    private const int AdultAge = 16;

    /// <summary>Raids the player's family.</summary>
    public bool AttackPlayerIsland(int p1, int p2, int p3, EventNode context) =>
        world.nowWorldTimeYear >= world.playerForceProtectionTime && force != null && actors.Count >= LeastActorsToRaid
        && Raid(GetRandomEnemyForceIslandInFov(GSWorld.kCustomPlayerForceId), p1, p2, p3, context);

    /// <summary>Raids a force of another camp; the player's family only once its protection has ended.</summary>
    public bool AttackEnemyCampIsland(int p1, int p2, int p3, EventNode context)
    {
        var target = GetRandomEnemyCampIslandInFov();
        return (target?.force is not { isPlayerForce: true } || world.nowWorldTimeYear >= world.playerForceProtectionTime)
            && Invade(target, p1, p2, p3, context);
    }

    /// <summary>Raids a force that is an enemy by now.</summary>
    public bool AttackFriendShipEnemyIsland(int p1, int p2, int p3, EventNode context) =>
        Invade(GetRandomFriendShipEnemyIslandInFov(EnemyFriendship), p1, p2, p3, context);

    /// <summary>Sends a party of idle people against the island; false when nobody goes.</summary>
    public bool AttackIsland(GSIsland island, int attackType)
    {
        var isOnFamily = island.force is { isPlayerForce: true };
        using var party = ListCache<GSActor>.Get();
        foreach (var actor in actors)
        {
            if (isOnFamily ? CanRaid(actor) : actor.state == GSConstants.EAST_IDLE)
            {
                party.Add(actor);
            }
        }

        RaidParty.Choose(party, attackType);
        return world.StartExpedition(force, island, null, party, true);
    }

    /// <summary>The power of those who could join a raid; of the creatures that live there while nobody owns it.</summary>
    public int GetExpeditionPower()
    {
        if (force == null)
        {
            return tmpl.islandPower;
        }

        long power = 0;
        foreach (var actor in actors)
        {
            if (CanRaid(actor))
            {
                power += RoleState.GetRealm(actor.realm)?.forcesIntegral ?? 0;
            }
        }

        return Narrow.ToInt(power);
    }

    public void OnAttackedBy(GSIsland i)
    {
        prevAttackedMeForceId = i.forceId;
        prevAttackedMeIslandId = i.id;
        world.eventProc.OnIslandAttackedByIsland(this, i);
    }

    public GSIsland? GetRandomEnemyForceIslandInFov(int otherForceId) =>
        DrawIslandInFov(it => it.forceId == otherForceId && world.GetForcesFriendship(forceId, otherForceId) < 0);

    public GSIsland? GetRandomEnemyCampIslandInFov() => DrawIslandInFov(it => GSForce.IsEnemyCamp(force, it.force));

    public GSIsland? GetRandomFriendShipEnemyIslandInFov(int maxFriendShipValue) =>
        DrawIslandInFov(it => world.GetForcesFriendship(forceId, it.forceId) <= maxFriendShipValue);

    private bool CanRaid(GSActor actor) =>
        actor.state == GSConstants.EAST_IDLE && actor.age >= AdultAge && actor.realm <= world.worldLevel;

    private bool Raid(GSIsland? target, int least, int most, int attackType, EventNode context)
    {
        if (target == null || !RaidParty.IsFairPrey(GetExpeditionPower(), target.GetExpeditionPower(), least, most, context)
            || !AttackIsland(target, attackType))
        {
            return false;
        }

        target.OnAttackedBy(this);
        context.SetOtherIsland(target);
        return true;
    }

    /// <summary>A raid after which the force rests for a while.</summary>
    private bool Invade(GSIsland? target, int least, int most, int attackType, EventNode context)
    {
        var isOut = Raid(target, least, most, attackType, context);
        if (isOut)
        {
            force?.ResetInvadeCoolingdown();
        }

        return isOut;
    }
}
