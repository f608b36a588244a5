using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>An island's picture.</summary>
public sealed class IslandDataIconImage : IconImage, IslandDataAttrEntry
{
    public IslandDataIconImage() => iconType = "island";

    public long GetListenDataFieldsMask() => 1L << IslandData._FLAG_TMPLID;

    public void Show(IslandData? data)
    {
        // The pictures of islands count from 0, which an icon takes for its default.
        Sprite = SpriteAtlasMgr.InitInstance().GetSprite(AtlasName("island"), data is null ? 0 : IslandTmpl.Find(data.tmplId)?.staticRes ?? 0);
    }
}
