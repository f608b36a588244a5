using Avalonia;
using Avalonia.Media;

namespace Cangming.Game.Display;

/// <summary>The name over an island or a creature. It belongs to the map and grows with it.</summary>
public sealed class HeadText : TextNode
{
    /// <summary>How much of the world one point of the font covers.</summary>
    private const double PointSize = 0.02;

    public HeadText()
    {
        GrowsWithZoom = true;
        Scale = new Vector(PointSize, PointSize);
        Layer = MapLayer.Labels;
        FontSize = GAMECFG.Instance.headTextSizeLoot;
        Color = Colors.White;
    }
}
