namespace Cangming.World;

/// <summary>The latest reports of the force's fights, and their replays.</summary>
partial class GSForce
{
    public readonly List<FightMailData> fightMailList = [];
    public readonly OrderedDictionary<int, S2C_FightResult> fightResultMap = [];

    public void AddFightMail(FightMailData data) => throw new NotImplementedException();
    public void AddFightResult(int id, S2C_FightResult data) => throw new NotImplementedException();

    /// <summary>Deletes a report with its replay; 0 deletes them all.</summary>
    public void DelFightMail(int id) => throw new NotImplementedException();
    public void LookFightMail(int id) => throw new NotImplementedException();
    public void PushInitFightMailData() => throw new NotImplementedException();
}
