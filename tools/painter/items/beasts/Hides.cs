/*
 * Draws what is taken from beasts: skin, shell, web, sinew, feather, and thread or cloth made of
 * it. Hanks and bolts come ready from the icon and need only colours or a pattern, while the rest
 * is drawn here stroke by stroke. There the silhouette comes first and its veins, seams or ties
 * after it, with end points that repeat those of the outline.
 */
namespace Cangming.Painter.Items;

/// <summary>Skins, threads and feathers.</summary>
public sealed class Hides : Family
{
    /// <summary>
    /// Three lines through the middle give six spokes, and two rings sag inwards between them. The
    /// ring corners must lie on the spokes: a slanting one falls 28 in 50, so at x 38 it is at
    /// 21.28, hence 21, and at x 20 at 11.
    /// </summary>
    private const string Web = "M0,-54 V54 M-50,-28 L50,28 M50,-28 L-50,28 M0,-40 C-8,-26 -26,-20 -38,-21 C-30,-8 -30,8 -38,21 C-26,20 -8,26 0,40 C8,26 26,20 38,21 C30,8 30,-8 38,-21 C26,-20 8,-26 0,-40 M0,-22 C-6,-14 -14,-12 -20,-11 C-16,-4 -16,4 -20,11 C-14,12 -6,14 0,22 C6,14 14,12 20,11 C16,4 16,-4 20,-11 C14,-12 6,-14 0,-22";

    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (100311, icon =>
        {
            var skin = SKColor.Parse("#8A7460");
            icon.Form("M-12,-50 C-4,-44 4,-44 12,-50 C18,-40 20,-34 26,-34 C36,-36 46,-46 54,-42 C50,-28 34,-18 32,-4 C32,8 48,22 54,38 C44,44 32,32 22,32 C14,36 8,44 4,56 H-4 C-8,44 -14,36 -22,32 C-32,32 -44,44 -54,38 C-48,22 -32,8 -32,-4 C-34,-18 -50,-28 -54,-42 C-46,-46 -36,-36 -26,-34 C-20,-34 -18,-40 -12,-50Z", skin);
            foreach (var (x, y, size) in new[] { (-12f, -18f, 6f), (10f, -10f, 8f), (-10f, 8f, 9f), (12f, 16f, 6f), (-2f, -30f, 4f), (0f, 28f, 4f) })
            {
                // The spots are flattened to 0.7 of their width, so a size of 8 gives an oval of 8
                // by 5.6 from its middle.
                icon.Canvas.DrawOval(x, y, size, size * 0.7f, skin.Dark(0.45f).Fade(0.7f).Fill());
            }
        }),
        (100312, icon => icon.Hank(SKColor.Parse("#DCE8E4"), SKColor.Parse("#C4DCDC"), Palette.Malachite)),
        (100321, icon =>
        {
            var silver = SKColor.Parse("#A9C0CC");
            icon.Form("M-50,42 C-54,0 -30,-40 50,-52 C40,-34 46,-22 34,-10 C38,2 24,10 22,18 C20,30 4,28 0,34 C-10,46 -30,40 -50,42Z", silver, 1);
            // The ribs fan out from one point just inside the lower left tip and end near the
            // points of the outline, so a change to one needs the other.
            icon.Line("M-48,40 C-24,-4 10,-32 46,-50 M-48,40 C-16,10 12,-6 34,-10 M-48,40 C-20,24 4,20 22,18 M-48,40 C-28,34 -14,34 0,34", 2.6f, SKColor.Parse("#4F6F82"));
            icon.Spark(-18, -14, 12);
        }),
        (100322, icon => icon.Bolt(SKColor.Parse("#9AD8D0"), () => icon.Line("M-30,8 C-22,2 -14,14 -6,8 C2,2 10,14 18,8 C24,4 28,8 34,8 M-34,26 C-26,20 -18,32 -10,26 C-2,20 6,32 14,26 C20,22 26,26 32,26", 2.6f, Palette.Snow.Fade(0.9f)))),
        (100331, icon =>
        {
            var shell = SKColor.Parse("#4A6A58");
            icon.Form("M-28,-50 L28,-50 L56,0 L28,50 L-28,50 L-56,0Z", shell, 0.8f);
            icon.Line("M-18,-32 H18 L36,0 L18,32 H-18 L-36,0Z M-8,-14 H8 L16,0 L8,14 H-8 L-16,0Z", 3, SKColor.Parse("#C9B06D"));
            // These seams join the corners of the shell to those of the larger inner hexagon, and
            // repeat the coordinates of both.
            icon.Line("M-28,-50 L-18,-32 M28,-50 L18,-32 M56,0 H36 M28,50 L18,32 M-28,50 L-18,32 M-56,0 H-36", 2.4f, shell.Dark(0.5f));
        }),
        (100332, icon =>
        {
            // The same web twice: the wide dark stroke leaves (5.4 - 2.6) / 2 = 1.4 on both sides
            // of the white one, which keeps it readable on a light ground.
            icon.Line(Web, 5.4f, SKColor.Parse("#4F7690"));
            icon.Line(Web, 2.6f, Palette.Snow);
            // Legs before body, so that the two balls hide where they meet.
            icon.Rod("M-4,6 L-20,-2 M-4,10 L-22,12 M-4,14 L-18,26 M8,6 L24,-2 M8,10 L26,12 M8,14 L22,26", 2.2f, SKColor.Parse("#6F94B0"));
            icon.Ball(2, 14, 12, 14, SKColor.Parse("#CFE4F0"));
            icon.Ball(2, 0, 7, SKColor.Parse("#CFE4F0"));
        }),
        (100341, icon =>
        {
            var sinew = SKColor.Parse("#C8584A");
            // A full ring takes two half arcs, because an arc that ends where it starts draws
            // nothing. The coils rise by 12 and get lighter towards the top.
            icon.Rod("M40,0 A40,22 0 1 1 -40,0 A40,22 0 1 1 40,0", 11, sinew.Dark(0.2f));
            icon.Rod("M36,-12 A36,20 0 1 1 -36,-12 A36,20 0 1 1 36,-12", 11, sinew);
            // The top coil isn't closed but runs out into a loose end; the gold tie comes last to
            // hold all three.
            icon.Rod("M-34,-24 A34,18 0 1 1 34,-24 C32,6 44,26 54,40", 11, sinew.Light(0.12f));
            icon.Rod("M-8,-44 V-2", 5, Palette.Gold);
        }),
        (100342, icon => icon.Hank(SKColor.Parse("#F0A45C"), SKColor.Parse("#D06A94"), SKColor.Parse("#7A5AB0"))),
        (100351, icon =>
        {
            icon.Form("M-46,52 C-40,34 -50,8 -26,-18 C-6,-40 24,-54 56,-56 C56,-26 42,4 20,22 C4,36 -20,40 -34,46Z", SKColor.Parse("#3F6FA8"), 0.9f);
            icon.Line("M-34,26 L-18,34 M-30,8 L-4,26 M-20,-10 L12,14 M-4,-26 L28,-2 M16,-38 L40,-20 M34,-48 L50,-38", 2.4f, SKColor.Parse("#A9CDEB").Fade(0.8f));
            icon.Line("M24,-6 L36,-12 M-10,26 L6,20", 5, SKColor.Parse("#FFF0C0"));
            // The shaft is drawn last, over the inner ends of the barbs.
            icon.Rod("M-54,58 C-34,24 0,-18 48,-50", 4, Palette.Gold);
        }),
        (100352, icon => icon.Bolt(SKColor.Parse("#34508F"), () => icon.Sparks((-26, 0, 8), (-6, 12, 10), (16, 2, 7), (28, 24, 9), (-30, 30, 7), (10, 34, 6)))),
    ];
}
