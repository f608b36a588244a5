/*
 * Builds effects out of short-lived pictures and hands them on as numbered works. Each effect
 * method chains Add and Scatter on a Show, with painters from Lights and its neighbours, and
 * Finish turns the chain into a Puppet. Parts are drawn in the order they are added, so a later
 * one covers an earlier one. Works calls the methods afresh whenever it is enumerated, enlarges
 * each puppet and lets it write its pictures and plan.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

/// <summary>What strikes, heals or strengthens a fighter. Effects stand on the feet of whom they concern.</summary>
public sealed partial class Effects : ISubject
{
    // Larger than whom they strike, to be seen in a crowd.
    private const float Size = 1.4f;

    /// <summary>
    /// Y grows downwards and the feet stand at zero, so this lies 66 units above them.
    /// </summary>
    private static readonly SKPoint Heart = new(0, -66);
    private static readonly SKPoint Ground = new(0, 0);

    /// <summary>In the order of their numbers.</summary>
    public static IReadOnlyList<Func<Puppet>> All { get; } =
    [
        Blow, Spell, Metal, Wood, Water, Fire, Earth, Healing, Blessing, SwordLight, Thunder, Ice, Soul, Void, CastersGlow, DrawnSword,
    ];

    public IEnumerable<string> Sources => ["../tools/painter/people"];

    /// <summary>
    /// The place in All sets the folder: Blow goes to effects/1, Spell to effects/2. Inserting or
    /// moving an entry renumbers those after it.
    /// </summary>
    public IEnumerable<Work> Works => All.SelectMany((effect, i) => effect().Scale(Size).Works($"effects/{i + 1}"));

    private static Puppet Blow() => new Show(0.5f)
        .Add(Heart, 50, Lights.Glow("#FFDFA0", 40, 40), 0, 0.3f, 0.3f, 1.1f)
        .Add(Heart, 60, Lights.Star("#E8A040", 52, 11), 0, 0.42f, 0.3f, 1.1f, 14)
        .Add(Heart, 60, Lights.Ring("#F4D9A0", 40, 2.4f), 0.05f, 0.5f, 0.3f, 1.3f)
        .Finish();

    /// <summary>
    /// The trigrams shrink from 1.3 to 0.5 while turning 120 degrees; star and ring start before
    /// they vanish at 0.6, so the burst follows without a gap.
    /// </summary>
    private static Puppet Spell() => new Show(0.9f)
        .Add(Heart, 62, Lights.Trigrams("#58A8D0", 52, 1), 0, 0.6f, 1.3f, 0.5f, 120)
        .Add(Heart, 40, Lights.Glow("#7FD0E8", 34, 34), 0.1f, 0.62f, 0.4f, 1)
        .Add(Heart, 72, Lights.Star("#3F94C8", 64, 13, 3), 0.42f, 0.9f, 0.3f, 1.1f, 20)
        .Add(Heart, 66, Lights.Ring("#A8E0F0", 50, 2.6f), 0.45f, 0.9f, 0.3f, 1.2f)
        .Finish();

    /// <summary>
    /// People.Metal needs its qualifier, because plain Metal means this method here.
    /// </summary>
    private static Puppet Metal() => new Show(0.9f)
        .Scatter(5, (i, show) => show.Add(new(60 - i * 10, -190), 60, canvas => { canvas.RotateDegrees(22); Weapons.Sword(People.Metal.Gold, "#FFE6A0", 52)(canvas); },
            i * 0.07f, 0.55f + i * 0.07f, 1, 1, 0, -70 + i * 4, 130 + i % 2 * 16))
        .Add(Heart, 60, Lights.Star("#E8B848", 54, 14, 5), 0.3f, 0.75f, 0.3f, 1.1f, 12)
        .Add(Heart, 50, Lights.Glow("#FFE9A8", 44, 44), 0.28f, 0.7f, 0.4f, 1.1f)
        .Finish();

    private static Puppet Wood() => new Show(1.1f)
        .Scatter(5, (i, show) => show.Add(new(-32 + i * 16, 4), 120, canvas => DrawVine(canvas, i), i * 0.05f, 0.98f + i * 0.02f, 0.12f, 1))
        .Scatter(7, (i, show) => show.Add(new(0, -50), 12, canvas => canvas.DrawLeaves(new(-6, 0), 12, 0), 0.35f + i * 0.03f, 1.1f, 0.6f, 1.1f, 220 - i * 70, MathF.Cos(i * 0.9f) * 60, MathF.Sin(i * 0.9f) * 56))
        .Finish();

    /// <summary>
    /// The last two numbers of the billow are y and the starting angle, so it tilts from 6 to -4
    /// degrees while drifting 62 to the left.
    /// </summary>
    private static Puppet Water() => new Show(1)
        .Add(new(44, 4), 120, DrawBillow, 0, 0.85f, 0.35f, 1.15f, -10, -62, 0, 6)
        .Add(Heart, 60, Lights.Star("#7FC4D4", 56, 12, 7), 0.38f, 0.85f, 0.3f, 1.1f)
        .Scatter(9, (i, show) => show.Add(new(-6, -50), 8, Lights.Drop("#5FAFCB", 3.4f + i % 3), 0.36f + i * 0.015f, 1, 1, 0.6f, 0, MathF.Cos(i * 0.72f + 3) * 58, -30 + MathF.Sin(i * 1.9f) * 46))
        .Finish();

    /// <summary>
    /// Tongues stand at x 32, -24, 16, -8 and 0. The tallest, in the middle, is added last but
    /// starts first, so it burns in front while the lower ones follow outwards.
    /// </summary>
    private static Puppet Fire() => new Show(1.1f)
        .Add(new(0, -40), 80, Lights.Glow("#F08030", 62, 76, 0.7f), 0, 1, 0.4f, 1.1f)
        .Scatter(5, (i, show) => show.Add(new((i % 2 == 0 ? 1 : -1) * (32 - i * 8), 6), 150, Lights.Tongue("#FFF0B0", "#F2983A", "#C2402A", 66 + i * 17),
            (4 - i) * 0.04f, 0.96f, 0.2f, 1.06f, i % 2 == 0 ? 7 : -7))
        .Scatter(8, (i, show) => show.Add(new(-28 + i * 8, -40), 6, Lights.Drop("#FFB050", 2.2f), 0.3f + i * 0.04f, 1.1f, 1, 0.4f, 0, MathF.Sin(i * 2.1f) * 18, -84 - i * 17 % 40))
        .Finish();

    /// <summary>
    /// The remainder mixes the heights without chance: 50, 97, 88, 79, 70, 61. With no turn, the
    /// starting angle holds throughout and fans the spikes from -22.5 to 22.5 degrees.
    /// </summary>
    private static Puppet Earth() => new Show(1)
        .Scatter(6, (i, show) => show.Add(new(-44 + i * 17.5f, 6), 110, Lights.Spike("#D9BC80", "#A8834C", "#6E5030", 50 + i * 47 % 56, 20), i * 0.04f, 0.9f + i * 0.01f, 0.1f, 1, 0, 0, 0, (i - 2.5f) * 9))
        .Scatter(8, (i, show) => show.Add(new(0, -10), 10, canvas => canvas.DrawStone(new(0, 4), 10, i, Rock.Golden), 0.14f, 0.95f, 0.7f, 1, 200, MathF.Cos(i * 0.45f + 3.1f) * 74, -40 + i % 3 * 22))
        .Add(new(0, 0), 80, Lights.Glow("#D8C29A", 76, 18, 0.7f), 0.05f, 1, 0.5f, 1.1f)
        .Finish();
}
