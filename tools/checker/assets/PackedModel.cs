namespace Cangming.Checker.Assets;

/// <param name="Pictures">Those that its parts show.</param>
/// <param name="Animations">The length of each, in seconds.</param>
public sealed record PackedModel(string[] Pictures, IReadOnlyDictionary<string, double> Animations, double Duration = 0, double BindTargetTime = 0);
