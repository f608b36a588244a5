namespace Cangming.World;

/// <summary>The family's party that explores the sea, again and again.</summary>
partial class GSForce
{
    public int exploreId { get; set; } = 1;         // row of ExpeditionTmpl
    public readonly List<int> exploreActorList = []; // the first one leads
    public int exploreStartTime { get; set; }
    public int exploreEndTime { get; set; }         // 0 while no exploration runs
    public int exploreCostTime { get; set; }        // work done before exploreStartTime
    public float exploreSpeed { get; set; }         // work a period
    public bool autoExplore { get; set; }

    public void SetExploreActor(int id, int index) => throw new NotImplementedException();
    public void SetExploreId(int id) => throw new NotImplementedException();
    public void SetAutoExplore(bool auto) => throw new NotImplementedException();
    public void StartExplore() => throw new NotImplementedException();
    public void UpdateExploreResult() => throw new NotImplementedException();
    public void UpdateAutoExplore() => throw new NotImplementedException();
    public void UpdateExploreCostTime() => throw new NotImplementedException();
    public void LoadInitExploreTime() => throw new NotImplementedException();
    public void ExploreActorDead(int actorId) => throw new NotImplementedException();

    /// <summary>Takes the member out of the party and leaves its state alone.</summary>
    public void CancelActor(int actorId) => throw new NotImplementedException();
    public void PushForceUpdateExploreData() => throw new NotImplementedException();
}
