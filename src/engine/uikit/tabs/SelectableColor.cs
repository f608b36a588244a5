using Avalonia.Media;

namespace Cangming.Engine.UIKit;

/// <summary>Colours the text that it holds.</summary>
public class SelectableColor : SelectableShow
{
    public Color SelectedColor { get; set; } = Colors.White;

    public Color mNormalColor { get; set; } = Colors.White;

    protected override void OnShowSelected() => Foreground = new SolidColorBrush(SelectedColor);

    protected override void OnShowDeselected() => Foreground = new SolidColorBrush(mNormalColor);
}
