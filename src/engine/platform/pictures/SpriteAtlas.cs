namespace Cangming.Engine.Platform;

/// <summary>Sprites that lie on one sheet.</summary>
public sealed class SpriteAtlas(string name, Texture texture, IReadOnlyDictionary<string, Sprite> sprites)
{
    public string Name => name;

    public Texture Texture => texture;

    public int spriteCount => sprites.Count;

    public IEnumerable<Sprite> Sprites => sprites.Values;

    public Sprite? GetSprite(string spriteName) => sprites.GetValueOrDefault(spriteName);
}
