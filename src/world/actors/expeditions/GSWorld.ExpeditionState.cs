namespace Cangming.World;

/// <summary>What the window and a save learn of the teams at sea.</summary>
partial class GSWorld
{
    private const string FightTeamRoute = "GS.AddOrUpdateFightTeam";

    /// <summary>Shows a window that has just joined every team, with the strangers among them.</summary>
    public void PushInitFightTeamData(GSForce force)
    {
        foreach (var team in mapFight.Values)
        {
            foreach (var actor in team.GetActors(this))
            {
                if (actor.force is not { isPlayerForce: true })
                {
                    force.PushActorData(actor);
                }
            }

            force.Send(FightTeamRoute, team.GetSnapData(this));
        }
    }

    public static void SendDeleteFightTeamData(GSForce? force, int teamId) =>
        force?.Send("S2C_DeleteFightTeam", new S2C_DeleteFightTeam { id = teamId });

    /// <summary>Before a save: books the way travelled so far, and forgets who no longer marches with the team.</summary>
    public void UpdateFightTeamCostTime(GSFightTeamData team)
    {
        team.costTime = Math.Min(nowWorldTime + team.costTime - team.startTime, team.needTime);
        team.startTime = nowWorldTime;
        List<int> marching = [.. team.GetActors(this).Select(it => it.id)];
        team.actorList.Clear();
        team.actorList.AddRange(marching);
    }

    /// <summary>Reckons from now on when the team will arrive.</summary>
    public void UpdateFightTeamEndTime(GSFightTeamData team)
    {
        team.startTime = nowWorldTime;
        team.endTime = nowWorldTime + team.needTime - team.costTime;
    }

    /// <summary>After a load: the members tell whose team it is, and go on marching.</summary>
    public void RestoreFightTeams()
    {
        foreach (var team in mapFight.Values)
        {
            team.attackForceId = team.actorList.Count == 0 ? 0 : FindActor(team.actorList[0])?.forceId ?? 0;
            foreach (var actor in team.GetActors(this))
            {
                actor.SetState(GSConstants.EAST_ExpeditionFight);
                actor.island?.buildMgr.ActorRemoveBuildBuff(actor);
            }
        }
    }

    private void SendSyncFightTeamData(GSFightTeamData team)
    {
        if (playerForce?.channel is { } channel)
        {
            channel.Send(FightTeamRoute, team.GetSnapData(this));
        }
    }
}
