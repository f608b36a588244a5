namespace vrel.game;

/// <summary>Asks for a trial fight against the actors of an island.</summary>
[Record]
public sealed partial class C2S_StartFight
{
    public partial int islandId { get; set; }
}
