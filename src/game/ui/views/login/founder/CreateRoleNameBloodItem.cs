using Avalonia.LogicalTree;

namespace Cangming.Game.UI.Views;

/// <summary>One bloodline.</summary>
public sealed class CreateRoleNameBloodItem : ChoiceButton
{
    public CreateRoleNameBloodItem(BloodTmpl bloodTmpl)
    {
        BloodTmpl = bloodTmpl;
        RefreshBloodName();
        IsCheckedChanged += (_, _) => OnSelectChanged(IsChecked == true);
    }

    public BloodTmpl BloodTmpl { get; }

    public int BloodId => BloodTmpl.id;

    public void RefreshBloodName() => Content = BloodTmpl.name;

    public void OnSelectChanged(bool isOn)
    {
        if (isOn)
        {
            this.FindLogicalAncestorOfType<CreateRoleNamePanel>()?.ShowBloodText(BloodTmpl.describe, BloodGifts.Describe(BloodId));
        }
    }
}
