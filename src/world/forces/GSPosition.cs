namespace Cangming.World;

/// <summary>One office of the family: what its holders work at, and which skills earn it.</summary>
public sealed class GSPosition
{
    public string name = "";
    public readonly bool[] produce = new bool[GSForce.autoBuildProduce.Length];
    public readonly bool[] attType = new bool[8];   // by production attribute, from attr_search
    public readonly int[] attValue = new int[8];    // what each must exceed, in hundreds

    private readonly PositionData snapData = new();

    /// <summary>The full record, refreshed. The office keeps it: send a copy.</summary>
    public PositionData GetSnapData() => throw new NotImplementedException();
}
