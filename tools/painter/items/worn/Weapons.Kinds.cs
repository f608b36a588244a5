/*
 * Holds the shapes that the weapon list fills with colours and ornaments. Sword, Staff, Spear and
 * Sabre draw upright inside Across, which turns the result, so actions passed to them must use
 * upright coordinates too. DrawFan paints straight on the icon and is not turned. Wood and Bronze
 * come from the class's other part.
 */
namespace Cangming.Painter.Items;

public sealed partial class Weapons
{
    private static void Sword(Icon icon, SKColor blade, SKColor guard, Action? pattern = null, bool precious = false, float breadth = 1) => Across(icon, () =>
    {
        // Breadth widens the blade alone: 1.35 gives a half width of 14.85, still inside the
        // guard's 24. Hilt and pattern keep their size.
        var half = 11 * breadth;
        if (precious)
        {
            // The glow has to come first, or it would lie over the blade.
            icon.Glow(0, -24, 34, blade.Light(0.6f).Fade(0.7f));
        }

        using var steel = Icon.Shape($"M0,-78 L{half},-60 V24 H{-half} V-60Z");
        icon.Form(steel, blade, 1);
        // Darkens the right half, from the middle line outwards, which gives the flat blade a
        // ridge. The pattern follows, so that it is not dimmed.
        using var shadow = Icon.Shape($"M0,-76 L{half},-60 V24 H0Z");
        icon.Canvas.FillPlain(shadow, blade.Dark(0.45f).Fade(0.45f));
        pattern?.Invoke();
        icon.Rod("M0,30 V60", 11, precious ? Palette.Jade : Wood);
        icon.Line("M-4,38 L4,42 M-4,46 L4,50 M-4,54 L4,58", 2, precious ? Palette.Gold : Wood.Light(0.4f));
        icon.Form("M-24,20 C-12,26 12,26 24,20 C22,32 10,34 0,34 C-10,34 -22,32 -24,20Z", guard, 1);
        icon.Ball(0, 66, 7, guard);
        if (precious)
        {
            icon.Rod("M4,68 C14,66 16,56 24,54", 3.4f, Palette.Cinnabar);
        }
    });

    private static void Staff(Icon icon, SKColor wood, Action head) => Across(icon, () =>
    {
        icon.Rod("M0,-30 C4,-10 -4,20 0,74", 11, wood);
        icon.Rod("M-5,30 H5 M-5,38 H5", 4, Palette.Gold);
        // The head covers the shaft's upper end at y -30, so it should start there or lower.
        head();
    });

    private static void Spear(Icon icon, SKColor shaft, SKColor point, Action ornament) => Across(icon, () =>
    {
        icon.Rod("M0,-30 V76", 9, shaft);
        // Painted between shaft and point: the ornament hides the one and is overlapped by the
        // other.
        ornament();
        icon.Form("M0,-81 C16,-62 17,-46 8,-28 H-8 C-17,-46 -16,-62 0,-81Z", point, 1);
        icon.Line("M0,-70 V-36", 2.2f, point.Dark(0.35f));
        icon.Rod("M-7,-26 H7", 6, Bronze);
    });

    private static void Sabre(Icon icon, SKColor blade, SKColor edge, bool notched = false) => Across(icon, () =>
    {
        icon.Form("M-10,26 C-17,-10 -14,-44 14,-78 C23,-50 21,-6 14,26Z", blade, 1);
        icon.Line("M14,-66 C17,-40 15,-6 10,22", 4, edge);
        if (notched)
        {
            // Seven short cuts start at the back of the blade and run 7 inwards, away from the
            // bright edge on the right.
            icon.Line("M-12,-34 l7,3 M-13,-24 l7,3 M-13,-14 l7,3 M-13,-4 l7,3 M-12,6 l7,3 M-11,16 l7,2 M-9,-44 l7,3", 3.4f, SKColor.Parse("#3A4448"));
            icon.Line("M0,-56 V10", 2, blade.Dark(0.4f));
        }

        icon.Form("M-20,22 H20 V32 H-20Z", Bronze, 0.9f);
        icon.Rod("M0,36 C2,48 -2,56 -4,66", 10, Palette.Cinnabar.Dark(0.2f));
        icon.Rod("M-4,70 C-14,74 -20,64 -14,60", 4, Bronze);
    });

    /// <summary>A painted wave that really wets.</summary>
    private static void DrawFan(Icon icon)
    {
        icon.Form("M0,44 L-56,-6 C-36,-52 36,-52 56,-6Z", SKColor.Parse("#BFE4E4"), 0.9f);
        icon.Form("M-44,4 C-30,-24 -8,-34 12,-20 C20,-10 12,0 4,-6 C6,6 24,6 44,4 L0,44Z", SKColor.Parse("#2F8FA8"), 0.6f);
        icon.Line("M-34,2 C-24,-14 -10,-20 4,-14 M-20,14 C-10,4 0,10 10,14", 2.6f, Palette.Snow);
        for (var rib = -2; rib <= 2; rib++)
        {
            // Five ribs turn about the pivot at (0,46), by -44, -22, 0, 22 and 44 degrees. The
            // outer sticks lean about 48 degrees, so the ribs stay between them.
            icon.Put(0, 46, 1, rib * 22, () => icon.Line("M0,0 V-34", 2.4f, SKColor.Parse("#6A4A34")));
        }

        icon.Rod("M0,46 L-56,-4 M0,46 L56,-4", 5, SKColor.Parse("#7A5A3C"));
        icon.Ball(0, 46, 5, Palette.Gold);
        icon.Rod("M0,52 C6,56 2,58 8,58", 3, Palette.Cinnabar);
    }
}
