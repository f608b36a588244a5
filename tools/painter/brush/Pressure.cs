namespace Cangming.Painter.Brush;

/// <summary>How the hand presses the brush along a stroke.</summary>
public enum Pressure
{
    /// <summary>Thin, wide, thin: hair, folds, waves.</summary>
    Swelling,

    /// <summary>A wide head that runs out into a thin tail: rocks, grass, wrinkles.</summary>
    Falling,

    /// <summary>Nearly as wide all along: outlines.</summary>
    Even,
}
