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
    private readonly BitmapCache fewerLines = new();

    public DesignScale() => LayoutTransform = scale;

    /// <summary>On a screen with more lines than this, so many are drawn and stretched.</summary>
    public int? MostLines
    {
        get;
        set
        {
            field = value;
            InvalidateMeasure();
        }
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        if (Math.Min(availableSize.Width / Width, availableSize.Height / Height) is > 0 and < double.PositiveInfinity and var fit)
        {
            scale.ScaleX = scale.ScaleY = fit;
            var lines = availableSize.Height * (TopLevel.GetTopLevel(this)?.RenderScaling ?? 1);
            Density.DrawnShare = Math.Min(1, (MostLines ?? lines) / lines);
            fewerLines.RenderAtScale = Density.DrawnShare;
            CacheMode = Density.DrawnShare < 1 ? fewerLines : null;
        }

        return base.MeasureOverride(availableSize);
    }
}
