namespace Cangming.Engine.Platform;

/// <summary>A picture that hangs by its joint from a point of its parent. Lengths are units, y downwards.</summary>
public sealed record ModelPart(string Name, string? Parent, string? Picture, double[]? Joint, double[]? At);
