using Avalonia.Media;

namespace Cangming.Engine.Platform;

/// <summary>Colours to write with.</summary>
public static class Ink
{
    private const double PalestOnPaper = 0.13;

    /// <summary>The same hue, no paler than can be read on parchment.</summary>
    public static Color OnPaper(Color colour)
    {
        var hsl = colour.ToHsl();
        for (var light = hsl.L; Luminance(colour) > PalestOnPaper; light -= 0.02)
        {
            colour = new HslColor(hsl.A, hsl.H, hsl.S, light).ToRgb();
        }

        return colour;
    }

    /// <summary>How bright it is to the eye, from 0 to 1.</summary>
    private static double Luminance(Color colour) => 0.2126 * Linear(colour.R) + 0.7152 * Linear(colour.G) + 0.0722 * Linear(colour.B);

    private static double Linear(byte share) => Math.Pow(share / 255.0, 2.2);
}
