using Avalonia;
using Avalonia.Controls;

namespace Cangming.Engine.Platform;

public static class Density
{
    /// <summary>How many pixels of the screen one unit of the control covers.</summary>
    public static double Of(Visual visual)
    {
        if (TopLevel.GetTopLevel(visual) is not { } window)
        {
            return 1;
        }

        var scale = visual.TransformToVisual(window) is { } matrix ? Math.Sqrt(Math.Abs(matrix.GetDeterminant())) : 1;
        return scale * window.RenderScaling;
    }
}
