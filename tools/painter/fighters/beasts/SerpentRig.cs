/*
 * Builds a puppet with a coiled body and any number of necks, and gives it six motions. Make turns
 * each entry of Necks into a chain that runs from the trunk through three links to the head and
 * its jaw. Motions writes tracks for the same numbered names, so the names must agree in both.
 * Each joint is placed relative to its parent, and turns add up along the chain. Turns in a motion
 * count from the resting pose, which is why a track can begin at zero.
 */
namespace Cangming.Painter.Fighters;

/// <summary>
/// A coiled body from which one neck or more rise. A neck has three links, each painted upwards from its joint; the
/// heads look to the left.
/// </summary>
public sealed record SerpentRig(float Link, params SerpentRig.Neck[] Necks)
{
    /// <summary>Where a neck leaves the coil, how far it leans to the right, and how large it is.</summary>
    public sealed record Neck(SKPoint At, float Lean = 0, float Size = 1);

    /// <param name="link">Paints the first, second or third link of a neck.</param>
    public Puppet Make(Action<SKCanvas, int> link, Action<SKCanvas> head, Action<SKCanvas> jaw, Action<SKCanvas> coil, Action<SKCanvas> tail, Action<SKCanvas> ground)
    {
        // The trunk has no painter and only carries other parts; the shadow has no parent, so it
        // stays put when the trunk lunges.
        var limbs = new List<Limb> { new("shadow", null, default, 120, ground), new("trunk", null, default), new("tail", "trunk", new(Link * 0.9f, -Link * 0.3f), Link * 2.6f, tail) };
        for (var i = 0; i < Necks.Length; i++)
        {
            var (at, size) = (Necks[i].At, Necks[i].Size);
            // The scale acts only inside the painter, so the joints below multiply Link by size
            // themselves: with Link 20 and size 0.8 the next joint sits 16 higher. Each turn of
            // the loop has its own size for its painters to keep, whereas i is shared by all turns
            // and must not be captured by one.
            Action<SKCanvas> Sized(Action<SKCanvas> paint) => canvas => { canvas.Scale(size); paint(canvas); };
            limbs.Add(new($"neck{i}a", "trunk", at, Link * 2, Sized(canvas => link(canvas, 0))));
            limbs.Add(new($"neck{i}b", $"neck{i}a", new(0, -Link * size), Link * 2, Sized(canvas => link(canvas, 1))));
            limbs.Add(new($"neck{i}c", $"neck{i}b", new(0, -Link * size), Link * 2, Sized(canvas => link(canvas, 2))));
            limbs.Add(new($"jaw{i}", $"head{i}", default, Link * 2.6f, Sized(jaw)));
            limbs.Add(new($"head{i}", $"neck{i}c", new(0, -Link * size), Link * 3, Sized(head)));
        }

        limbs.Add(new("coil", "trunk", default, Link * 3, coil));
        return new([.. limbs], Motions());
    }

    private Dictionary<string, Motion> Motions()
    {
        // A neck rests in the shape of an S, and the head looks straight ahead.
        var rest = new Dictionary<string, float>();
        for (var i = 0; i < Necks.Length; i++)
        {
            // The four angles sum to zero, so the head ends level whatever the lean. With a lean
            // of 10 the chain stands at 44, 6, -28 and 0 degrees.
            var lean = Necks[i].Lean;
            (rest[$"neck{i}a"], rest[$"neck{i}b"], rest[$"neck{i}c"], rest[$"head{i}"]) = (34 + lean, -38, -34, 38 - lean);
        }

        // Dying takes the lean off again: 34 + lean - 104 - lean = -70, so every neck falls to the
        // same angle. It stays where it fell, while attack, cast and heal bring their turns back
        // to zero.
        return new()
        {
            ["act_idle"] = Each(new Motion(2.8f, rest).Sway("tail", 6).Size("coil", (0, 1, 1), (1.4f, 1.02f, 0.97f), (2.8f, 1, 1)), (motion, i) => motion
                .Sway($"neck{i}a", 3, i * 0.3f).Sway($"neck{i}b", 4, 0.15f + i * 0.3f).Sway($"neck{i}c", 4, 0.3f + i * 0.3f).Sway($"head{i}", 4, 0.5f + i * 0.3f).Sway($"jaw{i}", 3, i * 0.2f)),
            ["act_run"] = Each(new Motion(0.9f, rest).Sway("tail", 18).Size("coil", (0, 1, 1), (0.22f, 1.1f, 0.9f), (0.45f, 1, 1), (0.68f, 0.92f, 1.08f), (0.9f, 1, 1)), (motion, i) => motion
                .Turn($"neck{i}a", (0, -24)).Sway($"neck{i}b", 9, 0.1f).Sway($"neck{i}c", 9, 0.3f).Turn($"head{i}", (0, 22))),
            ["act_attack"] = Each(new Motion(1, rest).Move("trunk", (0, 0, 0), (0.45f, 8, 0), (0.66f, -12, 0), (1, 0, 0)), (motion, i) =>
            {
                // Several heads strike one after the other, the first in time.
                var late = i * 0.07f;
                // The turns nearly cancel along the chain, 18 - 30 - 16 + 30 = 2 while winding up
                // and -52 + 2 + 22 + 16 = -12 in the strike, so the head hardly tips. The second
                // neck strikes at 0.72 instead of 0.65.
                return motion.Turn($"neck{i}a", (0, 0), (0.4f, 16), (0.54f + late, 18), (0.65f + late, -52), (0.78f, -48), (1, 0)).Turn($"neck{i}b", (0, 0), (0.4f, -26), (0.54f + late, -30), (0.65f + late, 2), (0.78f, 0), (1, 0))
                    .Turn($"neck{i}c", (0, 0), (0.4f, -14), (0.54f + late, -16), (0.65f + late, 22), (0.78f, 18), (1, 0)).Turn($"head{i}", (0, 0), (0.4f, 26), (0.54f + late, 30), (0.65f + late, 16), (0.78f, 18), (1, 0))
                    .Turn($"jaw{i}", (0, 0), (0.4f, -10), (0.58f + late, -38), (0.68f + late, 0), (1, 0));
            }),
            ["act_cast"] = Each(new Motion(1.1f, rest), (motion, i) => motion
                .Turn($"neck{i}a", (0, 0), (0.34f, 10), (0.66f, -26), (0.86f, -24), (1.1f, 0)).Turn($"neck{i}b", (0, 0), (0.34f, -22), (0.66f, 30), (0.86f, 28), (1.1f, 0)).Turn($"neck{i}c", (0, 0), (0.34f, -20), (0.66f, 26), (0.86f, 24), (1.1f, 0))
                .Turn($"head{i}", (0, 0), (0.34f, 30), (0.66f, -12), (0.86f, -10), (1.1f, 0)).Turn($"jaw{i}", (0, 0), (0.4f, 0), (0.66f, -36), (0.86f, -34), (1.1f, 0))),
            ["act_heal"] = Each(new Motion(1.1f, rest).Turn("tail", (0, 0), (0.5f, -30), (1.1f, 0)), (motion, i) => motion
                .Turn($"neck{i}a", (0, 0), (0.35f, -8), (0.7f, 8), (1.1f, 0)).Turn($"neck{i}b", (0, 0), (0.35f, -14), (0.7f, 12), (1.1f, 0)).Turn($"head{i}", (0, 0), (0.35f, -14), (0.7f, 10), (1.1f, 0))),
            ["act_die"] = Each(new Motion(1.4f, rest).Turn("tail", (0, 0), (0.3f, -24), (1, 16)).Size("coil", (0, 1, 1), (0.3f, 0.96f, 1.06f), (1, 1.1f, 0.82f)), (motion, i) => motion
                .Turn($"neck{i}a", (0, 0), (0.2f, 20), (0.8f + i * 0.08f, -104 - Necks[i].Lean), (0.92f + i * 0.08f, -100 - Necks[i].Lean), (1.1f + i * 0.08f, -104 - Necks[i].Lean)).Turn($"neck{i}b", (0, 0), (0.2f, -10), (0.85f, 28))
                .Turn($"neck{i}c", (0, 0), (0.3f, -20), (0.9f, 30)).Turn($"head{i}", (0, 0), (0.2f, 26), (0.95f, 32)).Turn($"jaw{i}", (0, 0), (0.2f, -34), (1, -16))),
        };
    }

    /// <summary>
    /// Passes the motion through add once for each neck and keeps what add returns, so add must
    /// hand back the motion with its tracks. With no necks the motion comes back unchanged.
    /// </summary>
    private Motion Each(Motion motion, Func<Motion, int, Motion> add) => Enumerable.Range(0, Necks.Length).Aggregate(motion, add);
}
