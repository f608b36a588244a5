using Avalonia;

namespace Cangming.Engine.UIKit;

/// <summary>Shows one of several sprites, chosen by a number.</summary>
public class StateImage : SpriteImage
{
    public static readonly StyledProperty<string?> IconTypeProperty = AvaloniaProperty.Register<StateImage, string?>(nameof(IconType));

    private readonly StateSprites states;

    public StateImage() => states = new StateSprites(() => Sprite, sprite => Sprite = sprite);

    /// <summary>Takes the states from that icon atlas: each sprite that is named by a number shows it.</summary>
    public string? IconType
    {
        get => GetValue(IconTypeProperty);
        set => SetValue(IconTypeProperty, value);
    }

    public List<StateConfig> configs => states.Configs;

    public int curState => states.Current;

    public void SetState(int st)
    {
        InitComponent();
        states.SetState(st);
    }

    public Sprite? GetStateSprite(int st)
    {
        InitComponent();
        return states.Find(st);
    }

    /// <summary>Remembers the sprite shown so far as that of state -1. The first <see cref="SetState"/> does it too.</summary>
    public void InitComponent()
    {
        states.Init();
        if (IconType is { } type)
        {
            // What was set one by one goes before the atlas.
            IconType = null;
            configs.InsertRange(0,
                from sprite in SpriteAtlasMgr.InitInstance().LoadSpriteAtlas(IconImage.AtlasName(type)).atlas?.Sprites ?? []
                where int.TryParse(sprite.Name, out _)
                select new StateConfig(int.Parse(sprite.Name), sprite));
        }
    }
}
