using Avalonia.Controls;
using Avalonia.LogicalTree;
using Avalonia.Media;

namespace Cangming.Game.UI;

/// <summary>Shows more of itself at a click, and less at the next.</summary>
public sealed class ExpandableItem : LiveControl
{
    public ExpandableItem()
    {
        Background = Brushes.Transparent;
        new PointerGestures(this).Clicked += _ => OnPointerClick();
    }

    /// <summary>What is shown only while it is open; in a view's layout, its name.</summary>
    [ResolveByName]
    public Control? expandItem { get; set; }

    public bool IsExpanded => expandItem is { IsVisible: true };

    public void Expand(bool v) => expandItem?.IsVisible = v;

    private void OnPointerClick()
    {
        Expand(!IsExpanded);
        if (IsExpanded)
        {
            this.FindLogicalAncestorOfType<ExpandableContainer>()?.OnItemExpanded(this);
        }
    }
}
