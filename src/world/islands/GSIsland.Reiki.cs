namespace Cangming.World;

/// <summary>The island's spiritual energy.</summary>
partial class GSIsland
{
    /// <summary>Used up per period, by the realms of those who live here and by the buildings at work.</summary>
    public int reikiCost => throw new NotImplementedException();

    /// <summary>To be called whenever somebody here changes realm or work, or a building begins or ends work.</summary>
    public void OnReikiCostChanged() => throw new NotImplementedException();
    public void UpdateReiki() => throw new NotImplementedException();
}
