using Avalonia;
using Cangming.Engine.Bundles;

namespace Cangming.Game.Display;

/// <summary>The map's pictures: the sea, islands, and what swims between them.</summary>
public sealed class GameWorldResources
{
    /// <summary>Pixels of a picture for one unit of the world.</summary>
    public const double PixelsPerWorldUnit = 100;

    private readonly SpriteAtlas? islandSprites = Load("map");
    private readonly SpriteAtlas? sea = Load("sea");

    public Sprite? Find(string name) => islandSprites?.GetSprite(name);

    private Sprite? groundMaterial => sea?.GetSprite("sea");

    private Sprite? islandWarStateShowObject => Find("war");

    /// <summary>The sea of a map, which takes its clicks and drags.</summary>
    public SceneGroundTouch InitBackgroundRender(GameScene scene, SceneTmpl tmpl) =>
        new(scene, groundMaterial, new Size(tmpl.width, tmpl.height) * GameScene.CellSize);

    public PictureNode? CreateIslandRender(int spIdx) => CreateRender(Find($"{spIdx}"));

    /// <summary>Only the picture: the entity itself takes the pointer.</summary>
    public PictureNode? CreateEntityRender(int spIdx) => CreateRender(Find($"{spIdx}"));

    public PictureNode? CreateWarRender() => CreateRender(islandWarStateShowObject);

    /// <summary>A picture of the map, as large as in the world; none when there is no such picture.</summary>
    private static PictureNode? CreateRender(Sprite? sprite) => sprite is not null
        ? new PictureNode(sprite) { Name = "islandRender", Size = sprite.Canvas.ToSize(PixelsPerWorldUnit) }
        : null;

    private static SpriteAtlas? Load(string bundle) => ABManager.Instance.Load(bundle, it => it.LoadAtlas(bundle));
}
