/*
 * Builds a bird puppet from painters that are handed in by name. Make derives the far wing and far
 * leg where they are missing, sets out the limbs from the record's sizes and gives each limb the
 * painter of its own name. Motions adds the moves, which refer to limbs by the same strings, so a
 * limb renamed in one method must be renamed in the other.
 */
namespace Cangming.Painter.Fighters;

/// <summary>A bird that looks to the left. It is painted around the middle of its body.</summary>
public sealed record BirdRig(float Height, SKPoint Neck, SKPoint Wing, SKPoint Tail, float Leg)
{
    /// <summary>
    /// Adds to the caller's dictionary rather than to a copy. Names in it that match no limb are
    /// passed over.
    /// </summary>
    public Puppet Make(Dictionary<string, Action<SKCanvas>> parts)
    {
        // TryAdd keeps a far wing the caller has brought. The near wing is looked up only when
        // this painter runs.
        parts.TryAdd("farWing", canvas => { canvas.Scale(0.94f, 0.94f); parts["nearWing"](canvas); });
        // This lookup runs at once, so parts must hold nearLeg even if farLeg is given.
        parts.TryAdd("farLeg", parts["nearLeg"]);
        // Later limbs lie in front, from the far wing to the near one. Legs hang Leg above the
        // ground: with Height 60 and Leg 20 the joint is 40 below the trunk.
        Limb[] limbs =
        [
            new("shadow", null, new(0, 0), 60),
            new("trunk", null, new(0, -Height)),
            new("farWing", "trunk", new(Wing.X - 4, Wing.Y - 2), 110),
            new("farLeg", "trunk", new(-2, Height - Leg), 70), new("nearLeg", "trunk", new(5, Height - Leg), 70),
            new("tail", "trunk", Tail, 60),
            new("body", "trunk", new(0, 0), 60),
            new("head", "trunk", Neck, 80),
            new("nearWing", "trunk", Wing, 110),
        ];
        // A limb without a painter gets null, as the trunk does when it only carries the others.
        return new([.. limbs.Select(limb => limb with { Paint = parts.GetValueOrDefault(limb.Name) })], Motions());
    }

    private Dictionary<string, Motion> Motions()
    {
        // At rest the wings are folded: small, and laid back.
        Motion Folded(float length) => new Motion(length).Turn("nearWing", (0, 62)).Size("nearWing", (0, 0.62f, 0.5f)).Turn("farWing", (0, 62)).Size("farWing", (0, 0.6f, 0.46f));
        // Gives both wings the same beat. One key sets time, turn and a size used for width and
        // height alike.
        Motion Flap(Motion motion, params (float Time, float Turn, float Size)[] keys)
        {
            // The offset is added to the turn, not to the time: a key of 46 turns the far wing to
            // 34.
            foreach (var (wing, late) in new[] { ("nearWing", 0f), ("farWing", -12f) })
            {
                // The result is dropped, so this relies on Turn and Size changing the motion
                // itself.
                motion.Turn(wing, [.. keys.Select(key => (key.Time, key.Turn + late))]).Size(wing, [.. keys.Select(key => (key.Time, key.Size, key.Size))]);
            }

            return motion;
        }

        var up = Height * 0.5f;
        // Idle and run end as they begin, so they can repeat. Death has no way back: Height - 13
        // brings the trunk down to 13 above the ground.
        return new()
        {
            ["act_idle"] = Folded(2.4f).Bob("trunk", 0.8f).Sway("head", 4, 0.2f).Sway("tail", 4, 0.4f),
            ["act_run"] = Flap(new Motion(0.7f).Move("trunk", (0, 0, -up), (0.35f, 0, -up * 1.3f), (0.7f, 0, -up)).Turn("nearLeg", (0, -62)).Turn("farLeg", (0, -66)).Turn("trunk", (0, -8)).Sway("tail", 6).Size("shadow", (0, 0.8f, 0.8f)),
                (0, -34, 1), (0.35f, 46, 0.94f), (0.7f, -34, 1)),
            ["act_attack"] = Flap(new Motion(1).Move("trunk", (0, 0, 0), (0.4f, 14, -up * 1.2f), (0.54f, 14, -up * 1.3f), (0.66f, -34, 2), (0.78f, -28, 0), (1, 0, 0))
                .Turn("trunk", (0, 0), (0.4f, 22), (0.54f, 22), (0.66f, -26), (0.8f, -10), (1, 0)).Turn("head", (0, 0), (0.5f, 16), (0.66f, -22), (0.8f, -10), (1, 0))
                .Turn("nearLeg", (0, 0), (0.5f, -30), (0.66f, 44), (1, 0)).Turn("farLeg", (0, 0), (0.5f, -34), (0.66f, 50), (1, 0)),
                (0, 62, 0.6f), (0.26f, -40, 1), (0.4f, 30, 1), (0.54f, -50, 1), (0.68f, 44, 1), (0.84f, -10, 0.9f), (1, 62, 0.6f)),
            ["act_cast"] = Flap(new Motion(1.1f).Move("trunk", (0, 0, 0), (0.3f, 0, 4), (0.66f, 0, -up), (0.84f, 0, -up), (1.1f, 0, 0)).Turn("trunk", (0, 0), (0.66f, 16), (0.84f, 16), (1.1f, 0))
                .Turn("head", (0, 0), (0.3f, -16), (0.66f, 20), (0.84f, 18), (1.1f, 0)).Turn("nearLeg", (0, 0), (0.66f, -24), (1.1f, 0)).Turn("farLeg", (0, 0), (0.66f, -30), (1.1f, 0)),
                (0, 62, 0.6f), (0.3f, 50, 0.8f), (0.66f, -56, 1.06f), (0.74f, -20, 1), (0.84f, -46, 1.06f), (1.1f, 62, 0.6f)),
            ["act_heal"] = Flap(new Motion(1.1f).Turn("head", (0, 0), (0.3f, -24), (0.7f, 16), (1.1f, 0)).Bob("trunk", 3, 0, 2),
                (0, 62, 0.6f), (0.4f, 20, 0.9f), (0.6f, -20, 1), (0.72f, 0, 1), (0.84f, -20, 1), (1.1f, 62, 0.6f)),
            ["act_die"] = Flap(new Motion(1.2f).Move("trunk", (0, 0, 0), (0.2f, 8, -14), (0.7f, 8, Height - 13), (0.8f, 8, Height - 16), (0.9f, 8, Height - 13)).Turn("trunk", (0, 0), (0.2f, 20), (0.7f, -6))
                .Turn("head", (0, 0), (0.2f, 30), (0.72f, -58), (0.9f, -52)).Turn("nearLeg", (0, 0), (0.66f, -84)).Turn("farLeg", (0, 0), (0.66f, -78)),
                (0, 62, 0.6f), (0.2f, -40, 1), (0.7f, 14, 0.95f), (0.9f, 20, 0.9f)),
        };
    }
}
