namespace Cangming.World;

/// <summary>How forces raid the family, and how strong they are.</summary>
partial class GSForce
{
    public int preInvadeTime { get; private set; }

    public bool AttackPlayerForce(int p1, int p2, int p3, EventNode context) => throw new NotImplementedException();
    public GSIsland? GetPlayerForceIslandInFov() => throw new NotImplementedException();

    /// <summary>Sends a party against the island; false when nobody goes.</summary>
    public bool AttackIsland(GSIsland island, int attackType) => throw new NotImplementedException();
    public int GetPower() => throw new NotImplementedException();

    /// <summary>The island whose people are the weakest.</summary>
    public GSIsland? GetMaxPowerIsland() => throw new NotImplementedException();
    public void ResetInvadeCoolingdown() => throw new NotImplementedException();
    public bool IsCanInvade() => throw new NotImplementedException();
}
