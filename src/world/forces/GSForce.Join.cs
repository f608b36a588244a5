/*
 * Brings a newly joined window up to date with the whole state of the game. AcceptRemoteChannel
 * sets up the channel and then runs the PushInit methods one after another, from the world and the
 * force through islands and actors to shops, quests, awards and entities. Several of them return
 * at once without a channel, so it has to exist before the first push.
 */
using vrel.game.evt;

namespace Cangming.World;

/// <summary>What a window that joins learns of the world.</summary>
partial class GSForce
{
    /// <summary>Connects to the window and tells it everything it needs; the window connects its own end afterwards.</summary>
    public void AcceptRemoteChannel(CustomChannel client)
    {
        channel = new CustomChannel(this);
        channel.Connect(client);
        PushInitWorldData();
        PushForceData();
        PushInitIslandData();
        PushInitActorData();
        PushInitForceInfo();
        PushInitFightMailData();
        // Decided by the current time, so only a world whose clock has not yet moved clears the
        // shop.
        if (world.nowWorldTime == 0)
        {
            PushClearShop();
        }

        PushInitShopItemData();
        PushInitMeritShopData();
        PushInitQuestData();
        PushInitItemAwardData();
        PushEntitesData();
        world.PushInitFightTeamData(this);
        world.contestMgr.PushInitContestData(this);
    }

    /// <summary>What the force sends from now on reaches nobody.</summary>
    public void DisconnectChannel() => channel?.InternalDisconnect();

    /// <summary>
    /// worldTime carries worldStartTime here, not nowWorldTime.
    /// </summary>
    public void PushInitWorldData() => Send("GS.SetWorldData",
        new WorldData { worldTime = world.worldStartTime, diffculty = world.difficulty });

    public void PushForceData()
    {
        if (channel != null)
        {
            Send("GS.InitForceData", GetSnapData());
        }
    }

    /// <summary>The family's islands, all that can be seen from them, and what it was shown once.</summary>
    public void PushInitIslandData()
    {
        if (channel == null)
        {
            return;
        }

        // Collected by id first, so that each island is sent once, however many others have it in
        // view. Own islands A and B that see each other still make two messages, in the order in
        // which they were found.
        OrderedDictionary<int, GSIsland> seen = [];
        foreach (var island in islands)
        {
            seen.TryAdd(island.id, island);
            foreach (var other in island.GetIslandsInFov())
            {
                seen.TryAdd(other.id, other);
            }
        }

        foreach (var island in world.islands.Values)
        {
            if (island.playerOpenedFov)
            {
                seen.TryAdd(island.id, island);
            }
        }

        foreach (var island in seen.Values)
        {
            PushIslandUpdated(island);
        }
    }

    public void PushInitActorData()
    {
        if (channel == null)
        {
            return;
        }

        foreach (var actor in actors)
        {
            SendActorData(actor);
            actor.TryPushInitBehaviourData();
        }

        // Those waiting to be recruited are not in actors; they get their data but no behaviour.
        waitRecruitActors.ForEach(SendActorData);
    }

    /// <summary>Tells of the founding once, later of the world that goes on.</summary>
    public void PushInitForceInfo()
    {
        if (channel == null)
        {
            return;
        }

        var text = "世界重新运转";
        // Both must hold for a founding: a world that starts at 0 but already has a log entry is
        // told as going on.
        if (world.worldStartTime < 1 && world.playerForceLogData.GetLogsDataCount() == 0)
        {
            var home = world.GetIslandName(homeCenterIslandId);
            text = $"<color=#006400><link=actor:{actorLeaderId}>{ActorLeader?.name}</link></color>带领族人在"
                + $"<color=#006400>{home}</color>建立了<color=#006400>{name}</color>";
            world.eventProc.OnForceCreate(this);
            AddLog(text);
        }
        else
        {
            world.eventProc.OnForceStart(this);
        }

        ShowForceEvent(0, text);
    }

    public void PushEntitesData()
    {
        if (channel == null)
        {
            return;
        }

        // Goes backwards, so that an entity removed on the way would not make the loop skip
        // another.
        for (var i = world.entities.Count - 1; i >= 0; i--)
        {
            var entity = world.entities[i];
            entity.NotifyCanSeeMeForceAdd();
            // Each entity is announced before its state. Exploring goes before moving, so one that
            // does both reports only its progress.
            if (entity.IsExploring)
            {
                entity.NotifyCanSeeMeForceRelicExploreProgress();
            }
            else if (entity.isMoving)
            {
                entity.NotifyCanSeeMeForceMove();
            }
        }
    }

    private void ShowForceEvent(int forceId, string text) =>
        Send("GS.ShowForceEvent", new ForceEventData { forceId = forceId, overrideDesc = text });
}
