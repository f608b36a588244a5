namespace Cangming.World;

/// <summary>How long an exploration takes, also across a save.</summary>
partial class GSForce
{
    /// <summary>Before a save: books the work done so far.</summary>
    public void UpdateExploreCostTime()
    {
        if (IsExploring)
        {
            // At least 1: by this the exploration is known to run after a load.
            exploreCostTime = Math.Max(1, exploreCostTime + (int)(exploreSpeed * (world.nowWorldTime - exploreStartTime)));
            exploreStartTime = world.nowWorldTime;
        }
    }

    /// <summary>After a load: the party goes on from the work that is done.</summary>
    public void LoadInitExploreTime()
    {
        foreach (var actor in ExploreParty)
        {
            actor.SetState(GSConstants.EAST_Explore);
        }

        if (exploreCostTime > 0)
        {
            UpdateExploreEndTime();
            PushForceUpdateExploreData();
        }
    }

    /// <summary>Sends the party to work on what is left; one of plain search skill does 1 a period.</summary>
    public void UpdateExploreEndTime()
    {
        var skill = ExploreParty.Sum(it => it.attValue[AttrShowType.attr_search]);
        if (skill < 1 || ExpeditionTmpl.Find(exploreId) is not { } proto)
        {
            return;
        }

        exploreSpeed = skill / PlainSearchSkill;
        exploreStartTime = world.nowWorldTime;
        var rest = Math.Max(0, proto.needTime - exploreCostTime) / exploreSpeed;
        exploreEndTime = Narrow.ToInt(world.nowWorldTime + (long)rest);
        foreach (var actor in ExploreParty)
        {
            actor.island?.buildMgr.ActorRemoveBuildBuff(actor);
        }
    }
}
