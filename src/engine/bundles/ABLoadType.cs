namespace Cangming.Engine.Bundles;

/// <summary>What is taken out of a bundle once it is open.</summary>
public enum ABLoadType : byte
{
    /// <summary>Nothing: the bundle and what it depends on are opened.</summary>
    None,
    Unknow,
    Template,

    /// <summary>A template for <see cref="ABObjectPool"/>.</summary>
    PoolTemplate,
    AllAudioClip,
    AudioClip,
    AllShader,
    Shader,
    AllTexture,
    Texture,
    AllSprite,
    Sprite,
    AllAnimationController,
    AnimationController,
    AllText,
    Text,
    SpriteAtlas,
}
