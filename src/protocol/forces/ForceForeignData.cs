namespace vrel.game;

/// <summary>A relation as ForceData lists it; nothing fills that list yet.</summary>
[Record]
public partial struct ForceForeignData
{
    public int forceId;
    public byte relationsType;
    public int relationsValue;
}
