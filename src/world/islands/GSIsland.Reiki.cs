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
            reiki = Math.Min(reiki + reikiRecover - reikiCost, reikiMax);
            BuyReiki(host);
            reiki = Math.Max(reiki, 0);
            if (reiki == 0)
            {
                RunDry();
            }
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
            reiki = Math.Min(reiki + amount, reikiMax);
            PushUpdateReiki();
        }
    }

    private void BuyReiki(GSForce host)
    {
        var units = Math.Min((reikiMax - reiki) / GSConstants.MoneyChangeReiki, host.money);
        if (units < 1)
        {
            return;
        }

        foreach (var (_, build) in buildMgr.buildMap)
        {
            if (build.autoSupplyReiki)
            {
                host.DecreaseMoney(units);
                reiki += units * GSConstants.MoneyChangeReiki;
                return;
            }
        }
    }

    private void RunDry()
    {
        foreach (var (_, build) in buildMgr.buildMap)
        {
            if (build.GetBuildType() == GSBuildMgr.ReikiOreBuild && BuildingInfo.Find(build.typeId) is { reikiMaxLimit: >= 1 } row)
            {
                buildMgr.IslandActorRemoveBuff(build, row);
            }
        }

        buildMgr.StopReikiProduce();
    }
}
