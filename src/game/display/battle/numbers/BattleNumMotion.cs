using Avalonia;
using Avalonia.Media;

namespace Cangming.Game.Display;

/// <summary>How a number drifts, grows and fades over its life; t is the share of that life, y counts upwards.</summary>
public sealed class BattleNumMotion
{
    public double lifeTime { get; init; } = 0.6;

    public Vector randomOffset { get; init; } = new(20, 20);

    public Vector fromPosition { get; init; }

    public Vector toPosition { get; init; } = new(120, 50);

    public Curve xCurve { get; init; } = Curve.Linear;

    public Curve yCurve { get; init; } = Curve.Linear;

    public double fromScale { get; init; } = 1;

    public double toScale { get; init; } = 2.5;

    public Curve scaleCurve { get; init; } = Curve.Linear;

    /// <summary>None means white.</summary>
    public Gradient? color { get; init; }

    public double lifeTimePer => lifeTime > 0 ? 1 / lifeTime : float.MaxValue;

    // Not the world's dice: watching a fight must not change what happens next.
    public Vector RandomOffset() =>
        new((Random.Shared.NextDouble() * 2 - 1) * randomOffset.X, (Random.Shared.NextDouble() * 2 - 1) * randomOffset.Y);

    public Vector UpdatePosition(double t) =>
        new(double.Lerp(fromPosition.X, toPosition.X, xCurve.Evaluate(t)), double.Lerp(fromPosition.Y, toPosition.Y, yCurve.Evaluate(t)));

    public double UpdateScale(double t) => double.Lerp(fromScale, toScale, scaleCurve.Evaluate(t));

    public Color UpdateColor(double t) => color?.Evaluate(t) ?? Colors.White;
}
