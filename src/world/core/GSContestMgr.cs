/*
 * Keeps a world's contests in a map and their teams in a list; GSWorld.LoadContestData fills the
 * map from a save under the id of each contest's ActivityTmpl row, so a key has to be a row id
 * that can still be found when the save is read again.
 */
namespace Cangming.World;

/// <summary>Announces and holds the contests between the player's family and the forces around it.</summary>
public sealed partial class GSContestMgr(GSWorld world)
{
    public readonly GSWorld world = world;
    public readonly OrderedDictionary<int, GSContest> contestMap = [];
    public readonly List<GSContestTeam> teamList = [];

    public void UpdateContestPrepare() => throw new NotImplementedException();
    public void UpdateContestStart() => throw new NotImplementedException();
    public void ChangeJionContest(GSForce force, int id, byte state) => throw new NotImplementedException();
    public void PushInitContestData(GSForce force) => throw new NotImplementedException();
    public void PushContestData(GSForce force, GSContest contest) => throw new NotImplementedException();
    public void PushDelContestData(GSContest contest) => throw new NotImplementedException();
}
