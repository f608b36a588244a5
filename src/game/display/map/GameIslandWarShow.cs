namespace Cangming.Game.Display;

/// <summary>The sign over an island under attack.</summary>
public sealed class GameIslandWarShow : Node
{
    public GameIslandWarShow(Node picture)
    {
        Layer = MapLayer.Wars;
        Add(picture);
    }

    /// <summary>It is taken away once this world time is past.</summary>
    public int endShowWorldTime { get; set; }
}
