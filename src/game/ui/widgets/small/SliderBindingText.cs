/*
 * Writes the slider's value through stringFormat whenever SliderCaption calls RefreshText, and
 * keeps the old text while slider or format is missing.
 */
using System.Globalization;

namespace Cangming.Game.UI;

/// <summary>Says a slider's value.</summary>
public sealed class SliderBindingText : SliderCaption
{
    /// <summary>With {0} for the value.</summary>
    public string? stringFormat { get; set; }

    public override void RefreshText()
    {
        if (bindSlider is { } slider && !string.IsNullOrEmpty(stringFormat))
        {
            var isWhole = slider.IsSnapToTickEnabled && double.IsInteger(slider.TickFrequency);
            // The cast to object keeps the int from widening to float, which integer-only formats
            // such as {0:D2} reject.
            Text = string.Format(CultureInfo.InvariantCulture, stringFormat, isWhole ? (object)(int)slider.Value : (float)slider.Value);
        }
    }
}
