namespace Cangming.World;

/// <summary>Which other forces this one knows of.</summary>
partial class GSForce
{
    // Which other forces are meant.
    public const int kOtherForceFilterFlag_Friend = 1;
    public const int kOtherForceFilterFlag_Neutral = 2;
    public const int kOtherForceFilterFlag_Enemy = 4;

    /// <summary>Whether it is another force that stands to this one as the flags say; 0 takes any.</summary>
    public bool FilterOtherForce(GSForce? otherForce, int filterFlag)
    {
        if (otherForce == null || otherForce == this)
        {
            return false;
        }

        var flag = world.GetForcesFriendship(id, otherForce.id) switch
        {
            > 0 => kOtherForceFilterFlag_Friend,
            0 => kOtherForceFilterFlag_Neutral,
            < 0 => kOtherForceFilterFlag_Enemy,
        };
        return filterFlag == 0 || (filterFlag & flag) != 0;
    }

    /// <summary>Appends, each once, the forces in view of this one's islands.</summary>
    public void GetOtherForceInFov(List<GSForce> ret, int filterFlag)
    {
        foreach (var island in islands)
        {
            foreach (var seen in island.GetIslandsInFov())
            {
                if (seen.force is { } other && FilterOtherForce(other, filterFlag) && !ret.Contains(other))
                {
                    ret.Add(other);
                }
            }
        }
    }

    public GSForce? RandomSelectForceInFov(int filterFlag)
    {
        using var found = ListCache<GSForce>.Get();
        GetOtherForceInFov(found, filterFlag);
        return found.Count == 0 ? null : found[Roll.Next(found.Count)];
    }
}
