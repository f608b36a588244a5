namespace Cangming.World;

/// <summary>Which other forces this one knows of.</summary>
partial class GSForce
{
    public const int kOtherForceFilterFlag_Friend = 1;
    public const int kOtherForceFilterFlag_Neutral = 2;
    public const int kOtherForceFilterFlag_Enemy = 4;

    public bool FilterOtherForce(GSForce? otherForce, int filterFlag) => throw new NotImplementedException();

    /// <summary>Appends, each once, the forces in view of this one's islands.</summary>
    public void GetOtherForceInFov(List<GSForce> ret, int filterFlag) => throw new NotImplementedException();
    public GSForce? RandomSelectForceInFov(int filterFlag) => throw new NotImplementedException();
}
