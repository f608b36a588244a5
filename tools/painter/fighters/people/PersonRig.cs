/*
 * Joins painted parts to one fixed skeleton and gives every puppet made here the same six motions.
 * Make looks up each limb's name in the parts it receives; Limbs tells which joint carries the
 * limb, where it sits and, by its order, what covers what. Carrying and covering are separate: the
 * weapon hangs on nearFore but comes before it, so that the hand is painted over the grip. Names
 * tie everything together and must agree in Rest, Limbs, Motions and the parts from Tailor,
 * Stonework and Foes.
 */
namespace Cangming.Painter.Fighters;

/// <summary>The joints of a person who faces left, and all that one does in a fight.</summary>
public static class PersonRig
{
    /// <summary>
    /// Act hands this pose to every motion, so a change here shows in all six. It has to stand
    /// above Motions: static fields are filled in the order of the text, and Motions calls Act
    /// while it is being filled, which would pass null if Rest came later. The two legs get
    /// different values, -9 and 13 at the thighs, so that one doesn't hide the other. Hip, chest
    /// and head have no entry.
    /// </summary>
    private static readonly Dictionary<string, float> Rest = new()
    {
        ["nearUpper"] = 8,
        ["nearFore"] = 42,
        ["weapon"] = 78,
        ["farUpper"] = 26,
        ["farFore"] = 66,
        ["nearThigh"] = -9,
        ["nearShin"] = -4,
        ["farThigh"] = 13,
        ["farShin"] = -9,
    };

    /// <summary>The first is drawn lowest. What nothing is painted for only carries others.</summary>
    private static readonly Limb[] Limbs =
    [
        new("shadow", null, new(0, 0), 48),
        new("hip", null, new(0, -64)),
        new("aura", "hip", new(0, -24), 104),
        new("farUpper", "chest", new(-8, -38), 30),
        new("farFore", "farUpper", new(0, 19), 42),
        new("hair", "head", new(0, -4), 50),
        new("farThigh", "hip", new(-3, 0), 40),
        new("farShin", "farThigh", new(0, 31), 40),
        new("skirtBack", "hip", new(0, 0), 76),
        new("nearThigh", "hip", new(4, 0), 40),
        new("nearShin", "nearThigh", new(0, 31), 40),
        new("skirtFront", "hip", new(0, 0), 76),
        new("chest", "hip", new(0, 0), 56),
        new("head", "chest", new(-1, -44), 60),
        new("nearUpper", "chest", new(7, -37), 30),
        new("weapon", "nearFore", new(0, 21), 80),
        new("nearFore", "nearUpper", new(0, 19), 42),
        new("fog", null, new(0, 0), 90),
    ];

    /// <summary>
    /// Enough for anyone whom a costume describes fully. Who needs one more part takes
    /// Tailor.Parts, adds to a copy and calls the other overload, as Foes.Granny does for her fog.
    /// </summary>
    public static Puppet Make(Costume costume) => Make(new Tailor(costume).Parts);

    /// <summary>
    /// "with" copies each limb, so the shared Limbs stay unpainted for the next puppet. A limb
    /// without a part gets null as Paint but remains a joint: nobody paints "hip", yet it carries
    /// chest, thighs and skirts, and the motions can name any limb whatever the figure wears. A
    /// part whose name matches no limb is dropped silently, so a misspelt key shows only as a
    /// missing piece. All puppets share one Motions dictionary.
    /// </summary>
    public static Puppet Make(IReadOnlyDictionary<string, Action<SKCanvas>> parts) =>
        new([.. Limbs.Select(limb => limb with { Paint = parts.GetValueOrDefault(limb.Name) })], Motions);

    /// <summary>
    /// Starts a motion from the rest pose; the calls chained to it in Motions add the tracks. Key
    /// times are measured on the same scale as the length, so a new length needs its keys moved
    /// too.
    /// </summary>
    private static Motion Act(float length) => new(length, Rest);

    /// <summary>
    /// A key is a time followed by its values. Attack, cast and heal open and close their tracks at
    /// 0, so they leave the rest pose and come back to it. Run closes each round on the value it
    /// opened with, and the far shin repeats the near one half a round later: -40 stands at 0.48
    /// for the near, at 0.16 for the far, in a round of 0.64. Die does not come back: the hip, 64
    /// above the ground, sinks by 52 to 12. The shadow hangs on no joint, so it is moved and
    /// stretched by itself to stay under the fallen body.
    /// </summary>
    private static readonly Dictionary<string, Motion> Motions = new()
    {
        ["act_idle"] = Act(2.4f).Bob("hip", 0.7f).Sway("chest", 1, 0.1f).Sway("head", 1.2f, 0.2f).Sway("hair", 2.2f, 0.3f)
            .Sway("nearUpper", 2, 0.15f).Sway("nearFore", 3, 0.25f).Sway("farUpper", 2, 0.2f).Sway("farFore", 3, 0.3f)
            .Sway("skirtBack", 1.6f, 0.3f).Sway("skirtFront", 1.2f, 0.4f).Bob("aura", 2, 0.2f).Bob("fog", 1.5f, 0.5f),
        ["act_run"] = Act(0.64f).Bob("hip", 2.4f, 0.1f, 2).Turn("chest", (0, -13)).Sway("head", 2, 0.1f, 2).Turn("hair", (0, -34), (0.16f, -24), (0.32f, -34), (0.48f, -24), (0.64f, -34))
            .Sway("nearThigh", 38).Turn("nearShin", (0, -50), (0.16f, -8), (0.32f, 0), (0.48f, -40), (0.64f, -50))
            .Sway("farThigh", 38, 0.5f).Turn("farShin", (0, 0), (0.16f, -40), (0.32f, -50), (0.48f, -8), (0.64f, 0))
            .Turn("skirtFront", (0, 4), (0.16f, 16), (0.32f, 4), (0.48f, -4), (0.64f, 4)).Turn("skirtBack", (0, -20), (0.16f, -12), (0.32f, -20), (0.48f, -26), (0.64f, -20))
            .Sway("nearUpper", 30, 0.5f).Sway("farUpper", 30).Turn("weapon", (0, -50)),
        ["act_attack"] = Act(1)
            .Move("hip", (0, 0, 0), (0.36f, 7, 3), (0.52f, 6, 3), (0.65f, -17, 8), (0.78f, -18, 8), (1, 0, 0))
            .Turn("chest", (0, 0), (0.36f, 13), (0.52f, 15), (0.65f, -20), (0.78f, -22), (1, 0))
            .Turn("head", (0, 0), (0.36f, -8), (0.52f, -9), (0.65f, 12), (0.78f, 12), (1, 0))
            .Turn("hair", (0, 0), (0.36f, 10), (0.56f, 12), (0.72f, -38), (0.84f, -14), (1, 0))
            .Turn("nearUpper", (0, 0), (0.36f, 178), (0.52f, 188), (0.65f, 66), (0.78f, 46), (1, 0))
            .Turn("nearFore", (0, 0), (0.36f, 10), (0.52f, 18), (0.65f, -28), (0.78f, -30), (1, 0))
            .Turn("weapon", (0, 0), (0.36f, -20), (0.52f, -12), (0.65f, -66), (0.78f, -84), (1, 0))
            .Turn("farUpper", (0, 0), (0.4f, 44), (0.65f, -60), (0.78f, -66), (1, 0))
            .Turn("farThigh", (0, 0), (0.4f, 8), (0.65f, 34), (0.8f, 34), (1, 0)).Turn("farShin", (0, 0), (0.4f, -18), (0.65f, -30), (0.8f, -30), (1, 0))
            .Turn("nearThigh", (0, 0), (0.4f, -6), (0.65f, -34), (0.8f, -34), (1, 0)).Turn("nearShin", (0, 0), (0.4f, -8), (0.65f, -8), (0.8f, -8), (1, 0))
            .Turn("skirtFront", (0, 0), (0.4f, -4), (0.68f, 20), (0.82f, 12), (1, 0)).Turn("skirtBack", (0, 0), (0.4f, 4), (0.68f, -24), (0.82f, -14), (1, 0)),
        ["act_cast"] = Act(1.1f)
            .Move("hip", (0, 0, 0), (0.3f, 2, 4), (0.62f, 1, -9), (0.72f, -6, -7), (0.88f, -5, -5), (1.1f, 0, 0))
            .Turn("chest", (0, 0), (0.3f, -6), (0.6f, 10), (0.72f, -10), (0.88f, -9), (1.1f, 0))
            .Turn("head", (0, 0), (0.3f, 8), (0.6f, -6), (0.72f, 4), (1.1f, 0))
            .Turn("hair", (0, 0), (0.3f, 4), (0.62f, -26), (0.76f, -46), (0.94f, -16), (1.1f, 0))
            .Turn("farUpper", (0, 0), (0.3f, 6), (0.6f, 34), (0.72f, 66), (0.88f, 64), (1.1f, 0))
            .Turn("farFore", (0, 0), (0.3f, 40), (0.6f, 50), (0.72f, -58), (0.88f, -56), (1.1f, 0))
            .Turn("nearUpper", (0, 0), (0.3f, 20), (0.6f, -30), (0.72f, -46), (0.88f, -44), (1.1f, 0))
            .Turn("nearFore", (0, 0), (0.3f, 40), (0.6f, 8), (0.72f, -10), (1.1f, 0))
            .Turn("skirtFront", (0, 0), (0.3f, -2), (0.62f, 12), (0.76f, 16), (1.1f, 0)).Turn("skirtBack", (0, 0), (0.3f, 2), (0.62f, -14), (0.76f, -20), (1.1f, 0))
            .Turn("farThigh", (0, 0), (0.62f, 10), (1.1f, 0)).Turn("farShin", (0, 0), (0.62f, -26), (1.1f, 0)).Turn("nearShin", (0, 0), (0.62f, -12), (1.1f, 0)),
        ["act_heal"] = Act(1.1f)
            .Move("hip", (0, 0, 0), (0.3f, 0, 3), (0.72f, 0, -4), (0.88f, 0, -4), (1.1f, 0, 0))
            .Turn("chest", (0, 0), (0.3f, -5), (0.72f, 5), (0.88f, 5), (1.1f, 0)).Turn("head", (0, 0), (0.3f, 9), (0.72f, -9), (0.88f, -8), (1.1f, 0))
            .Turn("hair", (0, 0), (0.3f, 4), (0.72f, -12), (1.1f, 0))
            .Turn("farUpper", (0, 0), (0.3f, 10), (0.72f, 78), (0.88f, 80), (1.1f, 0)).Turn("farFore", (0, 0), (0.3f, 20), (0.72f, -24), (0.88f, -26), (1.1f, 0))
            .Turn("nearUpper", (0, 0), (0.3f, 24), (0.72f, 92), (0.88f, 94), (1.1f, 0)).Turn("nearFore", (0, 0), (0.3f, 30), (0.72f, 6), (0.88f, 4), (1.1f, 0))
            .Turn("weapon", (0, 0), (0.3f, -30), (0.72f, -110), (0.88f, -110), (1.1f, 0))
            .Turn("skirtFront", (0, 0), (0.72f, 6), (1.1f, 0)).Turn("skirtBack", (0, 0), (0.72f, -7), (1.1f, 0)),
        ["act_die"] = Act(1.3f)
            .Move("hip", (0, 0, 0), (0.16f, 6, -3), (0.5f, 10, 20), (0.82f, 20, 52), (0.92f, 20, 49), (1.02f, 20, 52))
            .Turn("hip", (0, 0), (0.16f, 8), (0.5f, 26), (0.82f, 86), (0.92f, 82), (1.02f, 86))
            .Turn("head", (0, 0), (0.16f, 18), (0.5f, -10), (0.84f, 10), (1, 2)).Turn("hair", (0, 0), (0.2f, -24), (0.6f, -10), (1, -8))
            .Turn("nearUpper", (0, 0), (0.16f, 60), (0.5f, 70), (0.86f, 20), (1, 26)).Turn("nearFore", (0, 0), (0.2f, 10), (0.86f, -30), (1, -30))
            .Turn("farUpper", (0, 0), (0.16f, 70), (0.5f, 90), (0.86f, -6), (1, -2)).Turn("farFore", (0, 0), (0.86f, -50), (1, -50))
            .Turn("weapon", (0, 0), (0.5f, 20), (0.86f, -112), (1, -116))
            .Turn("nearThigh", (0, 0), (0.5f, 36), (0.84f, 10), (1, 12)).Turn("nearShin", (0, 0), (0.5f, -70), (0.84f, -10), (1, -10))
            .Turn("farThigh", (0, 0), (0.5f, 40), (0.84f, 26), (1, 28)).Turn("farShin", (0, 0), (0.5f, -76), (0.84f, -46), (1, -48))
            .Size("shadow", (0, 1, 1), (0.5f, 1, 1), (0.84f, 1.9f, 1.1f)).Move("shadow", (0, 0, 0), (0.5f, 4, 0), (0.84f, 32, 0))
            .Fade("aura", (0, 1), (0.5f, 0)),
    };
}
