namespace Cangming.Painter.Fighters;

/// <summary>Puts an effect together from pictures that appear, grow and vanish.</summary>
public sealed class Show(float length)
{
    private readonly List<Limb> limbs = [];
    private readonly Motion motion = new(length);

    /// <summary>
    /// Adds a picture that is seen from one moment to another. It grows and moves fast at first, then slows down.
    /// </summary>
    public Show Add(SKPoint at, float reach, Action<SKCanvas> paint, float from, float to, float size = 1, float grown = 1, float turn = 0, float x = 0, float y = 0, float start = 0)
    {
        var name = $"part{limbs.Count + 1}";
        limbs.Add(new(name, null, at, reach, paint));
        var (rise, early) = (Math.Min(0.07f, (to - from) / 4), from + (to - from) * 0.35f);
        motion.Fade(name, (0, 0), (from, 0), (from + rise, 1), (from + (to - from) * 0.6f, 1), (to, 0));
        motion.Size(name, (from, size, size), (early, size + (grown - size) * 0.75f, size + (grown - size) * 0.75f), (to, grown, grown));
        motion.Turn(name, (from, start), (early, start + turn * 0.6f), (to, start + turn));
        motion.Move(name, (from, 0, 0), (early, x * 0.7f, y * 0.7f), (to, x, y));
        return this;
    }

    /// <summary>Adds one picture many times, each time a little later, as placed by its number.</summary>
    public Show Scatter(int count, Func<int, Show, Show> add) => Enumerable.Range(0, count).Aggregate(this, (show, i) => add(i, show));

    public Puppet Finish(float? bind = null) =>
        new([.. limbs], new Dictionary<string, Motion> { ["act_effect"] = motion }) { Ends = (length, bind ?? length) };
}
