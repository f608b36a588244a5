using Avalonia;

namespace Cangming.Game.Display;

/// <summary>The sign over an island under attack.</summary>
partial class GameIsland
{
    private Node? warSign;
    private int? warEndTime;

    /// <summary>Shows the sign until after a world time; a later call moves that time.</summary>
    public void ShowWarState(int endShowWorldTime)
    {
        if (warSign is null && Scene.WorldResources.CreateRender("war") is { } sign)
        {
            sign.Layer = MapLayer.Wars;
            sign.Position = new Point(0, tmpl.height * GameScene.CellSize * 0.3);
            warSign = Add(sign);
        }

        warEndTime = endShowWorldTime;
    }

    private void HideWarState()
    {
        warSign?.Destroy();
        warSign = null;
        warEndTime = null;
    }
}
