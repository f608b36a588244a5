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
    public PositionData GetSnapData()
    {
        snapData.Clear();
        snapData.name = name;
        snapData.GetProduce(true).AddRange(produce);
        snapData.GetAttType(true).AddRange(attType);
        snapData.GetAttValue(true).AddRange(attValue);
        return snapData;
    }

    /// <summary>Takes over what the player set; lists may be shorter or longer than the office's own.</summary>
    public void Change(PositionData data)
    {
        name = data.name ?? "";
        Copy(data.produce, produce);
        Copy(data.attType, attType);
        Copy(data.attValue, attValue);
    }

    private static void Copy<T>(List<T> from, T[] to) => from.CopyTo(0, to, 0, Math.Min(from.Count, to.Length));
}
