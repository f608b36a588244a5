namespace vrel.game;

/// <summary>One bloodline of an actor.</summary>
[Record]
public sealed partial class BloodData
{
    public partial short tmplId { get; set; } // BloodTmpl
    public partial short value { get; set; }  // strength
}
