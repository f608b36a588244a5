namespace vrel.game;

/// <summary>A list of forces to name; GetName does this work.</summary>
[Record]
public sealed partial class GetForcesName
{
    public partial List<int> forcesId { get; }
}
