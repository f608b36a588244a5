/*
 * Paints islands in pale mist, from far to near. Two hill ranges stand behind them, the nearer one
 * lower and darker, each followed by a mist. Small islands are drawn before the large ones, which
 * may cover them, and the silk texture comes last.
 */
namespace Cangming.Painter.Landscapes;

public sealed partial class Backgrounds
{
    /// <summary>Islands in the morning mist. The sky above the middle stays calm: the game's name stands there.</summary>
    private static void DrawLogin(SKCanvas canvas)
    {
        const float Horizon = 800;
        DrawAir(canvas, Horizon, Colours("#F2E2BA", "#EFE6C8", "#D8E2C8", "#B5D3C4"), Colours("#A9CCBC", "#6CA6A2", "#2F6C7C"), 1);
        DrawSun(canvas, new(2010, 420), 92, SKColor.Parse("#C4543A"));
        // Both ranges reach 20 below the horizon, so that no gap shows at the waterline; the mist
        // at the horizon then softens the seam.
        canvas.DrawRange(new(0, Horizon - 330, Width, Horizon + 20), 0.5f, 5, SKColor.Parse("#A9C9BC"));
        canvas.DrawMist(new(1280, Horizon - 60), 2900, 60, 4, 0.8f);
        canvas.DrawRange(new(0, Horizon - 210, Width, Horizon + 20), 0.6f, 12, SKColor.Parse("#7FB0A6"));
        canvas.DrawMist(new(1280, Horizon), 2900, 60, 2, 0.9f);

        DrawIsland(canvas, 7, new(1000, 870), 420);
        DrawIsland(canvas, 2, new(1400, 890), 420);
        DrawIsland(canvas, 13, new(480, 1060), 1120);
        DrawIsland(canvas, 0, new(2060, 1120), 1080);
        canvas.DrawBoat(new(1290, 1120), 130, false);
        canvas.DrawBoat(new(1560, 1010), 66, false);
        canvas.DrawMist(new(120, 1050), 900, 60, 6, 0.6f);
        canvas.DrawMist(new(2480, 1010), 800, 50, 7, 0.6f);

        canvas.DrawCloud(new(560, 330), 420, 3);
        canvas.DrawCloud(new(2200, 560), 300, 4);
        foreach (var (x, y, size, beat) in new[] { (1620f, 520f, 120f, 0.9f), (1760f, 450f, 96f, 0.3f), (1500f, 470f, 84f, 0.6f), (1870f, 545f, 76f, 0.8f) })
        {
            canvas.DrawCrane(new(x, y), size, true, beat);
        }

        DrawSilk(canvas);
    }

    /// <summary>
    /// Serves the gradients of the other pictures as well. SKColor.Parse throws on a malformed
    /// text, so a mistyped colour stops the drawing.
    /// </summary>
    private static SKColor[] Colours(params string[] colours) => [.. colours.Select(SKColor.Parse)];
}
