namespace vrel.game;

/// <summary>The family's relations with the forces it knows. World to client on "GS.FriendShipData".</summary>
[Record]
public sealed partial class ForceFriendShip
{
    public partial List<FriendShipData> data { get; }
}
