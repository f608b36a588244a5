namespace Cangming.World;

/// <summary>What a force begins with.</summary>
partial class GSForce
{
    /// <summary>Grants what the player chose to start with.</summary>
    public void InitStartSelect(CreateRoleData crd) => throw new NotImplementedException();

    /// <summary>Creates the first disciples of one realm, spread over the islands.</summary>
    public void TrySupplementaryCreateActorOnInitForce(int realm, int minNum, int maxNum) => throw new NotImplementedException();
}
