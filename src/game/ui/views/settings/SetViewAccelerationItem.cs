namespace Cangming.Game.UI.Views;

/// <summary>One speed of the world.</summary>
public sealed class SetViewAccelerationItem : ChoiceButton
{
    public float AccelerationValue { get; set; }

    /// <summary>Is pressed when the world runs at this speed; one that was never set runs at 1.</summary>
    public void ShowSpeed(float speed) => ShowSelect(Math.Abs(AccelerationValue - Math.Max(speed, 1)) < 1e-6 * AccelerationValue);

    public void OnSelectChanged(bool isSelect)
    {
        if (isSelect)
        {
            SetView.OnAccelerationSelectChanged(this);
        }
    }
}
