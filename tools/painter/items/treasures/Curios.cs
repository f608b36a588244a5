/*
 * Gives `Family` the numbered drawings of curios, each a delegate that builds its picture from
 * back to front. The mirror borrows its frame from `Treasures.Mirror` and passes in only the face,
 * which is painted after the frame. Where a shape repeats, it is written once around its own
 * origin and `Put` places, scales or turns it.
 */
namespace Cangming.Painter.Items;

/// <summary>What only a merchant wants.</summary>
public sealed class Curios : Family
{
    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (107302, icon =>
        {
            icon.WineJar(SKColor.Parse("#6F8A7C"), Signs.Wave);
            foreach (var (x, y, size) in new[] { (-34f, 30f, 7f), (-26f, 42f, 5f), (34f, -2f, 6f), (40f, 10f, 4.5f), (-38f, 16f, 4f) })
            {
                icon.Ball(x, y, size, SKColor.Parse("#E4D8BC"), 0);
            }

            icon.Rod("M30,54 C26,40 40,34 36,20", 5, SKColor.Parse("#4F9A6A"));
        }),
        (107303, icon => Treasures.Mirror(icon, SKColor.Parse("#A88A48"), () =>
        {
            icon.Ball(0, -8, 34, SKColor.Parse("#8AA87C"), 0.2f);
            for (var curl = 0; curl < 6; curl++)
            {
                // `Put` takes the mirror's middle, (0, -8), as origin, so the curls turn around
                // the mirror and not around the picture. Six steps of 60 degrees close the circle;
                // the first curl lies 21 above that middle, at y -29.
                icon.Put(0, -8, 1, curl * 60, () => icon.Sign(Signs.Spiral, 0, -21, 7, SKColor.Parse("#4A5F3A"), 3.6f));
            }

            icon.Ball(0, -8, 8, SKColor.Parse("#A88A48"));
        })),
        (107304, icon =>
        {
            var clay = SKColor.Parse("#8A98A0");
            icon.Form("M-34,-40 L-22,-56 H48 L40,-30Z", clay.Dark(0.25f));
            icon.Ball(-2, 6, 48, clay, 0);
            // This paint is released when the delegate ends. The rim must follow the ball, which
            // would otherwise cover it.
            using var rim = clay.Dark(0.5f).Line(3);
            icon.Canvas.DrawCircle(-2, 6, 38, rim);
            icon.Form("M-30,8 C-18,-14 10,-14 18,2 L32,-12 V24 L18,12 C10,26 -18,28 -30,8Z", clay.Light(0.35f), 0.5f);
            icon.Line("M-19,4 v1 M-6,-4 C0,2 0,10 -6,16", 4, clay.Dark(0.6f));
        }),
        (107305, icon =>
        {
            // The largest drop comes last and so lies in front of the others. Its outline spans y
            // -38 to 36 around its own origin, which at (8, 20) and scale 1 becomes -18 to 56.
            foreach (var (x, y, scale) in new[] { (-22f, -14f, 0.8f), (24f, -22f, 0.66f), (8f, 20f, 1f) })
            {
                icon.Put(x, y, scale, 0, () => icon.Form("M0,-38 C10,-20 26,-6 26,10 A26,26 0 0 1 -26,10 C-26,-6 -10,-20 0,-38Z", SKColor.Parse("#C4DCEC"), 1));
            }

            icon.Shine(0, 22, 5, 9);
            icon.Sparks((40, 10, 8), (-40, 24, 8));
        }),
        (107306, icon => icon.Put(0, 0, 1, -24, () =>
        {
            // The outline, its grain and its sparks are all drawn nearly level inside one `Put`,
            // so the turn of -24 tilts them together.
            icon.Form("M-58,-14 L-40,-18 L-44,-8 L44,-22 L38,-10 L56,-12 L50,4 L58,16 L-40,24 L-48,12 L-60,14 L-52,0Z", SKColor.Parse("#7A6A86"));
            icon.Line("M-44,2 C-14,-6 14,4 46,-6 M-38,14 C-8,8 18,14 48,8", 2.2f, SKColor.Parse("#453A54"));
            icon.Sparks((-28, 4, 10), (0, 0, 12), (30, -2, 10));
        })),
        (107307, icon =>
        {
            icon.Glow(0, 4, 58, SKColor.Parse("#FFE9B0"));
            icon.Ball(0, 6, 48, 34, SKColor.Parse("#3A3F4A"), 0.9f);
            icon.Sparks((-8, 10, 8), (14, 0, 6), (22, 18, 7), (-26, 14, 5));
        }),
        (107308, icon =>
        {
            icon.Rock(0, 4, 1.04f, SKColor.Parse("#3F6F7A"));
            icon.Form("M-40,4 C-22,-22 22,-22 40,4 C22,30 -22,30 -40,4Z", SKColor.Parse("#F0F0DC"), 0.4f);
            // The white is about 39 high at its middle, so a ball of radius 19 just fits between
            // the lids. The darker ball and the shine follow, each smaller than the last.
            icon.Ball(0, 4, 19, SKColor.Parse("#2F9AA8"), 0);
            icon.Ball(0, 4, 9, SKColor.Parse("#14303A"), 0);
            icon.Shine(-7, -4, 5, 3);
        }),
    ];
}
