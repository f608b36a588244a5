namespace vrel.game;

/// <summary>Asks for the names of islands. Never sent: names are asked for with GetName.</summary>
[Record]
public sealed partial class GetIslandsName
{
    public partial List<int> islandsId { get; }
}
