/*
 * Holds one paint delegate per backdrop; nothing is painted until a delegate is called with a
 * canvas. Each works from back to front: silk first, as it covers everything, then far things,
 * then nearer ones. A veil comes last and pales the whole, except in the night scene that ends the
 * array. The seeds are constants, so a scene asks for the same shapes on each call.
 */
namespace Cangming.Painter.People;

/// <summary>What stands behind men, from the plainest to the finest: always on blue silk, and no hair hangs before it.</summary>
public static class MenScenes
{
    /// <summary>
    /// A scene is found only by its place here, so inserting one shifts the indexes of those after
    /// it.
    /// </summary>
    public static readonly Action<SKCanvas>[] All =
    [
        canvas =>
        {
            canvas.FillSilk("#8BB3BF", "#84AEBA");
            // Both points lie at 420, below the lower edge at 400, so the feet of the stems are
            // cut off.
            canvas.DrawBamboo(new(40, 420), 380, 4);
            canvas.DrawBamboo(new(276, 420), 300, 6);
            canvas.Veil("#90B6C1", 0.45f);
        },
        canvas =>
        {
            canvas.FillSilk("#8DB2BE", "#7DABBB");
            canvas.DrawRange(new(-10, 90, 330, 220), 0.6f, 4, SKColor.Parse("#8FB4B0"));
            canvas.DrawWaves(new(-10, 230, 330, 420), 34, 2, Palette.Foam, 1.6f);
            canvas.DrawBoat(new(52, 226), 60, true, Palette.Parchment);
            canvas.Veil("#90B6C3");
        },
        canvas =>
        {
            canvas.FillSilk("#8FB2BB", "#8AABB1");
            new Mountain(new(20, 410), 190, 240, 4) { Rocks = [Rock.Golden], Steepness = 1 }.Draw(canvas);
            new Mountain(new(310, 410), 160, 200, 7) { Rocks = [Rock.Golden], Steepness = 1 }.Draw(canvas);
            // The pines follow the mountains, or the rocks would hide them.
            canvas.DrawPine(new(40, 210), 130, 7);
            canvas.DrawPine(new(74, 250), 90, 3);
            canvas.DrawPine(new(290, 240), 110, 5);
            canvas.Veil("#94B4BC", 0.32f);
        },
        canvas =>
        {
            canvas.FillSilk("#89B2C3", "#83ADBD");
            new Mountain(new(70, 380), 260, 300, 5) { Rocks = [Rock.Far], Steepness = 3 }.Draw(canvas);
            new Mountain(new(290, 400), 220, 240, 8) { Rocks = [Rock.Far], Steepness = 3 }.Draw(canvas);
            // Painted after the mountains so that it hides their feet, around a height of 360.
            canvas.DrawMist(new(160, 360), 420, 60, 3);
            canvas.Veil("#90B6C5", 0.25f);
        },
        canvas =>
        {
            canvas.FillSilk("#8EB0B8", "#86AAB0");
            canvas.DrawDisc(new(252, 84), 40, SKColor.Parse("#F0C98A"));
            new Mountain(new(250, 400), 300, 240, 11) { Rocks = [Rock.Golden, Rock.Green] }.Draw(canvas);
            new Mountain(new(40, 410), 220, 200, 3) { Rocks = [Rock.Green] }.Draw(canvas);
            canvas.Veil("#96B5BB", 0.35f);
        },
        canvas =>
        {
            canvas.FillSilk("#82AFC1", "#8EB3BF");
            canvas.DrawCloud(new(66, 150), 190, 4);
            canvas.DrawCloud(new(276, 240), 170, 6);
            canvas.DrawCrane(new(58, 70), 84, false, 0.7f);
            canvas.DrawCrane(new(276, 150), 60, true, 0.3f);
            canvas.Veil("#8EB5C4", 0.2f);
        },
        canvas =>
        {
            canvas.FillSilk("#90B0B9", "#8CA8B0");
            canvas.DrawRange(new(-10, 120, 330, 300), 0.6f, 9, SKColor.Parse("#C9A77C"));
            for (var i = 0; i < 22; i++)
            {
                // Later trees stand lower and are larger, and overlap those behind them. The
                // remainder scatters them across the width: tree 0 is at 0,268 with size 46, tree
                // 8 at 46,308 with size 65.2, tree 21 at 327,373 with size 96.4. Every third one,
                // from tree 0 on, takes the lighter colour.
                canvas.DrawLeafTree(new(i * 47 % 330, 268 + i * 5), 46 + i * 2.4f, i, i % 3 == 0 ? SKColor.Parse("#D99A50") : SKColor.Parse("#C96A42"));
            }

            canvas.Veil("#96B4BB", 0.3f);
        },
        canvas =>
        {
            canvas.FillSilk("#8CA8A6", "#82ADBA");
            canvas.DrawDisc(new(162, 150), 122, SKColor.Parse("#F3DC9C"));
            new Mountain(new(26, 400), 200, 250, 2) { Steepness = 3 }.Draw(canvas);
            new Mountain(new(306, 400), 190, 220, 6) { Steepness = 3 }.Draw(canvas);
            canvas.DrawMist(new(160, 360), 420, 50, 5);
            // The weakest veil in this array; a stronger one would dull the large disc.
            canvas.Veil("#96B4B7", 0.16f);
        },
        canvas =>
        {
            canvas.FillSilk("#24487E", "#3F8B94");
            // Stars are scattered without regard to the disc or clouds, which must therefore come
            // later to cover those in their way.
            canvas.DrawStars(3);
            canvas.DrawDisc(new(164, 146), 112, SKColor.Parse("#F2EBCB"));
            canvas.DrawCloud(new(40, 300), 210, 8);
            // No veil follows, as its flat layer would also pale the dark sky and the stars.
            canvas.DrawCloud(new(296, 262), 190, 9);
        },
    ];
}
