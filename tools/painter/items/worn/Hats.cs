/*
 * Paints headwear, from a straw hat to crowns and helmets, as numbered delegates that `Family`
 * reads from `Items`. Some delegates draw everything themselves, while others call `Crown` or
 * `Helmet` and pass an action for the ornament. Those two paint the ornament in the middle of
 * their work, after the main metal and before the lower trim, so the order inside them decides
 * what stays visible. `Band` is a plain closing step, called after the parts that rise above it.
 */
namespace Cangming.Painter.Items;

public sealed class Hats : Family
{
    /// <summary>
    /// This colour is private to the hats. `Treasures` has its own field of the same name and
    /// value, and a change to one does not reach the other.
    /// </summary>
    private static readonly SKColor Bronze = SKColor.Parse("#B98A3A");

    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (102131, icon =>
        {
            var straw = SKColor.Parse("#D8B468");
            // The straps start at y 18, under the brim that is painted next and hangs lower than
            // that, so their upper ends are hidden.
            icon.Rod("M-26,18 C-24,44 -8,52 0,54 M26,18 C24,44 8,52 0,54", 3, Palette.Cinnabar);
            icon.Form("M0,-44 C16,-26 40,0 58,16 C40,32 -40,32 -58,16 C-40,0 -16,-26 0,-44Z", straw, 0.7f);
            icon.Line("M0,-40 L-36,20 M0,-40 L-12,26 M0,-40 L12,26 M0,-40 L36,20 M-18,-20 C-8,-14 8,-14 18,-20 M-36,0 C-16,10 16,10 36,0", 2.2f, straw.Dark(0.45f));
        }),
        (102132, icon => Crown(icon, Bronze.Mix(Palette.Malachite, 0.35f), () => icon.Line("M-30,-6 C-22,6 -10,4 0,-12 C10,4 22,6 30,-6 M0,-38 V-22", 4, SKColor.Parse("#E4D8A0")))),
        (102231, icon => Crown(icon, SKColor.Parse("#4F6F9C"), () => icon.Sparks((0, -12, 14), (-20, 10, 8), (20, 10, 8)))),
        (102232, icon =>
        {
            var silver = SKColor.Parse("#D0DAE2");
            icon.Rod("M-52,-18 C-40,10 40,10 52,-18", 12, silver);
            // This path and the next are mirror images, with only the sign of x changed. A change
            // to one side must be made to the other to keep them even.
            icon.Rod("M-52,-18 C-56,10 -48,28 -52,46 M-44,-8 C-44,12 -38,26 -40,42", 4, silver.Dark(0.12f));
            icon.Rod("M52,-18 C56,10 48,28 52,46 M44,-8 C44,12 38,26 40,42", 4, silver.Dark(0.12f));
            icon.Form("M0,-16 C12,-8 14,6 0,24 C-14,6 -12,-8 0,-16Z", SKColor.Parse("#3F86B8"), 1);
            icon.Ball(-22, -1, 5, Palette.Snow);
            icon.Ball(22, -1, 5, Palette.Snow);
        }),
        (102331, icon =>
        {
            var ice = SKColor.Parse("#BFE0EE");
            icon.Petals(0, 14, 5, 54, 25, ice.Dark(0.06f), -64, 0.98f, 128);
            // The three paler petals follow the five darker ones and so stand in front of them;
            // the band then lies over both rows.
            icon.Petals(0, 16, 3, 44, 22, ice.Light(0.4f), -34, 0.95f, 68);
            Band(icon, SKColor.Parse("#8FA8C0"));
            icon.Spark(0, -38, 12);
        }),
        (102332, icon => Helmet(icon, SKColor.Parse("#4F6F5C"), SKColor.Parse("#C9B06D"), () => icon.Line("M-12,-34 H12 L22,-16 L12,2 H-12 L-22,-16Z M-12,-34 L-18,-46 M12,-34 L18,-46 M22,-16 H38 M-22,-16 H-38", 3, SKColor.Parse("#C9B06D")))),
        (102431, icon => Crown(icon, SKColor.Parse("#7A5AB0"), () => icon.Form("M6,-34 L-14,0 H0 L-6,22 L16,-8 H3Z", SKColor.Parse("#FFD75E"), 1))),
        (102432, icon =>
        {
            foreach (var side in new[] { 1f, -1f })
            {
                icon.Put(0, 0, side, 0, () => icon.Rod("M24,-22 C40,-26 44,-40 40,-54 M38,-32 C48,-34 52,-38 54,-46", 8, SKColor.Parse("#EFE0B8")));
            }

            // The antler drawn with side 1 starts at (24, -22), inside the helmet's outline. The
            // helmet comes afterwards and covers its root.
            Helmet(icon, SKColor.Parse("#3F6F86"), Palette.Gold, () => icon.Sign(Signs.Flame, 0, -14, 14, Palette.Gold, 3));
        }),
        (102531, icon =>
        {
            icon.Glow(-32, -32, 30, SKColor.Parse("#FFC85A"));
            icon.Glow(34, -32, 28, SKColor.Parse("#DCE8F4"));
            Crown(icon, SKColor.Parse("#D8A63C"), () => icon.Sign(Signs.Lotus, 0, -6, 16, SKColor.Parse("#8A5A14"), 2.6f));
            // The sun is painted after the crown and covers its left point at (-42, -30), while
            // the two glows came before the crown and stay behind it.
            icon.Ball(-36, -36, 15, SKColor.Parse("#E8603C"), 0.8f);
            icon.Form("M38,-54 A18,18 0 1 0 54,-28 A15,15 0 0 1 38,-54Z", SKColor.Parse("#DCE8F4"), 1);
        }),
        (102532, icon =>
        {
            var bone = SKColor.Parse("#EFE6CC");
            icon.Form("M-30,-30 H30 V20 H-30Z", SKColor.Parse("#2F4A6A"));
            icon.Sign(Signs.Wave, 0, -6, 16, SKColor.Parse("#A9CDEB"), 2.6f);
            icon.Form("M-50,-52 H50 L59,-34 H-59Z", bone, 0.9f);
            foreach (var x in new[] { -53f, -41f, 41f, 53f })
            {
                for (var bead = 0; bead < 6; bead++)
                {
                    // Beads hang 10 apart, from y -27 to 23, and the sixth is red. A bead is 9.6
                    // across, so 0.4 is left between two; a larger bead or a smaller step would
                    // make them overlap.
                    icon.Ball(x, -27 + bead * 10, 4.8f, bead == 5 ? Palette.Cinnabar : SKColor.Parse("#F4F0E0"), 0);
                }
            }

            // The band reaches to x 40 on each side, over part of the strings at -41 and 41, so it
            // comes after the beads and seems to lie in front of them.
            Band(icon, bone);
        }),
    ];

    /// <summary>
    /// Closes the lower edge of a headpiece, from y 12 at the sides to about 42 in the middle. It
    /// covers what is already there, so it must be called after the parts it should hold.
    /// </summary>
    private static void Band(Icon icon, SKColor metal)
    {
        icon.Form("M-40,12 C-20,24 20,24 40,12 V32 C20,46 -20,46 -40,32Z", metal, 0.9f);
        icon.Ball(0, 32, 7, Palette.Cinnabar);
        icon.Ball(-24, 28, 4, Palette.Gold);
        icon.Ball(24, 28, 4, Palette.Gold);
    }

    /// <summary>A small crown over the hair, with the pin that holds it.</summary>
    private static void Crown(Icon icon, SKColor metal, Action ornament)
    {
        // The pin goes first, so the crown hides its middle and only the two ends show, as if it
        // ran through the hair.
        icon.Rod("M-56,22 L56,8", 6, Palette.Gold);
        icon.Ball(-56, 22, 6, Palette.Gold);
        icon.Form("M-30,30 C-48,8 -50,-14 -42,-30 C-36,-22 -28,-20 -22,-24 C-20,-38 -10,-46 0,-57 C10,-46 20,-38 22,-24 C28,-20 36,-22 42,-30 C50,-14 48,8 30,30Z", metal, 0.9f);
        // The ornament lies over the metal but under the lower rim, which is painted next.
        // Whatever it draws inside that rim, from y 24 at the sides and 33 in the middle, is
        // hidden.
        ornament();
        icon.Form("M-38,24 C-18,36 18,36 38,24 V40 C18,52 -18,52 -38,40Z", metal.Dark(0.12f), 0.8f);
    }

    /// <summary>
    /// Builds a helmet from back to front: cheek guards, dome, ornament, trim and knob. The guards
    /// start at y 8, above the dome's lower edge, so the dome covers their tops. The trim then runs
    /// along that edge and over any ornament that reaches it.
    /// </summary>
    private static void Helmet(Icon icon, SKColor plate, SKColor trim, Action ornament)
    {
        icon.Form("M-44,8 C-50,30 -46,46 -36,56 C-24,50 -20,36 -22,14Z", plate.Dark(0.15f));
        // The mirror image of the guard above, with the sign of x changed; both have to change
        // together.
        icon.Form("M44,8 C50,30 46,46 36,56 C24,50 20,36 22,14Z", plate.Dark(0.15f));
        icon.Form("M-46,14 C-48,-30 -24,-50 0,-50 C24,-50 48,-30 46,14 C26,22 -26,22 -46,14Z", plate, 0.9f);
        ornament();
        icon.Rod("M-46,13 C-24,22 24,22 46,13", 7, trim);
        icon.Ball(0, -52, 6, Palette.Cinnabar);
    }
}
