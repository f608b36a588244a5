namespace Cangming.World;

/// <summary>The island's spiritual energy.</summary>
partial class GSIsland
{
    // What the window knows: events change the reiki directly.
    private int sentReiki;

    /// <summary>Used up per period, by the realms of those who live here and by the buildings at work.</summary>
    public int reikiCost
    {
        get
        {
            var cost = buildMgr.GetReikiCost();
            foreach (var actor in actors)
            {
                cost += RoleState.GetRealm(actor.realm)?.reikiCost ?? 0;
            }

            return Math.Max(cost, 0);
        }
    }

    /// <summary>Whenever somebody here changes realm or work, or a building begins or ends work. The sum follows by itself.</summary>
    public void ChangeReikiCost() => PushUpdateReiki();

    /// <summary>One period's balance, for the player's family alone. An island that has run dry stays so until its spring is repaired.</summary>
    public void UpdateReiki()
    {
        if (force is not { isPlayerForce: true } host)
        {
            return;
        }

        if (reiki >= 1)
        {
            var left = Math.Min(reiki + reikiRecover - reikiCost, reikiMax);
            SetReiki(left + BuyReiki(host, left));
        }

        if (reiki != sentReiki)
        {
            PushUpdateReiki();
        }
    }

    /// <summary>Fills the island up, at most to the brim.</summary>
    internal void AddReiki(int amount)
    {
        if (amount != 0)
        {
            SetReiki(Math.Min(reiki + amount, reikiMax));
            PushUpdateReiki();
        }
    }

    /// <summary>Never below 0. A spring that runs dry does nothing for those who live here until it runs again.</summary>
    private void SetReiki(int value)
    {
        var wasDry = reiki < 1;
        reiki = Math.Max(value, 0);
        if (wasDry && reiki >= 1)
        {
            RunAgain();
        }
        else if (!wasDry && reiki < 1)
        {
            RunDry();
        }
    }

    private int BuyReiki(GSForce host, int left)
    {
        var units = Math.Min((reikiMax - left) / GSConstants.MoneyChangeReiki, host.money);
        if (units < 1)
        {
            return 0;
        }

        foreach (var (_, build) in buildMgr.buildMap)
        {
            if (build.autoSupplyReiki)
            {
                host.DecreaseMoney(units);
                return units * GSConstants.MoneyChangeReiki;
            }
        }

        return 0;
    }

    private void RunAgain()
    {
        foreach (var (_, build) in buildMgr.buildMap)
        {
            if (build.IsSpring)
            {
                buildMgr.IslandActorAddBuff(build, null);
            }
        }

        // What stood still for want of reiki.
        foreach (var (_, build) in buildMgr.buildMap)
        {
            if (BuildingInfo.Find(build.typeId) is { reikiCost: >= 1 })
            {
                build.TimeAnew();
            }
        }
    }

    private void RunDry()
    {
        foreach (var (_, build) in buildMgr.buildMap)
        {
            if (build.IsSpring)
            {
                buildMgr.IslandActorRemoveBuff(build, null);
            }
        }

        buildMgr.StopReikiProduce();
    }
}
