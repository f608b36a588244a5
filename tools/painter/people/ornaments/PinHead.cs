/*
 * Lists the shapes that Pins.DrawPin can give a pin's end.
 */
namespace Cangming.Painter.People;

public enum PinHead
{
    Bead,
    Cloud,
    Leaf,
    Plain,
}
