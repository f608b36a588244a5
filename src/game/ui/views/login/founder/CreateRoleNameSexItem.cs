using Avalonia.LogicalTree;

namespace Cangming.Game.UI.Views;

/// <summary>One of the two sexes.</summary>
public sealed class CreateRoleNameSexItem : ChoiceButton
{
    public CreateRoleNameSexItem() => IsCheckedChanged += (_, _) => OnSelectChanged(IsChecked == true);

    /// <summary>1 man, 2 woman.</summary>
    public int SexValue { get; set; }

    public void OnSelectChanged(bool isOn) => this.FindLogicalAncestorOfType<CreateRoleNamePanel>()?.OnSexSelectChanged();
}
