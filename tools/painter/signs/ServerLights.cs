/*
 * Paints one round bead for each colour. The place of a colour in the array is the server's state
 * and also the file name, so reordering the array changes what every file means.
 */
namespace Cangming.Painter.Signs;

/// <summary>Beads that tell how a server fares: closed, calm, busy, full.</summary>
public sealed class ServerLights : ISubject
{
    private static readonly string[] colours = ["#8C8778", "#4FA07A", "#E3A23A", "#C2452C"];

    public IEnumerable<Work> Works => colours.Select((colour, state) =>
        new Picture($"icons/server/{state}.png", 64, 64, canvas => DrawBead(canvas, SKColor.Parse(colour))));

    private static void DrawBead(SKCanvas canvas, SKColor colour)
    {
        using var bead = Shapes.Svg("M8,32 A24,24 0 1 1 56,32 A24,24 0 1 1 8,32Z");
        canvas.FillMineral(bead, colour.Light(0.45f), colour, colour.Dark(0.3f));
        canvas.DrawGlow(new(25, 23), 10, 8, Palette.Snow.Fade(0.8f));
        canvas.DrawGold(bead, 3);
    }
}
