/*
 * Composes effects as timelines: each method opens a Show of a given length, adds painters with a
 * place, a start and an end time, and finishes it into a puppet. The later numbers of an Add are
 * sizes, a turn, a drift in x and y and a starting angle. Scatter repeats an Add with a running
 * index, from which places and times are worked out. Each end time lies within the length of its
 * Show, which a change of timing should keep so.
 */
namespace Cangming.Painter.Fighters;

public sealed partial class Effects
{
    /// <summary>
    /// The last of the ten drops leaves at 0.57 and ends at 1.16, just inside the 1.2.
    /// </summary>
    private static Puppet Healing() => new Show(1.2f)
        .Add(new(0, -60), 90, Lights.Glow("#8FDCA8", 42, 84, 0.6f), 0.05f, 1.1f, 0.7f, 1.05f)
        .Add(Ground, 74, DrawLotus, 0, 1.15f, 0.2f, 1.05f)
        .Scatter(10, (i, show) => show.Add(new(-36 + i * 8, -6 - i % 3 * 12), 8, Lights.Drop("#A8ECB8", 2.6f + i % 2), 0.12f + i * 0.05f, 0.8f + i * 0.04f, 0.6f, 1, 0, MathF.Sin(i * 1.7f) * 12, -96))
        .Finish();

    /// <summary>
    /// The trigrams sink by 146, from -150 to -4, where the ring opens at 0.55 while they still
    /// show. The term i * 31 % 70 scatters the stars' heights: 0, 31, 62, 23 and so on.
    /// </summary>
    private static Puppet Blessing() => new Show(1.1f)
        .Add(new(0, -60), 90, Lights.Glow("#F4D98A", 44, 84, 0.55f), 0.1f, 1.05f, 0.6f, 1.05f)
        .Add(new(0, -150), 60, Lights.Trigrams("#E3B850", 44, 0.34f), 0, 0.75f, 0.6f, 1, 0, 0, 146)
        .Add(new(0, -4), 60, Lights.Ring("#F4DC94", 46, 2, 0.34f), 0.55f, 1.1f, 0.6f, 1.2f)
        .Scatter(7, (i, show) => show.Add(new(-30 + i * 10, -20 - i * 31 % 70), 12, Lights.Star("#FFE08A", 8, 4, i), 0.25f + i * 0.06f, 0.75f + i * 0.05f, 0.3f, 1.2f, 40, 0, -24))
        .Finish();

    /// <summary>
    /// Each slash starts before the one ahead of it has gone, and the star bursts just after the
    /// third begins.
    /// </summary>
    private static Puppet SwordLight() => new Show(0.8f)
        .Add(Heart, 100, Lights.Slash("#6FD0D8", 170), 0, 0.36f, 0.5f, 1.1f, 26, -18, 10, -50)
        .Add(Heart, 100, Lights.Slash("#8FB8F0", 170), 0.16f, 0.52f, 0.5f, 1.1f, -26, -10, 6, 218)
        .Add(Heart, 110, Lights.Slash("#BFF0E8", 200), 0.34f, 0.78f, 0.6f, 1.15f, 12, -24, 0, 4)
        .Add(Heart, 60, Lights.Star("#A8E8E8", 54, 12, 9), 0.36f, 0.8f, 0.3f, 1.1f)
        .Finish();

    /// <summary>
    /// DrawBolt grows upwards from its origin, so y 4 is the foot. Three seeds give three bolts
    /// that overlap in time; ring and star wait for the last, at 0.3.
    /// </summary>
    private static Puppet Thunder() => new Show(0.9f)
        .Add(new(0, -60), 110, Lights.Glow("#B8A8F0", 70, 100, 0.6f), 0, 0.2f).Add(new(0, -60), 110, Lights.Glow("#D8D0FF", 80, 100, 0.7f), 0.26f, 0.6f)
        .Add(new(0, 4), 256, canvas => DrawBolt(canvas, 3), 0, 0.2f).Add(new(0, 4), 256, canvas => DrawBolt(canvas, 8), 0.16f, 0.34f).Add(new(0, 4), 256, canvas => DrawBolt(canvas, 5), 0.3f, 0.7f)
        .Add(new(0, 2), 90, Lights.Ring("#A898F0", 62, 2.4f, 0.3f), 0.3f, 0.85f, 0.2f, 1.2f)
        .Add(new(0, -10), 60, Lights.Star("#C8B8FF", 52, 12, 4), 0.3f, 0.8f, 0.3f, 1.1f)
        .Finish();

    /// <summary>
    /// The spikes fan from -27 to 27 degrees with lengths of 64, 101, 78, 115 and so on. The stars
    /// fly off at 0.7, before the spikes go at 0.84.
    /// </summary>
    private static Puppet Ice() => new Show(1.1f)
        .Add(new(0, -50), 90, Lights.Glow("#B8E4F4", 58, 76, 0.6f), 0, 1, 0.5f, 1.05f)
        .Scatter(7, (i, show) => show.Add(new(-30 + i * 10, 6), 130, Lights.Spike("#F4FCFF", "#A8DCF0", "#5FA4CC", 64 + i * 37 % 60, 17), i * 0.03f, 0.84f, 0.1f, 1, 0, 0, 0, (i - 3) * 9))
        .Scatter(8, (i, show) => show.Add(Heart, 14, Lights.Star("#9FD4EC", 10, 6, 2), 0.7f, 1.1f, 0.6f, 1.1f, 90, MathF.Cos(i * 0.79f) * 66, MathF.Sin(i * 0.79f) * 60))
        .Finish();

    /// <summary>
    /// The four wisps start a quarter turn apart and drift inwards: the first begins 56 to the
    /// right and moves 52 back, ending 4 from the middle.
    /// </summary>
    private static Puppet Soul() => new Show(1.1f)
        .Add(Heart, 80, Lights.Glow("#8F68B8", 56, 72, 0.6f), 0, 1.05f, 0.6f, 1)
        .Scatter(4, (i, show) => show.Add(new(MathF.Cos(i * 1.57f) * 56, -66 + MathF.Sin(i * 1.57f) * 46), 46, DrawWisp, i * 0.09f, 0.82f + i * 0.06f, 1, 0.5f, 30, -MathF.Cos(i * 1.57f) * 52, -MathF.Sin(i * 1.57f) * 42, i * 90 - 180))
        .Add(Heart, 60, Lights.Ring("#C8A0E8", 40, 2.2f), 0.7f, 1.1f, 0.3f, 1.3f)
        .Finish();

    /// <summary>
    /// Nine splinters 0.7 radians apart close the circle and fall inwards; the hole is still there
    /// when star and ring burst from it at 0.78.
    /// </summary>
    private static Puppet Void() => new Show(1.2f)
        .Scatter(9, (i, show) => show.Add(new(MathF.Cos(i * 0.7f) * 76, -66 + MathF.Sin(i * 0.7f) * 70), 20, Lights.Spike("#8A90B8", "#4A4F78", "#22264A", 16, 7), i * 0.02f, 0.7f, 1, 0.3f, 160, -MathF.Cos(i * 0.7f) * 72, -MathF.Sin(i * 0.7f) * 66))
        .Add(Heart, 80, DrawHole, 0, 0.9f, 0.1f, 1, -80)
        .Add(Heart, 80, Lights.Star("#E3C067", 70, 15, 6), 0.78f, 1.2f, 0.2f, 1.1f, 16)
        .Add(Heart, 80, Lights.Ring("#F4E0A8", 60, 2.6f), 0.78f, 1.2f, 0.1f, 1.25f)
        .Finish();

    /// <summary>
    /// The term i * 31 % 5 gives 0, 1, 2, 3, 4, 0, so the two outermost rays rise together.
    /// </summary>
    private static Puppet CastersGlow() => new Show(0.9f)
        .Add(Ground, 60, Lights.Trigrams("#7FC8B8", 46, 0.34f), 0, 0.9f, 0.4f, 1.05f)
        .Add(new(0, -50), 80, Lights.Glow("#A8E4D4", 36, 74, 0.4f), 0.05f, 0.85f, 0.7f, 1)
        .Scatter(6, (i, show) => show.Add(new(-34 + i * 13.6f, -4), 30, canvas =>
        {
            using var ray = new Ink();
            ray.Stroke(new(0, 0), new(0, -26), 0, 2).Draw(canvas, SKColor.Parse("#D8F4E4"));
        }, 0.08f + i * 31 % 5 * 0.06f, 0.55f + i * 31 % 5 * 0.07f, 0.5f, 1.1f, 0, 0, -84))
        .Finish();

    /// <summary>
    /// The half turn inside the painter sets the sword upside down, while the drift lifts it by 26;
    /// the star glints while the sword still shows.
    /// </summary>
    private static Puppet DrawnSword() => new Show(0.8f)
        .Add(new(-26, -70), 70, Lights.Glow("#BFE8EC", 22, 62, 0.6f), 0.1f, 0.7f, 0.6f, 1.05f)
        .Add(new(-26, -40), 80, canvas => { canvas.RotateDegrees(180); Weapons.Sword(People.Metal.Gold, "#D4F2F2", 66)(canvas); }, 0, 0.75f, 0.5f, 1.05f, 0, 0, -26)
        .Add(new(-26, -124), 30, Lights.Star("#FFFFFF", 22, 4, 2), 0.3f, 0.62f, 0.2f, 1.2f, 30)
        .Finish();
}
