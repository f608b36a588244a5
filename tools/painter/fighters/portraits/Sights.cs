/*
 * Turns the tables of monsters and relics into pictures, two for each entry: a large one for its
 * view and a small one for the map. Works joins the tables and derives file names from the
 * position, so the order of entries is part of the result. Sight scales the canvas to the square
 * of 160 units and paints water glow, far foam, the subject and near foam, in that order. Monsters
 * are mostly puppets set down by Place, while relics are methods in other parts of the class.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

/// <summary>
/// Monsters and relics as one meets them at sea: small on the map, large in their view. They are painted in a square
/// of 160 units, the water around them included.
/// </summary>
public sealed partial class Sights : ISubject
{
    /// <summary>In the order of the game's table, which counts monsters from 1 and relics from 101.</summary>
    private static readonly Action<SKCanvas>[] monsters =
    [
        canvas =>
        {
            // The crab at the front is the largest and comes last, so that it covers those behind.
            foreach (var (x, y, size) in new[] { (46f, 94f, 0.54f), (114f, 98f, 0.58f), (78f, 136f, 0.86f) })
            {
                Place(canvas, Beasts.TideCrab(), x, y, size);
            }
        },
        canvas =>
        {
            foreach (var (x, y, size) in new[] { (112f, 78f, 0.62f), (52f, 96f, 0.66f), (96f, 138f, 0.95f) })
            {
                Place(canvas, Beasts.LampThief(), x, y, size);
            }
        },
        canvas =>
        {
            var flag = SKColor.Parse("#B9A08C");
            canvas.DrawBoat(new(46, 86), 56, true, flag);
            canvas.DrawBoat(new(116, 96), 60, true, flag);
            canvas.DrawBoat(new(78, 138), 84, true, SKColor.Parse("#A8503C"));
        },
        canvas => Place(canvas, Beasts.IronTurtle(), 84, 132, 0.84f),
        canvas => Place(canvas, Beasts.InkOctopus(), 80, 134, 0.62f),
        canvas =>
        {
            foreach (var (x, width, seed) in new[] { (28f, 30f, 4), (134f, 36f, 5), (112f, 22f, 6) })
            {
                canvas.DrawStone(new(x, 126), width, seed, Rock.Ash);
            }

            Place(canvas, Beasts.StoneSnake(), 82, 134, 0.86f);
        },
        canvas => Place(canvas, Beasts.BoatCarp(), 72, 130, 0.66f),
        canvas => Place(canvas, Beasts.BoneWhale(), 70, 132, 0.62f),
        canvas => Place(canvas, Beasts.ThreeHeads(), 84, 136, 0.6f),
        canvas =>
        {
            Place(canvas, Foes.Granny, 84, 140, 0.58f);
            canvas.DrawMist(new(80, 136), 170, 24, 3, 0.9f);
        },
        canvas => Place(canvas, Beasts.MountainWhale(), 70, 132, 0.46f),
        canvas => Place(canvas, Beasts.AbyssDragon(), 84, 138, 0.52f),
    ];

    /// <summary>
    /// The first gets number 101. Only append here: an entry put between others renumbers those
    /// after it.
    /// </summary>
    private static readonly Action<SKCanvas>[] relics = [PleasureBoat, EmptyVillage, BookCave, BrokenMast, SunkenSect, DressingTable, StarTerrace, SeaGate];

    /// <summary>
    /// Counted from content/. The figures come from code outside this subject's own folder, so a
    /// change there must make these pictures stale too.
    /// </summary>
    public IEnumerable<string> Sources => ["../tools/painter/people"];

    /// <summary>
    /// One index runs through both tables. With 12 monsters, index 0 gives entity/1 and map/16, and
    /// index 12 gives entity/101 and map/28. A new monster therefore moves the map numbers of all
    /// relics.
    /// </summary>
    public IEnumerable<Work> Works => monsters.Concat(relics).SelectMany((paint, i) => new[]
    {
        Sight($"icons/entity/{(i < monsters.Length ? i + 1 : i - monsters.Length + 101)}.png", 320, paint),
        Sight($"map/{i + 16}.png", 144, paint),
    });

    private static Picture Sight(string name, int size, Action<SKCanvas> paint) => new(name, size, size, canvas =>
    {
        // The same painter serves both sizes: 320 scales by 2, 144 by 0.9.
        canvas.Scale(size / 160f);
        canvas.DrawGlow(new(80, 126), 78, 28, Palette.DeepSea.Fade(0.6f));
        Ripple(canvas, 1);
        paint(canvas);
        Ripple(canvas, -1);
    });

    /// <summary>Rings of foam: the far half first, the near one over what stands in the water.</summary>
    private static void Ripple(SKCanvas canvas, int side)
    {
        using var foam = new Ink();
        foreach (var (radius, width) in new[] { (72f, 1.6f), (64f, 2.4f) })
        {
            for (var part = 0; part < 4; part++)
            {
                // Four arcs of 0.56 with gaps of 0.18 run from 0.2 to 2.98, short of a half turn.
                // The sine thus stays positive, and side alone decides: 1 lies above y = 130, the
                // far half, and -1 below it.
                var from = 0.2f + part * 0.74f;
                SKPoint At(float angle) => new(80 + MathF.Cos(angle) * radius, 130 - side * MathF.Sin(angle) * radius * 0.28f);
                foam.Flow(width, At(from), At(from + 0.2f), At(from + 0.4f), At(from + 0.56f));
            }
        }

        foam.Draw(canvas, Palette.Foam.Fade(0.85f));
    }

    /// <summary>
    /// The figure's own origin lands on x, y. Moving before scaling keeps that point independent of
    /// size, and Restore lets the next figure start afresh.
    /// </summary>
    private static void Place(SKCanvas canvas, Puppet figure, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        figure.Draw(canvas);
        canvas.Restore();
    }
}
