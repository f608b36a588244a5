/*
 * Paints four monster portraits from the same parts as the ordinary faces, some of them
 * recoloured. The heads are lists of actions, and Works joins each with a backdrop, a robe and,
 * for two of them, something in the air before it. Portrait fixes the order: backdrop, all of the
 * head but its last part, robe, last part, air. So the position in a head's list decides what the
 * robe may cover.
 */
namespace Cangming.Painter.People;

/// <summary>Foes who have a human face, or had one. Their numbers are those of the table of monsters.</summary>
public sealed class Strangers : ISubject
{
    /// <summary>A sea robber: sun, salt, and one eye less.</summary>
    public static readonly Action<SKCanvas>[] Robber =
        [Skins.Men[5].Draw, EyePairs.Men[9].Draw, DrawEyePatch, BrowPairs.Men[2].Draw, Mouths.Men[5].Draw, canvas => { canvas.DrawSwept(new(166, 66)); canvas.DrawKerchief(Palette.Cinnabar); }];

    /// <summary>The old woman in the fog.</summary>
    public static readonly Action<SKCanvas>[] Granny =
        [Skins.Women[3].Draw, EyePairs.Women[3].Draw, Tint.Of("#EEF0EC", "#A9B4B8", BrowPairs.Women[4].Draw), Mouths.Women[3].Draw, Tint.Of("#F4F4EE", "#8FA0AA", WomenHair.All[5])];

    /// <summary>The spirit of an island, in jade.</summary>
    public static readonly Action<SKCanvas>[] Spirit =
        [.. new Action<SKCanvas>[] { Skins.Men[8].Draw, EyePairs.Men[8].Draw, BrowPairs.Men[7].Draw, Mouths.Men[9].Draw, MenHair.All[13] }.Select(part => Tint.Of("#0F4A48", "#D8F4DC", part)), canvas => DrawGlance(canvas, "#FFF2B0")];

    /// <summary>Oneself, on a bad day.</summary>
    public static readonly Action<SKCanvas>[] Shadow =
        [.. new Action<SKCanvas>[] { Skins.Men[6].Draw, EyePairs.Men[6].Draw, BrowPairs.Men[8].Draw, Mouths.Men[11].Draw, MenHair.All[15] }.Select(part => Tint.Of("#14142A", "#5A5C84", part)), canvas => DrawGlance(canvas, "#F06A5A")];

    public IEnumerable<Work> Works =>
    [
        Portrait(35, canvas =>
        {
            canvas.FillSilk("#C9D4D6", "#9FB2B8");
            canvas.DrawRange(new(-10, 160, 330, 330), 0.5f, 3, SKColor.Parse("#84A0A8"));
            DrawNet(canvas);
            // Hair that falls behind the head belongs to the backdrop; it takes the same two
            // colours as the hair in Granny, and both should change together.
            Tint.Of("#F4F4EE", "#8FA0AA", Behind.DrawWavy)(canvas);
        }, Granny, new Robe(new("#E4E6E0", "#F0F0EA") { Collar = 8 }, new("#8FA2AC", "#5F7682") { Collar = 14, Weave = Weaves.Billows("#A9BAC2") }),
            canvas => { canvas.DrawMist(new(160, 396), 460, 70, 4, 1); canvas.DrawMist(new(40, 300), 200, 40, 7); }),
        Portrait(40, canvas =>
        {
            canvas.FillSilk("#8A8EA8", "#3F4264");
            canvas.DrawGlow(new(164, 150), 150, 160, SKColor.Parse("#C9C4D8").Fade(0.8f));
            Tint.Of("#14142A", "#5A5C84", Behind.DrawBlown)(canvas);
        }, Shadow, new Robe(new("#3A3C5C", "#4A4C70") { Collar = 8 }, new("#1E2040", "#34365A") { Collar = 14 }), DrawSmoke),
        Portrait(43, canvas =>
        {
            canvas.FillSilk("#E0C9A0", "#7FA9A8");
            canvas.DrawWaves(new(-10, 220, 330, 420), 36, 3, Palette.Foam, 1.6f);
            canvas.DrawBoat(new(270, 226), 110, true, SKColor.Parse("#8A4436"));
            // The veil pales the sea and the boat but not the nape, which is drawn after it.
            canvas.Veil("#E4D6B8", 0.2f);
            canvas.DrawNape();
        }, Robber, new Robe(new Garment("#6A4634", "#3F2A20") { Collar = 13, Coat = true, Weave = Weaves.Linen }) { Under = DrawStripes, Over = canvas => canvas.DrawBeads(SKColor.Parse("#E3D9BE"), 5.4f) }),
        Portrait(44, canvas =>
        {
            canvas.FillSilk("#3F8F86", "#BFD9B4");
            new Mountain(new(40, 400), 230, 300, 5) { Steepness = 3 }.Draw(canvas);
            new Mountain(new(290, 400), 230, 270, 9) { Steepness = 3 }.Draw(canvas);
            canvas.DrawDisc(new(164, 150), 112, SKColor.Parse("#F0EBC4"));
            Tint.Of("#0F4A48", "#D8F4DC", canvas => canvas.DrawStraight())(canvas);
        }, Spirit, new Robe(new("#E3D9A8", "#CDB668") { Collar = 8 }, new("#2F7F74", "#1F5F58") { Collar = 12, Weave = Weaves.Clouds("#7FC4A4"), GoldEdge = true }) { Over = canvas => canvas.DrawPlates(Metal.Jade) }),
    ];

    /// <summary>
    /// The head needs at least one part. For Robber and Granny the last one is the hair, with the
    /// kerchief in the same action; for Spirit and Shadow it is the shining eyes, so their hair
    /// goes under the robe.
    /// </summary>
    private static Picture Portrait(int number, Action<SKCanvas> ground, Action<SKCanvas>[] head, Robe robe, Action<SKCanvas>? air = null) =>
        new($"icons/monster/{number}.png", 320, 400, canvas =>
        {
            ground(canvas);
            foreach (var part in head[..^1])
            {
                part(canvas);
            }

            robe.Draw(canvas, Figure.Man);
            head[^1](canvas);
            // Without air nothing more is drawn; fog and smoke veil the finished figure.
            air?.Invoke(canvas);
        });

    private static void DrawEyePatch(SKCanvas canvas)
    {
        // The patch covers the eye around (170, 186), the right one of the two that DrawGlance
        // lights. In Robber it follows the eyes and precedes the brows.
        using var patch = Shapes.Svg("M154,178 C162,172 182,172 190,180 C188,198 178,204 170,204 C160,202 154,192 154,178Z");
        canvas.FillMineral(patch, SKColor.Parse("#4A3A32"), SKColor.Parse("#2A201C"));
        canvas.DrawInk(patch, 1.5f, Palette.Ink);
        using var strap = new Ink();
        // The two bands begin inside the patch's upper corners and run out to the sides of the
        // head.
        strap.Flow(3.4f, new(156, 180), new(130, 160), new(102, 148)).Flow(3.4f, new(188, 180), new(204, 176), new(222, 178)).Draw(canvas, SKColor.Parse("#2A201C"));
    }

    /// <summary>Eyes that shine by themselves.</summary>
    private static void DrawGlance(SKCanvas canvas, string colour)
    {
        var light = SKColor.Parse(colour);
        foreach (var x in new[] { 121f, 170f })
        {
            canvas.DrawGlow(new(x, 186), 18, 11, light.Fade(0.75f));
            // The small bright core must follow the wide glow, or it would be dulled.
            canvas.DrawGlow(new(x, 186), 7, 5, light.Light(0.8f));
        }
    }

    /// <summary>A robber's shirt.</summary>
    private static void DrawStripes(SKCanvas canvas)
    {
        using var shirt = Spline.Through(true, new(110, 320), new(140, 342), new(166, 348), new(196, 340), new(226, 318), new(250, 420), new(80, 420));
        canvas.FillMineral(shirt, SKColor.Parse("#E9E2D0"));
        canvas.DrawInk(shirt, 1.5f, Palette.Ink);
        canvas.Save();
        // The clip follows the outline, so that line keeps its full width, while the stripes,
        // drawn from side to side, end at the shirt's edge.
        canvas.ClipPath(shirt, SKClipOperation.Intersect, true);
        using var stripes = new Ink();
        // Gives five stripes, at 356, 371, 386, 401 and 416.
        for (var y = 356; y < 420; y += 15)
        {
            stripes.Flow(7, new(80, y - 4), new(166, y + 4), new(250, y - 6));
        }

        stripes.Draw(canvas, SKColor.Parse("#3F6680"));
        canvas.Restore();
    }

    /// <summary>A net with holes so wide that a mountain could slip through.</summary>
    private static void DrawNet(SKCanvas canvas)
    {
        using var cords = new Ink();
        // Starting at -3 and ending at 8 lets the slanting cords reach past both sides of the
        // picture.
        for (var i = -3; i < 9; i++)
        {
            cords.Flow(1.8f, new(i * 52 - 60, -10), new(i * 50 - 10, 190), new(i * 56 - 70, 410));
            // The second cord bends against the first: they are 130 apart at the top and only 4 in
            // the middle, which closes the holes there.
            cords.Flow(1.8f, new(i * 52 + 70, -10), new(i * 50 - 6, 200), new(i * 56 + 60, 410));
        }

        cords.Draw(canvas, SKColor.Parse("#F0F2EC").Fade(0.5f));
    }

    private static void DrawSmoke(SKCanvas canvas)
    {
        for (var i = 0; i < 9; i++)
        {
            // The remainder scatters the heights without a random source, so the picture stays the
            // same: 392, 363, 364 and so on.
            canvas.DrawGlow(new(i * 42 - 10, 392 - i * 29 % 30), 66, 44, SKColor.Parse("#20203C").Fade(0.7f));
        }

        using var wisps = new Ink();
        for (var i = 0; i < 7; i++)
        {
            // Each wisp climbs through four points, and the different remainders keep neighbours
            // from running side by side: the second points lie at 350, 319, 328.
            wisps.Flow(6, new(20 + i * 48, 400), new(8 + i * 48, 350 - i * 31 % 40), new(30 + i * 46, 318 - i * 31 % 50), new(18 + i * 47, 280 - i * 43 % 60));
        }

        wisps.Draw(canvas, SKColor.Parse("#20203C").Fade(0.55f));
    }
}
