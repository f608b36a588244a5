namespace vrel.game;

/// <summary>A member of a marching team.</summary>
[Record]
public partial struct FightTeamActor
{
    public int actorId;
    public string? name;
    public int x;    // column on the world grid from which its figure marches
    public int z;    // row
}
