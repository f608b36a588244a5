namespace Cangming.Painter.Fighters;

/// <summary>
/// A part of a figure that turns around its joint. It hangs from a point of its parent's, and is painted in units
/// around its own joint, no further out than its reach.
/// </summary>
public sealed record Limb(string Name, string? Parent, SKPoint At, float Reach = 0, Action<SKCanvas>? Paint = null);
