namespace vrel.game.action.show;

/// <summary>An actor sets out across the map. World to client on "GS.ActionShow.AddActorMove".</summary>
[Record]
public sealed partial class AddActorMove
{
    public partial int actionId { get; set; }     // names the journey until its RemoveActorMove
    public partial int actorId { get; set; }
    public partial string? name { get; set; }
    public partial int startTime { get; set; }    // world time, in periods
    public partial int endTime { get; set; }
    public partial int startCol { get; set; }
    public partial int startRow { get; set; }
    public partial int targetCol { get; set; }
    public partial int targetRow { get; set; }
    public partial string? moveInfo { get; set; } // why the actor travels
}
