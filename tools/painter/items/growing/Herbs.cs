/*
 * Maps each herb's number to the method that paints it and passes the map on to the base class
 * Family. All is the one place where number and method meet: Items only reshapes its entries, and
 * being public it can also be looked up from other classes. The painting methods keep nothing
 * between calls and draw from back to front, so later shapes can cover the roots and ends of
 * earlier ones.
 */
namespace Cangming.Painter.Items;

/// <summary>What the fields bear.</summary>
public sealed partial class Herbs : Family
{
    private static readonly SKColor Green = SKColor.Parse("#4F9A5A");
    private static readonly SKColor Deep = SKColor.Parse("#2F7A5E");

    /// <summary>
    /// Entries are set by index, so a number given twice raises no error: the later method replaces
    /// the earlier one. A method missing here is not offered through Items.
    /// </summary>
    public static readonly IReadOnlyDictionary<int, Action<Icon>> All = new Dictionary<int, Action<Icon>>
    {
        [100011] = DewGrass,
        [100012] = RedGinseng,
        [100013] = SilverBells,
        [100014] = PearlRice,
        [100021] = TideOrchid,
        [100022] = StarVine,
        [100023] = SmokeMoss,
        [100031] = FrostLotus,
        [100032] = ThunderFruit,
        [100033] = GoldenMushroom,
        [100041] = DragonFern,
        [100042] = AbyssFlower,
        [100051] = TideBlossom,
        [100052] = AbyssFruit,
    };

    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items => All.Select(herb => (herb.Key, herb.Value));

    private static void DewGrass(Icon icon)
    {
        foreach (var (x, y, bend) in new[] { (-40f, -8f, -0.18f), (-20f, -42f, -0.1f), (38f, -10f, 0.2f), (16f, -50f, 0.08f), (-4f, -30f, 0.02f) })
        {
            // Roots are drawn in to 0.12 of the tip's x, so tips from -40 to 38 spring from -4.8
            // to 4.56, a narrow tuft.
            icon.Leaf(x * 0.12f, 52, x, y, bend, 15, Green);
        }

        icon.Leaf(2, 52, 34, -34, 0.24f, 14, Green.Light(0.15f));
        icon.Form("M35,-36 C42,-24 46,-18 46,-12 A11,11 0 0 1 24,-12 C24,-18 28,-24 35,-36Z", SKColor.Parse("#7CC6DC"), 0.9f);
        icon.Shine(31, -14, 3.4f, 2);
    }

    private static void RedGinseng(Icon icon)
    {
        icon.Leaf(0, -18, -34, -44, 0.1f, 17, Green);
        icon.Leaf(0, -18, 34, -44, -0.1f, 17, Green);
        icon.Leaf(0, -18, 0, -56, 0, 15, Green);
        var red = SKColor.Parse("#C0503A");
        // Leaves and whiskers come before the body of the root, which covers the points where they
        // start.
        foreach (var whisker in new[] { "M-12,22 C-24,26 -32,22 -42,30", "M12,20 C24,24 30,18 42,24", "M-10,40 C-18,50 -26,48 -32,55", "M12,40 C18,50 26,48 34,54" })
        {
            icon.Rod(whisker, 3, red);
        }

        icon.Form("M-6,-22 C-18,-14 -20,4 -15,16 C-20,30 -18,44 -12,56 C-4,46 -2,38 1,32 C4,40 8,48 16,55 C20,40 18,28 14,16 C20,4 18,-14 6,-22Z", SKColor.Parse("#E3B877"));
        icon.Line("M-13,-2 H-4 M4,4 H13 M-12,14 H-5 M5,20 H12", 2.2f, SKColor.Parse("#A9713C"));
        icon.Ball(-6, -24, 5, red);
        icon.Ball(6, -25, 5, red);
        icon.Ball(0, -30, 5, red);
    }

    private static void SilverBells(Icon icon)
    {
        icon.Leaf(-4, 54, -40, -6, 0.16f, 24, Deep);
        icon.Leaf(4, 54, 26, 4, -0.14f, 22, Green);
        icon.Stem("M0,52 C-6,10 -4,-34 34,-42");
        foreach (var (x, y, size) in new[] { (36f, -30f, 0.7f), (18f, -26f, 0.9f), (2f, -10f, 1f), (30f, -8f, 0f) })
        {
            // A size of 0 leaves the bell out, so the fourth entry paints nothing and three bells
            // hang from the stem.
            if (size == 0)
            {
                continue;
            }

            icon.Put(x, y, size, 8, () =>
            {
                icon.Form("M0,-14 C12,-14 12,2 17,12 C10,9 6,14 0,10 C-6,14 -10,9 -17,12 C-12,2 -12,-14 0,-14Z", SKColor.Parse("#DCE4E6"), 0.9f);
                icon.Ball(0, 13, 3.4f, Palette.Gold);
            });
        }
    }

    private static void PearlRice(Icon icon)
    {
        icon.Leaf(-6, 54, -44, -18, -0.14f, 11, Green);
        icon.Leaf(-2, 54, 46, 6, 0.2f, 11, Green);
        icon.Stem("M-6,54 C-8,10 -8,-26 12,-44 C24,-52 38,-40 42,-22", 3.4f, SKColor.Parse("#9AA04E"));
        // The grains are set by hand on both sides of the bending stem, so they must be moved if
        // its path changes. They come after it and cover it where they touch.
        foreach (var (x, y) in new[] { (-6f, -14f), (6f, -22f), (-4f, -32f), (10f, -38f), (6f, -52f), (22f, -40f), (24f, -54f), (34f, -34f), (40f, -44f), (36f, -18f), (47f, -26f), (44f, -8f) })
        {
            icon.Ball(x, y, 7, 8, SKColor.Parse("#F2E3B0"), 0.9f);
        }
    }
}
