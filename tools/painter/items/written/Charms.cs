/*
 * Paints charms by pairing every paper with every power, fifteen in all. Items works out the
 * number from the two positions; its action paints the paper first and then the power's sign on
 * top. The order of Papers and Powers is thus part of the numbering, and each paper has to leave
 * the space around (0,10) fit for a sign.
 */
namespace Cangming.Painter.Items;

/// <summary>Charms to wear: five papers, and a blade, a heart or a cloud drawn on each.</summary>
public sealed class Charms : Family
{
    private static readonly string[] Powers = [Signs.Sword, Signs.Heart, Signs.Cloud];
    private static readonly Action<Icon>[] Papers = [DrawFolded, DrawTablet, DrawMica, DrawPouch, DrawJade];

    // 102181, 102191, 102201, then the next material from 102281 on.
    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
        from material in Enumerable.Range(0, Papers.Length)
        from power in Enumerable.Range(0, Powers.Length)
        select (102181 + 100 * material + 10 * power, new Action<Icon>(icon =>
        {
            Papers[material](icon);
            // Material 4 is DrawJade, by its place in Papers; if that order changes, this test
            // must change with it.
            icon.Sign(Powers[power], 0, 10, 19, material == 4 ? Palette.Gold : Palette.Cinnabar, 2.6f);
        }));

    private static void DrawFolded(Icon icon)
    {
        var paper = SKColor.Parse("#EBC766");
        icon.Form("M-34,-38 L34,-44 L42,44 L-40,50Z", paper.Dark(0.18f));
        icon.Form("M-38,-28 L38,-34 L44,40 L-34,46Z", paper, 0.8f);
        // The flap's point stops at y -10, above the middle of the sign.
        icon.Side("M-38,-28 L38,-34 L0,-10Z", paper.Light(0.4f));
        icon.Line("M-38,-28 L0,-10 L38,-34", 2.2f, paper.Dark(0.5f));
    }

    private static void DrawTablet(Icon icon)
    {
        // The cord comes before the wood, which covers its lower end; the dark hole is then
        // painted where the cord would pass through.
        icon.Rod("M0,-36 C-16,-46 -10,-58 0,-57 C10,-58 16,-46 0,-36", 4, Palette.Cinnabar);
        var wood = SKColor.Parse("#C4A070");
        icon.Form("M-20,-44 H20 L34,-30 V44 C20,52 -20,52 -34,44 V-30Z", wood, 0.7f);
        icon.Line("M-24,-26 C-20,0 -26,20 -24,42 M24,-26 C20,0 26,20 24,42", 2, wood.Dark(0.35f));
        icon.Ball(0, -34, 4.5f, SKColor.Parse("#5A3C24"), 0);
    }

    private static void DrawMica(Icon icon)
    {
        icon.Form("M-10,-52 L26,-46 L44,-14 L38,30 L12,52 L-26,46 L-44,12 L-38,-30Z", SKColor.Parse("#D4DEE8"), 1);
        // The pale facet and the lines after it share the corner (2,-22) and points of the
        // outline, so move them together.
        icon.Side("M-10,-52 L26,-46 L2,-22 L-38,-30Z", Palette.Snow.Fade(0.7f));
        icon.Line("M-38,-30 L2,-22 L26,-46 M2,-22 L44,-14", 1.8f, SKColor.Parse("#8FA8C0"));
        icon.Sparks((-26, 30, 8), (30, -28, 9));
    }

    private static void DrawPouch(Icon icon)
    {
        var leather = SKColor.Parse("#8FB4C4");
        icon.Rod("M-8,-34 C-26,-46 -34,-44 -38,-32 M8,-34 C26,-46 34,-44 38,-32", 4, Palette.Gold);
        icon.Form("M-24,-52 C-10,-46 10,-46 24,-52 C22,-42 16,-36 14,-30 C50,-12 50,40 26,50 C10,56 -10,56 -26,50 C-50,40 -50,-12 -14,-30 C-16,-36 -22,-42 -24,-52Z", leather, 0.9f);
        // Tied last, across the neck at its narrowest, so that it covers the inner ends of the
        // strings.
        icon.Rod("M-16,-31 C-6,-27 6,-27 16,-31", 6, Palette.Gold);
    }

    private static void DrawJade(Icon icon)
    {
        icon.Rod("M0,-44 V-58", 4, Palette.Cinnabar);
        icon.Form("M-26,-46 C-14,-40 14,-40 26,-46 C28,-34 34,-30 42,-28 C36,-12 36,24 42,38 C30,40 28,46 24,54 C12,48 -12,48 -24,54 C-28,46 -30,40 -42,38 C-36,24 -36,-12 -42,-28 C-34,-30 -28,-34 -26,-46Z", SKColor.Parse("#5FC4BC"), 1);
        icon.Ball(0, -30, 6, Palette.Gold);
    }
}
