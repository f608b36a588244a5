/*
 * Paints the emblems that show people, writings and ceremonial things. Works names these methods,
 * and Medal calls them once ring and enamel are on the canvas, with the origin at the medal's
 * centre and y growing downwards. They keep nothing between calls: depth comes from order alone,
 * as later shapes cover earlier ones. Person is a building block for Kin and Islander, and Roof
 * closes the buildings of Gate and Hall.
 */
namespace Cangming.Painter.Items;

/// <summary>The family's people, and its records.</summary>
public sealed partial class Emblems
{
    /// <summary>
    /// Draws a bust around its own origin, which Put moves and scales. The face must follow the
    /// large ball of hair, for it covers the middle and leaves a rim. isWoman changes only the bun,
    /// 12 wide against 7.5, and the pin, which then slants and reaches further.
    /// </summary>
    private static void Person(Icon icon, float x, float y, float scale, SKColor robe, bool isWoman) => icon.Put(x, y, scale, 0, () =>
    {
        icon.Form("M-8,14 C-26,18 -30,32 -31,70 H31 C30,32 26,18 8,14Z", robe);
        icon.Line("M-9,16 L1,32 M9,16 L-8,44", 4, Paper);
        icon.Ball(0, -22, isWoman ? 12 : 7.5f, 8, Hair, 0.3f);
        icon.Rod(isWoman ? "M-17,-26 L17,-19" : "M-11,-20 H11", 2.4f, Palette.Gold);
        icon.Ball(0, -1, 18, 17, Hair, 0.2f);
        using var face = Shapes.Svg("M0,-10 C4,-4 10,-2 14,-1 C15,22 -15,22 -14,-1 C-10,-2 -4,-4 0,-10Z");
        icon.Canvas.FillPlain(face, Skin.Light(0.4f), Skin);
        icon.Line("M-9,3 Q-6,1 -3.5,3 M9,3 Q6,1 3.5,3", 1.8f, Palette.Ink);
        icon.Line("M-2.5,10 Q0,11.6 2.5,10", 1.8f, Red);
    });

    /// <summary>
    /// The robes run past the enamel: the man's hem lies at -10 + 70 * 1.05 = 63.5, beyond the clip
    /// radius of 53. The man comes second and covers the woman's robe where they overlap.
    /// </summary>
    private static void Kin(Icon icon) => Within(icon, () =>
    {
        Person(icon, 21, -9, 0.95f, SKColor.Parse("#F0C8B8"), true);
        Person(icon, -17, -10, 1.05f, SKColor.Parse("#4FA0A8"), false);
    });

    /// <summary>Slips of bamboo, a name on each.</summary>
    private static void Roster(Icon icon) => icon.Put(0, -4, 1, -6, () =>
    {
        for (var slip = -2; slip <= 2; slip++)
        {
            // Slips are 14 wide and stand 15 apart, from x = -30 to 30. A remainder keeps its sign
            // in C#, so slip -1 gives -2 and sits higher, slip 1 gives 2 and sits lower, and the
            // others give 0.
            icon.Put(slip * 15, slip % 2 * 2, 1, 0, () =>
            {
                icon.Form("M-7,-35 H7 V36 H-7Z", SKColor.Parse("#E9CF86"));
                icon.Line("M-2.5,-15 H2.5 M0,-15 V-9 M-2.5,-3 H2.5 M-2,3 L2,1 M0,9 V14", 2.2f, Palette.Ink.Fade(0.8f));
            });
        }

        icon.Rod("M-39,-24 H39 M-39,24 H39", 2.6f, Palette.Malachite);
    });

    /// <summary>The gate stands open, with a lantern for those who come late.</summary>
    private static void Gate(Icon icon)
    {
        icon.Glow(0, 16, 34, SKColor.Parse("#FFE9A8"));
        icon.Rod("M-27,-14 V42 M27,-14 V42", 8, Paper);
        icon.Rod("M-35,-7 H35", 5, Palette.Gold);
        // The tiles end at -17 + 3 * 0.95 = -14.15, just where the posts begin, so roof and posts
        // must move together.
        Roof(icon, -17, 0.95f, Palette.Malachite);
        icon.Line("M0,-4 V32", 2.4f, Palette.DeepGold);
        icon.Ball(0, 12, 12, 11, SKColor.Parse("#E8502F"));
        icon.Rod("M-4,1 H4 M-4,23 H4", 2.4f, Palette.Gold);
    }

    private static void Seal(Icon icon)
    {
        var jade = SKColor.Parse("#9AD6B4");
        icon.Form("M-33,-2 L-22,-14 H22 L33,-2Z", jade.Light(0.3f), 0.9f);
        icon.Form("M-17,-7 C-8,-14 -6,-20 -8,-26 H8 C6,-20 8,-14 17,-7Z", Palette.Gold, 0.9f);
        icon.Ball(0, -33, 15, 11, Palette.Gold);
        icon.Form("M-33,-2 H33 V34 H-33Z", jade, 0.9f);
        // The right stroke is the left one turned half round about (0, 16), the middle of the box:
        // (-24, 26) becomes (24, 6).
        icon.Line("M-24,26 V6 H-6 V20 H-16 V13 M24,6 V26 H6 V12 H16 V19", 3.2f, Palette.Jade);
        icon.Rod("M-7,-21 H7 C30,-30 40,-16 40,-4", 2.4f, Blue);
        icon.Form("M37,-4 H43 L47,18 H34Z", Blue);
    }

    private static void Purse(Icon icon)
    {
        var silk = SKColor.Parse("#F0C860");
        icon.Form("M-12,-18 L-23,-38 Q-12,-44 -6,-37 Q0,-46 7,-37 Q13,-44 23,-38 L12,-18Z", silk);
        icon.Form("M-12,-20 C-44,-2 -44,40 0,40 C44,40 44,-2 12,-20Z", silk, 0.9f);
        icon.Rod("M-15,-19 H15 M12,-19 C26,-22 32,-16 36,-8", 4, Palette.Malachite);
        icon.Ball(0, 11, 17, Red, 0.3f);
        icon.Sign(Signs.Cloud, 0, 11, 11, Paper, 2.2f);
        icon.Sparks((-35, -22, 9), (38, -28, 6));
    }

    /// <summary>The hall of the ancestors.</summary>
    private static void Hall(Icon icon)
    {
        icon.Form("M-32,-10 H32 V32 H-32Z", Paper, 0.2f);
        icon.Form("M-11,4 H11 V32 H-11Z", Red);
        icon.Line("M0,5 V31", 2, Palette.Gold);
        icon.Rod("M-31,-8 V30 M31,-8 V30 M-19,-8 V30 M19,-8 V30", 4, Red);
        icon.Form("M-41,30 H41 V40 H-41Z", Steel);
        Roof(icon, -12, 1, SKColor.Parse("#E8B040"));
    }

    private static void Books(Icon icon)
    {
        icon.Put(10, -2, 1, 14, () => icon.Form("M-25,-34 H27 V36 H-25Z", Palette.LightMalachite));
        icon.Put(-6, -2, 1, -10, () =>
        {
            // The pages lie 5 units right of and below the cover drawn next, so a strip of them
            // shows along those two edges.
            icon.Form("M-22,-31 H31 V40 H-22Z", Paper);
            icon.Form("M-27,-36 H26 V35 H-27Z", Blue);
            icon.Line("M-17,-35 V34 M-26,-22 H-17 M-26,0 H-17 M-26,22 H-17", 2.6f, Paper);
            icon.Form("M-3,-28 H18 V16 H-3Z", Paper, 0);
            icon.Line("M3,-20 H12 M7.5,-23 V-14 M3,-8 L12,-10 M4,-3 H11 M7.5,3 V10 M3,6 H12", 2.2f, Palette.Ink);
        });
        icon.Sparks((38, -32, 8));
    }

    /// <summary>The golden list, with a red flower for the first.</summary>
    private static void Board(Icon icon)
    {
        icon.Form("M-29,-32 H29 V32 H-29Z", SKColor.Parse("#F3CC62"), 0.7f);
        icon.Line("M-17,4 V24 M17,10 V24", 7, Palette.Earth);
        icon.Line("M0,-6 V24", 7, Red);
        icon.Rod("M-35,-32 H35 M-35,33 H35", 6, Wood);
        icon.Rod("M0,-31 Q-14,-14 -29,-26 M0,-31 Q14,-14 29,-26", 4, Red);
        icon.Petals(0, -32, 6, 14, 11, Red);
        icon.Ball(0, -32, 4, Palette.Gold);
    }

    private static void Scroll(Icon icon)
    {
        icon.Form("M-34,-22 H34 V26 H-34Z", Paper, 0.2f);
        icon.Line("M-22,-13 V17 M-12,-13 V8 M-2,-13 V14", 3, Palette.Ink.Fade(0.75f));
        icon.Rod("M-38,-29 V33 M38,-29 V33", 4, Palette.Gold);
        // The thick roller covers the middle of the thin gold one, which is left showing for about
        // 8 units at each end.
        icon.Rod("M-38,-21 V25 M38,-21 V25", 9, Palette.Malachite);
        icon.Put(10, 14, 1, 24, () =>
        {
            icon.Rod("M0,-20 V-60", 5.5f, Red);
            icon.Form("M0,2 C-9,-10 -7,-22 0,-22 C7,-22 9,-10 0,2Z", Hair);
        });
    }
}
