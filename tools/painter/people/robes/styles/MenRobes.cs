/*
 * Keeps a fixed table of robes, each built from one to three garments, with optional delegates
 * that paint further things such as fur, armour or a hilt. The table is built once, when the class
 * is initialised, while the painting code in the delegates waits until it is called with a canvas.
 * One shirt instance is shared by many of the robes.
 */
namespace Cangming.Painter.People;

/// <summary>What men wear, from the plainest to the finest.</summary>
public static class MenRobes
{
    /// <summary>
    /// Must stay above All: static fields are initialised in the order they are written, and the
    /// robes would otherwise be given null.
    /// </summary>
    private static readonly Garment shirt = new("#F2ECDD", "#FAF6EA") { Collar = 7 };

    /// <summary>
    /// A robe is known here only by its place, so one put in the middle moves those after it to
    /// other indexes. Add at the right step between plain and fine.
    /// </summary>
    public static readonly Robe[] All =
    [
        new(new("#D9CDB2", "#E6DCC4") { Collar = 6, Weave = Weaves.Linen }, new("#A68B62", "#7E6644") { Collar = 12, Weave = Weaves.Linen }),
        new(new Garment("#8FA08A", "#5F7263") { Collar = 13, Weave = Weaves.Linen }) { Under = Chest },
        new(shirt, new("#9C8A68", "#7A6848") { Collar = 10 }) { Over = canvas => canvas.DrawRushes() },
        new(shirt, new("#3F5C78", "#2A4058") { Collar = 11, Weave = Weaves.Linen }),
        new(new("#EDE6D4", "#F7F2E4") { Collar = 10 }, new("#8B9096", "#3E444C") { Collar = 17 }) { Over = canvas => canvas.DrawBeads(SKColor.Parse("#7A4A2C")) },
        new(shirt, new("#E2D6B8", "#C9B98F") { Collar = 8 }, new("#7C4E38", "#54331F") { Collar = 12, Coat = true, Weave = Weaves.Linen }),
        new(shirt, new("#4C7FA3", "#2B4F74") { Collar = 15, Weave = Weaves.Clouds("#6C9CBC"), GoldEdge = true }),
        new(shirt, new("#DCE6CF", "#B9CDA6") { Collar = 7 }, new("#4E8269", "#2F5848") { Collar = 14, Weave = Weaves.Leaves("#6FA386") }),
        new(new("#C9CED0", "#E4E8E8") { Collar = 7 }, new("#3A4450", "#222A34") { Collar = 13 }) { Under = canvas => canvas.DrawHilt(Metal.Bronze) },
        new(shirt, new("#8C3F38", "#E3CFA0") { Collar = 15, Weave = Weaves.Roundels("#A65C4E"), GoldEdge = true }),
        new(new("#7FA9BC", "#5F8FA8") { Collar = 7 }, new("#DCE8EA", "#F2F6F2") { Collar = 15, Weave = Weaves.Billows("#B4CED6") }),
        new(shirt, new("#8C3A2E", "#6A271F") { Collar = 10 }) { Over = canvas => canvas.DrawPlates(Metal.Iron), Under = canvas => canvas.DrawHilt(Metal.Gold) },
        new(shirt, new("#7A3030", "#A5402A") { Collar = 8 }, new("#2A2D3A", "#3B3F50") { Collar = 10, Weave = Weaves.Clouds("#B8923F"), GoldEdge = true }) { Over = canvas => canvas.DrawFur(SKColor.Parse("#8D8078")) },
        new(shirt, new("#7FB0B4", "#5E949C") { Collar = 7 }, new("#F1F1E6", "#1F4F5E") { Collar = 15, Coat = true, Weave = Weaves.Cranes("#C4B27C"), Trim = Weaves.Diamonds("#D9BC6A", 0.7f), GoldEdge = true }),
    ];

    /// <summary>Nothing but skin shows in the opening, and a cord with a shark's tooth.</summary>
    private static void Chest(SKCanvas canvas)
    {
        using var cord = new Ink();
        // The cord is drawn before the tooth. Its lowest point, 162,340, falls inside the tooth's
        // top edge, which runs from 157 to 168 at height 338, so the tooth covers it and seems to
        // hang there.
        cord.Flow(1.8f, new(140, 296), new(148, 326), new(162, 340), new(178, 326), new(190, 294)).Draw(canvas, SKColor.Parse("#5A3A28"));
        using var tooth = Shapes.Svg("M157,338 H168 L163,356Z");
        Metal.WhiteJade.Fill(canvas, tooth, 1.2f);
    }
}
