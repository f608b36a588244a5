namespace Cangming.World;

/// <summary>The player's filters for candidates, and who passes them.</summary>
partial class GSForce
{
    public bool autoRecruit = true;
    public bool[] autoRecruitRoot = [true, true, true, true, true];             // by number of spirit roots − 1
    public bool[] autoRecruitTalent = [true, true, true, true, true];           // by number of talents − 1
    public bool[] autoRecruitAttentionRoot = [true, true, true, true, true];    // recruits to follow, by number of spirit roots − 1
    public short autoRecruitFlair;
    public short autoRecruitWuxin;
    public readonly List<int> autoRecruitActorList = [];    // accepted, to be taken in at the next update

    public void UpdateAutoRecruitActor()
    {
        if (!autoRecruit)
        {
            return;
        }

        foreach (var actor in waitRecruitActors.ToArray())
        {
            if (FindSpaceIsland() == null)
            {
                break;
            }

            CheckAutoRecruitActor(actor);
        }
    }

    /// <summary>Queues a candidate who passes the player's filters.</summary>
    public void CheckAutoRecruitActor(GSActor actor)
    {
        if (autoRecruit
            && Accepts(autoRecruitRoot, actor.GetRootAttrCount())
            && Accepts(autoRecruitTalent, actor.GetTalentCount())
            && actor.flair >= autoRecruitFlair
            && actor.GetAttValue(AttrShowType.attr_wuxin) >= autoRecruitWuxin)
        {
            autoRecruitActorList.Add(actor.id);
        }
    }

    public void ChangeAutoRecruit(bool auto)
    {
        autoRecruit = auto;
        PushForceRecruitData();
        UpdateAutoRecruitActor();
    }

    public void ChangeAutoRecruitRoot(int index, bool auto) => ChangeFilter(autoRecruitRoot, index, auto);

    public void ChangeAutoRecruitTalent(int index, bool auto) => ChangeFilter(autoRecruitTalent, index, auto);

    public void ChangeRecruitAttentionRoot(int index, bool auto) => ChangeFilter(autoRecruitAttentionRoot, index, auto);

    public void ChangeRecruitFlair(short value)
    {
        autoRecruitFlair = value;
        PushForceRecruitData();
    }

    public void ChangeRecruitWuxin(short value)
    {
        autoRecruitWuxin = value;
        PushForceRecruitData();
    }

    // Counts beyond the filter pass it.
    private static bool Accepts(bool[] filter, int count) => count < 1 || count > filter.Length || filter[count - 1];

    private void ChangeFilter(bool[] filter, int index, bool auto)
    {
        if (index >= 0 && index < filter.Length)
        {
            filter[index] = auto;
            PushForceRecruitData();
        }
    }
}
