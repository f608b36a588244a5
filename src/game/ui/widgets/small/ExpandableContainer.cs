using Avalonia.Controls;

namespace Cangming.Game.UI;

/// <summary>A stack of <see cref="ExpandableItem"/>s, of which one at a time is open.</summary>
public sealed class ExpandableContainer : StackPanel
{
    public bool allowMultiExpand { get; set; }

    public void OnItemExpanded(ExpandableItem except)
    {
        if (allowMultiExpand)
        {
            return;
        }

        foreach (var item in Children.OfType<ExpandableItem>().Reverse().Where(it => it != except))
        {
            item.Expand(false);
        }
    }
}
