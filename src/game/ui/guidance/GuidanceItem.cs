using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Cangming.Game.UI;

/// <summary>Surrounds a control that guidance can point at, under the key of a step.</summary>
public abstract class GuidanceItem : LiveControl
{
    // A finger reaches beyond what it points at.
    protected GuidanceItem() => ClipToBounds = false;

    public string guidanceStepKey { get; set; } = "";

    /// <summary>Without a size there is nothing to point at: what it holds may be switched off.</summary>
    public bool HasSize => Bounds is { Width: > 0, Height: > 0 };

    /// <summary>What draws the control; none before the first layout.</summary>
    protected Control? Face { get; private set; }

    /// <summary>Those in sight with that key, in the order in which they are drawn.</summary>
    internal static IEnumerable<T> FindAll<T>(Visual root, string key) where T : GuidanceItem
    {
        List<T> found = [];
        Search(root);
        return found;

        void Search(Visual parent)
        {
            foreach (var child in parent.GetVisualChildren())
            {
                if (child.IsVisible)
                {
                    if (child is T { HasSize: true } item && item.guidanceStepKey == key)
                    {
                        found.Add(item);
                    }

                    Search(child);
                }
            }
        }
    }

    protected abstract void OnClicked();

    protected override void OnApplyTemplate(TemplateAppliedEventArgs e)
    {
        base.OnApplyTemplate(e);
        Face = (Control)VisualChildren[0];
        Face.AddHandler(PointerReleasedEvent, OnReleased, handledEventsToo: true);
    }

    private void OnReleased(object? sender, PointerReleasedEventArgs e)
    {
        if (e.InitialPressMouseButton == MouseButton.Left && new Rect(Bounds.Size).Contains(e.GetPosition(this)))
        {
            OnClicked();
        }
    }
}
