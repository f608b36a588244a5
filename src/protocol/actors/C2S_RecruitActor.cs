namespace vrel.game;

/// <summary>Accepts or refuses a candidate who waits to join the family.</summary>
[Record]
public sealed partial class C2S_RecruitActor
{
    public partial int actorId { get; set; } // 0 all who wait
    public partial bool agree { get; set; }
}
