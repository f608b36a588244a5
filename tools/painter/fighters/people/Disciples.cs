/*
 * Keeps the ten costumes of the disciples and turns them into works. A row starts at Man or Woman,
 * which pick five face layers by index; PersonRig.Make then hangs the painted parts on joints, and
 * Works names the result by its place in the list. The list is filled once with the type, while
 * the puppets are made anew whenever Works is enumerated.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

/// <summary>People in a fight: a man and a woman for every age of cultivation, plain at first and radiant in the end.</summary>
public sealed class Disciples : ISubject
{
    public IEnumerable<string> Sources => ["../tools/painter/people"];

    /// <summary>
    /// The place in the list decides the unit's number, so a row put in the middle renames all that
    /// follow. What stands after "with" overrides what Man or Woman set: the first woman gets
    /// Length 46 instead of 54 and keeps her Sleeve of 9.
    /// </summary>
    public static IReadOnlyList<Costume> All { get; } =
    [
        Man(4, 7, 0, 0, 1, "#6C8290", "#46596A") with { Weapon = Weapons.Sword(Metal.Bronze), Weave = Weaves.Linen },
        Woman(0, 0, 3, 0, 1, "#C08C72", "#F0E2C4") with { Weapon = Weapons.Sword(Metal.Bronze), Sash = "#7A4A3A", Length = 46, Weave = Weaves.Linen },
        Man(6, 6, 6, 6, 8, "#3F8A72", "#E6E2CC") with { Weapon = Weapons.Sword(Metal.Iron), Sash = "#2C4A44", Length = 44 },
        Woman(4, 8, 6, 8, 10, "#7DB8A8", "#F4F0DC") with { Weapon = Weapons.Sword(Metal.Silver), Sash = "#3F7F78", Sleeve = 10 },
        Man(4, 8, 7, 8, 9, "#2F66A0", "#1E3A62") with { Weapon = Weapons.Sword(Metal.Silver, "#BFE0E8"), Sash = "#C9A24E", IsGoldBound = true, Length = 47, Sleeve = 10, Weave = Weaves.Clouds("#5F92C0", 0.32f) },
        Woman(5, 9, 5, 9, 12, "#C4564C", "#F2DDB0") with { Weapon = Weapons.Sword(Metal.Gold, "#F0DCD4"), Sash = "#7C2A2A", IsGoldBound = true, Sleeve = 12, Aura = canvas => Auras.DrawScarf(canvas, "#F0D8A8") },
        Man(7, 10, 8, 10, 14, "#E9EEE8", "#5C9AA8") with { Weapon = Weapons.Sword(Metal.Gold, "#A8E4E4", 62), Sash = "#3F7F94", IsGoldBound = true, Length = 50, Sleeve = 12, Aura = canvas => Auras.DrawScarf(canvas, "#A9D4D8"), Weave = Weaves.Billows("#C3D6D6", 0.36f) },
        Woman(7, 10, 8, 10, 14, "#F1E9EC", "#A184BC") with { Weapon = Weapons.Sword(Metal.Gold, "#DCC4F0", 60), Sash = "#7F5FA4", IsGoldBound = true, Sleeve = 14, Aura = canvas => Auras.DrawScarf(canvas, "#C9B0DC") },
        Man(8, 11, 8, 11, 13, "#23407C", "#E3C067") with { Weapon = Weapons.Sword(Metal.Gold, "#FFE9A8", 66), Sash = "#A5402A", IsGoldBound = true, Length = 50, Sleeve = 14, Aura = Auras.DrawHalo, Weave = Weaves.Clouds("#C9A24E", 0.34f) },
        Woman(8, 11, 9, 11, 15, "#B5342C", "#E3C067") with { Weapon = Weapons.Sword(Metal.Gold, "#FFE9A8", 62), Sash = "#23407C", IsGoldBound = true, Sleeve = 15, Aura = Auras.DrawHalo, Weave = Weaves.Roundels("#DDA552", 0.34f) },
    ];

    /// <summary>
    /// The index counts from 0, hence the + 1: the rows become units/1 to units/10. Bestiary uses
    /// the same prefix from 21 on, so the list may grow to twenty rows before names collide.
    /// </summary>
    public IEnumerable<Work> Works => All.SelectMany((costume, i) => PersonRig.Make(costume).Works($"units/{i + 1}"));

    /// <summary>
    /// The skin has to stay first, because Tailor.DrawHead cuts only Face[0] to head and neck and
    /// lays the rest over it in this order, hair on top.
    /// </summary>
    private static Costume Man(int skin, int eyes, int brows, int mouth, int hair, string robe, string trim) => new(robe, trim)
    {
        Face = [Skins.Men[skin].Draw, EyePairs.Men[eyes].Draw, BrowPairs.Men[brows].Draw, Mouths.Men[mouth].Draw, MenHair.All[hair]],
    };

    /// <summary>
    /// The same order of layers, from the women's lists. Waist 0.86 narrows the chest, and its
    /// square, about 0.74, shrinks the boots.
    /// </summary>
    private static Costume Woman(int skin, int eyes, int brows, int mouth, int hair, string robe, string trim) => new(robe, trim)
    {
        Face = [Skins.Women[skin].Draw, EyePairs.Women[eyes].Draw, BrowPairs.Women[brows].Draw, Mouths.Women[mouth].Draw, WomenHair.All[hair]],
        Boots = "#8A4A44",
        Length = 54,
        Sleeve = 9,
        Waist = 0.86f,
    };
}
