/*
 * Paints the emblems of crafts, trade, voyages and the island's growth, in the medal's own units
 * around its centre. Each method lays its shapes from back to front, and many are set so that a
 * later one hides the ends or joins of an earlier one, so swapping lines changes the picture.
 * Peak, and Sea from the same class, are shared scenery for the views of islands. Broad ground and
 * water go through Within, which keeps them off the ring.
 */
namespace Cangming.Painter.Items;

/// <summary>Work at home, and what lies across the sea.</summary>
public sealed partial class Emblems
{
    private static void Cauldron(Icon icon)
    {
        var bronze = SKColor.Parse("#D9A548");
        icon.Flame(0, -10, 38, SKColor.Parse("#F0782F"));
        icon.Rod("M-20,22 L-26,40 M20,22 L26,40", 7, bronze.Dark(0.2f));
        icon.Rod("M-28,2 C-44,0 -44,-14 -37,-22 M28,2 C44,0 44,-14 37,-22", 5, bronze);
        icon.Form("M-27,-8 C-44,16 -24,32 0,32 C24,32 44,16 27,-8Z", bronze, 0.9f);
        icon.Rod("M-29,-9 H29", 6, Palette.Gold);
        icon.Sign(Signs.Cloud, 0, 11, 12, bronze.Dark(0.6f), 2.4f);
    }

    private static void Tools(Icon icon)
    {
        // Both tools turn about the same point, (0, 2), by 38 degrees either way, so their handles
        // cross there. The red ball sits on that point and must move with it.
        icon.Put(0, 2, 1, 38, () =>
        {
            icon.Rod("M0,-40 V42", 6.5f, Wood.Light(0.2f));
            icon.Form("M-6,-44 H8 L30,-38 L27,-20 L7,-32 H-6Z", Steel, 1);
        });
        icon.Put(0, 2, 1, -38, () =>
        {
            icon.Rod("M0,-30 V42", 6.5f, Wood.Light(0.2f));
            icon.Form("M-18,-44 H18 L20,-24 H-20Z", Steel.Dark(0.12f), 1);
        });
        icon.Ball(0, 2, 7, Red);
    }

    private static void Chest(Icon icon)
    {
        icon.Form("M-38,-6 C-40,-42 40,-42 38,-6Z", Red.Light(0.1f), 0.8f);
        icon.Form("M-38,-6 H38 L35,34 H-35Z", Red.Dark(0.1f));
        icon.Rod("M-23,32 L-24,-6 Q-24,-22 -19,-29 M23,32 L24,-6 Q24,-22 19,-29 M-38,-6 H38", 4, Palette.Gold);
        icon.Form("M-10,-13 H10 V9 L0,17 L-10,9Z", Palette.Gold, 1);
        icon.Line("M0,-2 V5", 4, Palette.Ink);
    }

    private static void Ingot(Icon icon)
    {
        var gold = SKColor.Parse("#F3C048");
        icon.Form("M-44,-16 Q0,-26 44,-16 L30,14 H-30Z", gold.Dark(0.2f));
        icon.Ball(0, -10, 21, gold);
        // The rim of the front dips to about y = (-18 + 3 * 8 + 3 * 8 - 18) / 8 = 1.5 in the
        // middle. It hides the lower part of the dome, which reaches down to 11, so the dome must
        // come first.
        icon.Form("M-46,-18 C-28,8 28,8 46,-18 C46,14 32,32 0,32 C-32,32 -46,14 -46,-18Z", gold, 1);
        icon.Line("M-22,16 Q0,25 22,16", 2.4f, Palette.DeepGold);
        icon.Sparks((26, -35, 10), (-28, -33, 6));
    }

    /// <summary>
    /// The foot of the mountain is at y = 0 in its own units, so y sets where it stands and scale
    /// makes it grow upwards from there. At scale 1 the top is about 50 units above the foot.
    /// </summary>
    private static void Peak(Icon icon, float x, float y, float scale, SKColor stone) => icon.Put(x, y, scale, 0, () =>
    {
        using var peak = Shapes.Svg("M-26,0 C-18,-12 -14,-30 -7,-44 Q0,-56 6,-42 C12,-28 16,-12 26,0Z");
        icon.Canvas.FillMineral(peak, stone, Palette.LightMalachite, Palette.Sand);
        icon.Outline(peak, Palette.Jade, 0.8f);
        icon.Line("M-1,-44 C-3,-32 4,-22 1,-8", 1.6f, Palette.Gold);
    });

    private static void Chart(Icon icon)
    {
        icon.Ball(22, -28, 10, Paper, 0.2f);
        Sea(icon, 12);
        Peak(icon, 30, 13, 0.6f, Palette.Malachite);
        Peak(icon, -20, 14, 0.95f, Palette.Malachite);
        Peak(icon, 8, 32, 0.62f, Palette.Malachite);
    }

    private static void Boat(Icon icon)
    {
        icon.Rod("M0,-46 V16", 3, Wood);
        icon.Form("M-12,-38 L14,-44 C28,-28 33,-10 31,7 H-20 C-14,-8 -12,-24 -12,-38Z", Paper);
        icon.Line("M-12,-27 L21,-32 M-14,-15 L27,-19 M-16,-4 L30,-6", 2, Red);
        icon.Form("M-44,4 Q-30,14 0,14 Q30,14 44,6 C38,26 28,32 0,32 C-26,32 -38,24 -44,4Z", Wood);
        // The water comes last and passes over the bottom of the hull, which reaches y = 32, so
        // that the boat sits in it.
        Sea(icon, 27);
    }

    /// <summary>A letter, and the feather that makes it urgent.</summary>
    private static void Letter(Icon icon)
    {
        icon.Leaf(8, 14, 41, -34, -0.14f, 19, Palette.Snow);
        icon.Put(-7, -1, 1, -12, () =>
        {
            icon.Form("M-24,-38 H24 V40 H-24Z", Paper, 0.3f);
            icon.Side("M-11,-37 H11 V39 H-11Z", Red);
            icon.Line("M-5,-27 H5 M0,-31 V-20 M-5,-12 L5,-14 M-4,-7 H4 M0,1 V12 M-5,5 H5 M-4,19 L4,23", 2.4f, Palette.Gold.Light(0.4f));
        });
    }

    private static void Swords(Icon icon)
    {
        icon.Glow(0, -8, 30, Palette.Gold);
        // Both swords turn about (0, -6), and the one turned by 42 comes second and lies on top at
        // the crossing.
        foreach (var turn in new[] { -42, 42 })
        {
            icon.Put(0, -6, 1, turn, () =>
            {
                icon.Form("M0,-52 L7,-41 V22 H-7 V-41Z", Steel.Light(0.3f), 1);
                icon.Line("M0,-42 V20", 1.6f, Steel.Dark(0.5f));
                icon.Rod("M0,26 V44", 6, Red);
                icon.Rod("M-13,23 H13", 6, Palette.Gold);
            });
        }

        icon.Sparks((0, -34, 9));
    }

    private static void Scaffold(Icon icon)
    {
        icon.Rod("M-28,-8 V40 M28,-8 V40 M-28,24 H28 M-28,24 L-4,-4", 6, Wood);
        Roof(icon, -14, 0.92f, Blue);
        icon.Put(16, 16, 1, 32, () =>
        {
            icon.Rod("M0,-8 V26", 5, Red);
            icon.Form("M-15,-19 H15 V-4 H-15Z", Steel, 1);
        });
    }

    private static void Sprout(Icon icon)
    {
        // Only the soil is clipped, as it reaches x = 56 and y = 60 while the clip radius is 53.
        // It goes before the stem, whose foot at y = 24 lies below the soil's top edge of about
        // 17.5 and would be buried otherwise.
        Within(icon, () => icon.Form("M-56,40 C-36,10 36,10 56,40 V60 H-56Z", SKColor.Parse("#8A6240")));
        icon.Rod("M0,24 C-3,12 0,2 1,-8", 6, Green);
        icon.Leaf(0, -2, -40, -26, 0.2f, 26, Green);
        icon.Leaf(1, -6, 34, -40, -0.2f, 28, Green);
        foreach (var (x, y) in new[] { (-22, 27), (20, 26), (31, 8) })
        {
            icon.Ball(x, y, 4, 5, Palette.Gold);
        }
    }

    private static void Tower(Icon icon)
    {
        // Roof draws around x = 0 only, so the whole tower is moved left by 9 to make room for the
        // arrow. The lower roof then ends at -9 + 50 * 0.72 = 27, which is the left side of the
        // arrow's shaft.
        icon.Put(-9, 0, 1, 0, () =>
        {
            icon.Form("M-13,-24 H13 V8 H20 V40 H-20 V8 H-13Z", Paper);
            icon.Side("M-5,-18 H5 V-6 H-5Z M-7,20 H7 V39 H-7Z", Red);
            Roof(icon, 12, 0.72f, Palette.Malachite);
            Roof(icon, -24, 0.58f, Palette.Malachite);
        });
        icon.Form("M33,-32 L48,-10 H39 V18 H27 V-10 H18Z", Red, 0.9f);
    }

    private static void Islander(Icon icon) => Within(icon, () =>
    {
        Person(icon, 0, -2, 1.15f, Blue, false);
        // The hat covers the bun and the upper hair that Person has drawn, so it must follow. Its
        // brim ends at about y = -9 in the middle, above the eyes.
        icon.Form("M0,-42 C12,-28 28,-18 44,-13 Q0,-5 -44,-13 C-28,-18 -12,-28 0,-42Z", SKColor.Parse("#DDB25C"));
        icon.Line("M0,-38 L-18,-12 M0,-38 V-11 M0,-38 L18,-12", 1.6f, Palette.Earth);
    });

    private static void Flag(Icon icon)
    {
        Within(icon, () => icon.Form("M-56,44 C-36,14 24,14 56,44 V60 H-56Z", Palette.LightMalachite));
        icon.Form("M-18,-38 C0,-44 18,-22 42,-22 C26,-6 4,-8 -18,4Z", Red, 0.7f);
        icon.Ball(0, -20, 7, Palette.Gold, 0.3f);
        icon.Rod("M-19,-42 V28", 5, Wood);
        icon.Ball(-19, -44, 4.5f, Palette.Gold);
    }

    private static void Home(Icon icon)
    {
        icon.Ball(27, -27, 10, SKColor.Parse("#E8703F"), 0.2f);
        Sea(icon, 14);
        Peak(icon, -28, 20, 0.75f, Palette.Malachite);
        Peak(icon, 24, 20, 0.72f, Palette.Malachite);
        Peak(icon, -5, 18, 1.28f, Palette.DeepAzurite);
        icon.Form("M-44,24 C-40,10 40,10 44,24 C36,36 -36,36 -44,24Z", Palette.Meadow, 0.3f);
        // The house is drawn in larger units and shrunk here, roof included: its eaves reach 50 *
        // 1.1 * 0.42 = 23.1 to each side.
        icon.Put(4, 12, 0.42f, 0, () =>
        {
            icon.Form("M-30,-8 H30 V34 H-30Z", Paper);
            icon.Side("M-9,8 H9 V33 H-9Z", Palette.Cinnabar);
            Roof(icon, -6, 1.1f, Red);
        });
    }
}
