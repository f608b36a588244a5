/*
 * Builds a puppet that hovers at Height, with one two-part arm for each point in Arms. Make stacks
 * the limbs from back to front and hands the arm's number to its painters, so arms can differ.
 * Motions bends the arms by that number: Side turns it into a place from left to right, and Each
 * runs a step over the arms. Arms must therefore be listed from left to right, and Side needs at
 * least two, as it divides by their count less one.
 */
namespace Cangming.Painter.Fighters;

/// <summary>A soft body that hovers, with arms that hang from it in a row. Arms are painted downwards from their joints.</summary>
public sealed record FloatRig(float Height, params SKPoint[] Arms)
{
    /// <summary>The length of the upper half of an arm.</summary>
    public float Half { get; init; } = 24;

    /// <summary>How far the arms spread at rest.</summary>
    public float Spread { get; init; } = 10;

    /// <summary>
    /// The painter called before, if given, becomes the limb "face" in front of the body.
    /// </summary>
    public Puppet Make(Action<SKCanvas> body, Action<SKCanvas, int> upper, Action<SKCanvas, int> lower, Action<SKCanvas> shadow, Action<SKCanvas>? before = null)
    {
        // The trunk has no painter. It carries the body and the arms, so that moving it moves them
        // together.
        var limbs = new List<Limb> { new("shadow", null, default, 110, shadow), new("trunk", null, new(0, -Height)) };
        // The middle arms lie in front of the outer ones.
        foreach (var i in Enumerable.Range(0, Arms.Length).OrderByDescending(i => MathF.Abs(i - (Arms.Length - 1) / 2f)))
        {
            // The lower half hangs from the end of the upper one and is added first, so the upper
            // half covers the joint. For four arms the order is 0, 3, 1, 2. Each round has its own
            // i, so the painters keep the right number.
            limbs.Add(new($"end{i}", $"arm{i}", new(0, Half), Half * 2.6f, canvas => lower(canvas, i)));
            limbs.Add(new($"arm{i}", "trunk", Arms[i], Half * 2.6f, canvas => upper(canvas, i)));
        }

        limbs.Add(new("body", "trunk", default, 130, body));
        if (before is not null)
        {
            limbs.Add(new("face", "trunk", default, 130, before));
        }

        return new([.. limbs], Motions());
    }

    private Dictionary<string, Motion> Motions()
    {
        // The signs spread the arms outwards, since a positive turn swings a hanging arm to the
        // left. Four arms with Spread 10 rest at about 10, 3.3, -3.3 and -10, and their lower
        // halves at 0.6 of that.
        var rest = new Dictionary<string, float>();
        for (var i = 0; i < Arms.Length; i++)
        {
            (rest[$"arm{i}"], rest[$"end{i}"]) = (-Side(i) * Spread, -Side(i) * Spread * 0.6f);
        }

        // In act_attack each arm strikes 0.012 after the one before and 5 less far: arm 3 reaches
        // 59 at 0.686. Up to eleven arms keep these keys in order of time; with more, the lower
        // half would strike after its next key at 0.82. In act_die the trunk sinks by 0.72 of
        // Height, which leaves it 0.28 of Height above the ground.
        return new()
        {
            ["act_idle"] = Each(new Motion(2.8f, rest).Bob("trunk", 4).Size("body", (0, 1, 1), (1.4f, 1.05f, 0.95f), (2.8f, 1, 1)), (motion, i) => motion.Sway($"arm{i}", 7, i * 0.13f).Sway($"end{i}", 13, 0.2f + i * 0.13f)),
            ["act_run"] = Each(new Motion(0.9f, rest).Bob("trunk", 9).Turn("trunk", (0, -14)).Size("body", (0, 1, 1), (0.3f, 0.88f, 1.12f), (0.9f, 1, 1)), (motion, i) => motion.Turn($"arm{i}", (0, -26), (0.3f, -10), (0.9f, -26)).Turn($"end{i}", (0, -22), (0.4f, -40), (0.9f, -22))),
            ["act_attack"] = Each(new Motion(1, rest).Move("trunk", (0, 0, 0), (0.44f, 14, -12), (0.54f, 14, -12), (0.66f, -24, 8), (0.78f, -20, 6), (1, 0, 0)).Size("body", (0, 1, 1), (0.45f, 0.92f, 1.12f), (0.66f, 1.12f, 0.9f), (1, 1, 1)),
                // The arms reach back, then whip forward one after the other.
                (motion, i) => motion.Turn($"arm{i}", (0, 0), (0.4f, -34 - i * 3), (0.54f, -38 - i * 3), (0.65f + i * 0.012f, 74 - i * 5), (0.8f, 60 - i * 5), (1, 0)).Turn($"end{i}", (0, 0), (0.42f, -40), (0.58f, -50), (0.69f + i * 0.012f, 26), (0.82f, 6), (1, 0))),
            ["act_cast"] = Each(new Motion(1.1f, rest).Move("trunk", (0, 0, 0), (0.34f, 0, 8), (0.66f, 0, -16), (0.84f, 0, -14), (1.1f, 0, 0)).Size("body", (0, 1, 1), (0.34f, 1.08f, 0.88f), (0.66f, 0.94f, 1.1f), (1.1f, 1, 1)),
                (motion, i) => motion.Turn($"arm{i}", (0, 0), (0.34f, Side(i) * 16), (0.66f, -Side(i) * 74), (0.84f, -Side(i) * 70), (1.1f, 0)).Turn($"end{i}", (0, 0), (0.34f, Side(i) * 20), (0.7f, -Side(i) * 60), (1.1f, 0))),
            ["act_heal"] = Each(new Motion(1.1f, rest).Bob("trunk", 7, 0, 2).Size("body", (0, 1, 1), (0.3f, 1.06f, 0.94f), (0.7f, 0.95f, 1.06f), (1.1f, 1, 1)), (motion, i) => motion.Sway($"arm{i}", 18, i * 0.1f).Sway($"end{i}", 24, 0.2f + i * 0.1f)),
            ["act_die"] = Each(new Motion(1.4f, rest).Move("trunk", (0, 0, 0), (0.2f, 6, -12), (0.85f, 8, Height * 0.72f), (0.95f, 8, Height * 0.68f), (1.08f, 8, Height * 0.72f)).Turn("trunk", (0, 0), (0.2f, 14), (0.85f, 24), (1.08f, 20))
                .Size("body", (0, 1, 1), (0.2f, 0.94f, 1.1f), (0.88f, 1.18f, 0.72f), (1.08f, 1.14f, 0.76f)).Size("face", (0, 1, 1), (0.88f, 1.1f, 0.76f)), (motion, i) => motion.Turn($"arm{i}", (0, 0), (0.3f, 20), (0.88f, -Side(i) * 66 - 12)).Turn($"end{i}", (0, 0), (0.3f, 30), (0.95f, -Side(i) * 14))),
        };
    }

    /// <summary>−1 for the arm furthest to the left, 1 for the one furthest to the right.</summary>
    private float Side(int arm) => arm * 2f / (Arms.Length - 1) - 1;

    /// <summary>
    /// Hands the motion returned for one arm on to the next, from arm 0 upwards.
    /// </summary>
    private Motion Each(Motion motion, Func<Motion, int, Motion> add) => Enumerable.Range(0, Arms.Length).Aggregate(motion, add);
}
