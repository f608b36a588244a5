using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Cangming.Engine.UIKit;

/// <summary>The body of a view: a panel with its name in the title strip, and a button that closes it.</summary>
public class ViewPanel : HeaderedContentControl
{
    public static readonly AttachedProperty<bool> IsCoveredProperty =
        AvaloniaProperty.RegisterAttached<ViewPanel, Control, bool>("IsCovered", inherits: true);

    // A view is kept as a picture, so that the sea can move below it at no cost.
    private readonly BitmapCache picture = new() { SnapsToDevicePixels = true };

    public ViewPanel()
    {
        CacheMode = picture;
        LayoutUpdated += (_, _) => picture.RenderAtScale = Density.Of(this);
    }

    public event EventHandler<RoutedEventArgs>? CloseClicked;

    /// <summary>Shades the panels in that view.</summary>
    public static bool GetIsCovered(Control view) => view.GetValue(IsCoveredProperty);

    public static void SetIsCovered(Control view, bool isCovered) => view.SetValue(IsCoveredProperty, isCovered);

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);

        // The picture of a closed view would take megabytes for nothing.
        if (change.Property == LiveControl.IsActiveProperty)
        {
            CacheMode = change.GetNewValue<bool>() ? picture : null;
            InvalidateVisual();
        }
    }

    protected override void OnApplyTemplate(TemplateAppliedEventArgs e)
    {
        base.OnApplyTemplate(e);
        e.NameScope.Get<Button>("PART_Close").Click += (_, args) => CloseClicked?.Invoke(this, args);
    }
}
