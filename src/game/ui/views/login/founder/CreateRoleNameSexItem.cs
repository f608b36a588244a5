namespace Cangming.Game.UI.Views;

/// <summary>One of the two sexes.</summary>
public sealed class CreateRoleNameSexItem : ChoiceButton
{
    /// <summary>1 man, 2 woman.</summary>
    public int SexValue { get; set; }
}
