using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Cangming.Game;

/// <summary>Lays out its child 720 units high and as wide as the window allows, and scales it to the window's height.</summary>
public sealed class DesignScale : LayoutTransformControl
{
    public new const double Height = 720;

    private readonly ScaleTransform scale = new();

    public DesignScale() => LayoutTransform = scale;

    protected override Size MeasureOverride(Size availableSize)
    {
        if (double.IsFinite(availableSize.Height) && availableSize.Height > 0)
        {
            scale.ScaleX = scale.ScaleY = availableSize.Height / Height;
        }

        return base.MeasureOverride(availableSize);
    }
}
