namespace Cangming.Engine.Platform;

/// <summary>How the parts of a model move over so many seconds.</summary>
public sealed record ModelAnimation(double Length, Dictionary<string, ModelKeys>? Parts);
