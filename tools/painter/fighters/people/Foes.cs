/*
 * Dresses four foes in costumes and piles a fifth from stones, all on the joints and motions of
 * PersonRig. Robber, Shadow and Spirit take the overload for a costume. Granny adds a part of her
 * own to the Tailor's, so she calls the one for parts, as Golem does with Stonework's. Every read
 * of a property builds a new puppet, and Bestiary gives them their numbers.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

/// <summary>Foes who walk on two legs, or remember how.</summary>
public static class Foes
{
    /// <summary>
    /// Hair must be set to null here, since a costume has long hair by default; the Tailor then
    /// leaves the part out and nothing is painted at that joint.
    /// </summary>
    public static Puppet Robber => PersonRig.Make(new Costume("#7A5238", "#3F2A20")
    {
        Face = Strangers.Robber,
        Skin = "#D09A70",
        Shirt = "#DCD6C4",
        Sash = "#A5402A",
        Trousers = "#55707E",
        Boots = "#3A2A22",
        Length = 24,
        Sleeve = 2,
        Hair = null,
        Weapon = Weapons.Cutlass,
    });

    /// <summary>Whoever meets it sees himself.</summary>
    public static Puppet Shadow => PersonRig.Make(new Costume("#2C2E50", "#4A4D78")
    {
        Face = Strangers.Shadow,
        Skin = "#5A5C84",
        Shirt = "#3A3C5C",
        Sash = "#14142A",
        Trousers = "#1E2040",
        Boots = "#14142A",
        Length = 47,
        Sleeve = 12,
        Hair = Tint.Of("#14142A", "#5A5C84", Tailor.DrawLongHair),
        Weapon = Weapons.Sword(Metal.Iron, "#C24A48"),
        Aura = canvas => canvas.DrawScarf("#3A3C60"),
    });

    public static Puppet Spirit => PersonRig.Make(new Costume("#2F8A7C", "#E3C067")
    {
        Face = Strangers.Spirit,
        Skin = "#A9DCC0",
        Sash = "#B8862F",
        Trousers = "#7FC4A4",
        Boots = "#1F4F4A",
        IsGoldBound = true,
        Length = 44,
        Sleeve = 8,
        Hair = Tint.Of("#0F4A48", "#7FC4A4", Tailor.DrawLongHair),
        Weapon = Weapons.Halberd,
        Aura = Auras.DrawHalo,
        Weave = Weaves.Billows("#7FC4A4", 0.4f),
    }).Scale(1.2f);

    /// <summary>She mends a net whose meshes let mountains through. Where her feet should be there is fog.</summary>
    public static Puppet Granny => PersonRig.Make(new Dictionary<string, Action<SKCanvas>>(new Tailor(new Costume("#8FA2AC", "#E4E8E2")
    {
        Face = Strangers.Granny,
        Sash = "#5F7682",
        Length = 62,
        Sleeve = 16,
        IsFloating = true,
        Hair = Tint.Of("#F4F4EE", "#8FA0AA", Tailor.DrawLongHair),
        Weapon = Weapons.Net,
        Weave = Weaves.Billows("#A9BAC2", 0.4f),
    }).Parts)
    { ["fog"] = DrawFog }).Scale(1.4f);

    /// <summary>
    /// No Tailor is involved: limbs the stones don't name, such as hair, skirts and weapon, stay as
    /// joints without paint.
    /// </summary>
    public static Puppet Golem => PersonRig.Make(Stonework.Parts).Scale(1.25f);

    /// <summary>
    /// PersonRig lists "fog" as its last limb, so these puffs lie over the hem of the robe.
    /// </summary>
    private static void DrawFog(SKCanvas canvas)
    {
        for (var i = 0; i < 9; i++)
        {
            // Nine puffs stand 12 apart from x -48 to 48. The remainder is taken before the
            // subtraction and runs 0, 7, 5, 3, 1, 8, 6, 4, 2, so each height from -4 to -12 comes
            // once and the row looks uneven without chance.
            canvas.DrawGlow(new(i * 12 - 48, -4 - i * 7 % 9), 24, 13, Palette.Mist.Fade(0.85f));
        }
    }
}
