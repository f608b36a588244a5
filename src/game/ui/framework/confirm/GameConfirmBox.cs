using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.LogicalTree;
using Cangming.Engine.Bundles;

namespace Cangming.Game.UI;

/// <summary>A small dialog with controls of its own, which <see cref="GameConfirmBoxManager"/> opens by its name.</summary>
[InBundles("ui")]
public abstract class GameConfirmBox : LiveControl
{
    protected GameConfirmBox()
    {
        (HorizontalAlignment, VerticalAlignment) = (HorizontalAlignment.Center, VerticalAlignment.Center);
        ClipToBounds = false;
        IsVisible = false;
    }

    public bool closeOnClickOutArea { get; set; }

    private GameConfirmBoxManager? manager => field ??= this.FindLogicalAncestorOfType<GameConfirmBoxManager>();

    public void Open()
    {
        IsVisible = true;
        manager?.IsVisible = true;
    }

    public void Close()
    {
        IsVisible = false;
        OnClosed();
        manager?.TryDeactive();
    }

    /// <summary>What Escape does while the box is on top.</summary>
    public virtual void GoBack() => Close();

    protected virtual void OnClosed()
    {
    }

    // Or the manager would take it for a click outside.
    protected override void OnPointerPressed(PointerPressedEventArgs e)
    {
        base.OnPointerPressed(e);
        e.Handled = true;
    }
}
