/*
 * Turns a table of names and drawing methods into pictures, each with its own PNG path. Works
 * groups the names, Set gives a group its two enamel colours, and Medal wraps a drawing in a
 * callback that lays ring, enamel and light before the drawing itself. That callback needs a
 * canvas to run. Within, Roof and Sea are helpers that the drawings share, as they share the
 * colours below.
 */
namespace Cangming.Painter.Items;

/// <summary>
/// The round buttons of the sea and the island: a thing on enamel, in a ring of gold. Those that stand together share
/// their enamel. The button's word covers all below y = 36.
/// </summary>
public sealed partial class Emblems : ISubject
{
    private static readonly SKColor Red = SKColor.Parse("#C8503C");
    private static readonly SKColor Blue = SKColor.Parse("#3F7FB8");
    private static readonly SKColor Green = SKColor.Parse("#5FA84A");
    private static readonly SKColor Wood = SKColor.Parse("#A8713F");
    private static readonly SKColor Steel = SKColor.Parse("#C2D0D8");
    private static readonly SKColor Paper = SKColor.Parse("#F6ECD0");
    private static readonly SKColor Skin = SKColor.Parse("#F6D2AC");
    private static readonly SKColor Hair = SKColor.Parse("#2E2A34");

    /// <summary>
    /// Each read builds the list anew. The name becomes part of the file path, so it must be unique
    /// across the sets. The last medal bypasses Set because its side is 176, not 128.
    /// </summary>
    public IEnumerable<Work> Works =>
    [
        .. Set("#C9684A", "#6E2620", ("kin", Kin), ("roster", Roster), ("recruit", Gate), ("office", Seal), ("reward", Purse)),
        .. Set("#4FA88E", "#17483F", ("workshop", Cauldron), ("work", Tools), ("warehouse", Chest), ("shop", Ingot)),
        .. Set("#5A9CCB", "#1B3F73", ("islands", Chart), ("explore", Boat), ("diplomacy", Letter), ("contest", Swords)),
        .. Set("#9573B5", "#3B2A5C", ("family", Hall), ("scriptures", Books), ("ranks", Board), ("chronicle", Scroll)),
        .. Set("#F6EDCB", "#B9CFA0", ("build", Scaffold), ("sow", Sprout), ("enlarge", Tower), ("islanders", Islander), ("settle", Flag)),
        Medal("home", 176, SKColor.Parse("#FBEFC8"), SKColor.Parse("#7FBDB4"), Home),
    ];

    private static IEnumerable<Work> Set(string upper, string lower, params (string Name, Action<Icon> Draw)[] things) =>
        things.Select(thing => Medal(thing.Name, 128, SKColor.Parse(upper), SKColor.Parse(lower), thing.Draw));

    /// <summary>
    /// The same radii serve both sides, 128 and 176. The ring shows as a band of 61 - 54 = 7 units.
    /// draw runs last, so a drawing can reach over the gold unless it goes through Within.
    /// </summary>
    private static Picture Medal(string name, int side, SKColor upper, SKColor lower, Action<Icon> draw) => new($"ui/emblem-{name}.png", side, side, canvas =>
    {
        var icon = new Icon(canvas, 1, 1, side);
        using var ring = Icon.Oval(0, 0, 61, 61);
        canvas.FillPlain(ring, Palette.Gold.Light(0.6f), Palette.Gold, Palette.DeepGold);
        icon.Outline(ring, Palette.Gold);
        using var enamel = Icon.Oval(0, 0, 54, 54);
        canvas.FillMineral(enamel, upper, lower);
        canvas.Deepen(enamel, 12, lower.Dark(0.5f).Fade(0.5f));
        icon.Glow(0, -6, 48, upper.Light(0.7f).Fade(0.6f));
        icon.Outline(enamel, Palette.DeepGold, 0.7f);
        draw(icon);
    });

    /// <summary>Draws what must not reach over the ring.</summary>
    private static void Within(Icon icon, Action draw)
    {
        // One unit smaller than the enamel, so the outline at 54 stays free. Without Restore the
        // clip would cut all later drawing too. The clip uses the units in force at the call, so
        // Within belongs outside a Put, as in Sea.
        using var enamel = Icon.Oval(0, 0, 53, 53);
        icon.Canvas.Save();
        icon.Canvas.ClipPath(enamel, SKClipOperation.Intersect, true);
        draw();
        icon.Canvas.Restore();
    }

    /// <summary>
    /// In its own units the tiles end at y = 3, the ridge at -25 and the tips at x = -50 and 50,
    /// all times scale. To shift a roof sideways, wrap the call in a Put.
    /// </summary>
    private static void Roof(Icon icon, float y, float scale, SKColor tiles) => icon.Put(0, y, scale, 0, () =>
    {
        icon.Form("M-24,-20 H24 C28,-8 38,-4 50,-10 C48,0 42,3 36,3 H-36 C-42,3 -48,0 -50,-10 C-38,-4 -28,-8 -24,-20Z", tiles, 0.7f);
        icon.Line("M-15,-16 L-22,0 M-5,-16 L-7,0 M5,-16 L7,0 M15,-16 L22,0", 1.8f, tiles.Dark(0.5f).Fade(0.7f));
        icon.Rod("M-28,-25 Q-26,-20 -20,-20 H20 Q26,-20 28,-25", 3.6f, Palette.Gold);
    });

    private static void Sea(Icon icon, float y) => Within(icon, () => icon.Put(0, y, 1, 0, () =>
    {
        // One curve serves as the water's top and as the foam on it, so the two stay together. It
        // runs to x = 56 on both sides, past the clip, which hides its ends.
        const string Crest = "M-56,2 C-44,-7 -34,7 -22,1 C-10,-7 2,7 14,1 C26,-7 38,7 56,-1";
        icon.Side(Crest + " V60 H-56Z", SKColor.Parse("#2F8296"));
        icon.Line(Crest + " M-44,14 C-34,8 -24,19 -12,13 M12,14 C22,8 32,19 44,12", 2.6f, Palette.Foam);
    }));
}
