/*
 * Builds a crab puppet from five painters, each made for the left side or the middle. Make mirrors
 * four of them for the right side and joins pincer to claw, claw to arm and arm to trunk. The
 * motions are built once, on top of the pose in Rest, and shared by the puppets that Make returns.
 * Walk adds the steps of the six legs to a motion.
 */
namespace Cangming.Painter.Fighters;

/// <summary>A crab that shows its whole face: two arms with claws, and legs to both sides.</summary>
public static class CrabRig
{
    /// <summary>
    /// Arms and claws are bent at rest, with opposite signs left and right. The motions count their
    /// turns from here, so 0 means this pose. It must stay above Motions: static fields are set in
    /// the order they are written, and Motions would otherwise be built with null.
    /// </summary>
    private static readonly Dictionary<string, float> Rest = new() { ["leftArm"] = 58, ["rightArm"] = -58, ["leftClaw"] = 92, ["rightClaw"] = -92 };

    public static Puppet Make(Action<SKCanvas> shell, Action<SKCanvas> arm, Action<SKCanvas> claw, Action<SKCanvas> pincer, Action<SKCanvas> leg)
    {
        // What is on the right is the left side seen in a mirror.
        static Action<SKCanvas> Mirror(Action<SKCanvas> paint) => canvas => { canvas.Scale(-1, 1); paint(canvas); };
        // Later limbs lie in front: pincer, claw, arm, then the shell over the joints. A child may
        // come before its parent, as parents are named by string. The leg joints move inwards and
        // down: the left ones are at (-20, 6), (-15, 8) and (-10, 10).
        Limb[] limbs =
        [
            new("shadow", null, default, 70, canvas => canvas.DrawShadow(new(-46, -5, 46, 5), 3)),
            new("trunk", null, new(0, -34)),
            .. Enumerable.Range(0, 3).SelectMany(i => new Limb[]
            {
                new($"leftLeg{i}", "trunk", new(-20 + i * 5, 6 + i * 2), 50, leg), new($"rightLeg{i}", "trunk", new(20 - i * 5, 6 + i * 2), 50, Mirror(leg)),
            }),
            new("rightPincer", "rightClaw", default, 50, Mirror(pincer)), new("rightClaw", "rightArm", new(0, 20), 50, Mirror(claw)), new("rightArm", "trunk", new(26, -4), 40, Mirror(arm)),
            new("leftPincer", "leftClaw", default, 50, pincer), new("leftClaw", "leftArm", new(0, 20), 50, claw), new("leftArm", "trunk", new(-26, -4), 40, arm),
            new("body", "trunk", default, 60, shell),
        ];
        return new(limbs, Motions);
    }

    /// <summary>
    /// A movement made with both sides alike takes opposite signs, such as 66 and -66 for the arms
    /// in act_cast. In act_attack the left arm strikes while the right one swings less. In act_die
    /// the trunk turns to 180, onto its back, and Walk is left out so that the legs can curl
    /// instead.
    /// </summary>
    private static readonly Dictionary<string, Motion> Motions = new()
    {
        ["act_idle"] = Walk(new Motion(2, Rest).Bob("trunk", 1.4f).Sway("leftArm", 5).Sway("rightArm", 5, 0.5f), 2).Sway("leftPincer", 6, 0, 2).Sway("rightPincer", 6, 0.3f, 2),
        ["act_run"] = Walk(new Motion(0.5f, Rest).Bob("trunk", 3, 0, 2).Sway("trunk", 4).Turn("leftArm", (0, 12)).Turn("rightArm", (0, -12)), 24),
        ["act_attack"] = Walk(new Motion(1, Rest)
            .Move("trunk", (0, 0, 0), (0.42f, 14, 5), (0.54f, 15, 5), (0.65f, -28, -6), (0.78f, -24, 0), (1, 0, 0)).Turn("trunk", (0, 0), (0.42f, 10), (0.65f, -12), (0.8f, -6), (1, 0))
            .Turn("leftArm", (0, 0), (0.42f, 52), (0.54f, 56), (0.65f, 4), (0.8f, 2), (1, 0)).Turn("leftClaw", (0, 0), (0.42f, 20), (0.54f, 24), (0.65f, -66), (0.8f, -58), (1, 0)).Turn("leftPincer", (0, 0), (0.42f, -34), (0.62f, -40), (0.68f, 6), (1, 0))
            .Turn("rightArm", (0, 0), (0.42f, -20), (0.65f, 20), (1, 0)), 8),
        ["act_cast"] = Walk(new Motion(1.1f, Rest).Move("trunk", (0, 0, 0), (0.34f, 0, 8), (0.66f, 0, -10), (0.84f, 0, -8), (1.1f, 0, 0))
            .Turn("leftArm", (0, 0), (0.34f, -20), (0.66f, 66), (0.84f, 62), (1.1f, 0)).Turn("rightArm", (0, 0), (0.34f, 20), (0.66f, -66), (0.84f, -62), (1.1f, 0))
            .Turn("leftPincer", (0, 0), (0.6f, -34), (0.7f, 4), (0.8f, -30), (1.1f, 0)).Turn("rightPincer", (0, 0), (0.6f, 34), (0.7f, -4), (0.8f, 30), (1.1f, 0)), 10),
        ["act_heal"] = Walk(new Motion(1, Rest).Bob("trunk", 7, 0, 2).Sway("trunk", 7).Sway("leftArm", 24, 0, 2).Sway("rightArm", 24, 0, 2), 10),
        ["act_die"] = new Motion(1.2f, Rest).Move("trunk", (0, 0, 0), (0.24f, 6, -26), (0.66f, 6, 16), (0.76f, 6, 11), (0.88f, 6, 16)).Turn("trunk", (0, 0), (0.24f, 40), (0.66f, 180), (0.88f, 178))
            .Turn("leftArm", (0, 0), (0.7f, -40), (0.9f, -30)).Turn("rightArm", (0, 0), (0.7f, 40), (0.9f, 30)).Turn("leftPincer", (0, 0), (0.8f, -24)).Turn("rightPincer", (0, 0), (0.8f, 24))
            .Turn("leftLeg0", (0, 0), (0.8f, -30)).Turn("rightLeg0", (0, 0), (0.8f, 30)).Turn("leftLeg2", (0, 0), (0.8f, -40), (1, -30)).Turn("rightLeg2", (0, 0), (0.8f, 40), (1, 30)),
    };

    /// <summary>
    /// Passes the motion from leg to leg. The offsets are 0, 0.33 and 0.66 on the left and 0.5 more
    /// on the right, so the legs of a pair do not step together.
    /// </summary>
    private static Motion Walk(Motion motion, float reach) => Enumerable.Range(0, 3).Aggregate(motion, (moves, i) => moves.Sway($"leftLeg{i}", reach, i * 0.33f).Sway($"rightLeg{i}", reach, 0.5f + i * 0.33f));
}
