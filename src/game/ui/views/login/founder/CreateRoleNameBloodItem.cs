namespace Cangming.Game.UI.Views;

/// <summary>One bloodline.</summary>
public sealed class CreateRoleNameBloodItem : ChoiceButton
{
    public CreateRoleNameBloodItem(BloodTmpl bloodTmpl)
    {
        BloodTmpl = bloodTmpl;
        RefreshBloodName();
    }

    public BloodTmpl BloodTmpl { get; }

    public int BloodId => BloodTmpl.id;

    public void RefreshBloodName() => Content = BloodTmpl.name;
}
