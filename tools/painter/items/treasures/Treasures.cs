/*
 * Lists the treasures for the `Family` base, pairing each item number with the code that paints
 * it. Small pictures are written in place; larger ones are methods of this same partial class,
 * named directly in the list. `Shuttle` and `Mirror` are shared builders that the delegates call
 * with their own colours and sizes. The two static colours are starting points from which shades
 * are mixed, and they are the only state here.
 */
namespace Cangming.Painter.Items;

/// <summary>Things with a power of their own.</summary>
public sealed partial class Treasures : Family
{
    /// <summary>
    /// Several drawings use this bronze, so a change reaches the bell, the lantern's handle and the
    /// ring alike.
    /// </summary>
    private static readonly SKColor Bronze = SKColor.Parse("#B98A3A");
    private static readonly SKColor Jade = SKColor.Parse("#6FC09A");

    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (102161, icon =>
        {
            icon.Rod("M0,-38 V-56", 4, Palette.Cinnabar);
            icon.Form("M0,-42 C24,-40 30,-18 32,4 L42,18 C20,26 -20,26 -42,18 L-32,4 C-30,-18 -24,-40 0,-42Z", Bronze.Mix(Palette.Malachite, 0.25f), 0.9f);
            icon.Line("M-32,4 C-12,12 12,12 32,4", 3, SKColor.Parse("#F0DCA0"));
            // The rod starts at y 22, just above the bell's lowest point at 24, and ends at 34
            // where the tag begins, so all three join without a gap.
            icon.Rod("M0,22 V34", 4, Bronze);
            icon.Form("M-9,34 H9 V58 L0,52 L-9,58Z", SKColor.Parse("#E8D29A"));
            icon.Line("M44,-30 C54,-30 54,-18 46,-20 M-46,-26 C-56,-26 -56,-38 -48,-36", 3.4f, SKColor.Parse("#6FA8B4"));
        }),
        (102171, icon =>
        {
            // The thread goes first, so that the shuttles lie over it wherever they cross.
            icon.Line("M-20,18 C0,52 40,40 36,4", 2.4f, Palette.Cinnabar);
            Shuttle(icon, -14, -10, 1.15f, SKColor.Parse("#A8703C"));
            Shuttle(icon, 32, 28, 0.72f, SKColor.Parse("#C8965A"));
        }),
        (102261, icon =>
        {
            icon.Glow(0, 4, 60, SKColor.Parse("#FFF0B0"));
            icon.Rod("M-22,-30 C-20,-60 20,-60 22,-30", 4, Bronze);
            icon.Form("M-32,-30 H32 L24,-20 H-24Z", SKColor.Parse("#7A4A30"));
            icon.Form("M-26,-20 H26 C36,0 36,20 26,38 H-26 C-36,20 -36,0 -26,-20Z", SKColor.Parse("#FFF3C8"), 0.9f);
            // The long arc goes around the outside and the second cuts back between the same two
            // points, which leaves a crescent.
            icon.Form("M4,-8 A17,17 0 1 0 16,20 A15,15 0 0 1 4,-8Z", SKColor.Parse("#F0B840"), 0.5f);
            icon.Line("M-14,-20 C-20,0 -20,20 -14,38 M14,-20 C20,0 20,20 14,38", 2, SKColor.Parse("#B4823C").Fade(0.7f));
            icon.Form("M-30,38 H30 L22,50 H-22Z", SKColor.Parse("#7A4A30"));
        }),
        (102271, icon =>
        {
            icon.Rod("M46,0 A46,46 0 1 1 -46,0 A46,46 0 1 1 46,0", 9, Bronze);
            foreach (var (turn, colour) in new[] { (0f, SKColor.Parse("#E8703C")), (180f, SKColor.Parse("#3F86B8")) })
            {
                // Both creatures come from one drawing. The second is turned by 180 degrees around
                // the middle, so any change to the shape appears on both sides of the ring.
                icon.Put(0, 0, 1, turn, () =>
                {
                    icon.Form("M-20,-14 C-18,-34 8,-40 20,-24 C26,-16 26,-6 24,2 L36,10 L22,12 L18,26 L10,12 C14,2 8,-4 -2,-4 C-10,-2 -18,-6 -20,-14Z", colour, 0.8f);
                    // The stroke is only 0.1 long but 6 wide, so it shows as a spot: the eye.
                    icon.Line("M-10,-18 v0.1", 6, Palette.Ink);
                    icon.Line("M-1,-28 C4,-22 4,-14 0,-8", 2.4f, colour.Dark(0.5f));
                });
            }
        }),
        (102361, icon => icon.Put(0, 0, 1, 45, () =>
        {
            // At 45 degrees the far corners reach (70 + 14) × 0.707, about 59, along each axis.
            // That is why the rule can be 140 long and still stay within 60 of the middle.
            icon.Form("M-14,-70 H14 V70 H-14Z", Jade, 0.9f);
            for (var mark = 0; mark < 11; mark++)
            {
                // Marks 0, 5 and 10 are 15 long and the others 9. They run from y -58 to 58 in
                // steps of 11.6; values such as -46.4 need the invariant format, or a decimal
                // comma would split the number in the path.
                icon.Line(FormattableString.Invariant($"M-13,{-58 + mark * 11.6f} h{(mark % 5 == 0 ? 15 : 9)}"), 3, SKColor.Parse("#1F5F4A"));
            }

            icon.Rod("M0,70 C10,78 4,60 18,58", 3, Palette.Cinnabar);
        })),
        (102371, icon =>
        {
            // Neighbouring balls lie about 47 apart and are 42 across, so this ring, painted
            // before them, shows in the gaps and seems to string them together.
            icon.Rod("M30,0 A30,30 0 1 1 -30,0 A30,30 0 1 1 30,0", 4, Palette.Gold);
            icon.Ball(0, -33, 21, SKColor.Parse("#D8503C"), 0.9f);
            icon.Ball(-34, 0, 21, SKColor.Parse("#3F9A78"), 0.9f);
            icon.Ball(34, 0, 21, SKColor.Parse("#E4ECF0"), 0.9f);
            icon.Ball(0, 33, 21, SKColor.Parse("#34446A"), 0.9f);
        }),
        (102461, icon =>
        {
            icon.Form("M-30,8 L-20,-22 L-10,-12 L2,-50 L14,-24 L20,-32 L30,8Z", SKColor.Parse("#3F8A8A"), 0.8f);
            // The mountain reaches down to y 8 and the block begins at 4, so the block is painted
            // second to cover the joint.
            icon.Form("M-42,4 H42 V40 H-42Z", SKColor.Parse("#C8B078"), 0.9f);
            icon.Line("M-34,14 H-14 V28 H-28 M34,14 H14 V28 H28", 3, SKColor.Parse("#7A5A2C"));
            icon.Form("M-42,40 H42 V52 H-42Z", Palette.Cinnabar, 0.4f);
        }),
        (102471, DrawMusicBox),
        (102561, DrawTideWheel),
        (102571, DrawStarDisc),
        (102661, icon => Mirror(icon, SKColor.Parse("#5F8A7C"), () =>
        {
            icon.Ball(0, -8, 35, SKColor.Parse("#2F7F9C"), 0.9f);
            icon.Sign(Signs.Wave, 0, -6, 20, SKColor.Parse("#DDF4F4"), 2.4f);
        })),
    ];

    /// <summary>
    /// Draws the shuttle upright around its own origin, 112 long, then lets `Put` move, scale and
    /// lean it by 45 degrees. At scale 1.15 it is about 129 long, at 0.72 about 81; thread and
    /// hollow scale with the wood.
    /// </summary>
    private static void Shuttle(Icon icon, float x, float y, float scale, SKColor wood) => icon.Put(x, y, scale, 45, () =>
    {
        icon.Form("M0,-56 C16,-30 16,30 0,56 C-16,30 -16,-30 0,-56Z", wood, 0.9f);
        icon.Form("M0,-24 C7,-10 7,10 0,24 C-7,10 -7,-10 0,-24Z", wood.Dark(0.45f), 0.2f);
        icon.Line("M-5,-8 H5 M-6,0 H6 M-5,8 H5", 3.4f, Palette.Cinnabar);
    });
}
