namespace vrel.game.actor;

/// <summary>Renames a pet.</summary>
[Record]
public sealed partial class C2S_ChangeName
{
    public partial int actorId { get; set; }
    public partial string? name { get; set; } // 1 to 7 characters
}
