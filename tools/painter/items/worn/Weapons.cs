/*
 * Lists the weapons by item number and gives each its colours and ornament. Most entries call
 * Sword, Staff, Spear or Sabre from the class's other part, and those pass through Across to be
 * turned. Code inside such a call therefore uses upright coordinates, while code beside it, such
 * as smoke or sparks, uses the icon's own. The fan and 102611 do without Across.
 */
namespace Cangming.Painter.Items;

/// <summary>Weapons lie across, their points to the upper right. They are drawn upright, 150 long, and turned.</summary>
public sealed partial class Weapons : Family
{
    /// <summary>
    /// Wood and Bronze also colour grips and fittings in the shared shapes, so a change here
    /// reaches weapons whose entries do not name them.
    /// </summary>
    private static readonly SKColor Wood = SKColor.Parse("#8A5A38");
    private static readonly SKColor Steel = SKColor.Parse("#C2D0D8");
    private static readonly SKColor Bronze = SKColor.Parse("#B98A3A");

    /// <summary>
    /// The swords from 102211 on pass true for precious and gain glow, jade grip and tassel; 102111
    /// leaves it out and gets a wooden grip.
    /// </summary>
    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (102111, icon => Sword(icon, SKColor.Parse("#6FB0A0"), Bronze, () => icon.Line("M-4,8 C0,2 4,12 4,4 M-4,-14 C0,-20 4,-10 4,-18 M-4,-36 C0,-42 4,-32 4,-40", 2.2f, SKColor.Parse("#E0F4E8")))),
        (102112, icon => Staff(icon, Wood.Light(0.15f), () => icon.Form("M-8,-30 C-14,-62 6,-82 22,-66 C30,-54 16,-44 10,-52 C12,-40 8,-34 8,-30Z", Wood.Light(0.25f)))),
        (102113, icon => Spear(icon, Wood, SKColor.Parse("#EFE6CC"), () => icon.Line("M-10,-34 L-20,-24 M10,-34 L20,-24 M-12,-46 L-21,-37 M12,-46 L21,-37", 5, SKColor.Parse("#CDBE96")))),
        (102211, icon => Sword(icon, SKColor.Parse("#DCE8F0"), Steel, () => icon.Line("M0,-66 V14", 4, Palette.Snow), true)),
        (102212, icon => Across(icon, () =>
        {
            icon.Rod("M0,-70 V70", 13, SKColor.Parse("#7FA860"));
            icon.Line("M-6,-48 H6 M-6,52 H6 M-6,60 H6", 4, Palette.Cinnabar);
            // A bare move paints nothing, so each dot is a stroke 0.1 long and 6.4 wide.
            icon.Line("M0,-26 v0.1 M0,-12 v0.1 M0,2 v0.1 M0,16 v0.1 M0,30 v0.1 M0,-58 v0.1", 6.4f, Palette.Ink);
            icon.Rod("M6,56 C18,50 22,38 18,26", 3, Palette.Cinnabar);
            icon.Ball(18, 22, 5, SKColor.Parse("#6FC09A"));
        })),
        (102213, icon => Sabre(icon, SKColor.Parse("#E87858"), SKColor.Parse("#FFD9A0"))),
        (102311, icon =>
        {
            // Smoke comes before the sword to stay behind it, and outside the call so that it is
            // not turned.
            icon.Smoke(-10, 10, 40, SKColor.Parse("#DDF0FA"));
            Sword(icon, SKColor.Parse("#6FA8D8"), SKColor.Parse("#5F7A9C"), () => icon.Sign(Signs.Snow, 0, -14, 7, Palette.Snow, 3), true);
        }),
        (102312, DrawFan),
        (102313, icon => Spear(icon, SKColor.Parse("#5A6E86"), Steel.Light(0.4f), () => icon.Form("M-10,-24 C-24,-10 -20,8 -14,14 C-6,2 6,2 14,14 C20,8 24,-10 10,-24Z", Palette.Snow))),
        (102411, icon =>
        {
            Sword(icon, SKColor.Parse("#6A58A4"), SKColor.Parse("#4A3F6A"), () => icon.Line("M0,-64 V14", 3, SKColor.Parse("#FFB86A")), true);
            // These places are meant for the turned sword, whose tip lies near (55,-55), and the
            // sparks come last to shine over the blade.
            icon.Sparks((38, -44, 13), (8, -34, 9), (-2, 16, 8), (48, -14, 7));
        }),
        (102412, icon => Staff(icon, SKColor.Parse("#4A4460"), () =>
        {
            icon.Glow(0, -56, 30, SKColor.Parse("#C88AFF"));
            icon.Crystal(0, -38, 44, 20, 0, SKColor.Parse("#B87AF0"));
            // The claws follow the crystal so that they seem to grip it from the front.
            icon.Rod("M0,-28 C-20,-34 -20,-52 -10,-62 M0,-28 C20,-34 20,-52 10,-62", 5, Bronze);
        })),
        (102413, icon => Sabre(icon, SKColor.Parse("#9CB0B4"), SKColor.Parse("#E0C070"), true)),
        (102511, icon => Sword(icon, SKColor.Parse("#7FA094"), SKColor.Parse("#8A7A4A"), () => icon.Sign(Signs.Wave, 0, -20, 8, SKColor.Parse("#2A5A54"), 2.8f), true, 1.35f)),
        (102512, icon => Staff(icon, SKColor.Parse("#B4703C"), () =>
        {
            icon.Glow(0, -52, 36, SKColor.Parse("#FFC04A"));
            // Put moves the origin to (0,-50), the centre of the ball below, so the rays can be
            // written around zero. They begin more than 20 from the centre and stay clear of the
            // ball's 17.
            icon.Put(0, -50, 1, 0, () => icon.Line("M0,-26 V-30 M0,26 V22 M-26,0 H-22 M26,0 H22 M-18,-18 L-21,-21 M18,-18 L21,-21 M-18,18 L-15,15 M18,18 L15,15", 5, SKColor.Parse("#F0963C")));
            icon.Ball(0, -50, 17, SKColor.Parse("#F8B03C"), 1);
            icon.Leaf(0, -24, -24, -14, 0.1f, 11, SKColor.Parse("#E0703A"));
            icon.Leaf(0, -20, 24, -8, -0.1f, 11, SKColor.Parse("#E0703A"));
        })),
        (102513, icon => Spear(icon, SKColor.Parse("#3F5F86"), SKColor.Parse("#E4EADC"), () =>
        {
            // The side blade starts at x 8, close to the shaft, and the spear's point is painted
            // over its inner edge afterwards.
            icon.Form("M8,-52 C34,-60 42,-28 28,-6 C28,-24 22,-34 8,-34Z", SKColor.Parse("#E4EADC"), 1);
            icon.Rod("M-10,-26 H10", 5, Palette.Gold);
        })),
        (102611, icon =>
        {
            icon.Line("M46,-52 C50,-20 44,0 34,18 M34,18 C30,28 22,26 22,20", 2, Palette.Ink);
            // The rod already runs from lower left to upper right, so turning it through Across
            // would stand it wrong. The thicker grip is painted over its lower end.
            icon.Rod("M-50,54 C-20,20 10,-20 46,-54", 6, SKColor.Parse("#9AB060"));
            icon.Rod("M-50,54 L-28,30", 10, Wood);
            icon.Line("M-16,14 l5,4 M2,-8 l5,4 M18,-26 l4,4", 3, SKColor.Parse("#5A6A34"));
            icon.Ball(-20, 30, 9, Bronze);
            icon.Ball(36, 8, 6, Palette.Cinnabar);
        }),
    ];

    /// <summary>
    /// Turns 45 degrees clockwise about the icon's centre: a tip at (0,-78) lands near (55,-55),
    /// and a pommel at (0,66) near (-47,47).
    /// </summary>
    private static void Across(Icon icon, Action draw) => icon.Put(0, 0, 1, 45, draw);
}
