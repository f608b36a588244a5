/*
 * Draws the five face of a die in fixed coordinates for a control of 18 by 18, with the pips
 * placed evenly around the centre at 9.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Cangming.Game.UI.Views;

/// <summary>A small die: marks what chance decides.</summary>
public sealed class Dice : Control
{
    private static readonly IPen edge = new Pen(Color.Parse("#6B5A3E").ToUInt32(), 1.4);
    private static readonly IBrush pip = new SolidColorBrush(Color.Parse("#A5402A")).ToImmutable();

    public Dice() => (Width, Height) = (18, 18);

    public override void Render(DrawingContext context)
    {
        // Deflating by 0.7, half the pen's width, keeps the whole outline inside the bounds.
        context.DrawRectangle(Brushes.White, edge, new Rect(Bounds.Size).Deflate(0.7), 4, 4);
        foreach (var (x, y) in new[] { (5, 5), (13, 5), (9, 9), (5, 13), (13, 13) })
        {
            context.DrawEllipse(pip, null, new Point(x, y), 1.7, 1.7);
        }
    }
}
