namespace Cangming.World;

/// <summary>What events know and change of an island.</summary>
partial class GSIsland
{
    public int GetAttrValue(int attType) => attType switch
    {
        kAttrType_hostActor => hostActor,
        kAttrType_hostForceId => forceId,
        >= kAttrType_ore1Count and <= kAttrType_ore5MiningProgress => OreOf(attType)[OreIndex(attType)],
        kAttrType_freeMortalsNum => freeMortalsNum,
        kAttrType_state => state,
        kAttrType_reikiCount => reiki,
        kAttrType_actorCount => actors.Count,
        kAttrType_actorPower => GetPower(),
        kAttrType_isHomeCenter => force?.homeCenterIslandId == id ? 1 : 0,
        kAttrType_size => size,
        kAttrType_reikiCost => reikiCost,
        _ => 0,
    };

    /// <summary>Empty for what is only counted, not told.</summary>
    public string GetAttrText(int attType) => attType switch
    {
        kAttrType_hostActor => world.GetActorName(hostActor) ?? "",
        kAttrType_hostForceId => world.GetForceName(forceId) ?? "",
        (>= kAttrType_ore1Count and <= kAttrType_freeMortalsNum) or kAttrType_state or kAttrType_reikiCount =>
            GetAttrValue(attType).ToString(),
        _ => "",
    };

    public void SetAttValue(int attType, int attVal)
    {
        switch (attType)
        {
            case >= kAttrType_ore1Count and <= kAttrType_ore5MiningProgress when IsProgress(attType):
                SetOreMiningProgress(OreIndex(attType), attVal);
                break;
            case >= kAttrType_ore1Count and <= kAttrType_ore5Count:
                SetOreCount(OreIndex(attType), attVal);
                break;
            case kAttrType_freeMortalsNum:
                SetMortalsCount(attVal);
                break;
            case kAttrType_reikiCount:
                SetReiki(attVal);
                break;
        }
    }

    public void AddAttValue(int attType, int attVal)
    {
        switch (attType)
        {
            case >= kAttrType_ore1Count and <= kAttrType_ore5MiningProgress when IsProgress(attType):
                ModOreMiningProgress(OreIndex(attType), attVal);
                break;
            case >= kAttrType_ore1Count and <= kAttrType_ore5Count:
                ModOreCount(OreIndex(attType), attVal);
                break;
            case kAttrType_freeMortalsNum:
                SetMortalsCount(freeMortalsNum + attVal);
                break;
            case kAttrType_reikiCount:
                SetReiki(reiki + attVal);
                break;
        }
    }

    // Count and progress of each kind of ore follow each other.
    private static int OreIndex(int attType) => (attType - kAttrType_ore1Count) / 2;

    private static bool IsProgress(int attType) => (attType - kAttrType_ore1Count) % 2 == 1;

    private short[] OreOf(int attType) => IsProgress(attType) ? oreMiningProgress : oreCount;
}
