using Avalonia.Media;

namespace Cangming.Engine.UIKit;

/// <summary>Shows an icon by its number. Number 0 is the sprite it was given at first, -1 is nothing.</summary>
public class IconImage : SpriteImage
{
    private string? type;
    private int id;
    private bool hasDefault;

    /// <summary>Names the atlas: item, head, monster, entity, spirit, skill, buff …</summary>
    public string? iconType
    {
        get => type;
        set
        {
            type = value;
            if (id != 0)
            {
                RefreshIconImage();
            }
        }
    }

    public StateImage? cornerShow { get; set; }

    public StateImage? qualityShow { get; set; }

    public StateImage? strengthenLevelShow { get; set; }

    public IconImageGlowShow? glowShow { get; set; }

    public Sprite? defaultIconSprite { get; set; }

    public int iconId
    {
        get => id;
        set => SetIcon(type, value);
    }

    public int corner { get; private set; }

    public int quality { get; private set; }

    public int glow { get; private set; }

    public int strengthenLevel { get; private set; }

    public static string AtlasName(string iconType) => "icons_atlas_" + iconType;

    public string? GetIconType() => iconType;

    public void SetIcon(string? type, int id)
    {
        if (this.id != id || this.type != type)
        {
            (this.type, this.id) = (type, id);
            RefreshIconImage();
        }
    }

    public void SetIcon(string? type, int id, int corner, int quality, int glow, int strengthenLevel)
    {
        SetIcon(type, id);
        SetCorner(corner);
        SetQuality(quality);
        SetStrengthenLevel(strengthenLevel);
        SetGlow(glow);
    }

    public void SetIconId(int id) => SetIcon(iconType, id);

    public void SetIconIdGlow(int id, int glow)
    {
        SetIconId(id);
        SetGlow(glow);
    }

    public void SetIcon3(int id, int glow, int strengthenLev)
    {
        SetIconIdGlow(id, glow);
        SetStrengthenLevel(strengthenLev);
    }

    public void SetIcon4(int id, int corner, int glow, int strengthenLev)
    {
        SetIconId(id);
        SetCorner(corner);
        SetStrengthenLevel(strengthenLev);
        SetGlow(glow);
    }

    public void SetIcon5(int id, int corner, int quality, int glow, int strengthenLev) =>
        SetIcon(iconType, id, corner, quality, glow, strengthenLev);

    public void SetCorner(int v)
    {
        if (corner != v)
        {
            corner = v;
            RefreshCornerShow();
        }
    }

    public void SetQuality(int v)
    {
        if (quality != v)
        {
            quality = v;
            RefreshQualityShow();
        }
    }

    public void SetStrengthenLevel(int v)
    {
        if (strengthenLevel != v)
        {
            strengthenLevel = v;
            RefreshStrengthenLevelShow();
        }
    }

    public void SetGlow(int v)
    {
        if (glow != v)
        {
            glow = v;
            RefreshGlowShow();
        }
    }

    public void SetImageColor(Color c) => Color = c;

    public void RefreshIconImage()
    {
        if (!hasDefault)
        {
            hasDefault = true;
            defaultIconSprite ??= Sprite;
        }

        Sprite = (type, id) switch
        {
            (null, _) or (_, -1) => null,
            (_, 0) when defaultIconSprite is not null => defaultIconSprite,
            _ => SpriteAtlasMgr.InitInstance().GetSprite(AtlasName(type), id),
        };
    }

    public void RefreshCornerShow() => cornerShow?.SetState(corner);

    public void RefreshQualityShow() => qualityShow?.SetState(quality);

    public void RefreshStrengthenLevelShow() => strengthenLevelShow?.SetState(strengthenLevel);

    public void RefreshGlowShow() => glowShow?.SetGlow(glow);

    public void RefreshShow()
    {
        RefreshIconImage();
        RefreshCornerShow();
        RefreshQualityShow();
        RefreshStrengthenLevelShow();
        RefreshGlowShow();
    }
}
