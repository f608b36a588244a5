/*
 * Builds the puppet of a four-legged beast from a few measures and a dictionary of painters. Make
 * lays out the limbs with their parents and joints, lets DrawFar derive the far legs from the near
 * ones, and gives each limb its painter. Motions supplies the movements, scaled by Spring and
 * Height. Limb names are all that ties painters, limbs and motions together, so a renamed limb
 * must change in all three.
 */
namespace Cangming.Painter.Fighters;

/// <summary>
/// A beast on four legs that looks to the left. The trunk is painted around its middle, legs and neck around their
/// joints; measures are units.
/// </summary>
/// <param name="Height">Of the trunk's middle above the ground.</param>
/// <param name="Front">Where the forelegs begin, left of the middle.</param>
/// <param name="Back">Where the hind legs begin, right of the middle.</param>
/// <param name="Neck">Where the head begins.</param>
/// <param name="Tail">Where the tail begins.</param>
/// <param name="Knee">The length of the upper part of a leg.</param>
public sealed record BeastRig(float Height, float Front, float Back, SKPoint Neck, SKPoint Tail, float Knee)
{
    /// <summary>How far legs swing and bodies leap: less for the slow.</summary>
    public float Spring { get; init; } = 1;

    /// <summary>
    /// The caller's dictionary is changed here, as the far legs are added to it. Pass a fresh one
    /// for each beast.
    /// </summary>
    public Puppet Make(Dictionary<string, Action<SKCanvas>> parts)
    {
        // Legs start a little below the trunk's middle: with a Height of 50, low is 6, so the hips
        // are 44 above the ground.
        var low = Height * 0.12f;
        // The list runs from far to near, not from parent to child: the jaw stands before the head
        // it hangs on. Front is a positive measure and is negated because the beast looks left.
        // Far legs stand 5 further left than near ones, so they show beside them.
        Limb[] limbs =
        [
            new("shadow", null, new(0, 0), 90),
            new("trunk", null, new(0, -Height), 100),
            new("farHind", "trunk", new(Back - 5, low), 60), new("farHindFoot", "farHind", new(0, Knee), 60),
            new("farFore", "trunk", new(-Front - 5, low), 60), new("farForeFoot", "farFore", new(0, Knee), 60),
            new("tail", "trunk", Tail, 90),
            new("body", "trunk", new(0, 0), 100),
            new("nearHind", "trunk", new(Back, low), 60), new("nearHindFoot", "nearHind", new(0, Knee), 60),
            new("jaw", "head", new(0, 0), 70),
            new("head", "trunk", Neck, 80),
            new("nearFore", "trunk", new(-Front, low), 60), new("nearForeFoot", "nearFore", new(0, Knee), 60),
        ];
        // Far and near legs look alike, the far ones darker.
        foreach (var leg in new[] { "Hind", "HindFoot", "Fore", "ForeFoot" })
        {
            // A near leg without a painter leaves its far twin without one too.
            if (parts.GetValueOrDefault("near" + leg) is { } paint)
            {
                // TryAdd lets a beast bring a far leg of its own, which is then kept and not
                // darkened.
                parts.TryAdd("far" + leg, canvas => DrawFar(canvas, paint));
            }
        }

        // Limbs without a painter, such as a trunk that only carries others, get null here. A key
        // that matches no limb name is passed over silently, so a misspelt part simply does not
        // appear.
        return new([.. limbs.Select(limb => limb with { Paint = parts.GetValueOrDefault(limb.Name) })], Motions());
    }

    private static void DrawFar(SKCanvas canvas, Action<SKCanvas> paint)
    {
        // Modulate multiplies each channel: a red of 200 becomes 200 * 140 / 255, about 110, while
        // green and blue lose less, which makes the far legs cooler as well as darker.
        using var dark = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(SKColor.Parse("#8CA0A4"), SKBlendMode.Modulate) };
        // The layer gathers the whole leg and is tinted once, at Restore. The painter must balance
        // its own saves, or that Restore would close the wrong one.
        canvas.SaveLayer(dark);
        paint(canvas);
        canvas.Restore();
    }

    /// <summary>
    /// Keys start with their time, followed by x and y for Move or an angle for Turn. X below zero
    /// is forwards and y below zero is up. In the attack the trunk draws back to 13 * s and then
    /// leaps to -30 * s, which is -21 for a Spring of 0.7. Keys without s are the same for slow and
    /// quick beasts.
    /// </summary>
    private Dictionary<string, Motion> Motions()
    {
        // A dying beast sinks by 55 hundredths of its Height, so a trunk at 100 comes to rest at
        // 45.
        var (s, drop) = (Spring, Height * 0.55f);
        // Attack, cast and heal end every track at zero on the motion's last moment, so the beast
        // is back in its resting pose. Dying does not: the trunk stays down and the legs stay
        // spread. In the run, hind legs are set 0.5 apart from the fore ones, far legs 0.12 from
        // near ones, and each foot 0.3 from its own leg; change these together to keep the gait.
        return new()
        {
            ["act_idle"] = new Motion(2.2f).Bob("trunk", 0.8f).Sway("head", 3, 0.2f).Sway("tail", 7, 0.1f).Sway("jaw", 1.5f, 0.4f),
            ["act_run"] = new Motion(0.6f).Sway("trunk", 5 * s).Bob("trunk", 5 * s, 0.2f).Sway("head", 6 * s, 0.55f).Sway("tail", 12 * s, 0.3f)
                .Sway("nearFore", 44 * s).Sway("farFore", 44 * s, 0.12f).Sway("nearHind", 44 * s, 0.5f).Sway("farHind", 44 * s, 0.62f)
                .Sway("nearForeFoot", 30 * s, 0.3f).Sway("farForeFoot", 30 * s, 0.42f).Sway("nearHindFoot", 30 * s, 0.8f).Sway("farHindFoot", 30 * s, 0.92f),
            ["act_attack"] = new Motion(1)
                .Move("trunk", (0, 0, 0), (0.4f, 12 * s, 7 * s), (0.52f, 13 * s, 8 * s), (0.65f, -30 * s, -12 * s), (0.78f, -26 * s, 0), (1, 0, 0))
                .Turn("trunk", (0, 0), (0.4f, -7), (0.52f, -8), (0.65f, 13 * s), (0.8f, -4), (1, 0))
                .Turn("head", (0, 0), (0.4f, 16), (0.55f, 20), (0.67f, -20), (0.8f, -16), (1, 0)).Turn("jaw", (0, 0), (0.4f, -6), (0.6f, -32), (0.68f, 0), (1, 0))
                .Turn("nearFore", (0, 0), (0.4f, -18), (0.64f, 66 * s), (0.78f, 16), (1, 0)).Turn("farFore", (0, 0), (0.4f, -10), (0.64f, 76 * s), (0.78f, 22), (1, 0))
                .Turn("nearHind", (0, 0), (0.4f, 20), (0.65f, -40 * s), (0.8f, -10), (1, 0)).Turn("farHind", (0, 0), (0.4f, 24), (0.65f, -34 * s), (0.8f, -8), (1, 0))
                .Turn("nearHindFoot", (0, 0), (0.4f, -26), (0.65f, 10), (1, 0)).Turn("farHindFoot", (0, 0), (0.4f, -26), (0.65f, 10), (1, 0))
                .Turn("tail", (0, 0), (0.4f, -22), (0.7f, 18), (1, 0)),
            ["act_cast"] = new Motion(1.1f)
                .Move("trunk", (0, 0, 0), (0.3f, 2, 5 * s), (0.66f, 8 * s, -10 * s), (0.8f, 8 * s, -10 * s), (0.94f, 0, 3), (1.1f, 0, 0))
                .Turn("trunk", (0, 0), (0.3f, -6), (0.66f, 26 * s), (0.8f, 27 * s), (0.94f, -4), (1.1f, 0))
                .Turn("head", (0, 0), (0.3f, -14), (0.66f, 16), (0.8f, 18), (1.1f, 0)).Turn("jaw", (0, 0), (0.5f, -4), (0.68f, -30), (0.84f, -26), (1.1f, 0))
                .Turn("nearFore", (0, 0), (0.66f, 40 * s), (0.8f, 46 * s), (0.94f, 0), (1.1f, 0)).Turn("farFore", (0, 0), (0.66f, 52 * s), (0.8f, 56 * s), (0.94f, 0), (1.1f, 0))
                .Turn("nearForeFoot", (0, 0), (0.66f, -60 * s), (0.8f, -60 * s), (0.94f, 0), (1.1f, 0)).Turn("farForeFoot", (0, 0), (0.66f, -60 * s), (0.8f, -60 * s), (0.94f, 0), (1.1f, 0))
                .Turn("nearHind", (0, 0), (0.66f, -20 * s), (0.8f, -20 * s), (0.94f, 0), (1.1f, 0)).Turn("farHind", (0, 0), (0.66f, -18 * s), (0.8f, -18 * s), (0.94f, 0), (1.1f, 0))
                .Turn("tail", (0, 0), (0.3f, 10), (0.7f, -26), (1.1f, 0)),
            ["act_heal"] = new Motion(1)
                .Move("trunk", (0, 0, 0), (0.3f, 0, 4 * s), (0.6f, 0, -9 * s), (0.76f, 0, 1), (1, 0, 0)).Turn("trunk", (0, 0), (0.3f, -4), (0.62f, 6), (1, 0))
                .Turn("head", (0, 0), (0.3f, -18), (0.65f, 14), (0.82f, 10), (1, 0)).Turn("tail", (0, 0), (0.2f, 14), (0.4f, -14), (0.6f, 14), (0.8f, -14), (1, 0)),
            ["act_die"] = new Motion(1.2f)
                .Move("trunk", (0, 0, 0), (0.16f, 6, -4), (0.62f, 6, drop), (0.72f, 6, drop - 3), (0.82f, 6, drop))
                .Turn("trunk", (0, 0), (0.16f, 8), (0.62f, -3), (0.8f, 0)).Turn("head", (0, 0), (0.16f, 22), (0.66f, -24), (0.84f, -20)).Turn("jaw", (0, 0), (0.2f, -22), (0.9f, -8))
                .Turn("nearFore", (0, 0), (0.62f, 72), (0.8f, 70)).Turn("farFore", (0, 0), (0.62f, 80), (0.8f, 78)).Turn("nearHind", (0, 0), (0.62f, -66), (0.8f, -64)).Turn("farHind", (0, 0), (0.62f, -74), (0.8f, -72))
                .Turn("nearForeFoot", (0, 0), (0.7f, 12)).Turn("nearHindFoot", (0, 0), (0.7f, -12)).Turn("tail", (0, 0), (0.3f, -20), (0.9f, 26)),
        };
    }
}
