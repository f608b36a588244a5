namespace Cangming.World;

/// <summary>How islands raid each other.</summary>
partial class GSIsland
{
    public bool AttackPlayerIsland(int p1, int p2, int p3, EventNode context) => throw new NotImplementedException();
    public bool AttackEnemyCampIsland(int p1, int p2, int p3, EventNode context) => throw new NotImplementedException();
    public bool AttackFriendShipEnemyIsland(int p1, int p2, int p3, EventNode context) => throw new NotImplementedException();

    /// <summary>Sends a party against the island; false when nobody goes.</summary>
    public bool AttackIsland(GSIsland island, int attackType) => throw new NotImplementedException();

    /// <summary>The power of those who could join a raid.</summary>
    public int GetExpeditionPower() => throw new NotImplementedException();
    public void OnAttackedBy(GSIsland i) => throw new NotImplementedException();
}
