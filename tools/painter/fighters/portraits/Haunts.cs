/*
 * Builds painters for the grounds behind portraits. The methods paint nothing themselves: they
 * return an action that holds the chosen colours and paints once it is called with a canvas. That
 * action lays the silk first and then adds its shapes from back to front, so the order of calls
 * decides what covers what. Coordinates are absolute, and waves and beams run past the edges so
 * that their ends do not show.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

/// <summary>Where beasts are at home: the grounds of their portraits.</summary>
public static class Haunts
{
    public static Action<SKCanvas> Shore(string sky = "#E6E2CC", string sea = "#A9CDC4") => canvas =>
    {
        canvas.FillSilk(sky, sea);
        canvas.DrawRange(new(-10, 90, 330, 220), 0.6f, 5, SKColor.Parse("#94B8B0"));
        canvas.DrawWaves(new(-10, 230, 330, 420), 36, 4, Palette.Foam, 1.6f);
    };

    /// <summary>Under the surface, where light comes down in beams.</summary>
    public static Action<SKCanvas> Deep(string high, string low, int seed = 1) => canvas =>
    {
        canvas.FillSilk(high, low);
        // Made inside the action, so that painting again starts from the same seed and gives the
        // same bubbles.
        var random = new Random(seed);
        for (var i = 0; i < 5; i++)
        {
            // A beam widens from 24 units at the top to 60 at the foot: the first goes from 40..64
            // to -40..20.
            using var beam = Shapes.Straight(true, new(40 + i * 60, -10), new(64 + i * 60, -10), new(20 + i * 70, 410), new(-40 + i * 70, 410));
            canvas.FillPlain(beam, Palette.Mist.Fade(0.2f), Palette.Mist.Fade(0));
        }

        using var bubbles = Palette.Foam.Fade(0.55f).Line(1.6f);
        for (var i = 0; i < 22; i++)
        {
            canvas.DrawCircle(random.Next(6f, 314f), random.Next(6f, 394f), random.Next(2f, 7f), bubbles);
        }
    };

    public static Action<SKCanvas> Storm(string high, string low) => canvas =>
    {
        canvas.FillSilk(high, low);
        canvas.DrawCloud(new(50, 90), 230, 4, SKColor.Parse("#B4BCC8"));
        canvas.DrawCloud(new(280, 130), 240, 7, SKColor.Parse("#C4CAD2"));
        canvas.DrawWaves(new(-10, 260, 330, 420), 44, 6, Palette.Foam, 1.5f);
        canvas.Veil(high, 0.2f);
    };

    public static Action<SKCanvas> Garden(string high, string low, Action<SKCanvas> plants) => canvas =>
    {
        canvas.FillSilk(high, low);
        plants(canvas);
        canvas.Veil(high, 0.26f);
        // Comes after the veil, which would otherwise dull the glow as it does the plants.
        canvas.DrawGlow(new(160, 396), 230, 60, SKColor.Parse("#8FB573").Fade(0.7f));
    };

    public static Action<SKCanvas> Moon(string high, string low) => canvas =>
    {
        canvas.FillSilk(high, low);
        canvas.DrawStars(5);
        canvas.DrawDisc(new(164, 150), 116, SKColor.Parse("#F3EDD2"));
        canvas.DrawCloud(new(40, 330), 220, 3);
        canvas.DrawCloud(new(296, 300), 200, 5);
    };
}
