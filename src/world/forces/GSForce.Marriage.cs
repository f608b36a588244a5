namespace Cangming.World;

/// <summary>Marriages within the force.</summary>
partial class GSForce
{
    /// <summary>The member nearest in age whom the actor may marry.</summary>
    public GSActor? RandomDistributionSpouse(GSActor actor) => throw new NotImplementedException();
}
