/*
 * Shows the brush's drawing calls as a set of pictures, grouped by subject. Works builds a new
 * list each time it is read, but the delegates in it paint only when a picture is drawn. Sample
 * gives all of them the same size and ground, so they can be compared side by side, and turns the
 * name into the file's path, which is why each name has to be unique.
 */
namespace Cangming.Painter.Samples;

/// <summary>One example of everything the brush can do: look at them with --sheet FILE samples.</summary>
public sealed class BrushSamples : ISubject
{
    public IEnumerable<Work> Works =>
    [
        Sample("mountain", canvas =>
        {
            new Mountain(new(170, 390), 260, 320, 3).Draw(canvas);
            new Mountain(new(450, 395), 280, 150, 4) { Steepness = 1, Rocks = [Rock.Green] }.Draw(canvas);
            canvas.DrawMist(new(300, 395), 560, 40, 1);
        }),
        Sample("trees", canvas =>
        {
            canvas.DrawPine(new(100, 360), 240, 1);
            canvas.DrawLeafTree(new(300, 360), 200, 2);
            canvas.DrawBamboo(new(480, 360), 240, 3);
            // Eight small pines of equal size, from 60 to 480 across, that differ only in place
            // and seed and so show what the seed changes.
            for (var i = 0; i < 8; i++)
            {
                canvas.DrawPine(new(60 + i * 60, 400), 32, i);
            }
        }),
        Sample("cloud", canvas =>
        {
            canvas.DrawCloud(new(300, 180), 380, 1);
            canvas.DrawCloud(new(440, 330), 200, 2, Palette.Blossom);
        }),
        Sample("water", canvas => canvas.DrawWaves(new(0, 120, 600, 420), 34, 1, Palette.Foam.Fade(0.7f), 3)),
        Sample("pavilion", canvas =>
        {
            canvas.DrawPavilion(new(190, 370), 260, 3);
            canvas.DrawPavilion(new(450, 370), 160, 1, SKColor.Parse("#2F7A68"));
        }),
        Sample("colour", canvas =>
        {
            using var stone = Shapes.Blob(new(150, 210), 120, 90, 0.4f, 3);
            // The shadow goes beneath the stone and has to be drawn first; the fill, the deepened
            // edge and the gold then build up on the same path in that order.
            canvas.DrawShadow(new(50, 270, 270, 330), 10);
            canvas.FillMineral(stone, Palette.Azurite, Palette.Malachite);
            canvas.Deepen(stone, 36, Palette.GreenInk.Fade(0.5f));
            canvas.DrawGold(stone, 3);
            using var silk = Shapes.Svg("M330,60 h230 v300 h-230Z");
            canvas.FillWash(silk, Palette.Parchment, Palette.Sand);
            canvas.Roughen(silk, Texture.Silk, 0.25f);
            using var ink = new Ink();
            foreach (var (pressure, y) in new[] { (Pressure.Swelling, 120), (Pressure.Falling, 190), (Pressure.Even, 260) })
            {
                // The same stroke is repeated at three heights, with only the pressure changed.
                // All three gather in one ink, which is drawn once over the silk.
                ink.Stroke(new(360, y), new(530, y + 20), 0.12f, 14, pressure);
            }

            ink.Draw(canvas, Palette.Ink);
        }),
    ];

    private static Picture Sample(string name, Action<SKCanvas> paint) => new($"samples/{name}.png", 600, 420, canvas =>
    {
        // Clears first, so every sample starts from the same plain ground.
        canvas.Clear(Palette.Shallows);
        paint(canvas);
    });
}
