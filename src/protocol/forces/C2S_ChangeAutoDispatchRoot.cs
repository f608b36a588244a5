namespace vrel.game;

/// <summary>Sets whether actors with one number of spirit-root elements may staff an island.</summary>
[Record]
public sealed partial class C2S_ChangeAutoDispatchRoot
{
    public partial int islandId { get; set; }
    public partial int index { get; set; } // number of elements - 1
    public partial bool auto { get; set; }
}
