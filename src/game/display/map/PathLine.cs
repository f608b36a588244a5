using Avalonia.Media;

namespace Cangming.Game.Display;

/// <summary>The line from a boat or a monster to where it goes.</summary>
public sealed class PathLine : LineNode
{
    public PathLine()
    {
        Name = "pathRender";
        Layer = MapLayer.Paths;
    }

    public static Color ColorOf(bool isAgainstFamily) => isAgainstFamily ? Colors.Red : Colors.Gray;
}
