namespace vrel.game.namepool;

/// <summary>Asks for names. Client to world on "GS.GetActorsName", "GS.GetForcesName" and "GS.GetIslandsName".</summary>
[Record]
public sealed partial class GetName
{
    public partial List<int> ids { get; }
}
