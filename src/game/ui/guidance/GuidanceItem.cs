using Avalonia;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Cangming.Game.UI;

/// <summary>Surrounds a control that guidance can point at, under the key of a step.</summary>
public abstract class GuidanceItem : LiveControl
{
    protected GuidanceItem()
    {
        AddHandler(PointerReleasedEvent, OnReleased, handledEventsToo: true);

        // A finger reaches beyond what it points at.
        ClipToBounds = false;
    }

    public string guidanceStepKey { get; set; } = "";

    /// <summary>Those in sight with that key, in the order in which they are drawn.</summary>
    internal static IEnumerable<T> FindAll<T>(Visual root, string key) where T : GuidanceItem
    {
        foreach (var child in root.GetVisualChildren().Where(it => it.IsVisible))
        {
            if (child is T item && item.guidanceStepKey == key)
            {
                yield return item;
            }

            foreach (var inner in FindAll<T>(child, key))
            {
                yield return inner;
            }
        }
    }

    protected abstract void OnClicked();

    private void OnReleased(object? sender, PointerReleasedEventArgs e)
    {
        if (new Rect(Bounds.Size).Contains(e.GetPosition(this)))
        {
            OnClicked();
        }
    }
}
