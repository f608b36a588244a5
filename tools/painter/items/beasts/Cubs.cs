/*
 * Draws the heads of young beasts from shared parts. An entry sets its fur colour, has Ears draw
 * one ear on both sides, lays the head over the roots of the ears, and calls Face for eyes, muzzle
 * and smile. That order matters, since nothing is clipped and later shapes cover earlier ones.
 * Face has fixed places around the zero point, so a head has to fit them or move the face with
 * Put.
 */
namespace Cangming.Painter.Items;

/// <summary>Young beasts that can already look at one.</summary>
public sealed class Cubs : Family
{
    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (105001, icon =>
        {
            var fur = SKColor.Parse("#9A7454");
            Ears(icon, () => icon.Ball(-34, -28, 10, fur, 0));
            icon.Ball(0, -6, 46, 40, fur, 0);
            Face(icon, fur.Light(0.55f), Palette.Ink);
            // The rock comes after the face to hide the lower part of the head, and the paws after
            // the rock so that they rest on it.
            icon.Rock(0, 44, 0.44f, SKColor.Parse("#8FA09A"));
            icon.Ball(-24, 44, 9, 8, fur.Dark(0.1f), 0);
            icon.Ball(24, 44, 9, 8, fur.Dark(0.1f), 0);
        }),
        (105002, icon =>
        {
            var fur = SKColor.Parse("#EEF2F0");
            Ears(icon, () =>
            {
                icon.Form("M-8,-18 C-34,-28 -40,-54 -26,-57 C-10,-56 -2,-36 -4,-18Z", fur, 0.4f);
                icon.Side("M-13,-26 C-26,-34 -30,-48 -24,-50 C-16,-48 -10,-38 -13,-26Z", Palette.Blossom);
            });
            icon.Form("M-42,34 A17,17 0 0 1 -48,4 A19,19 0 0 1 -26,-20 A28,26 0 0 1 26,-20 A19,19 0 0 1 48,4 A17,17 0 0 1 42,34 A22,16 0 0 1 10,44 A18,12 0 0 1 -14,44 A20,16 0 0 1 -42,34Z", fur, 0.4f);
            Face(icon, Palette.Snow, SKColor.Parse("#A5402A"));
        }),
        (105003, icon =>
        {
            var fur = SKColor.Parse("#8A8478");
            Ears(icon, () => icon.Form("M-40,-8 L-44,-50 L-12,-32Z", fur.Dark(0.1f)));
            icon.Form("M0,-36 C32,-36 52,-14 54,14 C40,26 28,46 0,48 C-28,46 -40,26 -54,14 C-52,-14 -32,-36 0,-36Z", fur, 0.4f);
            icon.Line("M0,-32 V-12 M-12,-30 L-8,-14 M12,-30 L8,-14 M-50,12 L-34,14 M50,12 L34,14", 6, fur.Dark(0.5f));
            Face(icon, fur.Light(0.6f), SKColor.Parse("#2FB87A"), true);
        }),
        (105004, icon =>
        {
            var fur = SKColor.Parse("#C08A54");
            Ears(icon, () =>
            {
                icon.Rod("M-16,-28 C-20,-42 -32,-44 -34,-56 M-22,-40 C-18,-46 -14,-50 -14,-56", 6, SKColor.Parse("#7A5A3C"));
                icon.Leaf(-33, -50, -54, -52, 0.2f, 13, SKColor.Parse("#5FA85A"));
                icon.Leaf(-30, -16, -58, -20, 0.1f, 18, fur, false);
            });
            icon.Form("M0,-34 C26,-34 38,-14 34,6 C30,24 24,50 0,52 C-24,50 -30,24 -34,6 C-38,-14 -26,-34 0,-34Z", fur, 0.4f);
            icon.Line("M-10,-22 v0.1 M10,-22 v0.1 M0,-14 v0.1", 5, SKColor.Parse("#F4E4C4"));
            // This head is narrower than the others, so the face shrinks and sinks: an eye at (20,
            // 0) lands at (18.4, 6).
            icon.Put(0, 6, 0.92f, 0, () => Face(icon, fur.Light(0.6f), Palette.Ink));
        }),
        (105009, icon =>
        {
            var fur = SKColor.Parse("#E08038");
            // The tail is drawn before ears and head, so that it shows only where it sticks out
            // behind them.
            icon.Put(26, 46, 1, 20, () => icon.Flame(0, 0, 46, SKColor.Parse("#E8502C")));
            Ears(icon, () =>
            {
                icon.Form("M-42,-6 L-42,-56 L-8,-30Z", fur);
                icon.Side("M-36,-18 L-36,-44 L-18,-30Z", SKColor.Parse("#5A2F1C"));
            });
            icon.Form("M0,-34 C30,-34 46,-16 52,8 L34,20 C26,36 14,50 0,52 C-14,50 -26,36 -34,20 L-52,8 C-46,-16 -30,-34 0,-34Z", fur, 0.4f);
            // The pale cheeks have the colour of the muzzle that Face adds, so the two run
            // together into one patch.
            icon.Side("M-48,9 L-34,18 C-26,34 -14,48 0,50 C14,48 26,34 34,18 L48,9 C30,4 16,10 0,22 C-16,10 -30,4 -48,9Z", SKColor.Parse("#FBF0DC"));
            Face(icon, SKColor.Parse("#FBF0DC"), Palette.Ink);
        }),
    ];

    private static void Ears(Icon icon, Action left)
    {
        // The action runs twice, the second time mirrored by the scale of -1, so it must draw the
        // left ear only: a ball at x -34 appears at 34 too.
        icon.Put(0, 0, 1, 0, left);
        icon.Put(0, 0, -1, 0, left);
    }

    /// <summary>Two eyes that shine, a muzzle, and a small smile.</summary>
    private static void Face(Icon icon, SKColor muzzle, SKColor eyes, bool slit = false)
    {
        icon.Canvas.DrawOval(0, 18, 18, 13, muzzle.Fill());
        foreach (var x in new[] { -20f, 20f })
        {
            icon.Canvas.DrawOval(x, 0, 8, 9.5f, Palette.Ink.Fill());
            // The coloured oval leaves a dark border of 2 around it; with ink as the eye colour
            // the whole eye is dark.
            icon.Canvas.DrawOval(x, 0.5f, 6, 7.5f, eyes.Fill());
            if (slit)
            {
                icon.Canvas.DrawOval(x, 0.5f, 2, 7, Palette.Ink.Fill());
            }

            // The light sits 2.4 to the left in both eyes instead of being mirrored, as if it came
            // from one lamp. It follows the slit so as to lie on top.
            icon.Canvas.DrawCircle(x - 2.4f, -3, 2.6f, Palette.Snow.Fill());
            icon.Glow(x * 1.6f, 15, 9, SKColor.Parse("#F08A78").Fade(0.6f));
        }

        // The nose ends at 12 + 4 = 16, just where both halves of the smile begin; move them
        // together.
        icon.Canvas.DrawOval(0, 12, 5.5f, 4, Palette.Ink.Fill());
        icon.Line("M0,16 C0,22 -7,23 -9,20 M0,16 C0,22 7,23 9,20", 2.4f, Palette.Ink);
    }
}
