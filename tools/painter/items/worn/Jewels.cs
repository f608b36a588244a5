/*
 * Paints the worn jewels, one drawing to an item number. Reading Items only builds the list; a
 * drawing runs when its action is called with an icon. Several actions hand their stone to Pendant
 * or Ring, which paint the setting round it, while the others paint straight on the icon. Later
 * strokes cover earlier ones, so the order of calls decides what lies on top.
 */
namespace Cangming.Painter.Items;

public sealed class Jewels : Family
{
    private static readonly SKColor Silver = SKColor.Parse("#CBD6DE");

    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (102151, icon => Pendant(icon, () =>
        {
            icon.Form("M0,48 C-18,46 -46,20 -42,-2 C-36,-24 -16,-26 0,-22 C16,-26 36,-24 42,-2 C46,20 18,46 0,48Z", SKColor.Parse("#F0D0B8"), 1);
            icon.Line("M0,42 L-30,0 M0,42 L-14,-12 M0,42 L0,-14 M0,42 L14,-12 M0,42 L30,0", 3, SKColor.Parse("#C08068"));
        })),
        (102152, icon => Ring(icon, SKColor.Parse("#8A9A5E"), () => icon.Form("M-16,-42 H16 V-26 H-16Z", SKColor.Parse("#6FB0A0")))),
        (102251, icon => Pendant(icon, () =>
        {
            icon.Ball(0, 10, 34, SKColor.Parse("#D85A44"), 1);
            icon.Sign(Signs.Cloud, 0, 12, 18, SKColor.Parse("#FFE2B0"), 2.6f);
        })),
        (102252, icon =>
        {
            // For the first of the two, the hook's path begins M-24,-6 C-40,-22. Invariant
            // formatting keeps points and minus signs as path text needs them, whatever the
            // machine's culture.
            foreach (var (x, y) in new[] { (-24f, -8f), (24f, 4f) })
            {
                icon.Rod(FormattableString.Invariant($"M{x},{y + 2} C{x - 16},{y - 14} {x - 8},{y - 36} {x + 6},{y - 34} C{x + 16},{y - 32} {x + 14},{y - 18} {x + 8},{y - 16}"), 4, Silver);
                icon.Form(FormattableString.Invariant($"M{x},{y - 6} L{x + 9},{y + 6} H{x - 9}Z"), Silver);
                icon.Ball(x, y + 24, 19, SKColor.Parse("#EAF0E4"), 1);
            }
        }),
        (102351, icon =>
        {
            var jade = SKColor.Parse("#45A8B0");
            icon.Rod("M42,0 A42,34 0 1 1 -42,0 A42,34 0 1 1 42,0", 16, jade);
            icon.Line("M-40,16 C-34,8 -28,22 -20,22 C-10,22 -8,36 2,34 C10,32 14,26 24,28", 3, Palette.Snow.Fade(0.9f));
            icon.Spark(-34, -22, 10);
        }),
        (102352, icon => Ring(icon, Silver, () =>
        {
            icon.Form("M0,-56 L20,-42 L14,-18 H-14 L-20,-42Z", SKColor.Parse("#7FC0F0"), 1);
            icon.Line("M-20,-42 H20 M-8,-42 L0,-19 L8,-42", 2, SKColor.Parse("#2F6FA8"));
        })),
        (102451, icon =>
        {
            for (var bead = 0; bead < 19; bead++)
            {
                // Angle zero is the top, and the half step leaves no bead there. Bead 0 stands
                // about 9 degrees to the right, and bead 9 comes to half a turn, at (0,22), where
                // the larger ball drawn after the loop overlaps it.
                var angle = (bead + 0.5f) * MathF.Tau / 19;
                icon.Ball(MathF.Sin(angle) * 40, -12 - MathF.Cos(angle) * 34, 7.6f, SKColor.Parse(bead % 3 == 0 ? "#F0C86A" : "#5F4F98"), 0.9f);
            }

            icon.Ball(0, 30, 11, SKColor.Parse("#F0C86A"), 1);
            icon.Rod("M0,42 V56 M-5,44 L-7,56 M5,44 L7,56", 3, SKColor.Parse("#9468B4"));
        }),
        (102452, icon =>
        {
            icon.Form("M-38,-30 H38 V30 C20,42 -20,42 -38,30Z", SKColor.Parse("#5F9A78"), 0.9f);
            icon.Ball(0, -30, 38, 13, SKColor.Parse("#8FC4A0"), 0);
            icon.Ball(0, -30, 27, 8, SKColor.Parse("#24483C"), 0);
            icon.Line("M6,-12 L-10,8 H2 L-6,26", 5, SKColor.Parse("#FFD75E"));
        }),
        (102551, icon => Pendant(icon, () =>
        {
            icon.Form("M-40,-4 C-36,-26 -6,-26 12,-14 C22,-8 24,2 30,-4 C26,-14 32,-22 42,-26 C42,-18 40,-14 38,-12 C44,-10 44,-4 44,0 C38,2 36,6 34,10 C26,34 -4,46 -26,34 C-38,26 -44,10 -40,-4Z", SKColor.Parse("#E4EEDC"), 1);
            icon.Line("M-36,14 C-22,20 -8,16 0,8", 3, SKColor.Parse("#6FA58C"));
            icon.Ball(-22, 0, 3.4f, Palette.Moss, 0);
        })),
        (102552, icon => Ring(icon, Palette.Gold, () =>
        {
            icon.Ball(0, -34, 20, SKColor.Parse("#2A2F4A"), 0.8f);
            icon.Sign(Signs.Spiral, 0, -34, 12, SKColor.Parse("#FFE9A8"), 2.4f);
        })),
    ];

    /// <summary>
    /// The stone is painted over the cord, and the gold ball over both, to hide the join at
    /// (0,-24). A stone must reach up to about that height, as the ball of 34 at y 10 does.
    /// </summary>
    private static void Pendant(Icon icon, Action stone)
    {
        icon.Rod("M0,-24 C-40,-36 -30,-58 0,-54 C30,-58 40,-36 0,-24", 4, Palette.Cinnabar);
        stone();
        icon.Ball(0, -24, 6, Palette.Gold);
    }

    private static void Ring(Icon icon, SKColor metal, Action stone)
    {
        // An arc cannot end on its own starting point, so two half arcs close the band. Its centre
        // is y 14 and its half height 32, so the top lies at y -18, where stones rest.
        icon.Rod("M34,14 A34,32 0 1 1 -34,14 A34,32 0 1 1 34,14", 13, metal);
        stone();
    }
}
