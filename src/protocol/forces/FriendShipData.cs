namespace vrel.game;

/// <summary>The family's relation with one other force.</summary>
[Record]
public partial struct FriendShipData
{
    public short forceId;
    public short friendShip; // below 0 hostile
    public int forcePower;
    public byte forceType;   // FamilyTmpl.forcesType
}
