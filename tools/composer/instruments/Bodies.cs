namespace Cangming.Composer.Instruments;

/// <summary>Boards and boxes under the strings.</summary>
static class Bodies
{
    /// <summary>A long hollow board of paulownia.</summary>
    public static readonly Resonance[] Zheng =
    [
        new(98, 0.04, 0.8), new(164, 0.04, 1.2), new(247, 0.035, 1.5), new(361, 0.03, 1.3), new(498, 0.022, 1.2), new(707, 0.016, 1.1),
        new(1040, 0.011, 1), new(1580, 0.008, 0.8), new(2350, 0.005, 0.6),
    ];

    /// <summary>A round box, like a full moon.</summary>
    public static readonly Resonance[] Ruan =
    [
        new(135, 0.02, 0.7), new(252, 0.02, 1.3), new(415, 0.02, 1.5), new(640, 0.014, 1.2), new(980, 0.009, 0.9), new(1490, 0.006, 0.6),
    ];

    /// <summary>Two thick boards under silk.</summary>
    public static readonly Resonance[] Qin =
    [
        new(87, 0.06, 1.8), new(139, 0.05, 1.8), new(213, 0.04, 1.4), new(338, 0.028, 1.1), new(540, 0.018, 0.8), new(890, 0.01, 0.5),
    ];
}
