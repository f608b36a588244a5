namespace Cangming.Game.UI;

/// <summary>Holds what a button shows and hides in turn.</summary>
public sealed class ChangeShowNode : LiveControl
{
    public void ShowOrHide() => IsVisible = !IsVisible;
}
