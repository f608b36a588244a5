namespace vrel.game;

/// <summary>Names the successor of the family's leader. Client to world on "GS.SettingForce".</summary>
[Record]
public sealed partial class ForceSettingData
{
    public partial int nextLeaderId { get; set; } // actor id, 0 none
}
