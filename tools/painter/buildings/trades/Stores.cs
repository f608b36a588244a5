/*
 * Paints eight storehouses, from a shed on bare ground to towers on a terrace. Where there is a
 * terrace, it is painted first and what it returns is handed on as the base of the things built on
 * it, so changing its height carries them along. Goods go beside or before the building and are
 * painted after it. Sacks adds a small pile at ground level wherever an action asks for one.
 */
namespace Cangming.Painter.Buildings;

/// <summary>From a thatched shed to a tower that holds more than it should.</summary>
public sealed class Stores() : Family(3)
{
    protected override IEnumerable<(int Number, Action<Plot> Draw)> Buildings =>
    [
        (11001, plot =>
        {
            plot.Yard(1.38f, SKColor.Parse("#CDBB8C"));
            // Must come before the hall, which covers most of it. Shadow adds 0.12 in u and 0.06
            // in v on the near sides, so it ends at u = 0.87 and v = 0.41.
            plot.Shadow(-0.2f, -0.3f, 1.9f, 1.3f);
            plot.Hall(-0.2f, -0.3f, 1.9f, 1.2f, 0, Style.Hut, 1, 0.5f);
            plot.Crate(-0.75f, 0.85f, 0.34f);
            plot.Crate(-0.35f, 0.95f, 0.34f);
            // Sits midway between the other two at u = -0.55 and is raised by 0.24, so it is
            // painted after both to look stacked on them.
            plot.Crate(-0.55f, 0.9f, 0.3f, 0.24f);
            Sacks(plot, 0.6f, 0.85f);
        }),
        (11002, plot =>
        {
            plot.Yard(1.4f, SKColor.Parse("#CDBB8C"));
            var floor = plot.Terrace(-0.15f, -0.3f, 2.2f, 1.6f, 0.14f, SKColor.Parse("#A98A5A"));
            plot.Hall(-0.15f, -0.35f, 1.9f, 1.25f, floor, Style.Wood, 1, 0.68f);
            plot.Crate(-0.9f, 1, 0.36f);
            plot.Crate(-0.9f, 1, 0.3f, 0.26f);
            plot.Crate(0.45f, 1, 0.34f);
            Sacks(plot, 1, 0.9f);
        }),
        (11003, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#B9B29A"));
            plot.Paving(0, 0, 2.6f, 2.6f, SKColor.Parse("#BFC2B4"));
            // The copy changes only the wall. The tower below repeats the same wall colour so that
            // the two look like one building; change them together.
            plot.Hall(-0.25f, -0.5f, 1.9f, 1.3f, 0, Style.Blue with { Wall = SKColor.Parse("#8FA0A0") }, 1, 0.8f);
            plot.Tower(0.9f, 0.65f, 0.34f, 0, Style.Blue with { Wall = SKColor.Parse("#8FA0A0") }, 1, 0.7f);
            plot.Crate(-0.9f, 0.85f, 0.36f);
            Sacks(plot, -0.2f, 0.95f);
        }),
        (11004, plot =>
        {
            plot.Yard(1.42f, SKColor.Parse("#B9B29A"));
            var floor = plot.Terrace(-0.1f, -0.25f, 2.4f, 1.9f, 0.18f, SKColor.Parse("#A9AFA6"), 0.7f);
            plot.Hall(-0.1f, -0.3f, 2, 1.5f, floor, Style.Grey with { Wall = SKColor.Parse("#8FA0A0") }, 2, 0.62f, 0.8f);
            plot.Crate(-1, 1.1f, 0.34f);
            plot.Crate(0.75f, 1.05f, 0.34f);
            Sacks(plot, 1.15f, 1);
        }),
        (11005, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#B9B29A"));
            // The hall, the corner tower and the flag all take this value, so the whole group
            // rises with the terrace.
            var floor = plot.Terrace(0, -0.05f, 2.65f, 2.5f, 0.42f, SKColor.Parse("#9FA6A0"), 0.7f);
            plot.Hall(-0.1f, -0.35f, 2, 1.4f, floor, Style.Grey with { Wall = SKColor.Parse("#B9C0B0") }, 3, 0.52f, 0.8f);
            plot.Tower(1, 0.85f, 0.26f, floor, Style.Grey, 1, 0.6f);
            plot.Banner(-1.15f, 1.05f, 1.4f, Palette.Gold, floor);
        }),
        (11006, plot =>
        {
            plot.Yard(1.45f, SKColor.Parse("#B9B29A"));
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.28f, SKColor.Parse("#C5D0C4"));
            plot.Tower(-0.1f, -0.1f, 0.88f, floor, Style.Jade with { Post = Palette.DeepGold }, 4, 0.46f);
            plot.Crystals(1.1f, -0.7f, 0.7f, Palette.Gold, 3, floor);
            plot.Crystals(-0.9f, 1.05f, 0.7f, Palette.Gold, 3, floor);
            plot.Lantern(1.1f, 1.1f, 0.9f);
        }),
        (11007, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#B9B29A"));
            var floor = plot.Terrace(0, 0, 2.7f, 2.7f, 0.28f, SKColor.Parse("#BDB7C2"));
            // Gold gets its hipped roof from Blue; this copy swaps it for a pointed one and
            // recolours the posts, while Style.Gold itself stays as it is.
            plot.Hall(0, -0.1f, 1.8f, 1.8f, floor, Style.Gold with { Post = Palette.Jade, Roof = RoofForm.Point }, 5, 0.48f, 0.8f);
            plot.Lantern(-1.1f, 1.1f, 0.9f);
            plot.Lantern(1.15f, 1, 0.9f);
            // Both clouds come after the hall, so they veil its upper part and make it look
            // taller. Painted earlier, they would disappear behind it.
            plot.Cloud(0.9f, 0.3f, 2.5f, 1.3f);
            plot.Cloud(-0.9f, 0.4f, 1.5f, 1.3f);
        }),
        (11008, plot =>
        {
            plot.Yard(1.46f, SKColor.Parse("#B9B29A"));
            // The light goes down before the terrace and the towers, so that it shines from behind
            // them.
            plot.Halo(2.8f, Palette.Gold);
            var floor = plot.Terrace(0, 0, 2.75f, 2.75f, 0.36f, SKColor.Parse("#C9C6D2"));
            // The great tower stands farthest back, at u + v = -0.4 against 0.1 for the small
            // ones, and so comes before them.
            plot.Tower(-0.2f, -0.2f, 0.92f, floor, Style.Gold, 6, 0.46f, 0.85f);
            plot.Tower(1, -0.9f, 0.28f, floor, Style.Purple, 3);
            plot.Tower(-0.9f, 1, 0.28f, floor, Style.Purple, 3);
            plot.Sphere(1, 1, 1, 0.4f);
            plot.Cloud(0.8f, -0.2f, 3.3f, 1.3f);
            plot.Cloud(-0.6f, 0.4f, 2.5f, 1.3f);
        }),
    ];

    /// <summary>
    /// Paints three sacks close around u, v, listed from back to front: their offsets add up to
    /// -0.25, 0.07 and 0.16. The base is fixed at 0, so pick a place on the ground, not on a
    /// terrace. Around (0.6, 0.85) they stand at (0.45, 0.75), (0.72, 0.8) and (0.6, 1.01).
    /// </summary>
    private static void Sacks(Plot plot, float u, float v)
    {
        foreach (var (a, b) in new[] { (-0.15f, -0.1f), (0.12f, -0.05f), (0, 0.16f) })
        {
            plot.Drum(u + a, v + b, 0, 0.1f, 0.26f, SKColor.Parse("#D3BE8C"), 0.17f, SKColor.Parse("#A98F5E"));
        }
    }
}
