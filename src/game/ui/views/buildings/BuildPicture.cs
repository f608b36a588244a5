using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>The pictures of buildings outside the island.</summary>
public static class BuildPicture
{
    /// <summary>Without the air around it.</summary>
    public static Sprite? Find(BuildingInfo row) =>
        FindOnCells(row) is { } sprite ? sprite with { Canvas = sprite.Area.Size, Offset = default } : null;

    /// <summary>With its middle on the middle of its cells.</summary>
    public static Sprite? FindOnCells(BuildingInfo row) =>
        SpriteAtlasMgr.InitInstance().GetSprite($"islandbuilds/{row.buildingRes}", row.buildingRes);
}
