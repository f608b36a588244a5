namespace Cangming.World;

/// <summary>Candidates who wait for the family's consent.</summary>
partial class GSForce
{
    public bool autoRecruit = true;
    public bool[] autoRecruitRoot = [true, true, true, true, true];             // by number of spirit roots − 1 => throw new NotImplementedException();
    public bool[] autoRecruitTalent = [true, true, true, true, true];           // by number of talents − 1 => throw new NotImplementedException();
    public bool[] autoRecruitAttentionRoot = [true, true, true, true, true];    // recruits to follow, by number of spirit roots − 1 => throw new NotImplementedException();
    public short autoRecruitFlair;
    public short autoRecruitWuxin;
    public readonly List<int> autoRecruitActorList = [];    // accepted, to be taken in at the next update => throw new NotImplementedException();

    public void AddRecruitActor(GSActor actor) => throw new NotImplementedException();
    public void RemoveRecruitActor(GSActor actor) => throw new NotImplementedException();
    public GSActor? FindRecruitActor(int id) => throw new NotImplementedException();

    /// <summary>Takes a candidate in or turns it away; an id below 1 means all.</summary>
    public void RecruitActor(int actorId, bool agree) => throw new NotImplementedException();
    public void RecruitActor(GSActor actor, bool agree) => throw new NotImplementedException();
    public void UpdateAutoRecruitActor() => throw new NotImplementedException();

    /// <summary>Queues a candidate who passes the player's filters.</summary>
    public void CheckAutoRecruitActor(GSActor actor) => throw new NotImplementedException();
    public void ChangeAutoRecruit(bool auto) => throw new NotImplementedException();
    public void ChangeAutoRecruitRoot(int index, bool auto) => throw new NotImplementedException();
    public void ChangeAutoRecruitTalent(int index, bool auto) => throw new NotImplementedException();
    public void ChangeRecruitAttentionRoot(int index, bool auto) => throw new NotImplementedException();
    public void ChangeRecruitFlair(short value) => throw new NotImplementedException();
    public void ChangeRecruitWuxin(short value) => throw new NotImplementedException();
}
