namespace vrel.game;

/// <summary>An accepted candidate could not join.</summary>
[Record]
public sealed partial class S2C_RecruitActor
{
    public partial int error { get; set; } // 1 the family has no home island
}
