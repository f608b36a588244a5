namespace vrel.game;

/// <summary>An expedition was called off. Never sent: the team's FightTeamData tells it.</summary>
[Record]
public sealed partial class S2C_CancelExpedition
{
    public partial int id { get; set; }
    public partial int time { get; set; }
}
