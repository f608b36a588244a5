namespace vrel.game.namepool;

/// <summary>Tells names. World to client on "GS.SetActorsName", "GS.SetForcesName" and "GS.SetIslandsName".</summary>
[Record]
public sealed partial class SetName
{
    public partial List<int> ids { get; }
    public partial List<string> names { get; } // parallel to ids
}
