/*
 * Provides the common look and clicks of a place in a group, which is either a filled entry or a
 * button for adding one. A derived class calls Show with its group and id, and that switches
 * between the two forms. Clicks arrive at the three abstract methods, where the derived class
 * sends its requests. To add something it calls Pick, which opens the selection view and hands the
 * group number to the callback.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>A place in a <see cref="ConditionGroup"/>: something that the group gives, or the button that adds one.</summary>
public abstract class GroupSlot : Panel
{
    private readonly IconImage icon = new() { iconType = "item", Width = 26, Height = 26, Margin = new Thickness(0, 0, 4, 0) };
    private readonly PressGuard press;

    protected GroupSlot(string addText)
    {
        press = new PressGuard(this);
        select.Content = addText;
        show.Content = new DockPanel { Children = { icon, nameText } };
        // Children of a Panel overlap and later ones lie on top, so remove has to come after show,
        // which fills the whole slot, to receive its own clicks.
        Children.AddRange([show, remove, select]);
        select.Click += (_, _) => OnSelectClicked();
        remove.Click += (_, _) => OnRemoveClicked();
        show.Click += (_, _) => OnShowClicked();
        ToolTip.SetTip(remove, "移出这一组");
    }

    /// <summary>
    /// Set only by Show, so it is 0 until the slot has been filled for the first time.
    /// </summary>
    public int group { get; private set; }

    internal TextBlock nameText { get; } = new() { FontSize = 15, VerticalAlignment = VerticalAlignment.Center, TextTrimming = TextTrimming.CharacterEllipsis };

    internal Button select { get; } = new() { Classes = { "small" }, HorizontalAlignment = HorizontalAlignment.Left, VerticalAlignment = VerticalAlignment.Stretch };

    internal Button remove { get; } = new() { Classes = { "close" }, Width = 22, Height = 22, Margin = new Thickness(5, 0), HorizontalAlignment = HorizontalAlignment.Right };

    /// <summary>
    /// The right padding of 28 keeps the name clear of the remove button, which takes 22 and a
    /// margin of 5.
    /// </summary>
    internal Button show { get; } = new()
    {
        Classes = { "slot", "small" },
        Padding = new Thickness(6, 0, 28, 0),
        HorizontalAlignment = HorizontalAlignment.Stretch,
        VerticalAlignment = VerticalAlignment.Stretch,
        HorizontalContentAlignment = HorizontalAlignment.Stretch,
    };

    public abstract void OnSelectClicked();

    public abstract void OnRemoveClicked();

    public abstract void OnShowClicked();

    /// <summary>An id below 1 makes it the place that adds.</summary>
    protected void Show(int group, int id, string? name, int? iconId)
    {
        this.group = group;
        press.Show(id);
        nameText.Text = name;
        // Exactly one form is visible: id 0 shows select alone, id 7 shows the entry with its
        // remove button.
        select.IsVisible = id < 1;
        show.IsVisible = remove.IsVisible = id >= 1;
        icon.IsVisible = iconId is not null;
        // Without an icon the id is set to -1, so a slot used again doesn't keep the former
        // entry's icon.
        icon.SetIconId(iconId ?? -1);
    }

    /// <summary>Lets the player choose among these. The answer is for this group, whichever the slot shows by then.</summary>
    protected void Pick(List<ItemData> items, Action<byte, object?> callBack)
    {
        // The group is passed as a boxed int, and the callbacks test for just that type before
        // they send.
        SelectItemView.SetData(items, callBack, group);
        SelectItemView.SetTitle("添进这一组");
        GameUI.Open<SelectItemView>();
    }
}
