/*
 * Pairs the number of each ore with a delegate that paints it, and hands the pairs to the `Family`
 * base through `Items`. Reading the list paints nothing; a picture appears only when its delegate
 * is called with an `Icon`. The delegates share no state and can run in any order, but the calls
 * inside one cannot, since later shapes lie over earlier ones. Coordinates run from an origin in
 * the middle of the drawing, with y growing downward.
 */
namespace Cangming.Painter.Items;

public sealed class Ores : Family
{
    /// <summary>
    /// Each read builds the sequence of pairs anew, so nothing is kept between reads. The number
    /// stands beside its drawing and nowhere else in this class, so moving an entry does not change
    /// which picture belongs to which number.
    /// </summary>
    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (100111, icon =>
        {
            icon.Rock(0, 4, 1, SKColor.Parse("#66727A"));
            icon.Side("M-38,20 C-30,12 -20,20 -10,14 C-4,22 -12,36 -26,38Z M16,-24 C26,-26 34,-16 36,-8 C26,-6 18,-14 16,-24Z", SKColor.Parse("#B5653A").Fade(0.85f));
            icon.Ball(22, 22, 6, SKColor.Parse("#E4D8BC"), 0);
            icon.Ball(33, 14, 4.5f, SKColor.Parse("#E4D8BC"), 0);
        }),
        (100112, icon =>
        {
            icon.Rock(0, 4, 1, SKColor.Parse("#C07A48"), 0.8f);
            icon.Line("M-42,10 C-30,0 -20,18 -8,8 C4,-2 14,16 28,6 C36,0 42,8 46,6 M-36,26 C-24,18 -14,34 0,26 C12,18 24,32 40,24 M-24,-16 C-14,-24 -4,-12 8,-20 C16,-26 22,-18 28,-20", 4, SKColor.Parse("#4FC0A8"));
        }),
        (100113, icon =>
        {
            var stone = SKColor.Parse("#7E9A92");
            // One base colour serves three rocks: the right one is darkened by 0.12, the upper one
            // lightened by the same amount. The upper rock comes last so that it rests over the
            // two below it.
            icon.Rock(-24, 26, 0.58f, stone);
            icon.Rock(28, 28, 0.52f, stone.Dark(0.12f));
            icon.Rock(2, -12, 0.66f, stone.Light(0.12f));
        }),
        (100121, icon =>
        {
            // Both ovals share this paint, which `using` releases when the delegate ends. They go
            // straight to the canvas before the rock, so the rock stands in front of its ripples.
            using var ripple = SKColor.Parse("#7FB8C8").Line(3);
            icon.Canvas.DrawOval(0, 44, 50, 10, ripple);
            icon.Canvas.DrawOval(0, 44, 30, 5, ripple);
            icon.Rock(0, -6, 0.86f, SKColor.Parse("#C4D0D8"), 1);
            icon.Sparks((-28, -34, 10), (30, -10, 7));
        }),
        (100122, icon =>
        {
            icon.Pebble(SKColor.Parse("#C8503C"), SKColor.Parse("#FFC27A"));
            icon.Line("M-30,18 C-16,12 -6,22 8,16 C20,10 30,18 40,12 M-20,28 C-8,24 4,32 18,26", 3, SKColor.Parse("#FFE2B0").Fade(0.8f));
        }),
        (100131, icon =>
        {
            icon.Rock(0, 8, 1, SKColor.Parse("#3F5A78"));
            icon.Form("M-38,-16 L-4,-32 L28,-26 L36,-10 L26,-14 L20,2 L12,-10 L2,-6 L-6,10 L-12,-6 L-24,-4 L-30,6Z", SKColor.Parse("#D4EAF2"), 1);
            // The vapour comes after the rock and the ice, so it veils their upper edges instead
            // of hiding behind them.
            icon.Smoke(-20, -24, 30, SKColor.Parse("#DDF0F6"));
            icon.Smoke(18, -26, 26, SKColor.Parse("#DDF0F6"));
        }),
        (100132, icon =>
        {
            icon.Cluster(SKColor.Parse("#45B0B0"), (-26, 62, 22, -24), (28, 58, 22, 26), (2, 98, 34, 3));
            icon.Line("M-12,6 C-6,-2 2,-2 5,4 C7,10 0,12 -1,8 M-12,6 C-6,14 8,14 16,6", 3, Palette.Snow);
        }),
        (100141, icon =>
        {
            icon.Heap(SKColor.Parse("#5A4A86"));
            icon.Sparks((-18, 10, 9), (10, 0, 8), (26, 26, 9), (-34, 32, 7), (2, 30, 8), (-10, -26, 10), (16, -38, 7), (-24, -46, 5), (32, -18, 6));
        }),
        (100142, icon =>
        {
            icon.Glow(0, 0, 56, SKColor.Parse("#B06AF0").Fade(0.8f));
            var stone = SKColor.Parse("#4A4658");
            icon.Form("M-16,-44 L-40,-34 L-54,0 L-44,36 L-20,48 L-14,20 L-26,4 L-10,-16Z", stone);
            icon.Form("M14,-46 L40,-36 L54,-4 L46,32 L18,48 L26,22 L12,6 L24,-18Z", stone.Light(0.08f));
            // The left piece reaches no further right than x -10 and the right piece no further
            // left than 12, which leaves a crack between them. The bright bolt is painted last, to
            // lie over both wherever it touches them.
            icon.Form("M6,-52 L-14,-4 H0 L-10,50 L18,-10 H4 L16,-50Z", SKColor.Parse("#D9A8FF"), 1);
        }),
        (100151, icon =>
        {
            icon.Form("M-46,22 C-60,2 -42,-18 -28,-20 C-24,-42 6,-48 18,-34 C38,-42 56,-18 46,0 C58,20 38,42 18,38 C2,50 -36,46 -46,22Z", SKColor.Parse("#E0A832"), 1);
            icon.Sign(Signs.Wave, -2, 2, 26, SKColor.Parse("#8A5A14"), 1.8f);
            icon.Shine(-26, -22, 10, 5);
            icon.Sparks((30, -34, 14), (-40, 36, 8));
        }),
        (100152, icon =>
        {
            icon.Form("M-52,2 C-50,-26 -14,-36 12,-22 C28,-14 34,-2 42,-10 C36,-24 42,-34 56,-38 C56,-30 54,-26 50,-22 C56,-20 58,-16 58,-10 C52,-8 50,-6 46,2 C38,26 4,38 -26,30 C-44,26 -54,18 -52,2Z", SKColor.Parse("#CFE4D4"), 1);
            icon.Line("M-50,12 C-34,20 -16,18 -4,8", 3, SKColor.Parse("#6FA58C"));
            icon.Ball(-30, -2, 4, Palette.Moss);
            icon.Shine(-18, -18, 12, 5);
            icon.Line("M-20,-38 C-20,-50 -30,-52 -34,-46 M-20,-38 C-20,-52 -8,-54 -6,-46", 3, SKColor.Parse("#8FC8C8"));
        }),
    ];
}
