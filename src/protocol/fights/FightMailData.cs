namespace vrel.game;

/// <summary>The report of one fight to a force. World to client on "GS.AddFightMail".</summary>
[Record]
public sealed partial class FightMailData
{
    public partial int time { get; set; }           // world time
    public partial int fightId { get; set; }        // also names the fight's replay
    public partial bool win { get; set; }           // it went well for the force that gets the report
    public partial string? title { get; set; }
    public partial string? content { get; set; }    // may hold colour tags
}
