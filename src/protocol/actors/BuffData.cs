namespace vrel.game;

/// <summary>One active buff of an actor.</summary>
[Record]
public sealed partial class BuffData
{
    public partial int tmplId { get; set; } // BuffInfo
}
