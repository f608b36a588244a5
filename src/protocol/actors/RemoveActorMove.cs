namespace vrel.game.action.show;

/// <summary>An actor's journey is over. World to client on "GS.ActionShow.RemoveActorMove".</summary>
[Record]
public sealed partial class RemoveActorMove
{
    public partial int actionId { get; set; } // as in AddActorMove
}
