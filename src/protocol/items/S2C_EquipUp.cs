namespace vrel.game;

/// <summary>How putting on equipment went. Never sent: S2C_ItemChangePos tells of success.</summary>
[Record]
public sealed partial class S2C_EquipUp
{
    public partial int error { get; set; }
}
