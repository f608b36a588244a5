/*
 * Runs the journeys of teams from departure to homecoming. StartExpedition checks the party, books
 * the times and puts the team into mapFight; UpdateExpeditionFight hands each team whose endTime
 * has come to Arrive. On the way out Arrive lets it fight and normally calls TurnBack, which
 * starts a second journey under the same id; on the second arrival the team is removed and its
 * people are free again. A conquest ends the journey at once.
 */
namespace Cangming.World;

/// <summary>Teams that cross the sea to take or plunder an island, or to beat a monster.</summary>
partial class GSWorld
{
    public readonly OrderedDictionary<int, GSFightTeamData> mapFight = [];
    private readonly List<GSFightTeamData> arrivedTeams = [];

    public int maxFightTeamCreateId { get; private set; }

    public int GetFightTeamCreateId() => ++maxFightTeamCreateId;

    /// <summary>
    /// Lifts the counter to a known id, so that new ids stay above it: at 7, an id of 12 makes the
    /// next one 13, while an id of 5 changes nothing.
    /// </summary>
    public void UpdateFightTeamCreateId(int id) => maxFightTeamCreateId = Math.Max(maxFightTeamCreateId, id);

    public void RecvStartExpedition(GSForce force, C2S_StartExpedition request)
    {
        var members = new List<GSActor>();
        foreach (var actorId in request.actors)
        {
            // Ids that are unknown to the force, busy beyond EAST_BuildWorkEnd or repeated are
            // dropped silently. The order of the request is kept, and it matters, as the first
            // member decides speed and starting island.
            if (force.FindActor(actorId) is { state: <= GSConstants.EAST_BuildWorkEnd } actor && !members.Contains(actor))
            {
                members.Add(actor);
            }
        }

        var island = GetIsland(request.islandId);
        StartExpedition(force, island, request.islandId < 1 ? GetEntity(request.entityId) : null, members, request.isAttack);
    }

    /// <summary>Sends people against an island or an entity, one of the two; false when they cannot go.</summary>
    public bool StartExpedition(GSForce? selfForce, GSIsland? otherIsland, GSEntity? entity, List<GSActor> actorList, bool isAttack)
    {
        // Without an island there must be an entity, and an island must not be the force's own.
        // The first member must stand on an island, as the distance is measured from there.
        if (selfForce == null || (otherIsland == null ? entity == null : otherIsland.force == selfForce)
            || selfForce.islands.Count == 0 || actorList.Count == 0 || actorList[0].island is not { } start)
        {
            return false;
        }

        // The first member sets the pace for all; a speed below 1 is refused before it gets into
        // GetDuration.
        var speed = actorList[0].attValue[AttrShowType.attr_speed];
        if (speed < 1)
        {
            return false;
        }

        if (!isAttack)
        {
            selfForce.CheckAllQuestEvent(GSQuest.QET_PlunderIsland, 0, 0);
        }

        var distance = otherIsland != null ? CalcIslandDistance(start, otherIsland) : CalcEntityDistance(start, entity!);
        var team = new GSFightTeamData
        {
            id = GetFightTeamCreateId(),
            selfIslandId = start.id,
            attackForceId = selfForce.id,
            otherIslandId = otherIsland?.id ?? 0,
            otherEntityId = entity?.id ?? 0,
            destX = otherIsland?.col ?? entity!.x,
            destZ = otherIsland?.row ?? entity!.z,
            needTime = MoveToDestination.GetDuration(distance, speed),
            isAttack = isAttack,
        };
        // costTime is still 0 here, so the arrival is simply now plus needTime.
        UpdateFightTeamEndTime(team);
        foreach (var actor in actorList)
        {
            actor.island?.buildMgr.CancelActor(actor);
            actor.island?.buildMgr.ActorRemoveBuildBuff(actor);
            actor.SetState(GSConstants.EAST_ExpeditionFight);
            team.actorList.Add(actor.id);
            if (otherIsland?.force is { isPlayerForce: true } family)
            {
                family.PushActorData(actor);
            }
        }

        mapFight[team.id] = team;
        SendSyncFightTeamData(team);
        return true;
    }

    /// <summary>Calls a team back that is still on its way out.</summary>
    public void CancelExpedition(GSForce force, int id)
    {
        if (mapFight.GetValueOrDefault(id) is { isBack: false } team && team.attackForceId == force.id)
        {
            TurnBack(team);
        }
    }

    /// <summary>The team goes on without this one.</summary>
    internal void LeaveExpedition(GSActor actor)
    {
        // A team that loses its last member stays in mapFight: it arrives, finds no fight for want
        // of attackers, turns back and is removed at home.
        foreach (var team in mapFight.Values)
        {
            if (team.actorList.Remove(actor.id))
            {
                SendSyncFightTeamData(team);
            }
        }
    }

    public void UpdateExpeditionFight()
    {
        foreach (var team in mapFight.Values)
        {
            if (nowWorldTime >= team.endTime)
            {
                arrivedTeams.Add(team);
            }
        }

        // Arrive can remove a team from mapFight, which must not happen while that map is being
        // walked; hence the separate list of those that are due.
        foreach (var team in arrivedTeams)
        {
            Guard(this, team, static (world, it) => world.Arrive(it));
        }

        arrivedTeams.Clear();
    }

    /// <summary>
    /// Called once at the target and once at home. Only the second call, or a conquest, gets past
    /// the inner return to the removal below.
    /// </summary>
    private void Arrive(GSFightTeamData team)
    {
        if (!team.isBack)
        {
            // Whatever happens out there, the way home comes next.
            team.isBack = true;
            if (team.otherIslandId < 1)
            {
                AttackEntityFight(team);
            }
            else
            {
                HappenExpeditionFight(team);
            }

            // IslandFight.Occupy sets isBack to false again when the team stays on the island it
            // took; then it is dissolved here without a journey home.
            if (team.isBack)
            {
                TurnBack(team);
                return;
            }
        }

        mapFight.Remove(team.id);
        SendDeleteFightTeamData(playerForce, team.id);
        foreach (var actor in team.GetActors(this))
        {
            EndExpedition(actor);
        }
    }

    private static void EndExpedition(GSActor actor)
    {
        // The island may have changed hands during the journey, or the member may have none; such
        // people go to the home island of their force.
        if (actor.island?.force != actor.force)
        {
            actor.SetIsland(actor.force!.homeCenterIslandId);
        }

        actor.SetState(GSConstants.EAST_IDLE);
        actor.island?.buildMgr.ActorAddBuildBuff(actor);
    }

    /// <summary>The way home takes as long as the team was really on its way.</summary>
    private void TurnBack(GSFightTeamData team)
    {
        team.isBack = true;
        // A team with 30 periods booked by a save, a startTime of 100 and a recall at 150 was away
        // for 30 + 50 = 80 periods, so it is home at 230. costTime is reset only after it has been
        // counted.
        team.needTime = team.costTime + nowWorldTime - team.startTime;
        team.costTime = 0;
        UpdateFightTeamEndTime(team);
        SendSyncFightTeamData(team);
    }

    private static double CalcIslandDistance(GSIsland island, GSIsland other) =>
        CalcDistance(island, (other.col_min + other.col_max) * 0.5, (other.row_min + other.row_max) * 0.5);

    private static double CalcEntityDistance(GSIsland island, GSEntity entity) => CalcDistance(island, entity.x, entity.z);

    /// <summary>
    /// Measures from the middle of the island, so columns 10 to 13 count as 11.5, in a straight
    /// line.
    /// </summary>
    private static double CalcDistance(GSIsland island, double x, double z)
    {
        var dx = (island.col_min + island.col_max) * 0.5 - x;
        var dz = (island.row_min + island.row_max) * 0.5 - z;
        return Math.Sqrt(dx * dx + dz * dz);
    }
}
