using Avalonia;
using Avalonia.Media;

namespace Cangming.Engine.UIKit;

/// <summary>Shows a sprite in its own size, times a zoom, around the control's upper left corner.</summary>
public class UISpriteImage : SpriteImage
{
    public static readonly StyledProperty<double> ZoomProperty = AvaloniaProperty.Register<UISpriteImage, double>(nameof(Zoom), 1);

    static UISpriteImage() => AffectsRender<UISpriteImage>(ZoomProperty);

    public double Zoom
    {
        get => GetValue(ZoomProperty);
        set => SetValue(ZoomProperty, value);
    }

    public override bool HitTest(Point point) => Sprite is { } sprite && new Rect(sprite.Size * Zoom) is var place && place.Contains(point + place.Center);

    public override void Render(DrawingContext context)
    {
        if (Shown is { } sprite)
        {
            var size = sprite.Size * Zoom;
            sprite.Draw(context, new Rect(-size.Width / 2, -size.Height / 2, size.Width, size.Height), Density.Of(this));
        }
    }

    protected override Size MeasureOverride(Size availableSize) => default;
}
