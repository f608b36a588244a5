using Avalonia.Controls;

namespace Cangming.Game.UI;

/// <summary>Draws a control that belongs elsewhere.</summary>
public sealed class GuidanceTopCanvas : Control
{
    public void Hold(Control? control)
    {
        VisualChildren.Clear();
        if (control is not null)
        {
            VisualChildren.Add(control);
        }

        InvalidateMeasure();
    }
}
