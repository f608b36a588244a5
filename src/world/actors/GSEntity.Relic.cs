namespace Cangming.World;

/// <summary>Relics, which a party of the family explores.</summary>
partial class GSEntity
{
    public readonly List<GSActor> relicExploreActors = [];
    public int relicProgress { get; private set; }              // periods explored, by whomever
    public int relicExploreStartTime { get; private set; }      // 0 while nobody explores

    public bool IsExploring => relicExploreActors.Count > 0;

    /// <summary>False when nobody of the party can go.</summary>
    public bool StartRelicExplore(EntityRelicStartExplore? recv) => throw new NotImplementedException();
    public bool StopRelicExplore() => throw new NotImplementedException();
    public void NotifyCanSeeMeForceRelicExploreProgress() => throw new NotImplementedException();
}
