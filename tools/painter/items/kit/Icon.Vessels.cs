/*
 * Draws vessels and what they hold at fixed places around (0, 0), from back to front; Put moves or
 * shrinks them, as Pill does with Bottle. Grade works in two ways: through Ware, the colour of
 * bottle, cup and cords, and through thresholds that add gold, glow and sparks. The sign strings
 * are path data in the scale of Signs, which Sign parses and strokes.
 */
namespace Cangming.Painter.Items;

/// <summary>What holds medicine, wine and tea; ware and ornament tell the grade.</summary>
public sealed partial class Icon
{
    /// <summary>A pill with its sign before the bottle that it came from.</summary>
    public void Pill(SKColor colour, string sign)
    {
        // The bottle is drawn first, leaning left, so that the pill lies before it.
        Put(-20, -4, 0.9f, -8, () => Bottle(Ware));
        // The extras add up: gold sign and spark from grade 3, glow from 4, two more sparks from
        // 5. The first spark grows from 9.2 at grade 3 to 13.4 at grade 6.
        if (Grade >= 4)
        {
            Glow(18, 20, 44, colour.Light(0.5f));
        }

        Ball(18, 20, 34, colour, 0.7f);
        // The dark sign, wider and one unit lower, edges the light one above it. Sign scales the
        // pen too: at size 18 a width of 3.6 becomes 6.48.
        Sign(sign, 18, 21, 18, colour.Dark(0.62f), 3.6f);
        Sign(sign, 18, 20, 18, Grade >= 3 ? SKColor.Parse("#FFE9A0") : colour.Light(0.8f), 2.4f);
        if (Grade >= 3)
        {
            Spark(42, -4, 5 + Grade * 1.4f);
        }

        if (Grade >= 5)
        {
            Sparks((-44, 40, 9), (48, 48, 7));
        }
    }

    /// <summary>A long-necked bottle with a red stopper.</summary>
    public void Bottle(SKColor ware)
    {
        Form("M-7,-46 H7 V-52 C7,-60 -7,-60 -7,-52Z", Palette.Cinnabar);
        Form("M-9,-44 H9 C9,-30 10,-24 20,-14 C38,2 36,40 22,50 C12,56 -12,56 -22,50 C-36,40 -38,2 -20,-14 C-10,-24 -9,-30 -9,-44Z", ware, 0.9f);
        // The bands follow the icon's Grade even though the ware is passed in.
        Line("M-9,-34 H9 M-27,-4 C-12,2 12,2 27,-4", 3, Grade >= 4 ? Palette.Gold : ware.Dark(0.4f));
    }

    /// <summary>A flask for a few drops, in which something shines.</summary>
    public void Vial(SKColor liquid, string sign)
    {
        Form("M-9,-44 H9 V-52 C9,-60 -9,-60 -9,-52Z", Palette.Gold);
        Form("M-13,-44 H13 V-26 C42,-14 46,34 24,50 C12,56 -12,56 -24,50 C-46,34 -42,-14 -13,-26Z", SKColor.Parse("#DCECE4"), 1);
        // The liquid is painted over the glass and kept inside its outline; glow and sign follow,
        // so they seem to lie within.
        Form("M-32,4 C-16,-4 12,12 32,2 C36,24 30,40 20,46 C10,50 -10,50 -20,46 C-30,40 -36,24 -32,4Z", liquid, 0.6f);
        Line("M-14,-34 H14", 5, Ware.Dark(0.15f));
        Glow(0, 18, 22, liquid.Light(0.8f));
        Sign(sign, 0, 20, 14, liquid.Dark(0.6f), 2.8f);
        Shine(-20, -6, 4, 9);
    }

    /// <summary>Powder in an open paper.</summary>
    public void Packet(SKColor powder, string sign)
    {
        Form("M-56,14 L0,-20 L56,14 L0,52Z", SKColor.Parse("#EFE3C4"), 0.6f);
        Form("M-34,14 C-26,-2 -12,-22 0,-28 C12,-22 26,-2 34,14 C20,28 -20,28 -34,14Z", powder, 0.5f);
        Sign(sign, 0, 2, 14, powder.Dark(0.6f), 2.8f);
        // A strip along the two front edges, down to 60 where the sheet ends at 52, gives the
        // paper its thickness.
        Form("M-56,14 L0,52 L56,14 L40,30 L0,60 L-40,30Z", SKColor.Parse("#E0CE9E"));
    }

    /// <summary>A clay jar under a cloth, with a red label.</summary>
    public void WineJar(SKColor clay, string sign)
    {
        Form("M-22,-30 C-54,-14 -52,36 -28,52 C-14,58 14,58 28,52 C52,36 54,-14 22,-30Z", clay, 0.8f);
        // Drawn after the jar, so the cloth covers its mouth at y = -30.
        Form("M-22,-48 C-10,-56 10,-56 22,-48 L32,-24 C24,-18 20,-28 12,-20 C6,-16 -2,-26 -8,-20 C-16,-16 -22,-28 -32,-24Z", Palette.Cinnabar);
        Rod("M-24,-34 C-10,-28 10,-28 24,-34", 4, Ware);
        Form("M0,-12 L26,14 L0,40 L-26,14Z", SKColor.Parse("#E8D29A"), 0.5f);
        Sign(sign, 0, 14, 12, Palette.Cinnabar.Dark(0.15f), 2.8f);
    }

    /// <summary>A cup on its saucer, with steam.</summary>
    public void Cup(SKColor drink, Action? inside = null)
    {
        Smoke(-10, -18, 30, Palette.Snow);
        Smoke(14, -20, 28, Palette.Snow);
        Form("M-56,40 C-30,30 30,30 56,40 C44,54 -44,54 -56,40Z", Ware.Light(0.1f));
        Form("M-42,-8 H42 C42,24 26,42 0,42 C-26,42 -42,24 -42,-8Z", Ware, 0.9f);
        // This ellipse is as wide as the cup's mouth; the drink's, 35 against 42, leaves a rim
        // around it.
        Ball(0, -8, 42, 12, Ware.Light(0.45f), 0);
        Ball(0, -6, 35, 8.5f, drink, 0);
        // Runs after the drink, so things float on it: the surface is centred on (0, -6) and
        // reaches 35 by 8.5.
        inside?.Invoke();
        Line("M-36,14 C-20,24 20,24 36,14", 3, Ware.Dark(0.35f));
    }
}
