using Avalonia;
using Avalonia.Media;

namespace Cangming.Game.Display;

/// <summary>The sign over an island under attack, which stays for a year after it.</summary>
public sealed class GameIslandWarShow : Node
{
    private const double WordScale = 0.7;
    private static readonly Point wordPlace = new(0, -0.52);

    public GameIslandWarShow(Node picture)
    {
        Layer = MapLayer.Wars;
        Add(picture);
        var word = new HeadText { IsForNearOnly = true };
        word.InitPosition(this, wordPlace);
        word.InitShow("近有战事", Colors.PeachPuff, GAMECFG.Instance.headTextSizeLoot * WordScale);
    }

    /// <summary>It is taken away once this world time is past.</summary>
    public int endShowWorldTime { get; set; }
}
