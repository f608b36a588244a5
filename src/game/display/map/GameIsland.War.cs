using Avalonia;

namespace Cangming.Game.Display;

/// <summary>The sign over an island under attack.</summary>
partial class GameIsland
{
    public GameIslandWarShow? showWarSatateObject { get; private set; }

    /// <summary>Shows the sign until after a world time; a later call moves that time.</summary>
    public void ShowWarState(int endShowWorldTime)
    {
        if (showWarSatateObject is null && Scene.WorldResources.CreateWarRender() is { } sign)
        {
            showWarSatateObject = Add(new GameIslandWarShow(sign) { Position = new Point(0, tmpl.height * GameScene.CellSize * 0.3) });
        }

        showWarSatateObject?.endShowWorldTime = endShowWorldTime;
    }

    private void UpdateWarState(int now)
    {
        if (showWarSatateObject?.endShowWorldTime < now)
        {
            showWarSatateObject.Destroy();
            showWarSatateObject = null;
        }
    }
}
