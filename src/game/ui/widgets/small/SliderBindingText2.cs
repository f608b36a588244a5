namespace Cangming.Game.UI;

/// <summary>Says which of several choices a slider stands nearest to. The slider begins at 0.</summary>
public sealed class SliderBindingText2 : SliderCaption
{
    public string[] stringOptions { get; set; } = [];

    public override void RefreshText()
    {
        if (bindSlider is { Maximum: > 0 } slider && stringOptions.Length - 1 is >= 0 and var last)
        {
            Text = stringOptions[Math.Clamp((int)Math.Round(slider.Value * last / slider.Maximum), 0, last)];
        }
    }
}
