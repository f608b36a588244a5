namespace vrel.game;

/// <summary>Switches whether an island staffs itself from the home island.</summary>
[Record]
public sealed partial class C2S_ChangeAutoDispatch
{
    public partial int islandId { get; set; }
    public partial bool auto { get; set; }
}
