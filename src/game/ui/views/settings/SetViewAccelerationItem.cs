namespace Cangming.Game.UI.Views;

/// <summary>One speed of the world.</summary>
public sealed class SetViewAccelerationItem : ChoiceButton
{
    public float AccelerationValue { get; set; }
}
