using Avalonia;
using Avalonia.Controls;

namespace Cangming.Engine.Platform;

public static class Density
{
    /// <summary>Below 1 while the window is drawn with fewer pixels than it has, and stretched.</summary>
    internal static double DrawnShare { get; set; } = 1;

    /// <summary>How many drawn pixels one unit of the control covers.</summary>
    public static double Of(Visual visual)
    {
        if (TopLevel.GetTopLevel(visual) is not { } window)
        {
            return 1;
        }

        var scale = visual.TransformToVisual(window) is { } matrix ? Math.Sqrt(Math.Abs(matrix.GetDeterminant())) : 1;
        return scale * window.RenderScaling * DrawnShare;
    }
}
