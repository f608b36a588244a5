/*
 * Draws eggs in straw, and beside them a string of spawn and a sleeping stone that do without a
 * nest. The nested ones differ only in shell colour and in the pattern they hand to Nest, which
 * runs it between shell and straw. The other two paint the whole icon themselves, from back to
 * front.
 */
namespace Cangming.Painter.Items;

/// <summary>Eggs, and a stone that may be one.</summary>
public sealed class Eggs : Family
{
    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (105005, icon => Nest(icon, SKColor.Parse("#F0F2EC"), () =>
        {
            icon.Line("M-14,-26 v1 M10,-34 v1 M18,-10 v1 M-20,-2 v1 M2,-8 v1", 7, SKColor.Parse("#3A4A54"));
            icon.Ball(0, -40, 6, Palette.Cinnabar, 0);
        })),
        (105006, icon => Nest(icon, SKColor.Parse("#D8E0B8"), () =>
        {
            icon.Form("M-22,-20 L-8,-28 L2,-18 L14,-28 L24,-16 L14,-2 L2,-8 L-10,0Z", SKColor.Parse("#3A2A24"), 0);
            icon.Form("M-10,-14 L16,-18 L4,-4Z", SKColor.Parse("#E8502C"), 0.8f);
        })),
        (105007, icon => Nest(icon, SKColor.Parse("#B98A4A"), () => icon.Line("M-12,-44 H12 L22,-26 L12,-8 H-12 L-22,-26Z M12,-8 L18,6 M-12,-8 L-18,6 M22,-26 H32 M-22,-26 H-32", 3.4f, SKColor.Parse("#5F3F1C")))),
        (105008, icon =>
        {
            icon.Glow(0, 0, 56, SKColor.Parse("#F4F0C8"));
            var spawn = SKColor.Parse("#DCE8D8");
            // The thread goes first, and the pearls listed below follow its course and cover most
            // of it.
            icon.Line("M-42,30 C-20,50 10,40 4,14 C-2,-10 -34,-6 -30,-28 C-24,-46 20,-50 42,-34", 5, SKColor.Parse("#9CB8A8"));
            foreach (var (x, y, size) in new[] { (-42f, 30f, 9f), (-20f, 40f, 11f), (2f, 28f, 13f), (-4f, 2f, 13f), (-27f, -10f, 12f), (-20f, -36f, 13f), (10f, -42f, 14f), (40f, -30f, 16f) })
            {
                icon.Ball(x, y, size, spawn, 0.9f);
                // Size and turn come from the pearl itself, so that the spawn look in different
                // directions yet come out the same in every run: at x -42 and size 9 the scale is
                // 0.64 and the turn -210.
                icon.Put(x, y, size / 14, x * 5, () => icon.Line("M-2,0 h0.1 M-2,0 C2,-3 3,3 7,0", 4, SKColor.Parse("#3A5A4A")));
            }
        }),
        (105010, icon => Nest(icon, SKColor.Parse("#DDEAF0"), () =>
        {
            // The rows of scales shorten with the narrowing shell: four arcs of 15 from -30 to 30,
            // three of 15 from -22 to 23, two of 14 from -14 to 14.
            icon.Line("M-30,-12 a8,8 0 0 0 15,0 a8,8 0 0 0 15,0 a8,8 0 0 0 15,0 a8,8 0 0 0 15,0 M-22,-28 a8,8 0 0 0 15,0 a8,8 0 0 0 15,0 a8,8 0 0 0 15,0 M-14,-42 a7,7 0 0 0 14,0 a7,7 0 0 0 14,0", 3, SKColor.Parse("#7FA8C4"));
            icon.Form("M6,-36 L-10,-12 H2 L-6,8 L14,-18 H2Z", SKColor.Parse("#FFD75E"), 0.8f);
        })),
        (105011, icon =>
        {
            icon.Form("M-48,24 C-54,-6 -30,-38 4,-36 C36,-34 54,-4 48,26 C40,48 -40,50 -48,24Z", SKColor.Parse("#9AA09A"), 0.5f);
            // Two sagging curves make closed eyes; the small ball below is the mouth, and the
            // smoke starts beside it as breath.
            icon.Line("M-26,0 C-22,5 -14,5 -10,0 M12,0 C16,5 24,5 28,0", 4, SKColor.Parse("#3A4440"));
            icon.Ball(1, 20, 5, 6, SKColor.Parse("#3A4440"), 0);
            icon.Smoke(16, 14, 26, Palette.Snow);
            icon.Form("M-40,-14 C-44,-30 -24,-40 -10,-38 C-6,-30 -14,-26 -20,-26 C-24,-18 -32,-12 -40,-14Z", SKColor.Parse("#6FA060"), 0.3f);
            icon.Line("M40,-26 C48,-34 40,-40 46,-48 M50,-14 C58,-20 54,-26 58,-32", 3, Palette.Snow);
        }),
        (105012, icon => Nest(icon, SKColor.Parse("#4F7A6C"), () =>
        {
            icon.Glow(2, -14, 32, SKColor.Parse("#FFE08A"));
            icon.Sign(Signs.Lamp, 2, -14, 16, SKColor.Parse("#FFF6D0"), 2.8f);
        })),
    ];

    private static void Nest(Icon icon, SKColor shell, Action pattern)
    {
        // The shell reaches 38 to either side at y 8 and tapers to the top at -56. The pattern
        // isn't clipped to it, so the caller has to stay within these bounds.
        icon.Form("M0,-56 C22,-54 38,-18 38,8 C38,32 20,46 0,46 C-20,46 -38,32 -38,8 C-38,-18 -22,-54 0,-56Z", shell, 0.9f);
        pattern();
        var straw = SKColor.Parse("#C09450");
        // The straw covers the lower end of shell and pattern. Its upper edge sags from 18 at the
        // sides to 25.5 in the middle, and a pattern below that is lost.
        icon.Form("M-56,18 C-38,28 38,28 56,18 C56,40 36,56 0,56 C-36,56 -56,40 -56,18Z", straw);
        icon.Line("M-50,26 L-20,44 M-34,28 L-44,42 M-16,30 L10,50 M4,30 L-14,50 M22,30 L40,42 M44,26 L18,48 M-56,18 L-62,10 M56,18 L61,8 M-40,24 L-30,14 M40,24 L32,14", 2.8f, straw.Dark(0.5f));
    }
}
