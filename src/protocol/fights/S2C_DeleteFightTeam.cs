namespace vrel.game;

/// <summary>A marching team has ended.</summary>
[Record]
public sealed partial class S2C_DeleteFightTeam
{
    public partial int id { get; set; }
}
