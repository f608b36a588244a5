using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Cangming.Engine.Platform;

/// <summary>Scales its child to fill the window, with room for at least 1280 × 720 units: a wide window gives it more width, a narrow one more height.</summary>
public sealed class DesignScale : LayoutTransformControl
{
    public new const double Width = 1280;
    public new const double Height = 720;

    private readonly ScaleTransform scale = new();

    public DesignScale() => LayoutTransform = scale;

    protected override Size MeasureOverride(Size availableSize)
    {
        if (Math.Min(availableSize.Width / Width, availableSize.Height / Height) is > 0 and < double.PositiveInfinity and var fit)
        {
            scale.ScaleX = scale.ScaleY = fit;
        }

        return base.MeasureOverride(availableSize);
    }
}
