using Avalonia;
using Avalonia.Media;

namespace Cangming.Engine.UIKit;

/// <summary>Shows a sprite in its own size, times a zoom, with its pivot on the control's upper left corner.</summary>
public class UISpriteImage : SpriteImage
{
    public static readonly StyledProperty<double> ZoomProperty = AvaloniaProperty.Register<UISpriteImage, double>(nameof(Zoom), 1);

    static UISpriteImage() => AffectsRender<UISpriteImage>(ZoomProperty);

    public double Zoom
    {
        get => GetValue(ZoomProperty);
        set => SetValue(ZoomProperty, value);
    }

    /// <summary>Where it is drawn; empty without a sprite.</summary>
    public Rect GetDrawingDimensions(bool shouldPreserveAspect = false) => Shown is { Pivot: var pivot } sprite && sprite.Size * Zoom is var size
        ? new Rect(new Point(-pivot.X * size.Width, (pivot.Y - 1) * size.Height), size)
        : default;

    public override bool HitTest(Point point) => Sprite is not null && GetDrawingDimensions().Contains(point);

    public override void Render(DrawingContext context) => Shown?.Draw(context, GetDrawingDimensions(), Density.Of(this));

    protected override Size MeasureOverride(Size availableSize) => default;
}
