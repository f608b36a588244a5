using Avalonia.Controls;

namespace Cangming.Game.UI.Views;

/// <summary>
/// Groups of things, each for the members who meet its conditions. It keeps the conditions as the player set them: the
/// world's record may not know of the last choice yet.
/// </summary>
public sealed partial class ConditionGroups : LiveControl
{
    private IReadOnlyList<GroupCondition> conditions = [];
    private List<int[]> values = [];

    public ConditionGroups()
    {
        InitializeComponent();
        list.itemBinding = Bind;
        list.SetItemsSizeFitter((_, entries) => ConditionGroup.HeightFor(SlotsFor((int[])entries)));
    }

    /// <summary>The player chose another value: the group, the condition's place, the value.</summary>
    public event Action<int, int, int>? Changed;

    /// <summary>How many entries a group holds at most.</summary>
    public int Capacity { get; set; }

    public Func<GroupSlot> MakeSlot { get; set; } = null!;

    /// <summary>Fills a slot: with its place, and the pair of its group and its entry, 0 for the slot that adds.</summary>
    public Action<Control, int, object>? SlotBinding { get; set; }

    public IReadOnlyList<int> ValuesOf(int group) => values[group];

    /// <summary>For each group a value of each condition.</summary>
    public void ShowConditions(IReadOnlyList<GroupCondition> conditions, IEnumerable<int[]> values)
    {
        (this.conditions, this.values) = (conditions, [.. values]);
        heads.Children.Clear();
        heads.Children.AddRange(conditions.Select(it => new TextBlock
        {
            Text = it.Head,
            Classes = { "small", "faint" },
            Width = ConditionGroup.ColumnWidth,
            [ToolTip.TipProperty] = it.Hint,
        }));
        list.RebindItemsControl();
    }

    /// <summary>For each group the ids of what it holds.</summary>
    public void ShowEntries(IEnumerable<List<int>> entries) => list.SetItems(entries.Take(values.Count).Select(it => it.ToArray()));

    private int SlotsFor(int[] entries) => Math.Min(entries.Length + 1, Capacity);

    private void Bind(Control control, int group, object item)
    {
        var (block, entries) = ((ConditionGroup)control, (int[])item);
        block.Changed = OnChanged;
        block.count.Text = $"已放{entries.Length}/{Capacity}";
        block.ShowConditions(conditions, values[group]);
        foreach (var (place, slot) in block.ShowSlots(SlotsFor(entries), MakeSlot).Index())
        {
            SlotBinding?.Invoke(slot, place, (group, entries.ElementAtOrDefault(place)));
        }
    }

    private void OnChanged(int group, int place, int value)
    {
        values[group][place] = value;
        Changed?.Invoke(group, place, value);
    }
}
