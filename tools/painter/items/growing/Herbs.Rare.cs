/*
 * Paints the rarer plants, whose methods are listed by number in the table All and reached through
 * it. The drawings keep nothing between calls, and several take their leaves from the shared
 * colours Green and Deep. Each goes from back to front around the centre at (0, 0). The layered
 * flowers are rings or fans of petals with the longest first, so that shorter ones in front leave
 * the tips behind them in sight.
 */
namespace Cangming.Painter.Items;

public sealed partial class Herbs
{
    private static void TideOrchid(Icon icon)
    {
        foreach (var (x, y, bend) in new[] { (-50f, 14f, -0.25f), (50f, 10f, 0.25f), (-34f, -30f, -0.15f), (30f, 34f, 0.2f) })
        {
            icon.Leaf(0, 54, x, y, bend, 11, Deep);
        }

        icon.Stem("M0,54 C-4,24 -2,6 4,-14", 3.6f);
        var blue = SKColor.Parse("#A9CDEB");
        icon.Petals(6, -20, 5, 36, 19, blue, 0);
        icon.Form("M6,-22 C16,-20 18,-6 6,2 C-6,-6 -4,-20 6,-22Z", SKColor.Parse("#4F7FC0"));
        icon.Ball(6, -20, 5, Palette.Gold);
    }

    private static void StarVine(Icon icon)
    {
        icon.Leaf(26, -30, 54, -48, -0.1f, 18, Green);
        icon.Leaf(-34, 22, -54, 46, 0.1f, 18, Green);
        icon.Leaf(-22, -36, -40, -56, 0.1f, 16, Green);
        var bark = SKColor.Parse("#3F6A78");
        icon.Rod("M-44,36 C-10,56 44,44 42,4 C40,-34 -8,-46 -28,-22 C-44,0 -22,28 4,22 C24,16 22,-8 4,-8 C-8,-8 -10,6 0,8", 11, bark);
        // The sparks are placed by hand along the vine, not worked out from its path. If the path
        // changes, these points must change as well.
        foreach (var (x, y) in new[] { (-30f, 42f), (-4f, 48f), (26f, 38f), (42f, 14f), (36f, -18f), (12f, -36f), (-16f, -32f), (-35f, -6f), (-24f, 16f), (4f, 22f), (18f, 4f) })
        {
            icon.Spark(x, y, 6);
        }
    }

    private static void SmokeMoss(Icon icon)
    {
        var violet = SKColor.Parse("#9A74C4");
        icon.Smoke(-14, 0, 50, violet);
        icon.Smoke(16, -6, 44, violet.Light(0.2f));
        // The stone goes over the smoke, which then seems to rise from behind it, and the moss in
        // turn hides the stone's upper edge.
        icon.Form("M-46,40 C-48,16 -24,6 -4,8 C20,2 46,16 48,38 C40,52 -36,54 -46,40Z", SKColor.Parse("#7C8684"));
        icon.Form("M-48,32 C-50,12 -36,0 -24,4 C-16,-8 4,-8 10,0 C22,-6 40,6 40,16 C50,20 52,30 48,36 C40,28 34,38 28,28 C20,38 12,26 4,34 C-6,24 -12,36 -20,28 C-28,40 -38,26 -48,32Z", violet);
        foreach (var (x, y) in new[] { (-32f, 14f), (-14f, 8f), (4f, 12f), (22f, 10f), (36f, 22f), (-4f, 22f) })
        {
            icon.Ball(x, y, 3.4f, violet.Light(0.45f));
        }
    }

    private static void FrostLotus(Icon icon)
    {
        icon.Form("M-56,34 C-40,18 40,18 56,34 C40,54 -40,54 -56,34Z", Deep);
        icon.Line("M0,34 L-40,30 M0,34 L40,30 M0,34 L-18,46 M0,34 L20,46", 1.8f, Green.Light(0.3f));
        var ice = SKColor.Parse("#BFE0EE");
        // Three fans, each shorter, paler and a little lower than the one before. Start angle and
        // spread belong together: -70 with 140, -46 with 92, -50 with 100. The spread is twice the
        // start without its sign, which keeps a fan even about the upright.
        icon.Petals(0, 28, 5, 56, 26, ice.Dark(0.08f), -70, 0.95f, 140);
        icon.Petals(0, 30, 4, 48, 24, ice, -46, 0.85f, 92);
        icon.Petals(0, 32, 3, 34, 20, ice.Light(0.5f), -50, 0.8f, 100);
        icon.Sign(Signs.Snow, 0, -2, 9, SKColor.Parse("#3F86B8"), 2.2f);
        icon.Sparks((-30, -36, 8), (36, -28, 6));
    }

    private static void ThunderFruit(Icon icon)
    {
        icon.Stem("M2,-28 C2,-42 10,-48 16,-54", 5, SKColor.Parse("#7A5A3C"));
        icon.Leaf(4, -34, 44, -46, -0.15f, 20, Green);
        icon.Leaf(2, -32, -36, -48, 0.15f, 18, Green);
        icon.Ball(0, 12, 42, 40, SKColor.Parse("#5F4A9C"));
        icon.Form("M10,-22 L-18,14 H0 L-10,44 L22,4 H4Z", SKColor.Parse("#FFD75E"), 0.9f);
    }

    private static void GoldenMushroom(Icon icon)
    {
        var gold = SKColor.Parse("#D9A03C");
        icon.Form("M-8,54 C-10,30 -6,10 -2,-6 L10,-6 C8,14 10,34 12,54Z", SKColor.Parse("#A9713C"));
        // Caps go from the lowest to the highest, which is also the largest. size scales the cap
        // and its pattern together.
        foreach (var (x, y, size) in new[] { (20f, 26f, 0.62f), (-20f, 8f, 0.74f), (4f, -22f, 1.05f) })
        {
            icon.Put(x, y, size, 0, () =>
            {
                icon.Form("M-44,8 C-48,-20 -20,-30 0,-30 C22,-30 48,-18 44,8 C36,18 -34,18 -44,8Z", gold, 0.8f);
                icon.Line("M-36,6 A12,12 0 0 1 -14,6 A12,12 0 0 1 8,6 A12,12 0 0 1 32,6 M-26,-8 A11,11 0 0 1 -4,-8 A11,11 0 0 1 18,-8 M-14,-20 A9,9 0 0 1 6,-20", 3, gold.Dark(0.45f));
            });
        }

        icon.Spark(-22, -42, 8);
    }

    private static void DragonFern(Icon icon)
    {
        icon.Glow(0, 0, 54, SKColor.Parse("#F08A3C").Fade(0.6f));
        foreach (var (side, path) in new[] { (-1, 1f), (1, 0.9f) })
        {
            for (var i = 0; i < 6; i++)
            {
                // Leaf pairs climb 13 units a step and move outwards with the square of i. For
                // side 1 and i = 5 the root is (6 + 22.5, 46 - 65) = (28.5, -19), and the outer
                // tip lies at x = 28.5 + 17.5 * 0.9 = 44.25. Leaves shorten towards the top, and
                // from i = 4 they are brown. path makes the right side a tenth shorter than the
                // left.
                var (x, y) = (side * (6 + i * i * 0.9f), 46 - i * 13f);
                icon.Leaf(x, y, x + side * (30 - i * 2.5f) * path, y - 10, side * 0.12f, 11, i < 4 ? Deep : SKColor.Parse("#A07A3C"));
                icon.Leaf(x, y, x - side * (20 - i * 2.4f) * path, y - 13, side * -0.12f, 9, i < 4 ? Deep : SKColor.Parse("#A07A3C"));
            }
        }

        foreach (var side in new[] { 1f, -1f })
        {
            icon.Put(0, 0, side, 0, () => icon.Rod("M4,54 C6,20 18,-10 32,-32 C42,-52 18,-58 18,-42 C18,-34 30,-34 28,-42", 5, SKColor.Parse("#C0603A")));
        }

        icon.Sparks((0, -20, 8), (-2, 8, 5));
    }

    private static void AbyssFlower(Icon icon)
    {
        icon.Stem("M-30,54 C-10,44 -4,30 0,12", 5, SKColor.Parse("#2F5F6E"));
        icon.Leaf(-22, 50, -54, 20, 0.2f, 16, SKColor.Parse("#2F6A74"));
        var night = SKColor.Parse("#3A4A9C");
        // As in FrostLotus, the spread is twice the start without its sign: -78 with 156, -52 with
        // 104, -30 with 60.
        icon.Petals(0, 14, 7, 62, 16, night, -78, 0.95f, 156);
        icon.Petals(0, 16, 5, 54, 19, SKColor.Parse("#A9B8F0"), -52, 0.95f, 104);
        icon.Petals(0, 18, 3, 38, 17, SKColor.Parse("#F0F0FF"), -30, 0.95f, 60);
        icon.Glow(0, -10, 22, SKColor.Parse("#FFF3C0").Fade(0.9f));
        icon.Line("M0,8 L-8,-18 M0,8 L0,-22 M0,8 L8,-18", 2.2f, Palette.Gold);
    }

    private static void TideBlossom(Icon icon)
    {
        var sea = SKColor.Parse("#2F8FB0");
        icon.Petals(0, 0, 9, 56, 26, sea, 0);
        // Nine petals stand 40 degrees apart, so a start of 20 puts this ring in the gaps of the
        // first.
        icon.Petals(0, 0, 9, 42, 22, SKColor.Parse("#7CC8CE"), 20);
        icon.Petals(0, 0, 7, 28, 17, SKColor.Parse("#F4F0E0"), 8);
        icon.Ball(0, 0, 10, Palette.Gold, 0.9f);
        for (var i = 0; i < 9; i++)
        {
            // Steps of 40 degrees put one curl on each of the nine outer petals, at about 45 units
            // from the centre: beyond the second ring's 42 and within the outer 56.
            icon.Put(0, 0, 1, i * 40, () => icon.Line("M-5,-44 C-4,-50 4,-50 4,-45 C4,-42 0,-42 0,-45", 2, Palette.Snow.Fade(0.9f)));
        }
    }

    private static void AbyssFruit(Icon icon)
    {
        icon.Stem("M0,-32 C0,-44 -8,-50 -14,-56", 5, SKColor.Parse("#6A4A3C"));
        icon.Leaf(0, -36, 40, -50, -0.15f, 20, SKColor.Parse("#3F9A8A"));
        icon.Ball(0, 10, 44, 42, SKColor.Parse("#1F5F7C"));
        // The spirals are clipped to an oval 2 units inside the fruit's edge, with the same
        // centre, so both must change together. Restore comes before the glow and the shine, which
        // are drawn without the clip.
        using var fruit = Icon.Oval(0, 10, 42, 40);
        icon.Canvas.Save();
        icon.Canvas.ClipPath(fruit, SKClipOperation.Intersect, true);
        icon.Sign(Signs.Spiral, 2, 12, 40, SKColor.Parse("#BFEFE8").Fade(0.85f), 2.2f);
        icon.Sign(Signs.Spiral, -1, 10, 26, SKColor.Parse("#F4E0A0"), 1.6f);
        icon.Canvas.Restore();
        icon.Glow(2, 12, 16, SKColor.Parse("#FFF6D0"));
        icon.Shine(-20, -14, 10, 6);
    }
}
