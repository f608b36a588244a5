/*
 * Paints robes and armour, one drawing to an item number. Most actions only choose colours and a
 * pattern and leave the shape to Robe or Armour. Robe takes its pattern as an optional action,
 * Armour as path text that it strokes in the trim colour. Both paint from back to front and put
 * the pattern on before the belt, so the belt covers whatever runs beneath it.
 */
namespace Cangming.Painter.Items;

/// <summary>Robes hang wide, armour stands stiff.</summary>
public sealed class Robes : Family
{
    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (102121, icon => Robe(icon, SKColor.Parse("#BCCFC8"), SKColor.Parse("#5F8A86"))),
        (102122, icon => Armour(icon, SKColor.Parse("#8A7460"), SKColor.Parse("#C9A469"), "M-22,-20 L-16,-12 M20,-16 L26,-8 M-8,4 L0,8")),
        (102221, icon => Robe(icon, SKColor.Parse("#8FD0CC"), SKColor.Parse("#2F7F8A"), () => icon.Line("M-24,42 C-18,36 -12,46 -6,42 M8,44 C14,38 20,48 26,42", 2.6f, Palette.Snow))),
        (102222, icon => Armour(icon, SKColor.Parse("#B4C6D0"), SKColor.Parse("#5F8AA0"), "M-24,-30 L-4,-6 M24,-30 L4,-6 M-28,-14 L-8,2 M28,-14 L8,2")),
        (102321, icon => Robe(icon, SKColor.Parse("#E4ECF2"), SKColor.Parse("#4F7FB8"), () => icon.Line("M-14,18 L-28,52 M-2,18 V52 M12,18 L26,52 M-20,32 C-10,36 10,36 18,32 M-25,44 C-10,48 12,48 23,44", 1.8f, SKColor.Parse("#9CBCD4")))),
        (102322, icon => Armour(icon, SKColor.Parse("#4F6F5C"), SKColor.Parse("#C9B06D"), "M-12,-28 H12 L20,-14 L12,0 H-12 L-20,-14Z M-6,-20 H6 L10,-14 L6,-8 H-6 L-10,-14Z")),
        (102421, icon => Robe(icon, SKColor.Parse("#E08A6A"), SKColor.Parse("#7A5AB0"), () =>
        {
            icon.Sign(Signs.Cloud, -16, 36, 10, SKColor.Parse("#FFE2A8"), 3);
            icon.Sign(Signs.Cloud, 16, 42, 9, SKColor.Parse("#FFE2A8"), 3);
        })),
        (102422, icon => Armour(icon, SKColor.Parse("#A84A44"), SKColor.Parse("#E0B050"), "M-26,-26 C-10,-16 10,-16 26,-26 M-28,-14 C-10,-4 10,-4 28,-14 M-26,-2 C-10,8 10,8 26,-2")),
        (102521, icon => Robe(icon, SKColor.Parse("#34508F"), SKColor.Parse("#E0B050"), () => icon.Sparks((-40, -4, 7), (-26, -24, 8), (26, -22, 8), (42, -2, 7), (-18, 30, 8), (4, 42, 9), (22, 28, 7), (-26, 48, 6)))),
        (102522, icon =>
        {
            // The feathers come before the armour so that it hides their roots. Tips step down and
            // inwards, from (58,-44) for feather 0 to (46,16) for feather 3, and the second leaf
            // mirrors the first by changing the sign of x and of the bend.
            for (var feather = 0; feather < 4; feather++)
            {
                var (x, y) = (58 - feather * 4, -44 + feather * 20);
                icon.Leaf(12, -20 + feather * 8, x, y, -0.1f, 20, SKColor.Parse("#3F6FA8"));
                icon.Leaf(-12, -20 + feather * 8, -x, y, 0.1f, 20, SKColor.Parse("#3F6FA8"));
            }

            // Shrunk to 0.86, the shoulders end near x 50 instead of 58, which leaves the feather
            // tips in sight.
            icon.Put(0, 0, 0.86f, 0, () => Armour(icon, SKColor.Parse("#E0A83C"), SKColor.Parse("#FFF0C0"), "M0,-34 L14,-16 L0,2 L-14,-16Z M0,-24 V-8"));
        }),
    ];

    private static void Robe(Icon icon, SKColor cloth, SKColor trim, Action? pattern = null)
    {
        icon.Form("M-16,-52 C-6,-46 6,-46 16,-52 L34,-42 L58,14 L36,28 L28,6 L36,56 C12,60 -12,60 -36,56 L-28,6 L-36,28 L-58,14 L-34,-42Z", cloth);
        icon.Line("M-28,6 L-26,-14 M28,6 L26,-14 M-8,14 L-12,54 M10,14 L14,54", 2.4f, cloth.Dark(0.45f).Fade(0.6f));
        // Without a pattern nothing is drawn here. The pattern lies over the folds but under
        // collar, hems and belt, so it needs no trimming where they pass.
        pattern?.Invoke();
        // The left side lies over the right.
        icon.Rod("M15,-50 L-8,4", 7, trim);
        // The two collar bands cross near (0,-16), and this one wins there because it is drawn
        // second.
        icon.Rod("M-15,-50 L10,4", 7, trim);
        icon.Line("M-54,13 L-37,25 M54,13 L37,25", 6, trim);
        icon.Line("M-33,52 C-12,56 12,56 33,52", 6, trim);
        // Drawn after the collar, whose bands end at y 4, so that the belt finishes them off; the
        // two sash ends then hang from it.
        icon.Rod("M-26,7 C-10,11 10,11 26,7", 8, trim.Dark(0.15f));
        icon.Rod("M4,12 L8,32 M-2,12 L-4,28", 4, trim.Light(0.1f));
    }

    private static void Armour(Icon icon, SKColor plate, SKColor trim, string pattern)
    {
        // The middle plate comes last and overlaps both side plates. A positive turn is clockwise,
        // so 10 degrees on the left plate swings its lower edge outwards, from x -20 to about -27.
        foreach (var (x, turn) in new[] { (-20f, 10f), (20f, -10f), (0f, 0f) })
        {
            icon.Put(x, 14, 1, turn, () => icon.Form("M-16,0 H16 L20,42 C8,48 -8,48 -20,42Z", plate.Dark(0.12f)));
        }

        icon.Line("M-34,32 C-14,38 14,38 34,32 M-38,44 C-14,50 14,50 38,44", 2.6f, trim);
        icon.Form("M-22,-50 C-12,-38 12,-38 22,-50 L36,-40 C30,-20 34,0 32,14 C12,22 -12,22 -32,14 C-34,0 -30,-20 -36,-40Z", plate, 0.9f);
        icon.Line(pattern, 3, trim);
        // The shoulder is written once, for x 26 to 58, and a scale of -1 carries it to the other
        // side. Change the shape here and both shoulders follow.
        foreach (var side in new[] { 1f, -1f })
        {
            icon.Put(0, 0, side, 0, () =>
            {
                icon.Form("M26,-50 C46,-52 58,-36 58,-16 C50,-10 42,-10 36,-14 C36,-28 32,-40 26,-50Z", plate.Light(0.1f), 0.9f);
                icon.Line("M38,-18 C44,-14 50,-15 55,-19", 3, trim);
            });
        }

        // This belt runs along the same curve as the breastplate's lower edge and covers the seam
        // where the skirt plates, whose tops start at y 14, come out from under it.
        icon.Rod("M-30,14 C-12,22 12,22 30,14", 7, trim);
    }
}
