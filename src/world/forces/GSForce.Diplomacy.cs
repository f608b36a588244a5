namespace Cangming.World;

/// <summary>Relations with other forces, gifts and marriages between them.</summary>
partial class GSForce
{
    /// <summary>Of different camps, or one alone that is evil.</summary>
    public static bool IsEnemyCamp(GSForce? f1, GSForce? f2) => throw new NotImplementedException();

    public ForceFriendShip GetFriendShipData() => throw new NotImplementedException();
    public int GetForcesFriendship(int otherForceId) => throw new NotImplementedException();

    /// <summary>Adds to the friendship, which may have consequences.</summary>
    public int ChangeForcesFriendship(int otherForceId, int value) => throw new NotImplementedException();

    /// <summary>Makes the other an enemy, or a worse one.</summary>
    public int DecreaseEnemyForcesFriendship(int otherForceId, int value) => throw new NotImplementedException();

    /// <summary>An envoy brings the other force spirit stones.</summary>
    public void ForeignGift(int foceId, int actorId, int money) => throw new NotImplementedException();

    /// <summary>An envoy offers the other force a marriage.</summary>
    public void ForeignMarry(int foceId, int actorId, int marryId) => throw new NotImplementedException();
    public GSActor? FindForeignMarryActor(GSActor marry) => throw new NotImplementedException();
}
