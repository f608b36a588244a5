/*
 * Paints bags, boxes and baskets, each as a delegate listed under its item number for the `Family`
 * base. A container is built from its back or lid to its front, and ties, seals, clasps and labels
 * come last because they lie over the seams. Most take one local colour and derive lighter and
 * darker sides from it, so changing that colour keeps the shading in step. No state passes from
 * one drawing to another.
 */
namespace Cangming.Painter.Items;

/// <summary>What is opened to see what is in it.</summary>
public sealed class Luggage : Family
{
    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (107101, icon =>
        {
            icon.Form("M-24,-34 C-54,-10 -58,44 -30,54 C-12,58 12,58 30,54 C58,44 54,-10 24,-34Z", SKColor.Parse("#B4905C"));
            icon.Form("M-34,6 L-10,0 L-8,26 L-34,28Z", SKColor.Parse("#5F8A86"), 0.2f);
            icon.Form("M8,14 L32,10 L36,36 L12,40Z", SKColor.Parse("#B8604A"), 0.2f);
            icon.Line("M-30,2 L-14,-2 M-30,32 L-12,30 M12,10 L30,6 M14,44 L34,40", 2, SKColor.Parse("#F0E0B8"));
            icon.Form("M-26,-54 C-10,-46 10,-46 26,-54 C24,-44 18,-38 16,-32 H-16 C-18,-38 -24,-44 -26,-54Z", SKColor.Parse("#C9A46C"));
            // The neck ends at y -32 and the body begins at -34. The cord, 6 wide, goes over both
            // to cover the seam.
            icon.Rod("M-20,-32 C-8,-28 8,-28 20,-32", 6, Palette.Cinnabar);
        }),
        (107102, icon =>
        {
            var wood = SKColor.Parse("#B08048");
            // Top, side and front are three shades of one wood: lighter, darker and plain. They
            // share corners, such as (42, -28), so a corner moved in one face must be moved in its
            // neighbours or a gap opens.
            icon.Form("M-50,-28 L-34,-46 H54 L42,-28Z", wood.Light(0.25f));
            icon.Form("M42,-28 L54,-46 V24 L42,46Z", wood.Dark(0.3f));
            icon.Form("M-50,-28 H42 V46 H-50Z", wood);
            icon.Line("M-48,-4 H40 M-48,20 H40", 2.6f, wood.Dark(0.5f));
            icon.Form("M-50,-28 H-38 V46 H-50Z M30,-28 H42 V46 H30Z", wood.Dark(0.12f));
            // Two equal strips cross at (-4, 8), close to the middle of the front, turned 45
            // degrees each way. The seal below uses the same point and comes after them to cover
            // the crossing.
            icon.Put(-4, 8, 1, 45, () => icon.Form("M-6,-34 H6 V34 H-6Z", SKColor.Parse("#F0E4C4"), 0.3f));
            icon.Put(-4, 8, 1, -45, () => icon.Form("M-6,-34 H6 V34 H-6Z", SKColor.Parse("#F0E4C4"), 0.3f));
            icon.Ball(-4, 8, 9, Palette.Cinnabar, 0.3f);
        }),
        (107103, icon =>
        {
            icon.Rod("M-54,54 L48,-54", 6, SKColor.Parse("#8A6238"));
            icon.Form("M-2,-22 C-40,-14 -54,20 -38,42 C-18,56 26,56 40,40 C52,18 34,-14 2,-22Z", SKColor.Parse("#3F7A86"));
            icon.Form("M0,-20 C-14,-40 -36,-38 -34,-26 C-26,-18 -12,-16 0,-20Z", SKColor.Parse("#4F8F9A"));
            icon.Form("M0,-20 C14,-40 40,-36 36,-22 C26,-16 12,-16 0,-20Z", SKColor.Parse("#4F8F9A"));
            // Both ears of the cloth end at (0, -20), and the knot is painted there afterwards to
            // hide their points.
            icon.Ball(0, -20, 8, SKColor.Parse("#4F8F9A"), 0.4f);
            icon.Line("M-4,-10 C-18,6 -22,22 -20,38 M6,-10 C18,4 22,20 20,36", 2.6f, SKColor.Parse("#1F4A54"));
            icon.Sign(Signs.Cloud, 0, 22, 11, SKColor.Parse("#E0ECE4"), 2.8f);
        }),
        (107104, icon =>
        {
            var lacquer = SKColor.Parse("#7A2F3A");
            icon.Form("M-46,-8 C-50,-40 50,-40 46,-8Z", lacquer.Light(0.1f), 0.9f);
            icon.Form("M-48,-8 H48 L44,44 H-44Z", lacquer, 0.9f);
            icon.Line("M-36,-14 C-32,-28 32,-28 36,-14 M-40,4 H40 M-38,36 H38", 3, Palette.Gold);
            icon.Sign(Signs.Wave, -22, 21, 9, Palette.Gold, 3);
            icon.Sign(Signs.Wave, 24, 21, 9, Palette.Gold, 3);
            // The clasp spans y -16 to 16, across the line at -8 where lid and box meet, so it can
            // only be painted after both and after their gold lines.
            icon.Form("M-10,-16 H10 V8 L0,16 L-10,8Z", Palette.Gold, 1);
            icon.Line("M0,-6 V2", 4, Palette.Ink);
        }),
        (107105, icon =>
        {
            var wicker = SKColor.Parse("#D8B060");
            icon.Glow(0, -26, 40, SKColor.Parse("#FFF6C8"));
            icon.Form("M-42,-16 L-30,-52 H42 L46,-16Z", wicker.Dark(0.15f));
            icon.Form("M-48,-12 H48 L42,48 H-42Z", wicker, 0.8f);
            for (var row = 0; row < 4; row++)
            {
                // Each row starts 1 further right and its last wave is 2 shorter, so it also ends
                // 1 further left and follows the narrowing basket. Row 0 runs from -44 to 42: six
                // waves of 12 and one of 14. Row 3 runs from -41 to 39.
                icon.Line(FormattableString.Invariant($"M{-44 + row},{2 + row * 12} q6,6 12,0 q6,-6 12,0 q6,6 12,0 q6,-6 12,0 q6,6 12,0 q6,-6 12,0 q6,6 {14 - row * 2},0"), 2.4f, wicker.Dark(0.45f));
            }

            // The label comes after the weave, which would otherwise run across it. Its middle is
            // at y -1, where the sign is set.
            icon.Form("M-14,-18 H14 V16 H-14Z", SKColor.Parse("#F4ECD8"), 0.4f);
            icon.Sign(Signs.Cloud, 0, -1, 9, Palette.Cinnabar, 3);
            icon.Sparks((-24, -34, 12), (10, -42, 9), (30, -28, 11), (0, -28, 7));
        }),
    ];
}
