namespace Cangming.World;

/// <summary>Which other forces this one knows of.</summary>
partial class GSForce
{
    public bool FilterOtherForce(GSForce? otherForce, int filterFlag) => throw new NotImplementedException();

    /// <summary>Appends, each once, the forces in view of this one's islands.</summary>
    public void GetOtherForceInFov(List<GSForce> ret, int filterFlag) => throw new NotImplementedException();
    public GSForce? RandomSelectForceInFov(int filterFlag) => throw new NotImplementedException();
}
