/*
 * Builds a swimming puppet that rides on a wave, from painters keyed by part name, and gives it
 * six motions. Make fills in a wave, and a far fin if there is a near one, hangs the parts on a
 * trunk at the body's middle and looks up each limb's painter by name. Motions moves the same
 * names, so a limb renamed in one place must be renamed in the other. The wave has no parent, so
 * it stays on the ground while the trunk leaps.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

/// <summary>
/// A swimmer that a wave carries into the fight. It looks to the left; its parts are painted around their joints, the
/// body around its middle.
/// </summary>
/// <param name="Height">Of the body's middle above the ground.</param>
/// <param name="Thick">Half the body's thickness.</param>
/// <param name="Tail">Where the tail begins, and how far behind that its fin.</param>
public sealed record SwimRig(float Height, float Thick, SKPoint Tail, float Fin, SKPoint Side, SKPoint Jaw)
{
    /// <summary>
    /// The lure's joint, counted from the trunk like Side and Jaw; it stays at the body's middle
    /// unless it is set.
    /// </summary>
    public SKPoint Lure { get; init; }

    /// <summary>How high the wave stands that carries it.</summary>
    public float Swell { get; init; } = Thick * 0.7f;

    /// <summary>How far it leaps: less for the great ones.</summary>
    public float Spring { get; init; } = 1;

    /// <summary>
    /// Adds to the dictionary it is given, so the caller's own object changes: give each rig its
    /// own, or the second keeps the first one's wave and far fin. Painters under names that no limb
    /// has are ignored.
    /// </summary>
    public Puppet Make(Dictionary<string, Action<SKCanvas>> parts)
    {
        var reach = Math.Max(130, Tail.X * 1.7f);
        parts.TryAdd("water", canvas => DrawWave(canvas, Tail.X * 1.3f, Swell));
        if (parts.TryGetValue("nearFin", out var fin))
        {
            // The far fin is the near one at 0.8 of its size; a painter the caller gives under
            // that name wins.
            parts.TryAdd("farFin", canvas => { canvas.Scale(0.8f); fin(canvas); });
        }

        Limb[] limbs =
        [
            new("trunk", null, new(0, -Height)),
            new("farFin", "trunk", new(Side.X - Thick * 0.3f, Side.Y), reach),
            new("tailFin", "tail", new(Fin, 0), reach),
            new("tail", "trunk", Tail, reach),
            new("lure", "trunk", Lure, reach),
            new("jaw", "trunk", Jaw, reach),
            new("body", "trunk", default, reach),
            new("nearFin", "trunk", Side, reach),
            new("water", null, default, reach),
        ];
        // A limb without a painter gets null but keeps its place and its motion, so parts such as
        // the lure can be left out.
        return new([.. limbs.Select(limb => limb with { Paint = parts.GetValueOrDefault(limb.Name) })], Motions());
    }

    /// <summary>The wave that carries it, with curls of foam on its crest.</summary>
    private static void DrawWave(SKCanvas canvas, float half, float rise)
    {
        canvas.DrawShadow(new(-half, -4, half, 6), 4, 0.3f);
        // Seeded by the wave's size, so the same wave comes out alike at every painting. All
        // random values below share this sequence: an extra one changes whatever follows it.
        var random = new Random((int)(half + rise));
        // The eight inner points are evenly spaced, and the first and last of them stay low at 0.3
        // of the rise; a half of 70 puts them at -70, -50 and so on to 70.
        SKPoint[] crest = [new(-half * 1.15f, 6), .. Enumerable.Range(0, 8).Select(i => new SKPoint(-half + i * half * 2 / 7, -rise * (i % 7 == 0 ? 0.3f : random.Next(0.65f, 1.1f)))), new(half * 1.15f, 6)];
        // The lower edge runs back from right to left, so that the joined points form one closed
        // outline.
        using var wave = Shapes.Straight(true, [.. Spline.Trace(crest, 50), .. Spline.Trace([new(half * 1.15f, 6), new(0, 11), new(-half * 1.15f, 6)], 20)]);
        canvas.FillWash(wave, SKColor.Parse("#BFE4E0"), SKColor.Parse("#6FB4BE"), SKColor.Parse("#2F6C8C"));
        canvas.Bind(wave, SKColor.Parse("#2F6C8C"));
        using var lines = new Ink();
        for (var i = -3; i <= 3; i++)
        {
            lines.Flow(canvas.Thin(2), new(i * half * 0.26f, -rise * 0.5f), new(i * half * 0.3f + 5, -rise * 0.1f), new(i * half * 0.28f, 6));
        }

        lines.Draw(canvas, Palette.Foam.Fade(0.55f));
        // Steps of 0.05 to 0.11 set between nine and nineteen curls along the crest.
        for (var t = 0.05f; t < 0.97f; t += random.Next(0.05f, 0.11f))
        {
            // Where the wave breaks the foam is thick, elsewhere it is only a bead.
            var place = Spline.At(crest, t);
            // About one curl in three grows by 0.22 of the rise: with a rise of 30, a size of 2
            // becomes 8.6.
            var size = random.Next(2, 4) + (random.Next(3) == 0 ? rise * 0.22f : 0);
            using var curl = Shapes.Blob(place, size * 1.3f, size, 0.2f, random.Next(), 10);
            canvas.FillPlain(curl, Palette.Snow, SKColor.Parse("#CFE6E4"));
            canvas.DrawInk(curl, canvas.Thin(1.3f), SKColor.Parse("#4F8CA4"));
            lines.Flow(canvas.Thin(1.2f), new(place.X - size * 0.5f, place.Y + size * 0.3f), new(place.X, place.Y - size * 0.5f), new(place.X + size * 0.5f, place.Y), new(place.X, place.Y + size * 0.2f));
        }

        lines.Draw(canvas, SKColor.Parse("#5F9CB0"));
    }

    private Dictionary<string, Motion> Motions()
    {
        // The value down is the fall in act_die: with Height 60 and Thick 20 the trunk sinks 42,
        // so its middle comes to rest 18 above the ground. Spring scales the leaps but not this
        // fall, which has to end at the ground.
        var (s, down) = (Spring, Height - Thick * 0.9f);
        return new()
        {
            ["act_idle"] = new Motion(2.6f).Bob("trunk", 3).Sway("trunk", 2, 0.15f).Sway("tail", 6, 0.2f).Sway("tailFin", 12, 0.35f).Sway("nearFin", 12, 0.1f).Sway("farFin", 12, 0.2f).Sway("jaw", 3, 0.3f).Sway("lure", 5, 0.4f).Size("water", (0, 1, 1), (1.3f, 1.04f, 0.92f), (2.6f, 1, 1)),
            ["act_run"] = new Motion(0.8f).Bob("trunk", 8 * s).Sway("trunk", 7, 0.25f).Sway("tail", 14, 0.1f, 2).Sway("tailFin", 22, 0.25f, 2).Sway("nearFin", 24).Sway("farFin", 24, 0.1f).Sway("lure", 12, 0.3f).Size("water", (0, 1, 1), (0.2f, 1.08f, 1.3f), (0.6f, 0.96f, 0.9f), (0.8f, 1, 1)),
            ["act_attack"] = new Motion(1).Move("trunk", (0, 0, 0), (0.42f, 18 * s, -8 * s), (0.54f, 20 * s, -10 * s), (0.65f, -34 * s, 6), (0.78f, -30 * s, 4), (1, 0, 0))
                .Turn("trunk", (0, 0), (0.42f, 16), (0.54f, 18), (0.65f, -12), (0.8f, -8), (1, 0)).Turn("jaw", (0, 0), (0.4f, -12), (0.6f, -38), (0.68f, 2), (1, 0))
                .Turn("tail", (0, 0), (0.42f, -16), (0.65f, 18), (0.8f, -8), (1, 0)).Turn("tailFin", (0, 0), (0.42f, -20), (0.66f, 30), (0.82f, -12), (1, 0)).Turn("nearFin", (0, 0), (0.45f, -30), (0.66f, 36), (1, 0)).Turn("farFin", (0, 0), (0.45f, -30), (0.66f, 36), (1, 0))
                .Turn("lure", (0, 0), (0.45f, 18), (0.68f, -24), (1, 0)).Size("water", (0, 1, 1), (0.42f, 0.94f, 0.8f), (0.66f, 1.1f, 1.5f), (1, 1, 1)),
            ["act_cast"] = new Motion(1.1f).Move("trunk", (0, 0, 0), (0.34f, 0, 8 * s), (0.66f, 6, -26 * s), (0.82f, 6, -24 * s), (1.1f, 0, 0)).Turn("trunk", (0, 0), (0.34f, -8), (0.66f, 32 * s), (0.82f, 30 * s), (1.1f, 0))
                .Turn("jaw", (0, 0), (0.4f, 0), (0.66f, -32), (0.84f, -28), (1.1f, 0)).Turn("tail", (0, 0), (0.34f, 12), (0.68f, -24), (1.1f, 0)).Turn("tailFin", (0, 0), (0.34f, 14), (0.7f, -30), (1.1f, 0)).Turn("nearFin", (0, 0), (0.66f, -50), (0.84f, -40), (1.1f, 0)).Turn("farFin", (0, 0), (0.66f, -50), (0.84f, -40), (1.1f, 0))
                .Turn("lure", (0, 0), (0.66f, -20), (1.1f, 0)).Size("water", (0, 1, 1), (0.34f, 1.05f, 0.8f), (0.66f, 1.1f, 1.8f), (1.1f, 1, 1)),
            ["act_heal"] = new Motion(1.1f).Turn("trunk", (0, 0), (0.3f, 10), (0.6f, -8), (0.85f, 6), (1.1f, 0)).Bob("trunk", 8 * s, 0, 2).Sway("nearFin", 30, 0, 2).Sway("farFin", 30, 0.1f, 2).Sway("tail", 10, 0, 2).Sway("tailFin", 14, 0.2f, 2),
            ["act_die"] = new Motion(1.4f).Move("trunk", (0, 0, 0), (0.24f, 6, -22 * s), (0.8f, 4, down), (0.92f, 4, down - 4), (1.04f, 4, down)).Turn("trunk", (0, 0), (0.24f, 24), (0.8f, 176), (1.04f, 172))
                .Turn("jaw", (0, 0), (0.2f, -34), (1, -18)).Turn("tail", (0, 0), (0.3f, -24), (0.8f, 16), (1, 6)).Turn("tailFin", (0, 0), (0.3f, -24), (0.9f, 26), (1.1f, 10)).Turn("nearFin", (0, 0), (0.8f, 40)).Turn("farFin", (0, 0), (0.8f, 50)).Turn("lure", (0, 0), (0.8f, 60))
                .Size("water", (0, 1, 1), (0.3f, 1.1f, 1.6f), (0.9f, 1, 0.5f)).Fade("water", (0, 1), (0.7f, 1), (1.3f, 0)),
        };
    }
}
