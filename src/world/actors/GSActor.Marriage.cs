namespace Cangming.World;

/// <summary>Marriage and divorce.</summary>
partial class GSActor
{
    /// <summary>Divorces (0) or looks for somebody in the force (1).</summary>
    public bool LookingToGeMarried(int randomType) => throw new NotImplementedException();

    /// <summary>Nobody marries twice at a time.</summary>
    public void SetSpouse(int spouseId) => throw new NotImplementedException();
}
