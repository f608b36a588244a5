using Avalonia.Controls;

namespace Cangming.Game.UIKit;

/// <summary>A tab. It answers to clicks when it lies directly in its <see cref="TabView"/>.</summary>
public class TabItem : SelectableImage
{
    private Control? body;

    public TabItem() => new PointerGestures(this).Clicked += _ => OnPointerClick();

    /// <summary>Whether a click selects it.</summary>
    public bool interactable { get; set; } = true;

    /// <summary>The page that is shown while the tab is selected; in a view's layout, its name.</summary>
    [ResolveByName]
    public Control? attachBody
    {
        get => body;
        set
        {
            body = value;
            ShowTabBody(Selected);
        }
    }

    public Control? GetAttachBody() => attachBody;

    public void ShowTabBody(bool isShow) => attachBody?.IsVisible = isShow;

    private void OnPointerClick()
    {
        if (interactable && Parent is TabView tabs)
        {
            tabs.SelectedItem = this;
        }
    }
}
