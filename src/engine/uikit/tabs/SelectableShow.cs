using Avalonia.Controls;

namespace Cangming.Engine.UIKit;

/// <summary>Something with a selected and an unselected look. Styles find the selected one by ":selected".</summary>
public abstract class SelectableShow : ContentControl
{
    private bool isSelected;

    /// <summary>Raised by <see cref="SetSelected"/> and <see cref="ChangeSelect"/> where they are asked to, and by the player's click.</summary>
    public event Action<bool>? OnSelecteChanged;

    /// <summary>These take on the look of this one, and keep their own state.</summary>
    public List<SelectableShow> childShows { get; } = [];

    /// <summary>Changing it raises no event.</summary>
    public bool Selected
    {
        get => isSelected;
        set => SetSelected(value);
    }

    public void SetSelected(bool bSelect, bool isInvokeSelecteChangedEvent = false)
    {
        if (isSelected == bSelect)
        {
            return;
        }

        isSelected = bSelect;
        Show(bSelect);
        foreach (var child in Enumerable.Reverse(childShows))
        {
            child.Show(bSelect);
        }

        if (isInvokeSelecteChangedEvent)
        {
            OnSelecteChanged?.Invoke(bSelect);
        }
    }

    public void ChangeSelect(bool isInvokeSelecteChangedEvent = false) => SetSelected(!Selected, isInvokeSelecteChangedEvent);

    protected abstract void OnShowSelected();

    protected abstract void OnShowDeselected();

    private void Show(bool isSelected)
    {
        PseudoClasses.Set(":selected", isSelected);
        if (isSelected)
        {
            OnShowSelected();
        }
        else
        {
            OnShowDeselected();
        }
    }
}
