using Avalonia;
using Avalonia.Media;

namespace Cangming.Engine.UIKit;

/// <summary>Shows one of two sprites behind what it holds. Without sprites its look is a matter of styles.</summary>
public class SelectableImage : SelectableShow
{
    public static readonly StyledProperty<Sprite?> SpriteProperty = SpriteImage.SpriteProperty.AddOwner<SelectableImage>();

    public static readonly StyledProperty<Color> ColorProperty = SpriteImage.ColorProperty.AddOwner<SelectableImage>();

    public Color SelectedColor { get; set; } = Colors.White;

    public Sprite? SelectedSprite { get; set; }

    public Color NormalColor { get; set; } = Colors.White;

    public Sprite? NormalSprite { get; set; }

    /// <summary>What it shows now.</summary>
    public Sprite? Sprite
    {
        get => GetValue(SpriteProperty);
        set => SetValue(SpriteProperty, value);
    }

    public Color Color
    {
        get => GetValue(ColorProperty);
        set => SetValue(ColorProperty, value);
    }

    protected override void OnShowSelected() => (Sprite, Color) = (SelectedSprite, SelectedColor);

    protected override void OnShowDeselected() => (Sprite, Color) = (NormalSprite, NormalColor);
}
