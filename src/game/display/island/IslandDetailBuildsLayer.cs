namespace Cangming.Game.Display;

/// <summary>Belongs to whatever stands on an island and can be hidden by what stands nearer.</summary>
public sealed class IslandDetailBuildsLayer(Node trans)
{
    public Node mTrans => trans;

    /// <summary>Lower ones lie below, such as fields.</summary>
    public int layerValue { get; set; }

    /// <summary>Below 0 when x is drawn first.</summary>
    public static int Compare(IslandDetailBuildsLayer x, IslandDetailBuildsLayer y) => x.layerValue != y.layerValue
        ? x.layerValue - y.layerValue
        : y.mTrans.Position.Y.CompareTo(x.mTrans.Position.Y);
}
