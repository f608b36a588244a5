using Avalonia;
using Avalonia.Controls;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>One group in <see cref="ConditionGroups"/>: whom it is for, and what they get.</summary>
public sealed partial class ConditionGroup : ScrollItemsViewItem
{
    public const double ColumnWidth = 196;

    private const double Gap = 8;
    private const double HeadHeight = 52;
    private const double LineHeight = 38;
    private const int SlotsInLine = 5;

    private static readonly string[] numerals = ["一", "二", "三", "四", "五", "六", "七", "八", "九", "十", "十一", "十二"];

    private bool isFilling;

    public ConditionGroup() => InitializeComponent();

    /// <summary>The player chose a value for a condition: the group, the condition's place, the value.</summary>
    internal Action<int, int, int>? Changed { get; set; }

    protected override object? Identity => ItemIndex;

    public static double HeightFor(int slotCount) => HeadHeight + LineHeight * ((slotCount + SlotsInLine - 1) / SlotsInLine);

    internal void ShowConditions(IReadOnlyList<GroupCondition> conditions, int[] values)
    {
        isFilling = true;
        title.Text = $"第{numerals[ItemIndex]}组";
        foreach (var (place, condition) in conditions.Index())
        {
            var box = (ComboBox?)dropdowns.Children.ElementAtOrDefault(place) ?? AddDropdown(place, condition);
            box.ItemsSource = condition.Options;
            box.SelectedIndex = values[place];
        }

        isFilling = false;
    }

    /// <summary>Shows so many slots, and no more; those that were never needed are never made.</summary>
    internal IEnumerable<GroupSlot> ShowSlots(int number, Func<GroupSlot> make)
    {
        while (slots.Children.Count < number)
        {
            var slot = make();
            (slot.Width, slot.Height, slot.Margin) = (ColumnWidth - Gap, LineHeight - 4, new Thickness(0, 2, Gap, 2));
            slots.Children.Add(slot);
        }

        foreach (var (place, slot) in slots.Children.Index())
        {
            slot.IsVisible = place < number;
        }

        return slots.Children.Cast<GroupSlot>().Take(number);
    }

    private ComboBox AddDropdown(int place, GroupCondition condition)
    {
        var box = new ComboBox { Width = ColumnWidth - Gap, Margin = new Thickness(0, 0, Gap, 0), FontSize = 16 };
        ToolTip.SetTip(box, condition.Hint);

        // Else an option that comes into view scrolls the list too, and this block goes to another group.
        box.AddHandler(RequestBringIntoViewEvent, (_, e) => e.Handled = true);
        box.SelectionChanged += (_, _) =>
        {
            if (!isFilling && box.SelectedIndex >= 0)
            {
                Changed?.Invoke(ItemIndex, place, box.SelectedIndex);
            }
        };
        dropdowns.Children.Add(box);
        return box;
    }
}
