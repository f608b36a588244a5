using Avalonia.Media;

namespace Cangming.Engine.UIKit;

/// <summary>Covers its whole place with a sprite and cuts off what is too much, evenly on both sides.</summary>
public class BackgroundAdapter : SpriteImage
{
    static BackgroundAdapter() => StretchProperty.OverrideDefaultValue<BackgroundAdapter>(Stretch.UniformToFill);
}
