using vrel.game.namepool;

namespace Cangming.World;

/// <summary>What the window learns of every change. Without a window nothing is sent.</summary>
partial class GSForce
{
    public void PushActorData(GSActor? actor)
    {
        if (channel != null && actor is { IsDead: false })
        {
            SendActorData(actor);
        }
    }

    /// <summary>At the end of a period: what its later parts did to people who had had their own part already.</summary>
    public void PushActorChanges()
    {
        if (channel != null)
        {
            actors.ForEach(static it => it.SendSyncActorData());
            waitRecruitActors.ForEach(static it => it.SendSyncActorData());
        }
    }

    public void PushIslandActorData(GSIsland island)
    {
        if (channel != null)
        {
            island.actors.ForEach(SendActorData);
        }
    }

    public void PushIslandUpdated(GSIsland island)
    {
        if (channel != null)
        {
            Send("GS.AddOrUpdateIsland", island.GetSnapData().CopyForSend());
        }
    }

    public void PushBuildDataUpdated(GSBuild build)
    {
        if (channel != null && build.active)
        {
            Send("GS.AddBuildData", build.GetSnapData().CopyForSend());
        }
    }

    public void SendRemoveActor(int actorId) => Send("S2C_RemoveActor", new S2C_RemoveActor { actorId = actorId });

    public void PushGameOver()
    {
        if (channel != null)
        {
            Send("GS.GameOver", null);
            DisconnectChannel();
        }
    }

    /// <summary>A line for the message log; the type is one of GSConstants.SMT_.</summary>
    public void PushShowMessage(string str, int type) =>
        Send("S2C_ShowMessage", new S2C_ShowMessage { content = str, type = type });

    public void PushShowTip(string str) => Send("S2C_ShowTip", new S2C_ShowTip { str = str });

    public void PushIslandNameChanged(int islandId, string islandName)
    {
        if (channel == null)
        {
            return;
        }

        var answer = DataObjectCache<SetName>.Get();
        answer.AddToIds(islandId);
        answer.AddToNames(islandName);
        Send("GS.SetIslandsName", answer);
    }

    /// <summary>Answers the window that looks at an island: the island, its people, and who they are.</summary>
    public void LookIslandInfo(int islandId)
    {
        if (channel == null || world.GetIsland(islandId) is not { } island)
        {
            return;
        }

        PushIslandUpdated(island);
        PushIslandActorData(island);
        var answer = new S2C_LookIsland { islandId = islandId };
        answer.GetActors(true).AddRange(island.actors.Select(static it => it.id));
        Send("S2C_LookIsland", answer);
    }

    private void SendActorData(GSActor actor) => Send("GS.AddOrUpdateActor", actor.GetSnapData());
}
