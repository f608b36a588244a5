/*
 * Paints hairstyles, each held as a delegate that draws one complete style onto the canvas it is
 * given. Positions are absolute, so a style fits only a head painted at the same place and scale.
 * Within a style the order of calls is the order of layers: what comes later covers what came
 * before. The styles of FestiveHair follow the ones written here, and a second array joins each
 * style with trinkets in a flower colour.
 */
namespace Cangming.Painter.People;

/// <summary>How women do their hair, from the plainest to the finest.</summary>
public static class WomenHair
{
    /// <summary>
    /// Static fields are set in the order they are written, and Adorned reads this array at once,
    /// so All has to stay above it; moved below, it would still be null there.
    /// </summary>
    public static readonly Action<SKCanvas>[] All =
    [
        // A low knot and a wooden pin.
        canvas =>
        {
            canvas.DrawBun(new(226, 112), 44, 40, 48);
            canvas.DrawPin(new(206, 68), new(262, 112), Metal.Wood, PinHead.Plain);
            canvas.DrawParted();
            canvas.DrawLock(4, new(106, 170), new(100, 204), new(106, 234));
        },
        // Two small knots with red ribbons: hardly grown up.
        canvas =>
        {
            foreach (var (x, turn) in new[] { (112f, -28f), (214f, 26f) })
            {
                canvas.DrawBun(new(x, 92), 42, 44, turn);
                // The turn of the knot also pushes its bow outwards: 112 - 2.8 gives 109.2 on the
                // left, 214 + 2.6 gives 216.6 on the right.
                canvas.DrawBow(new(x + turn * 0.1f, 88), 15, Palette.Cinnabar.Light(0.08f));
            }

            canvas.DrawParted(150);
            canvas.DrawFringe(-2);
        },
        // A kerchief, as worn on the boats.
        canvas =>
        {
            canvas.DrawBun(new(176, 78), 46, 34, 10);
            canvas.DrawParted(140);
            canvas.DrawKerchief(SKColor.Parse("#B65F45"));
            canvas.DrawLock(5, new(110, 128), new(100, 166), new(107, 204), new(100, 228));
        },
        canvas =>
        {
            canvas.DrawParted(154);
            canvas.DrawFringe(-4);
            canvas.DrawBraid(21, new(226, 202), new(240, 256), new(226, 316), new(234, 392));
            canvas.DrawFlower(new(230, 208), 9, SKColor.Parse("#F2D06B"));
        },
        canvas =>
        {
            canvas.DrawBraid(17, new(96, 200), new(84, 256), new(94, 316), new(86, 378));
            canvas.DrawBraid(18, new(228, 204), new(244, 262), new(232, 320), new(242, 384));
            // Drawn after the braids so that the hair of the head covers their upper ends; the
            // bows come last, to lie over the tips.
            canvas.DrawParted(147);
            canvas.DrawFringe(-10, 112, 196);
            canvas.DrawBow(new(86, 372), 13, SKColor.Parse("#4E8C86"));
            canvas.DrawBow(new(242, 376), 13, SKColor.Parse("#4E8C86"));
        },
        // Quickly put up, with whatever was at hand: a green twig.
        canvas =>
        {
            canvas.DrawLock(6, new(104, 140), new(96, 184), new(104, 226), new(96, 262));
            canvas.DrawSwept(new(170, 64));
            canvas.DrawBun(new(172, 76), 54, 38, 12);
            canvas.DrawPin(new(140, 78), new(208, 42), Metal.Bamboo, PinHead.Leaf);
            canvas.DrawLock(4, new(190, 122), new(206, 146), new(206, 178), new(213, 200));
        },
        canvas =>
        {
            canvas.DrawParted(130, 1);
            canvas.DrawFall(32, new(228, 194), new(246, 250), new(232, 310), new(240, 408));
            canvas.DrawTie(new(235, 288), 36, SKColor.Parse("#E7D9B5"));
        },
        // A neat knot with a comb: the aunt who keeps the keys.
        canvas =>
        {
            canvas.DrawSwept(new(168, 64), -4);
            canvas.DrawBun(new(168, 78), 64, 36);
            canvas.DrawComb(new(160, 66), 36, -4, Metal.Jade);
        },
        canvas =>
        {
            canvas.DrawRing(new(190, 48), 46, 60, 15, 32);
            canvas.DrawParted(140);
            canvas.DrawLock(30, new(182, 92), new(140, 108), new(112, 138), new(103, 180));
            canvas.DrawFlower(new(196, 80), 12, Palette.Blossom, 2);
            canvas.DrawLeaves(new(206, 88), 14, 20, 60);
            canvas.DrawPearls(new(206, 92), 38, Palette.Cinnabar, 3);
        },
        canvas =>
        {
            canvas.DrawBun(new(164, 82), 52, 62);
            canvas.DrawParted(147);
            // One knot is painted before the parted hair and one after it, so the first rises from
            // behind and this one sits in front.
            canvas.DrawBun(new(162, 84), 66, 30);
            canvas.DrawPin(new(150, 60), new(212, 48), Metal.Silver, PinHead.Cloud);
            // Starts just beside the head of the silver pin at (212, 48), so the two have to be
            // moved together.
            canvas.DrawPearls(new(220, 50), 48, Palette.Azurite.Light(0.2f), 2);
            canvas.DrawPin(new(170, 56), new(112, 52), Metal.Silver);
        },
        // Half up, with a wide bow.
        canvas =>
        {
            canvas.DrawLock(10, new(102, 176), new(94, 230), new(102, 290), new(92, 344));
            canvas.DrawLock(11, new(222, 190), new(230, 240), new(220, 300), new(230, 352));
            canvas.DrawBow(new(184, 70), 40, SKColor.Parse("#C9DCE2"));
            canvas.DrawParted(147);
            canvas.DrawFringe(-6);
        },
        .. FestiveHair.All,
    ];

    private static readonly SKColor[] Blossoms = [.. new[] { "#E8788A", "#D9503F", "#F0A0A8", "#C9588F", "#F08A6A" }.Select(SKColor.Parse)];

    /// <summary>
    /// Adding delegates makes one that runs the hair first and the trinkets second, so the trinkets
    /// lie on top. The five colours repeat by position: style 7 takes colour 2. Inserting a style
    /// in All therefore recolours those after it.
    /// </summary>
    public static readonly Action<SKCanvas>[] Adorned = [.. All.Select((hair, i) => hair + (canvas => canvas.DrawTrinkets(Blossoms[i % Blossoms.Length])))];
}
