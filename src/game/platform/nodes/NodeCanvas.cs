using Avalonia;
using Avalonia.Media;

namespace Cangming.Game.Platform;

/// <summary>What a node draws on.</summary>
/// <param name="Zoom">How many units of the window one unit of the node covers.</param>
/// <param name="Density">How many pixels of the screen one unit of the node covers.</param>
/// <param name="Sight">What of the node's plane is on the screen, y downwards.</param>
public readonly record struct NodeCanvas(DrawingContext Context, double Zoom, double Density, Rect Sight);
