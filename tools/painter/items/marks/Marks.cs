/*
 * Makes the small pictures of three folders: category, skill and buff. Set turns a list of
 * drawings into numbered pictures, so a drawing's place in the list decides its file name. Icon
 * fits its 128 units into the smaller side, which lets these drawings use the same coordinates and
 * Icon methods as large ones. Seal and Arrow are patterns filled in with colour, sign or turn; the
 * Draw methods paint one mark each.
 */
namespace Cangming.Painter.Items;

/// <summary>Small signs beside words: kinds of items, of skills, of what lies on a fighter.</summary>
public sealed class Marks : ISubject
{
    /// <summary>
    /// Used for the picture's size and for the icon's scale, which have to agree: 64 / 128 halves
    /// each unit.
    /// </summary>
    private const int Side = 64;

    /// <summary>
    /// Add new marks at the end of a set, since one put in between renumbers those after it. The
    /// pill is category/1.png and the knot category/9.png; buffs count from 0, so 0 points down and
    /// 1 points up.
    /// </summary>
    public IEnumerable<Work> Works =>
    [
        .. Set("category", 1,
            icon => icon.Put(0, 0, 1.08f, 0, () => icon.Pill(SKColor.Parse("#C8503C"), Signs.Spiral)),
            icon => icon.Cluster(SKColor.Parse("#45B0B0"), (-28, 64, 26, -26), (30, 60, 26, 28), (0, 104, 40, 2)),
            DrawSword,
            DrawCharm,
            DrawBox,
            DrawBook,
            DrawPaw,
            DrawSprout,
            DrawKnot),
        .. Set("skill", 1,
            icon => Seal(icon, SKColor.Parse("#2F7A6E"), Signs.Lotus),
            icon => Seal(icon, SKColor.Parse("#A5402A"), Signs.Swords),
            icon => Seal(icon, SKColor.Parse("#34508F"), Signs.Bolt),
            icon => Seal(icon, SKColor.Parse("#5F9A4A"), Signs.Sprout)),
        .. Set("buff", 0,
            icon => Arrow(icon, SKColor.Parse("#C0452C"), 180),
            icon => Arrow(icon, SKColor.Parse("#4FA860"), 0)),
    ];

    /// <summary>
    /// The seed is the place in the list, not the file number. The grade is fixed at 1, so the pill
    /// appears with a clay bottle and no glow or spark.
    /// </summary>
    private static IEnumerable<Work> Set(string folder, int first, params Action<Icon>[] marks) =>
        marks.Select((draw, i) => new Picture($"icons/{folder}/{first + i}.png", Side, Side, canvas => draw(new Icon(canvas, i, 1, Side))));

    /// <summary>A lacquered disc in a gold ring.</summary>
    private static void Seal(Icon icon, SKColor ground, string sign)
    {
        icon.Ball(0, 0, 58, Palette.Gold, 0);
        icon.Ball(0, 0, 47, ground, 0.4f);
        // The dark sign, wider and two units lower, makes the light one stand out. Size 30 triples
        // the pen: 3.6 becomes 10.8 units, or 5.4 pixels at this side.
        icon.Sign(sign, 0, 2, 30, ground.Dark(0.7f), 3.6f);
        icon.Sign(sign, 0, 0, 30, SKColor.Parse("#FFF0C4"), 2.5f);
    }

    /// <summary>
    /// The path points up, and a turn of 180 about the middle makes it point down.
    /// </summary>
    private static void Arrow(Icon icon, SKColor colour, float turn) => icon.Put(0, 0, 1, turn, () =>
        icon.Form("M0,-56 L52,-2 H26 V52 C10,58 -10,58 -26,52 V-2 H-52Z", colour, 0.9f));

    /// <summary>
    /// Drawn upright and turned so that the tip goes to the upper right. The tip at 76 would pass
    /// the edge at 58 if it stood straight; on the diagonal it reaches 76 * 1.04 * 0.707, about 56,
    /// to each side.
    /// </summary>
    private static void DrawSword(Icon icon) => icon.Put(0, 0, 1.04f, 45, () =>
    {
        icon.Form("M0,-76 L13,-58 V22 H-13 V-58Z", SKColor.Parse("#C2D0D8"), 1);
        icon.Side("M0,-72 L11,-56 V22 H0Z", SKColor.Parse("#4F6878").Fade(0.5f));
        icon.Rod("M0,34 V62", 12, SKColor.Parse("#8A5A38"));
        icon.Rod("M-26,26 H26", 11, Palette.Gold);
    });

    private static void DrawCharm(Icon icon) => icon.Put(0, 0, 1, 8, () =>
    {
        icon.Form("M-34,-56 H34 V56 H-34Z", SKColor.Parse("#F0CC6A"));
        icon.Sign(Signs.Writing, 0, 0, 32, Palette.Cinnabar, 3);
    });

    private static void DrawBox(Icon icon)
    {
        var lacquer = SKColor.Parse("#9A4438");
        icon.Form("M-52,-8 C-56,-52 56,-52 52,-8Z", lacquer.Light(0.12f));
        icon.Form("M-54,-10 H54 L48,50 H-48Z", lacquer);
        icon.Line("M-50,8 H50", 6, Palette.Gold);
        // The clasp comes last, from -20 down to 28, over both the seam of the lid and the gold
        // band.
        icon.Form("M-14,-20 H14 V16 L0,28 L-14,16Z", Palette.Gold, 1);
    }

    private static void DrawBook(Icon icon) => icon.Put(0, 0, 1, -8, () =>
    {
        // The pages come first; the cover ends 8 short of them on the right and below, and that
        // strip shows as the thickness of the book.
        icon.Form("M-38,-48 H50 V56 H-38Z", SKColor.Parse("#F0E4C4"));
        icon.Form("M-48,-56 H42 V48 H-48Z", SKColor.Parse("#2F6FA0"));
        icon.Line("M-32,-54 V46 M-48,-34 H-32 M-48,-4 H-32 M-48,26 H-32", 5, SKColor.Parse("#F6ECD0"));
        icon.Form("M-12,-42 H22 V22 H-12Z", SKColor.Parse("#F6ECD0"), 0);
        icon.Line("M5,-32 V12", 6, Palette.Ink.Fade(0.75f));
    });

    private static void DrawPaw(Icon icon)
    {
        var fur = SKColor.Parse("#B07848");
        icon.Form("M0,-8 C24,-8 38,18 36,36 C30,56 10,44 0,44 C-10,44 -30,56 -36,36 C-38,18 -24,-8 0,-8Z", fur);
        foreach (var (x, y) in new[] { (-42f, -2f), (-18f, -36f), (18f, -36f), (42f, -2f) })
        {
            // The outer toes reach 42 + 13 = 55, close to the edge at 58.
            icon.Ball(x, y, 13, 17, fur, 0.5f);
        }
    }

    private static void DrawSprout(Icon icon)
    {
        icon.Form("M-52,40 C-36,16 36,16 52,40 C44,58 -44,58 -52,40Z", SKColor.Parse("#8A6240"));
        icon.Rod("M0,34 V-6", 9, SKColor.Parse("#5FA84A"));
        // The bends have opposite signs because the leaves point opposite ways: both middles sag
        // by 10 units and the tips curve upwards.
        icon.Leaf(0, -2, -50, -38, 0.2f, 34, SKColor.Parse("#5FA84A"));
        icon.Leaf(0, -2, 50, -46, -0.2f, 36, SKColor.Parse("#5FA84A"));
    }

    /// <summary>A red knot with a coin: whatever else a house has.</summary>
    private static void DrawKnot(Icon icon)
    {
        // The cords start inside the coin's disc, which spans -38 to 42 and covers their inner
        // ends.
        icon.Rod("M0,-30 V-56 M-6,36 L-10,56 M6,36 L10,56", 7, Palette.Cinnabar);
        icon.Ball(0, 2, 40, Palette.Gold, 0.6f);
        // The hole is painted on, not cut out, and shares the coin's centre at (0, 2).
        icon.Form("M-13,-11 H13 V15 H-13Z", SKColor.Parse("#8A5A1C"), 0);
    }
}
