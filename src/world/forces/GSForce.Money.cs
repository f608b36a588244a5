namespace Cangming.World;

/// <summary>Money and mortals.</summary>
partial class GSForce
{
    /// <summary>False when nothing changed.</summary>
    public bool AddMoney(int v) => throw new NotImplementedException();

    /// <summary>Pays what is there, at most all; false when nothing changed.</summary>
    public bool DecreaseMoney(int v) => throw new NotImplementedException();
    public void ChageMortalsCount(int v) => throw new NotImplementedException();
    public void GrowMortalsCount() => throw new NotImplementedException();
}
