/*
 * Keeps a fixed table of robes, most of them layered over one shared shift. Weaves and trims are
 * closures made while the table is built, and the Under and Over delegates add skirts, scarves,
 * collars or fur when they are called with a canvas. Both robes with a high skirt leave the shift
 * out and use a single garment marked as a coat.
 */
namespace Cangming.Painter.People;

/// <summary>What women wear, from the plainest to the finest.</summary>
public static class WomenRobes
{
    /// <summary>
    /// Must stay above All, because static fields are initialised in the order they are written.
    /// Every robe that names it shares this one instance, so a change here shows in all of them.
    /// </summary>
    private static readonly Garment shift = new("#F6F0E4", "#FCF8EE") { Collar = 6 };

    /// <summary>
    /// The place in the array is all that tells one robe from another here; reordering changes
    /// which robe an index gives.
    /// </summary>
    public static readonly Robe[] All =
    [
        new(shift, new("#E6B98A", "#C9805E") { Collar = 11, Weave = Weaves.Linen }),
        new(shift, new("#E3AFAE", "#BC7A80") { Collar = 11, Weave = Weaves.Linen }),
        new(shift, new("#D8C2A6", "#BFA37E") { Collar = 7 }, new("#A35F4B", "#7A4234") { Collar = 11, Coat = true, Weave = Weaves.Linen }),
        new(shift, new("#9C4A62", "#F0E4E2") { Collar = 12, Weave = Weaves.Blossoms("#EBC8CE", 0.8f) }),
        new(shift, new("#BFD4A0", "#D9888A") { Collar = 12 }),
        new(shift, new("#B98E7A", "#8F6552") { Collar = 10 }) { Over = canvas => canvas.DrawScarf(SKColor.Parse("#D9B48A")) },
        new(shift, new("#F2D6CC", "#E3B4A8") { Collar = 7 }, new("#D98C84", "#B5605C") { Collar = 12, Weave = Weaves.Blossoms("#EBB5AC") }),
        new(shift, new("#CFE0D0", "#F0F0DC") { Collar = 7 }, new("#7DB8A2", "#3F7F70") { Collar = 12, Weave = Weaves.Leaves("#A6D2BE") }),
        new(shift, new("#E3D3E4", "#CDB4D2") { Collar = 7 }, new("#A58ABC", "#6A4A8C") { Collar = 12, Weave = Weaves.Clouds("#BFA8D0") }),
        new(new Garment("#F3E2C6", "#D98A6C") { Collar = 13, Coat = true, Weave = Weaves.Blossoms("#E3C49A") }) { Under = canvas => canvas.DrawHighSkirt(SKColor.Parse("#C4604E"), SKColor.Parse("#F0D9A4")) },
        new(shift, new("#B9D8DC", "#8ABAC4") { Collar = 7 }, new("#3E86A0", "#E9F0E4") { Collar = 13, Weave = Weaves.Billows("#6BA8BC"), GoldEdge = true }),
        new(shift, new("#F4E8D0", "#E9C98A") { Collar = 9, GoldEdge = true }) { Over = canvas => canvas.DrawCloudCollar(SKColor.Parse("#2C8A83"), Palette.Blossom) },
        new(shift, new("#C9DCE2", "#A4C2CE") { Collar = 7 }, new("#F6F4EA", "#E6E9E4") { Collar = 9, Weave = Weaves.Cranes("#CFD6D0") }) { Over = canvas => canvas.DrawFur(SKColor.Parse("#F1EEE6")) },
        new(shift, new("#E8C06A", "#C99A3C") { Collar = 7 }, new("#B03A30", "#7C2423") { Collar = 15, Weave = Weaves.Roundels("#DDA552", 1.1f), Trim = Weaves.Diamonds("#E3B860", 0.7f), GoldEdge = true }),
        new(new Garment("#2F5E96", "#1E3F70") { Collar = 14, Coat = true, Weave = Weaves.Clouds("#C9A85A"), GoldEdge = true })
        {
            // Skirt and scarf have a delegate each, so the two can be painted at different times
            // and not in one go.
            Under = canvas => canvas.DrawHighSkirt(SKColor.Parse("#DCE8EA"), SKColor.Parse("#7FB4C4")),
            Over = canvas => canvas.DrawScarf(SKColor.Parse("#E9F2F0")),
        },
    ];
}
