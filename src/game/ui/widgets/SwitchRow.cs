using Avalonia.Controls;

namespace Cangming.Game.UI;

/// <summary>A row of check boxes for a list of flags.</summary>
public sealed class SwitchRow : WrapPanel
{
    private int flagCount;

    public SwitchRow() => (ItemSpacing, LineSpacing) = (8, 4);

    /// <summary>A box was clicked: its place and its new state.</summary>
    public event Action<int, bool>? Switched;

    public IEnumerable<CheckBox> Boxes => Children.OfType<CheckBox>();

    /// <summary>Adds a box for each name.</summary>
    public void Fill(IEnumerable<string> names)
    {
        foreach (var (index, name) in names.Index())
        {
            var box = new CheckBox { Content = name };
            box.Click += (_, _) =>
            {
                // A box for which the record has no flag means nothing to the world.
                if (index < flagCount)
                {
                    Switched?.Invoke(index, box.IsChecked == true);
                }
            };
            Children.Add(box);
        }
    }

    /// <summary>The boxes 1 to 5.</summary>
    public void FillNumbers(string unit = "") => Fill(Enumerable.Range(1, 5).Select(it => $"{it}{unit}"));

    public void Show(List<bool> flags)
    {
        flagCount = flags.Count;
        foreach (var (box, flag) in Boxes.Zip(flags))
        {
            box.IsChecked = flag;
        }
    }
}
