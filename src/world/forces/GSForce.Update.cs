namespace Cangming.World;

/// <summary>The force's part of a period.</summary>
partial class GSForce
{
    private const int ShopRenewal = 10 * GSWorld.PeriodsOfYear;

    public void Update(bool passYear)
    {
        if (isDead)
        {
            return;
        }

        TakeInAccepted();
        UpdateExplore();

        // To a family that is about to end the year brings nothing more.
        if (passYear && (!isPlayerForce || actors.Count > 0))
        {
            UpdateYear();
        }

        UpdateLeader();
    }

    /// <summary>Ends the force; for the player that is the end of the run.</summary>
    public void OnDead()
    {
        world.ClearForceFriendship(id);
        isDead = true;
        if (channel != null && world.eventProc.IsEndWaiting(this))
        {
            // How the last one died waits to be told too.
            world.FinishEvents();
        }

        PushGameOver();
    }

    private void UpdateYear()
    {
        world.eventProc.OnForcePassTime(this);
        GrowMortalsCount();
        if (world.nowWorldTime % ShopRenewal == 0)
        {
            UpdateAllShopItem(false);
        }

        UpdateActorAutoProduce();
        UpdateAutoSell();
        var year = anchorTime + world.nowWorldTimeYear;
        if (year % 10 == 0)
        {
            world.eventProc.OnForcePassTime10Y(this);
        }

        if (year % 30 == 0)
        {
            world.eventProc.OnForcePassTime30Y(this);
        }

        TryAllActorAwardItem();
    }

    private void UpdateLeader()
    {
        if (ActorLeader == null)
        {
            SetActorLeader();
        }
        else if (!actors.Contains(ActorLeader))
        {
            ActorLeader = null;
            PushForceUpdateLeader();
        }
    }
}
