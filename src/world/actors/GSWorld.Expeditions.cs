namespace Cangming.World;

/// <summary>Teams that cross the sea to take or plunder an island, or to beat a monster.</summary>
partial class GSWorld
{
    public readonly OrderedDictionary<int, GSFightTeamData> mapFight = [];
    public int maxFightTeamCreateId { get; private set; }

    public int GetFightTeamCreateId() => ++maxFightTeamCreateId;

    public void UpdateFightTeamCreateId(int id) => maxFightTeamCreateId = Math.Max(maxFightTeamCreateId, id);

    public void RecvStartExpedition(GSForce force, C2S_StartExpedition request) => throw new NotImplementedException();

    /// <summary>Sends people against an island or an entity, one of the two. Nothing happens when they cannot go.</summary>
    public void StartExpedition(GSForce? selfForce, GSIsland? otherIsland, GSEntity? entity, List<GSActor> actorList, bool isAttack) => throw new NotImplementedException();
    public void CancelExpedition(GSForce force, int id) => throw new NotImplementedException();
    public void UpdateExpeditionFight() => throw new NotImplementedException();
    public void PushInitFightTeamData(GSForce force) => throw new NotImplementedException();
    public void UpdateFightTeamCostTime(GSFightTeamData team) => throw new NotImplementedException();
    public void UpdateFightTeamEndTime(GSFightTeamData team) => throw new NotImplementedException();
    public void RestoreFightTeams() => throw new NotImplementedException();
}
