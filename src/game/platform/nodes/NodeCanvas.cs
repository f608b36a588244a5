using Avalonia.Media;

namespace Cangming.Game.Platform;

/// <summary>What a node draws on.</summary>
/// <param name="Zoom">How many units of the window one unit of the node covers.</param>
/// <param name="Density">How many pixels of the screen one unit of the node covers.</param>
public readonly record struct NodeCanvas(DrawingContext Context, double Zoom, double Density);
