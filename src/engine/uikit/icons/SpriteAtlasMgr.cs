using Cangming.Engine.Bundles;

namespace Cangming.Engine.UIKit;

/// <summary>Keeps every atlas and every sprite that was asked for.</summary>
public sealed class SpriteAtlasMgr : ABManager.ILoadCallback
{
    private readonly Dictionary<string, SpriteAtlasCache> spriteAtlas = [];

    private SpriteAtlasMgr()
    {
    }

    /// <summary>None until <see cref="InitInstance"/>.</summary>
    public static SpriteAtlasMgr? Instance { get; private set; }

    public static SpriteAtlasMgr InitInstance() => Instance ??= new SpriteAtlasMgr();

    /// <summary>Loads the atlas at once, unless it was tried before. A missing one is reported once.</summary>
    public SpriteAtlasCache LoadSpriteAtlas(string atlasName)
    {
        if (!spriteAtlas.TryGetValue(atlasName, out var cache))
        {
            SpriteAtlas? atlas = null;
            FrameClock.Guard(() => atlas = ABManager.HadInstance ? ABManager.Instance.Load(atlasName, it => it.LoadAtlas(Path.GetFileName(atlasName))) : null);
            if (atlas is null)
            {
                Log.Error($"SpriteAtlasMgr LoadSpriteAtlas NULL:{atlasName}");
            }

            spriteAtlas[atlasName] = cache = new SpriteAtlasCache(atlas);
        }

        return cache;
    }

    public Sprite? GetSprite(string atlasName, string spriteName) => LoadSpriteAtlas(atlasName).GetSprite(spriteName);

    public Sprite? GetSprite(string atlasName, int spriteId) => GetSprite(atlasName, spriteId.ToString());

    /// <summary>Loads the atlas without holding up the frame.</summary>
    public void PreloadSpriteAtlas(string atlasName)
    {
        if (!spriteAtlas.ContainsKey(atlasName))
        {
            ABManager.UIInstance.Load(atlasName, null, ABLoadType.SpriteAtlas, this);
        }
    }

    public void RequestAtlas(string atlasName, Action<SpriteAtlas?> callback) => callback(LoadSpriteAtlas(atlasName).atlas);

    public void OnAssetBundleLoad(AssetBundleRequest? request, string assetBundleName, string? assetName)
    {
        if (request is null)
        {
            Log.Info($"SpriteAtlasMgr load null ab={assetBundleName}, asset={assetName}");
            return;
        }

        Log.Info($"SpriteAtlasMgr load OK ab={assetBundleName}, asset={assetName}");
        spriteAtlas[assetBundleName] = new SpriteAtlasCache(request.asset as SpriteAtlas);
    }

    internal static void Reset() => Instance = null;

    public sealed class SpriteAtlasCache(SpriteAtlas? atlas)
    {
        private readonly Dictionary<string, Sprite> sprites = [];

        public SpriteAtlas? atlas { get; } = atlas;

        public Sprite? GetSprite(string spriteName)
        {
            if (sprites.TryGetValue(spriteName, out var sprite) || atlas is null)
            {
                return sprite;
            }

            sprite = atlas.GetSprite(spriteName);
            if (sprite is null)
            {
                Log.Error($"SpriteAtlas[{atlas.Name}] GetSprite[{spriteName}] null! spriteCount={atlas.spriteCount}");
            }
            else
            {
                sprites[spriteName] = sprite;
            }

            return sprite;
        }
    }
}
