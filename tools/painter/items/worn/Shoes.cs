/*
 * Paints footwear, one drawing to an item number. Low shoes and the straw pair go through Pair,
 * which runs one shoe's drawing twice, while Boots places its own two. In either case the farther
 * shoe is painted first, smaller and higher to the right, and the nearer one overlaps it. What an
 * action paints outside these helpers appears once and in the icon's own coordinates.
 */
namespace Cangming.Painter.Items;

/// <summary>Shoes in pairs: low ones for the quick, boots for the firm.</summary>
public sealed class Shoes : Family
{
    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items =>
    [
        (102141, icon => Pair(icon, () =>
        {
            var straw = SKColor.Parse("#C9A658");
            icon.Form("M-50,20 C-30,8 20,8 50,16 C56,28 40,34 0,34 C-40,34 -58,32 -50,20Z", straw);
            icon.Rod("M-34,18 C-18,-8 0,-6 8,16 M-10,16 C6,-8 34,-14 44,12 M-20,2 C-4,4 20,-2 36,2", 5, straw.Dark(0.2f));
        })),
        (102142, icon => Boots(icon, SKColor.Parse("#8A6A4C"), SKColor.Parse("#D8C49C"), null)),
        (102241, icon => Low(icon, SKColor.Parse("#A9C4D8"), SKColor.Parse("#4F7FA0"), () => icon.Spark(-14, 6, 8))),
        (102242, icon => Boots(icon, SKColor.Parse("#2F7F94"), SKColor.Parse("#BFE4E4"), Signs.Wave)),
        (102341, icon => Low(icon, SKColor.Parse("#F0F4F6"), SKColor.Parse("#6FA8D0"), () => icon.Sign(Signs.Snow, -12, 6, 8, SKColor.Parse("#6FA8D0"), 3))),
        (102342, icon => Boots(icon, SKColor.Parse("#4F5F74"), SKColor.Parse("#9CB4C8"), Signs.Mountain)),
        (102441, icon =>
        {
            Low(icon, SKColor.Parse("#9468B4"), SKColor.Parse("#F0D890"), null);
            // The cloud is painted after the pair and outside it, so one cloud covers the soles
            // instead of one for each shoe.
            icon.Form("M-54,52 A10,10 0 0 1 -36,40 A15,15 0 0 1 -8,40 A12,12 0 0 1 14,44 A9,9 0 0 1 28,54 C10,58 -40,58 -54,52Z", Palette.Snow, 0.5f);
        }),
        (102442, icon => Boots(icon, SKColor.Parse("#3F7A68"), SKColor.Parse("#E0B850"), Signs.Spiral)),
        (102541, icon =>
        {
            Low(icon, SKColor.Parse("#F0E0B0"), SKColor.Parse("#E0A030"), () => icon.Sign(Signs.Cloud, -10, 8, 10, SKColor.Parse("#B4761C"), 3));
            // The nearer sole ends at 18 + 0.98 * 34, about y 51, so these strokes at 52 and 54
            // lie just beneath the shoes.
            icon.Line("M-44,52 H-8 M6,54 H36", 4, SKColor.Parse("#FFE9A8"));
            icon.Sparks((-30, -30, 9), (46, -34, 8));
        }),
        (102542, icon =>
        {
            // These leaves are painted before the boots, which hide their common root at (22,8).
            // The tips, at x 54 to 58, stay visible because the farther boot ends near x 50.
            foreach (var (toX, toY) in new[] { (56f, -30f), (58f, -12f), (54f, 6f) })
            {
                icon.Leaf(22, 8, toX, toY, 0.1f, 17, SKColor.Parse("#8FC0E8"));
            }

            Boots(icon, SKColor.Parse("#2F5F9C"), SKColor.Parse("#F0C050"), Signs.Star);
        }),
    ];

    /// <summary>
    /// The action runs twice, so it must paint the same thing each time and keep to one shoe's
    /// coordinates; a pattern passed to Low therefore shows on both shoes.
    /// </summary>
    private static void Pair(Icon icon, Action shoe)
    {
        icon.Put(12, -22, 0.84f, 0, shoe);
        icon.Put(-6, 18, 0.98f, 0, shoe);
    }

    /// <summary>A cloth shoe whose toe turns up.</summary>
    private static void Low(Icon icon, SKColor cloth, SKColor trim, Action? pattern) => Pair(icon, () =>
    {
        icon.Form("M-52,-8 C-44,-14 -40,-4 -32,0 C-14,0 -8,-10 4,-14 C20,-8 32,-12 44,-18 C50,-4 50,12 48,24 H-36 C-50,20 -54,6 -52,-8Z", cloth, 0.7f);
        icon.Form("M-40,22 C-10,26 20,24 50,22 L48,34 H-28 C-36,32 -40,28 -40,22Z", Palette.Snow);
        icon.Line("M4,-12 C20,-6 32,-8 43,-15 M-48,-6 C-44,4 -36,8 -30,8", 5, trim);
        pattern?.Invoke();
    });

    private static void Boots(Icon icon, SKColor leather, SKColor trim, string? sign)
    {
        // Boots stand closer together than the shoes in Pair: the farther one is shifted by
        // (16,-6) at 0.86, the nearer by (-8,4) at full size. Swapping the entries would put the
        // far boot in front.
        foreach (var (x, y, scale) in new[] { (16f, -6f, 0.86f), (-8f, 4f, 1f) })
        {
            icon.Put(x, y, scale, 0, () =>
            {
                icon.Form("M-8,-48 H34 C32,-20 34,0 38,20 V40 H-36 C-52,36 -48,18 -34,14 C-16,10 -6,0 -6,-16Z", leather, 0.7f);
                icon.Form("M-46,32 H40 V46 H-38 C-46,44 -48,38 -46,32Z", leather.Dark(0.45f));
                // The cuff reaches from y -52 to -38 and so covers the leather's upper edge at
                // -48.
                icon.Form("M-12,-52 H38 V-38 H-12Z", trim, 0.8f);
                icon.Line("M-5,2 C6,10 24,10 36,4", 4, trim);
                // A null sign leaves the shaft plain, as for 102142.
                if (sign is not null)
                {
                    icon.Sign(sign, 14, -16, 11, trim, 2.8f);
                }
            });
        }
    }
}
