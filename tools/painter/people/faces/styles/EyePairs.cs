/*
 * Holds ready-made eyes for men and women, derived from one base record each. A with expression
 * copies the base and replaces only what it lists, so a change to a base reaches each entry that
 * does not override that value. Static fields are initialised in the order they are written, so
 * the two bases must stand above the arrays, or these would be built from null.
 */
namespace Cangming.Painter.People;

public static class EyePairs
{
    /// <summary>
    /// Tilt, Peak, Colour and Gaze are left to the defaults of Eyes.
    /// </summary>
    private static readonly Eyes man = new() { Width = 28, Open = 6.6f, Lower = 3.2f, Iris = 5.7f, Lash = 2.4f, Wing = 1, Shadow = 0.12f, Fold = 3 };
    private static readonly Eyes woman = new() { Lash = 3.6f, Wing = 4, Shadow = 0.36f };

    /// <summary>
    /// A Fold of 0 leaves the crease out altogether. In the laughing pair the lids stand 4.6 above
    /// and 0.6 below the centre, less than the iris radius of 5.4, so the clip in Eyes trims the
    /// iris at both edges.
    /// </summary>
    public static readonly Eyes[] Men =
    [
        man,
        man with { Width = 26, Open = 5.2f, Lower = 2.4f, Fold = 0, Tilt = 1 }, // narrow and patient
        man with { Open = 7.4f, Lower = 4, Tilt = -1, Iris = 6.2f }, // honest, a little worried
        man with { Width = 27, Open = 4.6f, Lower = 0.6f, Tilt = 0, Iris = 5.4f, Fold = 2.6f }, // laughing
        man with { Open = 6, Tilt = -2.5f, Fold = 4.4f, Lower = 3.6f, Shadow = 0.3f }, // tired
        man with { Width = 30, Open = 6, Tilt = 4.5f, Gaze = new(1.6f, 0.4f) }, // looks at you
        man with { Width = 30, Tilt = 4 },
        man with { Open = 7.6f, Iris = 6.3f, Tilt = 2, Colour = "#6B4424" }, // young
        man with { Width = 30, Open = 5.4f, Lower = 2.6f, Tilt = 5.5f, Wing = 2, Lash = 2.8f }, // phoenix
        man with { Open = 5.6f, Gaze = new(-1.5f, 1.4f), Fold = 3.8f, Tilt = 3 }, // lowered
        man with { Width = 31, Open = 6.6f, Tilt = 5.5f, Wing = 2.4f, Lash = 2.9f, Colour = "#3C4A5E" },
        man with { Width = 31, Open = 5.8f, Lower = 2.8f, Tilt = 6.5f, Wing = 3, Lash = 3, Gaze = new(1.8f, 0), Colour = "#6E5020" },
        man with { Width = 30, Open = 7.2f, Lower = 3.6f, Tilt = 4, Wing = 2, Lash = 2.8f, Iris = 6.2f, Colour = "#2F5E58" },
    ];

    /// <summary>
    /// A negative Tilt drops the outer corner: -1.5 puts it 0.75 below the centre and the inner one
    /// 0.75 above. A positive first number in Gaze turns the look to the right.
    /// </summary>
    public static readonly Eyes[] Women =
    [
        woman with { Width = 27, Open = 7.6f, Wing = 1.5f, Lash = 2.4f },
        woman with { Width = 26, Open = 5.8f, Lower = 2.6f, Fold = 0, Wing = 1, Lash = 2.4f, Iris = 5.9f },
        woman with { Open = 9.4f, Lower = 4.8f, Tilt = 0.5f, Iris = 7.2f, Wing = 1.5f }, // full of wonder
        woman with { Width = 27, Open = 5, Lower = 0.4f, Tilt = 0.5f, Iris = 5.8f, Wing = 2 }, // smiling
        woman with { Open = 7, Tilt = -1.5f, Fold = 4.4f, Wing = 1, Shadow = 0.32f }, // gentle
        woman with { Open = 6.4f, Gaze = new(-1.2f, 1.6f), Tilt = 1.5f, Fold = 4 }, // looks down
        woman,
        woman with { Width = 30, Open = 7.2f, Tilt = 5, Gaze = new(1.8f, 0), Wing = 3.6f }, // looks at you
        woman with { Open = 9, Iris = 7.1f, Tilt = 2, Colour = "#6B4424" }, // almond
        woman with { Width = 31, Open = 6.4f, Lower = 3, Tilt = 5.5f, Wing = 4, Shadow = 0.36f }, // phoenix
        woman with { Width = 31, Open = 8.2f, Tilt = 4.5f, Wing = 4.4f, Lash = 3.4f, Iris = 7, Colour = "#3C4A5E", Shadow = 0.34f },
        woman with { Width = 32, Open = 7, Lower = 3.2f, Tilt = 6.5f, Wing = 5, Lash = 3.4f, Gaze = new(1.6f, 0), Colour = "#7A5622", Shadow = 0.42f },
        woman with { Width = 31, Open = 9, Tilt = 3, Wing = 4, Lash = 3.4f, Iris = 7.3f, Colour = "#2F5E58", Shadow = 0.3f },
    ];
}
