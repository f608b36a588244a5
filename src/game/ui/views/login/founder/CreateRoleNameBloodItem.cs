namespace Cangming.Game.UI.Views;

/// <summary>One bloodline.</summary>
public sealed class CreateRoleNameBloodItem : ChoiceButton
{
    public CreateRoleNameBloodItem(BloodTmpl bloodTmpl)
    {
        BloodTmpl = bloodTmpl;
        Content = bloodTmpl.name;
    }

    public BloodTmpl BloodTmpl { get; }

    public int BloodId => BloodTmpl.id;
}
