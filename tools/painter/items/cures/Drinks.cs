/*
 * Draws medicine that is drunk or strewn, and the waters for the fields. Most entries take a ready
 * vessel from the icon and differ only in its colour and sign; the others build their own scene
 * from back to front. The waters share Ladle, which adds ornaments by the grade that the item
 * table gives the icon.
 */
namespace Cangming.Painter.Items;

/// <summary>Medicine that isn't a pill: powders, dew, wine and tea.</summary>
public sealed class Drinks : Family
{
    private static readonly SKColor Jade = SKColor.Parse("#6FC09A");
    /// <summary>
    /// Shared by the cup, the tub, the spring and the plainest ladle, so a new shade changes them
    /// all.
    /// </summary>
    private static readonly SKColor Clear = SKColor.Parse("#7FC4DC");

    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (101001, icon => icon.Packet(SKColor.Parse("#D0705A"), Signs.Drop)),
        (101002, icon =>
        {
            icon.Form("M-46,-4 H46 L40,40 C20,52 -20,52 -40,40Z", icon.Ware, 0.9f);
            // The oval hides the straight upper edge of the bowl and becomes its opening, on which
            // the heap then lies.
            icon.Ball(0, -6, 47, 15, icon.Ware.Light(0.4f), 0);
            icon.Form("M-36,-8 C-30,-24 -10,-18 -4,-32 C4,-40 14,-24 12,-18 C24,-20 38,-14 36,-6 C20,4 -20,4 -36,-8Z", SKColor.Parse("#C8A878"), 0.8f);
            icon.Sign(Signs.Bone, 0, 25, 14, SKColor.Parse("#3A5A44"), 3);
        }),
        (101004, icon => icon.Vial(Jade, Signs.Sprout)),
        (101201, icon => icon.Packet(SKColor.Parse("#7FA860"), Signs.Leaf)),
        (101303, icon => icon.WineJar(SKColor.Parse("#D88A78"), Signs.Peach)),
        (101304, icon =>
        {
            icon.Cup(Clear);
            // The splash follows the cup, so that it rises in front of the far rim.
            icon.Form("M-6,-6 C-8,-26 -18,-34 -26,-30 C-22,-46 -4,-46 0,-34 C4,-46 22,-46 26,-30 C18,-34 8,-26 6,-6Z", Clear, 1);
            icon.Spark(0, -52, 8);
        }),
        (101305, icon => icon.Vial(SKColor.Parse("#F0C050"), Signs.Spiral)),
        (101311, icon =>
        {
            // The stem ends at -28, while the fruit drawn after it reaches up to 10 - 40 = -30 and
            // so covers the end.
            icon.Stem("M0,-28 V-48", 5, SKColor.Parse("#7A5A3C"));
            icon.Leaf(0, -36, 38, -50, -0.15f, 18, SKColor.Parse("#4F9A5A"));
            icon.Ball(0, 10, 42, 40, SKColor.Parse("#E0B848"));
            icon.Sign(Signs.Eye, 0, 12, 24, SKColor.Parse("#7A4A14"), 1.9f);
        }),
        (101312, icon => icon.Cup(SKColor.Parse("#B8823C"), () => icon.Leaf(-14, -6, 16, -10, 0.1f, 8, SKColor.Parse("#6F9A4A")))),
        (101313, icon => icon.Vial(SKColor.Parse("#A8C860"), Signs.Leaf)),
        (101511, icon => icon.Packet(SKColor.Parse("#A884C4"), Signs.Flame)),
        (101601, icon =>
        {
            icon.Form("M-54,-6 H54 L44,40 C20,50 -20,50 -44,40Z", SKColor.Parse("#B98A58"));
            icon.Line("M-28,0 L-24,44 M0,4 V48 M28,0 L24,44", 2, SKColor.Parse("#6A4A2C").Fade(0.7f));
            icon.Rod("M-50,16 C-24,26 24,26 50,16", 4, SKColor.Parse("#7A6A5A"));
            // Rim and water are two ovals, 54 by 16 and 46 by 12. What the water leaves free is
            // the wood: 8 at the sides, but 5 behind and 3 in front, as the water lies 1 lower.
            icon.Ball(0, -8, 54, 16, SKColor.Parse("#D0A878"), 0);
            icon.Ball(0, -7, 46, 12, Clear, 0);
            icon.Line("M-24,-8 C-16,-14 -8,-2 0,-8 C8,-14 16,-2 24,-8", 2.6f, Palette.Snow);
        }),
        (101602, icon =>
        {
            icon.Rock(-22, 18, 0.62f, SKColor.Parse("#7E9A92"));
            icon.Rock(26, 12, 0.6f, SKColor.Parse("#6E8A86"));
            // The stream falls in front of both rocks and ends at 30, below the top of the pool at
            // 40 - 14 = 26, so the pool drawn next hides its foot.
            icon.Form("M-10,-40 C4,-50 18,-44 16,-30 C12,-10 18,10 24,30 H-20 C-14,8 -10,-14 -10,-40Z", Clear, 1);
            icon.Ball(0, 40, 54, 14, Clear, 0);
            icon.Line("M-34,40 C-24,34 -14,46 -4,40 C6,34 16,46 26,40", 2.8f, Palette.Snow);
        }),
        (101603, icon =>
        {
            // The outline returns to the middle at (0, -10), which leaves the notch of a lotus
            // leaf at the top.
            icon.Form("M0,-36 C34,-38 58,-14 56,10 C50,38 22,50 0,48 C-24,50 -52,38 -56,10 C-58,-14 -34,-38 0,-36 L0,-10Z", SKColor.Parse("#4F9A6A"));
            icon.Line("M0,6 L-40,-8 M0,6 L40,-8 M0,6 L-30,34 M0,6 L30,34 M0,6 V42", 2.4f, SKColor.Parse("#A8D898"));
            // The dew lies on the point (0, 6) where the veins meet, and hides it.
            icon.Ball(0, 4, 19, 15, SKColor.Parse("#BFE8F4"), 1);
        }),
        (101604, icon =>
        {
            icon.Vial(SKColor.Parse("#CFE6F4"), Signs.Snow);
            icon.Sparks((-36, -30, 9), (36, -20, 8));
        }),
        (101605, icon =>
        {
            icon.Vial(SKColor.Parse("#FFE27A"), Signs.Sun);
            icon.Line("M-50,-30 L-36,-20 M50,-30 L36,-20 M-56,10 H-46 M56,10 H46", 4, SKColor.Parse("#FFD75E"));
        }),
        (101701, icon => icon.WineJar(SKColor.Parse("#B98A5E"), Signs.Pearl)),
        (101702, icon => icon.WineJar(SKColor.Parse("#6F94A8"), Signs.Star)),
        (101703, icon => icon.WineJar(SKColor.Parse("#7A68AC"), Signs.Bolt)),
        (101704, icon => icon.WineJar(SKColor.Parse("#B4603C"), Signs.Flame)),
        (101705, icon => icon.WineJar(SKColor.Parse("#3F7F94"), Signs.Wave)),
        (107001, icon => Ladle(icon, Clear)),
        (107002, icon => Ladle(icon, SKColor.Parse("#D8E4F0"))),
        (107003, icon => Ladle(icon, SKColor.Parse("#4A62B4"))),
    ];

    /// <summary>Half a gourd, full to the brim: water for the fields.</summary>
    private static void Ladle(Icon icon, SKColor water)
    {
        var gourd = SKColor.Parse("#D0A050");
        // Only the gourd is tilted. The drop and the ornaments are drawn after the action, and so
        // stay upright and have to be placed without the turn.
        icon.Put(0, 0, 1, -14, () =>
        {
            // The handle comes first, so that the bowl covers the joint between them.
            icon.Form("M10,-4 C24,-16 38,-14 56,-16 C62,-10 60,0 54,2 C38,4 26,14 14,12Z", gourd);
            icon.Form("M-52,-2 H22 C24,34 2,46 -16,46 C-38,46 -54,30 -52,-2Z", gourd, 0.8f);
            icon.Ball(-15, -3, 38, 13, gourd.Light(0.4f), 0);
            // The water is 6 narrower than the pale oval below it, which remains as the cut edge
            // of the gourd.
            icon.Ball(-15, -2, 32, 9.5f, water, 0);
        });
        icon.Form("M-20,-52 C-12,-42 -8,-36 -8,-31 A11,11 0 0 1 -32,-31 C-32,-36 -28,-42 -20,-52Z", water, 1);
        // The grade comes from the table and not from the icon's number, and is 1 for an icon that
        // the table lacks. Grade 1 stays plain, 2 gets the moon, and 3 or more gets stars instead,
        // never both.
        if (icon.Grade == 2)
        {
            icon.Sign(Signs.Moon, 22, -34, 12, SKColor.Parse("#F8F0C0"), 4);
        }

        if (icon.Grade >= 3)
        {
            // The first two sparks lie on the water and the other three in the air around the
            // drop, so they have to come after both.
            icon.Sparks((-28, 4, 9), (-8, 0, 7), (12, -34, 10), (30, -42, 7), (-42, -36, 7));
        }
    }
}
