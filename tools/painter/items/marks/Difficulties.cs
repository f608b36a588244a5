/*
 * Makes four numbered views of the sea and a lock, each 128 by 128. Sea holds what the views
 * share: a gold disc, a round window, a gradient sky and the water. It calls the weather of each
 * entry between sky and water, so whatever that paints lies behind the waves and is cut off at the
 * window's edge. The number serves as both file name and seed.
 */
namespace Cangming.Painter.Items;

/// <summary>How hard a life will be: the same sea, from a fair morning to the end of the world.</summary>
public sealed class Difficulties : ISubject
{
    public IEnumerable<Work> Works =>
    [
        Sea(0, ["#BFE4D8", "#F6EBC8"], "#5FB0A8", icon =>
        {
            icon.Ball(20, -18, 13, SKColor.Parse("#F0A050"), 0.3f);
            icon.Canvas.DrawBoat(new(-8, 14), 42, true, Palette.Parchment);
        }),
        Sea(1, ["#7FB0C0", "#E0D8B4"], "#3F8A9A", icon =>
        {
            icon.Side("M-52,14 L-30,-14 L-16,2 L2,-34 L20,-4 L30,-16 L52,14Z", SKColor.Parse("#2F7A86"));
            // Lies over the right flank of the range and shares its corners from (2,-34) to
            // (52,14), so both change together.
            icon.Side("M2,-34 L20,-4 L30,-16 L52,14 H12Z", SKColor.Parse("#4FA07A"));
        }),
        Sea(2, ["#34506A", "#8FA0A0"], "#2A5F7C", icon =>
        {
            icon.Form("M-50,20 C-42,-26 4,-46 30,-20 C40,-8 26,8 14,-2 C18,14 34,18 52,18Z", SKColor.Parse("#3F8FB0"), 0.8f);
            icon.Line("M-36,12 C-30,-14 0,-28 18,-14 M-20,14 C-16,0 -4,-8 4,-4", 3.4f, Palette.Snow);
        }),
        Sea(3, ["#3A1A28", "#C0452C"], "#2A2438", icon =>
        {
            icon.Ball(0, -6, 24, SKColor.Parse("#1C1420"), 0);
            // The arc covers the upper half only. At radius 26 and 3.4 wide it begins at 24.3,
            // just outside the dark disc of 24.
            icon.Line("M-26,-6 A26,26 0 1 1 26,-6", 3.4f, SKColor.Parse("#FFB060"));
            icon.Form("M-20,-50 L-34,-14 H-24 L-32,14 L-12,-20 H-22 L-10,-48Z", SKColor.Parse("#FFD75E"), 0.6f);
            icon.Form("M30,-46 L20,-16 H28 L22,10 L38,-22 H30 L38,-44Z", SKColor.Parse("#FFD75E"), 0.6f);
        }),
        new Picture("icons/difficulty/lock.png", 128, 128, canvas => DrawLock(new Icon(canvas, 0))),
    ];

    /// <summary>A round window onto the sea, framed in gold.</summary>
    private static Picture Sea(int number, string[] sky, string water, Action<Icon> weather) => new($"icons/difficulty/{number}.png", 128, 128, canvas =>
    {
        // Creating the icon moves the canvas origin to the middle, so it has to come before the
        // window is clipped and filled around (0, 0).
        var icon = new Icon(canvas, number);
        // With the window at 50, a ring of 9 stays visible.
        icon.Ball(0, 0, 59, Palette.Gold, 0);
        using var window = Icon.Oval(0, 0, 50, 50);
        canvas.Save();
        canvas.ClipPath(window, SKClipOperation.Intersect, true);
        canvas.FillPlain(window, [.. sky.Select(colour => SKColor.Parse(colour))]);
        weather(icon);
        var sea = SKColor.Parse(water);
        // The water reaches 56, past the window's 50, and the clip rounds it off. The light line
        // below repeats this crest, so both strings must match.
        icon.Side("M-56,14 C-44,6 -34,20 -22,14 C-10,6 2,20 14,14 C26,6 38,20 56,12 V56 H-56Z", sea);
        icon.Line("M-56,14 C-44,6 -34,20 -22,14 C-10,6 2,20 14,14 C26,6 38,20 56,12 M-40,30 C-30,24 -20,36 -8,30 C2,24 12,36 24,30 M-20,42 C-10,36 2,46 14,40", 2.4f, sea.Light(0.65f));
        // Lifts the clip before the frame is inked; otherwise the outer half of that stroke would
        // be lost.
        canvas.Restore();
        icon.Outline(window, Palette.Gold);
    });

    /// <summary>A barrel lock of bronze, as on old chests.</summary>
    private static void DrawLock(Icon icon)
    {
        var bronze = SKColor.Parse("#B98A3A");
        icon.Glow(0, 4, 60, Palette.Ink.Fade(0.5f));
        // The shackle comes first, so the body, which starts at y = -4, hides its ends at y = 2.
        icon.Rod("M-34,2 V-18 C-34,-50 34,-50 34,-18 V2", 11, bronze.Dark(0.15f));
        icon.Form("M-48,-4 H48 V40 H-48Z", bronze, 0.9f);
        // Both caps are one path and share one gradient; each overlaps the body by 8.
        icon.Form("M-56,-10 H-40 V46 H-56Z M40,-10 H56 V46 H40Z", bronze.Light(0.15f), 0.9f);
        icon.Sign(Signs.Cloud, -18, 18, 11, bronze.Dark(0.55f), 3);
        icon.Ball(18, 14, 7, Palette.Ink, 0);
        // The slot starts at the centre of the round hole, so the two merge into a keyhole.
        icon.Form("M15,14 H21 L24,30 H12Z", Palette.Ink, 0);
    }
}
