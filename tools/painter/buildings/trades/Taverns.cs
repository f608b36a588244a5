/*
 * Paints five taverns, each an action that sets down the yard, then the hall, then what hangs or
 * stands before it. Jars and Lanterns place rows by a simple formula, and both start from the
 * left, so callers choose only where the row goes and how many it has. Lanterns have to follow the
 * hall, or its walls would hide them.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Jars, red lanterns and the flag with the cup.</summary>
public sealed class Taverns() : Family(3)
{
    private static readonly SKColor Clay = SKColor.Parse("#8A5A3C");

    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (26001, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#CDBB8C"));
            plot.Shadow(-0.2f, -0.35f, 1.7f, 1.2f);
            // Takes the tile colour from Hut, which gives the wooden hall a straw roof; walls,
            // posts and gable remain those of Wood.
            plot.Hall(-0.2f, -0.35f, 1.7f, 1.2f, 0, Style.Wood with { Tiles = Style.Hut.Tiles });
            plot.Banner(1.05f, -0.3f, 1.5f, Palette.Cinnabar);
            Jars(plot, -0.85f, 0.85f, 4);
            plot.Plank(0.5f, 0.9f, 0.5f, 0.4f, 0.22f);
        }),
        (26002, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#CDBB8C"));
            plot.Paving(0, 0, 2.5f, 2.5f, SKColor.Parse("#C9BDA0"));
            plot.Hall(-0.25f, -0.45f, 1.6f, 1.15f, 0, Style.Grey, 2, 0.5f);
            plot.LeafTree(1.05f, -0.5f, 1.4f, SKColor.Parse("#8F7FC0"));
            plot.Banner(1.1f, 0.5f, 1.6f, Palette.Cinnabar);
            Jars(plot, -1, 0.85f, 6);
        }),
        (26003, plot =>
        {
            plot.Yard(1.43f, SKColor.Parse("#CDBB98"));
            var floor = plot.Terrace(0, -0.15f, 2.5f, 2.2f, 0.16f);
            plot.Hall(-0.1f, -0.25f, 1.9f, 1.5f, floor, Style.Green, 3, 0.52f, 0.8f);
            Lanterns(plot, 1.02f, 1.2f, 5);
            plot.Banner(1.2f, 0.75f, 1.7f, Palette.Cinnabar);
            Jars(plot, -0.95f, 1.15f, 3);
        }),
        (26004, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#CDBB98"));
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.22f);
            plot.Hall(-0.2f, -0.25f, 1.8f, 1.55f, floor, Style.Red, 4, 0.48f, 0.8f);
            Lanterns(plot, 1, 1.2f, 5);
            plot.Brazier(-1.1f, 1.15f, floor);
            // The smoke goes before the cauldron at the same place, so the vessel covers its lower
            // end and the smoke seems to rise from it.
            plot.Smoke(1.05f, 0.95f, 1, 1.4f);
            plot.Cauldron(1.05f, 0.95f, floor, 0.55f, SKColor.Parse("#F0662F"));
            plot.Banner(1.2f, -0.8f, 2, Palette.Gold, floor);
        }),
        (26005, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#B9C4A8"));
            plot.Halo(2.6f, SKColor.Parse("#FFC36A"));
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.2f, SKColor.Parse("#B5C0B5"));
            plot.Pool(0.85f, 0.85f, 0.42f, SKColor.Parse("#5FA8B8"), null, floor);
            plot.Hall(-0.2f, -0.25f, 1.9f, 1.7f, floor, Style.Blue with { Post = Palette.DeepGold }, 5, 0.48f, 0.82f);
            Lanterns(plot, 1.05f, 1.15f, 5);
            // A second string for the upper storeys, 0.9 higher and a little farther back than the
            // first.
            Lanterns(plot, 0.8f, 2.05f, 4);
            plot.Drum(-0.85f, 1.1f, floor, 0.16f, 0.5f, Clay, 0.28f, Palette.Cinnabar);
            plot.Cloud(0.9f, 0.1f, 2.7f, 1.2f);
        }),
    ];

    /// <summary>
    /// Sets jars 0.24 apart and moves each odd one 0.16 forward, in the other glaze. Since u + v
    /// still grows by at least 0.08 from jar to jar, each is painted over the one behind it. Four
    /// jars from -0.85 end at u = -0.13.
    /// </summary>
    private static void Jars(Plot plot, float u, float v, int count)
    {
        for (var i = 0; i < count; i++)
        {
            plot.Jar(u + i * 0.24f, v + (i % 2) * 0.16f, 0.34f, i % 2 == 0 ? Clay : SKColor.Parse("#5F7A70"));
        }
    }

    /// <summary>
    /// Strings lanterns from u = -0.9 to 0.9 at a fixed v. The count must be at least 2, because
    /// count - 1 is the divisor: a single lantern would give 0 / 0, which is NaN and no place at
    /// all.
    /// </summary>
    private static void Lanterns(Plot plot, float v, float z, int count)
    {
        for (var i = 0; i < count; i++)
        {
            // Half a sine wave lets the string sag: nothing at the ends, 0.12 in the middle. Five
            // lanterns at z = 1.2 hang at 1.2, 1.115, 1.08, 1.115 and 1.2.
            plot.Lantern(-0.9f + i * 1.8f / (count - 1), v, z - 0.12f * MathF.Sin(MathF.PI * i / (count - 1)));
        }
    }
}
