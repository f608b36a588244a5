/*
 * Paints thirty bound books from a table of cover colours and signs. Items turns each row into an
 * item number and an action, and the action calls Bind with that row's colour and sign. Bind reads
 * the icon's grade when it paints, and higher grades add to what lower ones have.
 */
namespace Cangming.Painter.Items;

/// <summary>Books bound with thread; the colour tells the school, the fittings the worth.</summary>
public sealed class Books : Family
{
    private static readonly SKColor Water = SKColor.Parse("#2F6FA0");
    private static readonly SKColor Metal = SKColor.Parse("#8A98A4");
    private static readonly SKColor Wood = SKColor.Parse("#4F8A5A");
    private static readonly SKColor Deep = SKColor.Parse("#34508F");
    private static readonly SKColor Fire = SKColor.Parse("#B4482F");
    private static readonly SKColor Earth = SKColor.Parse("#A88248");
    private static readonly SKColor Mind = SKColor.Parse("#7A5AA0");

    /// <summary>
    /// A row's place gives its number: the eighth, with the boot, is 106001 + 7 = 106008. Add new
    /// rows at the end, since one put in between renumbers those after it. Some rows match in
    /// colour and sign, such as 106015 and 106023, and differ only through the icon.
    /// </summary>
    protected override IEnumerable<(int Number, Action<Icon> Draw)> Items => new (SKColor Cover, string Sign)[]
    {
        (Water, Signs.Wave), (Metal, Signs.Anvil), (Wood, Signs.Leaf), (Deep, Signs.Pearl), (Fire, Signs.Lamp),
        (Earth, Signs.Mountain), (Earth.Dark(0.3f), Signs.Fist), (Earth.Light(0.2f), Signs.Boot), (Wood.Light(0.1f), Signs.Sprout), (Metal.Dark(0.25f), Signs.Hammer),
        (Water, Signs.Spiral), (Metal, Signs.Sword), (Wood, Signs.Tree), (Deep, Signs.Drop), (Fire, Signs.Flame),
        (Earth, Signs.Hill), (Earth.Dark(0.25f), Signs.Paw), (Deep.Dark(0.3f), Signs.Stars), (Mind, Signs.Cauldron), (Metal, Signs.Swords),
        (Wood, Signs.Lotus), (Water, Signs.Drop), (Fire, Signs.Flame), (Earth, Signs.Mountain), (Mind, Signs.Cloud),
        (Metal, Signs.Sword), (Mind.Dark(0.15f), Signs.Bolt), (Wood, Signs.Tree), (Water.Dark(0.1f), Signs.Eye), (Deep.Dark(0.35f), Signs.Star),
    }.Select((book, i) => (106001 + i, new Action<Icon>(icon => Bind(icon, book.Cover, book.Sign))));

    private static void Bind(Icon icon, SKColor cover, string sign) => icon.Put(0, 0, 1, -7, () =>
    {
        // Back cover, pages and front cover are stacked, each further up and to the left, so a
        // strip of pages 4 wide shows at the right and below.
        icon.Form("M-38,-46 H46 V56 H-38Z", cover.Dark(0.35f));
        icon.Form("M-40,-50 H42 V50 H-40Z", SKColor.Parse("#F0E4C4"));
        icon.Line("M-38,53 H44 M44,-44 V52", 1.6f, SKColor.Parse("#B8A47C"));
        icon.Form("M-44,-56 H38 V46 H-44Z", cover, 0.6f);
        icon.Line("M-32,-55 V45", 2.4f, SKColor.Parse("#F0E4C4"));
        icon.Line("M-44,-42 H-32 M-44,-18 H-32 M-44,8 H-32 M-44,32 H-32", 3, SKColor.Parse("#F0E4C4"));
        // Grade 2 adds the border, grade 3 the brighter gilt, and grade 4 corners and sparks.
        var gilt = icon.Grade >= 3 ? SKColor.Parse("#FFE08A") : SKColor.Parse("#F6ECD0");
        if (icon.Grade >= 2)
        {
            icon.Line("M-25,-49 H31 V39 H-25Z", 2.4f, icon.Ware.Light(0.35f));
        }

        // The same sign goes down twice. The dark one is wider and one unit lower, so it rims the
        // gilt and keeps it readable on a pale cover.
        icon.Sign(sign, 3, -4, 21, cover.Dark(0.65f), 4);
        icon.Sign(sign, 3, -5, 21, gilt, 2.5f);
        if (icon.Grade < 4)
        {
            return;
        }

        // Corners go on the right side only, because the binding takes up the left.
        foreach (var corner in new[] { "M38,-56 V-38 L20,-56Z", "M38,46 V28 L20,46Z" })
        {
            icon.Form(corner, Palette.Gold, 0.9f);
        }

        icon.Sparks((34, -50, 10), (-40, 42, 6 + icon.Grade));
    });
}
