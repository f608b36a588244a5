using Avalonia;

namespace Cangming.Game.Display;

/// <summary>The sign over an island under attack.</summary>
partial class GameIsland
{
    /// <summary>Where the sign is clear of a monster in the middle of a small island.</summary>
    private const double LowestWarSign = 1.2;

    public GameIslandWarShow? showWarSatateObject { get; private set; }

    /// <summary>Shows the sign until after a world time; a later call moves that time.</summary>
    public void ShowWarState(int endShowWorldTime)
    {
        if (showWarSatateObject is null && Scene.WorldResources.CreateWarRender() is { } sign)
        {
            showWarSatateObject = Add(new GameIslandWarShow(sign) { Position = new Point(0, Math.Max(tmpl.height * GameScene.CellSize * 0.3, LowestWarSign)) });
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
