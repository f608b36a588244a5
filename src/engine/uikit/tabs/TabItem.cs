using Avalonia;
using Avalonia.Controls;

namespace Cangming.Engine.UIKit;

/// <summary>A tab. It answers to clicks when it lies directly in its <see cref="TabView"/>.</summary>
public class TabItem : SelectableImage
{
    public static readonly StyledProperty<Control?> attachBodyProperty = AvaloniaProperty.Register<TabItem, Control?>(nameof(attachBody));

    public TabItem() => new PointerGestures(this).Clicked += _ => OnPointerClick();

    /// <summary>Whether a click selects it.</summary>
    public bool interactable { get; set; } = true;

    /// <summary>The page that is shown while the tab is selected; in a view's layout, its name.</summary>
    [ResolveByName]
    public Control? attachBody
    {
        get => GetValue(attachBodyProperty);
        set => SetValue(attachBodyProperty, value);
    }

    public Control? GetAttachBody() => attachBody;

    public void ShowTabBody(bool isShow) => attachBody?.IsVisible = isShow;

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == attachBodyProperty)
        {
            ShowTabBody(Selected);
        }
    }

    private void OnPointerClick()
    {
        if (interactable && Parent is TabView tabs)
        {
            tabs.SelectedItem = this;
        }
    }
}
