namespace Cangming.Game.UI;

/// <summary>Holds what a button folds away and brings back.</summary>
public sealed class FuncFoldNode : LiveControl
{
    /// <summary>Raised after <see cref="st"/> has changed.</summary>
    public event Action? FoldChanged;

    /// <summary>0 while it is unfolded, 1 while it is folded.</summary>
    public int st
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                IsVisible = value == 0;
                FoldChanged?.Invoke();
            }
        }
    }

    public void OnFoldChangeClicked() => st = st == 0 ? 1 : 0;
}
