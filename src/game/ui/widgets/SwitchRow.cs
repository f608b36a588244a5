using Avalonia.Controls;
using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>A row of check boxes for a list of flags.</summary>
public sealed class SwitchRow : WrapPanel
{
    private int flagCount;

    public SwitchRow() => (ItemSpacing, LineSpacing) = (8, 4);

    /// <summary>A box was clicked: its place and its new state.</summary>
    public event Action<int, bool>? Switched;

    public IEnumerable<CheckBox> Boxes => Children.OfType<CheckBox>();

    /// <summary>Sends every click: the record may not know of the last one yet.</summary>
    public static void Bind(CheckBox box, Func<bool, DataObject> request) =>
        box.Click += (_, _) => GameApp.Instance.Send(request(box.IsChecked == true));

    /// <summary>Adds a box for each name; a click sends the request for its place and its new state.</summary>
    public void Fill(IEnumerable<string> names, Func<int, bool, DataObject>? request = null)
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

        if (request is not null)
        {
            Switched += (index, isOn) => GameApp.Instance.Send(request(index, isOn));
        }
    }

    /// <summary>The boxes 1 to 5.</summary>
    public void FillNumbers(Func<int, bool, DataObject>? request = null, string unit = "") => Fill(Enumerable.Range(1, 5).Select(it => $"{it}{unit}"), request);

    public void Show(List<bool> flags)
    {
        flagCount = flags.Count;
        foreach (var (box, flag) in Boxes.Zip(flags))
        {
            box.IsChecked = flag;
        }
    }
}
