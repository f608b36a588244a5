namespace vrel.game;

/// <summary>One office of the family.</summary>
[Record]
public sealed partial class PositionData
{
    public partial string? name { get; set; }
    public partial List<bool> produce { get; } // where its holders work, ordered as ForceData.autoProduceBuildLimit
    public partial List<bool> attType { get; } // production attributes (attr_search onwards) that earn the office
    public partial List<int> attValue { get; } // what each must exceed, in hundreds
}
