/*
 * Paints five of the relics, each in a method that takes a canvas already scaled to a square of
 * 160 units. The methods are entered in the relics table of this class, which decides their
 * numbers, and they are called between the far and the near ring of foam. They work from back to
 * front, so moving a call changes what hides what. Where a method moves, turns or clips the canvas
 * it restores it before it ends, because the near foam is painted on the same canvas afterwards.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

public sealed partial class Sights
{
    /// <summary>
    /// Light, middle and dark tone; the twigs of the dressing table take only the middle one, its
    /// top takes all three.
    /// </summary>
    private static readonly string[] coral = ["#F4A890", "#D8604C", "#A83A38"];

    /// <summary>The tide has read aloud for a thousand years.</summary>
    private static void BookCave(SKCanvas canvas)
    {
        new Mountain(new(80, 136), 142, 118, 21) { Rocks = [Rock.Teal, Rock.Green], Steepness = 1 }.Draw(canvas);
        // The dark hollow goes over the mountain and under the glow, so that the shelves seem lit
        // from within.
        canvas.DrawForm(["#3A3A44", "#1C1E2A"], new(44, 138), new(46, 98), new(62, 78), new(90, 74), new(110, 92), new(116, 138));
        canvas.DrawGlow(new(80, 112), 34, 34, SKColor.Parse("#FFD88A").Fade(0.85f));
        for (var row = 0; row < 3; row++)
        {
            canvas.DrawLine("#8A5A38", 4.4f, new(54, 100 + row * 14), new(80, 101 + row * 14), new(106, 100 + row * 14));
            for (var i = 0; i < 9; i++)
            {
                // Seven steps through four colours go 0, 3, 2, 1 and round again, so neighbours on
                // a shelf never match; the row's shift of 3 keeps books above one another
                // different too.
                var book = new[] { "#A5402A", "#2C6A83", "#D8BC78", "#4F8A68" }[(i * 7 + row * 3) % 4];
                // Spines are 4 wide at a distance of 5.4, which leaves a gap of 1.4. The remainder
                // of i * 5 by 3 runs 0, 2, 1, so heights go 9, 11, 10 and the row looks uneven
                // without chance.
                using var spine = Shapes.Straight(true, new(56 + i * 5.4f, 99 + row * 14), new(56 + i * 5.4f, 90 + row * 14 - i * 5 % 3), new(60 + i * 5.4f, 90 + row * 14 - i * 5 % 3), new(60 + i * 5.4f, 99 + row * 14));
                canvas.FillPlain(spine, SKColor.Parse(book).Light(0.2f), SKColor.Parse(book));
            }
        }
    }

    /// <summary>The gate stands under water, the bell sounds above it, and three thousand hilts look out at low tide.</summary>
    private static void SunkenSect(SKCanvas canvas)
    {
        foreach (var x in new[] { 40f, 114f })
        {
            canvas.DrawForm(["#D8604C", "#A03A30", "#6A2420"], new(x, 136), new(x, 62), new(x + 8, 62), new(x + 8, 136));
        }

        // Painted after the pillars, so that the roof lies over their tops.
        canvas.DrawRoof(new(81, 64), 118, 78, 22, SKColor.Parse("#2A5C84"), 1.4f);
        // The board spans 56 to 106, so its middle is 81, the x on which the text below is
        // centred.
        canvas.DrawForm(["#2A4F93", "#1D3A6E"], new(56, 72), new(106, 72), new(106, 90), new(56, 90));
        using var hand = SKTypeface.FromFile(Path.Combine(Folders.Content, "fonts", "LXGWWenKai-Regular.ttf"));
        using var font = new SKFont(hand, 17);
        using var gold = Palette.Gold.Fill();
        // As over every old gate, from right to left.
        canvas.DrawText("宗剑", 81, 87, SKTextAlign.Center, font, gold);
        // Position and turn of the swords. A turn of 180 stands upright, since 180 is taken off
        // below: 172 leans 8 degrees to the left, 188 as much to the right.
        foreach (var (x, y, turn) in new[] { (16f, 128f, 172f), (28f, 142f, 188f), (62f, 138f, 176f), (78f, 146f, 184f), (96f, 136f, 170f), (132f, 146f, 186f), (146f, 130f, 178f) })
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(turn - 180);
            // Drawn around the point where the sword enters the ground: blade up to -18, guard to
            // -21, hilt to -32. The guard overlaps the blade by one unit so that no gap opens.
            canvas.DrawForm(["#E4ECEC", "#A9C0C8"], new(-2, 2), new(-2, -18), new(2, -18), new(2, 2));
            canvas.DrawForm(["#F4DC94", "#B8862F"], new(-7, -17), new(7, -17), new(6, -21), new(-6, -21));
            canvas.DrawForm(["#5A3A26", "#3A241A"], new(-1.6f, -21), new(1.6f, -21), new(1.6f, -32), new(-1.6f, -32));
            canvas.Restore();
        }
    }

    /// <summary>The one who combs her hair in the mirror is not you.</summary>
    private static void DressingTable(SKCanvas canvas)
    {
        using var twigs = new Ink();
        // The side mirrors the coral about x = 80. Thinner branches start on or near the course of
        // the main stem, so a changed stem needs changed branches.
        foreach (var side in new[] { -1f, 1f })
        {
            twigs.Flow(13, new(80 + side * 16, 136), new(80 + side * 34, 108), new(80 + side * 46, 76), new(80 + side * 42, 46))
                .Flow(9, new(80 + side * 34, 108), new(80 + side * 56, 96), new(80 + side * 66, 76)).Flow(7, new(80 + side * 44, 80), new(80 + side * 58, 62), new(80 + side * 60, 46)).Flow(6, new(80 + side * 45, 66), new(80 + side * 32, 52), new(80 + side * 30, 40));
        }

        twigs.Draw(canvas, SKColor.Parse(coral[1]));
        canvas.DrawForm(coral, new(28, 126), new(40, 114), new(80, 110), new(122, 114), new(134, 126), new(112, 140), new(50, 140));
        canvas.DrawGlow(new(80, 70), 52, 52, SKColor.Parse("#FFF4CC").Fade(0.8f));
        // Two circles about one centre: the radii 36 and 30 leave a frame 6 units wide around the
        // glass.
        using var frame = Shapes.Blob(new(80, 70), 36, 36, 0, 1, 24);
        using var glass = Shapes.Blob(new(80, 70), 30, 30, 0, 1, 24);
        canvas.DrawForm(frame, "#FBE9AE", "#E0B551", "#9A6A22");
        canvas.FillWash(glass, SKColor.Parse("#FFFDEC"), SKColor.Parse("#CFE4E4"), SKColor.Parse("#8FB8C8"));
        // Saves the state before clip and scale; the second Restore below brings it back.
        canvas.Save();
        canvas.ClipPath(glass, SKClipOperation.Intersect, true);
        canvas.Translate(54, 44);
        // The face is built from portrait parts in their own, larger units, so it is shrunk to fit
        // the glass. Scaling comes after the move, which therefore counts in units of the square.
        canvas.Scale(0.155f);
        using var air = SKColors.White.Fade(0.6f).Fill();
        // The parts are gathered in one layer and faded together to 0.6. Fading them singly would
        // let the skin show through the hair.
        canvas.SaveLayer(air);
        // Skin first and hair last, as they cover one another. The fixed indexes need lists long
        // enough, WomenHair.All at least 17 entries.
        foreach (var layer in new[] { Skins.Women[8].Draw, EyePairs.Women[5].Draw, BrowPairs.Women[8].Draw, Mouths.Women[7].Draw, WomenHair.All[16] })
        {
            layer(canvas);
        }

        canvas.Restore();
        canvas.Restore();
        canvas.DrawComb(new(52, 118), 20, -8, Metal.Jade);
        canvas.DrawGem(new(108, 118), 4.4f, SKColor.Parse("#F8F1E4"));
        canvas.DrawGem(new(116, 121), 3.4f, SKColor.Parse("#F8F1E4"));
    }

    /// <summary>A star fell here, and there has been no night since.</summary>
    private static void StarTerrace(SKCanvas canvas)
    {
        canvas.DrawGlow(new(80, 48), 56, 47, SKColor.Parse("#FFE08A").Fade(0.75f));
        // From the lowest, widest step to the top one. A step's front ends at y + 20, so the
        // second reaches 112 + 20 = 132 and rests on the tread of the first, which spans 117 to
        // 133.
        foreach (var (width, y) in new[] { (66f, 128f), (50f, 112f), (34f, 96f), (20f, 82f) })
        {
            using var top = Shapes.Straight(true, new(80 - width, y - 3), new(80, y - 11), new(80 + width, y - 3), new(80, y + 5));
            using var front = Shapes.Straight(true, new(80 - width, y - 3), new(80, y + 5), new(80 + width, y - 3), new(80 + width, y + 11), new(80, y + 20), new(80 - width, y + 11));
            canvas.DrawForm(front, "#E8D4A8", "#B89C6C", "#8A7048");
            canvas.DrawForm(top, "#FFF6DC", "#F0DCB0");
            canvas.DrawLine("#7A6040", 1.4f, new(80, y + 6), new(80, y + 12), new(80, y + 19));
        }

        canvas.Save();
        canvas.Translate(80, 48);
        // Lights.Star returns a painter, which is called at once. It comes before the turn, so
        // only the solid star after it is tilted.
        Lights.Star("#F0A840", 40, 14, 3)(canvas);
        canvas.RotateDegrees(-12);
        canvas.DrawForm(["#FFFDEC", "#FFE08A", "#E8A040"], new(0, -21), new(6, -7), new(20, -6), new(9, 4), new(13, 18), new(0, 10), new(-13, 18), new(-9, 4), new(-20, -6), new(-6, -7));
        canvas.Restore();
    }

    /// <summary>Behind the door there is sea, too.</summary>
    private static void SeaGate(SKCanvas canvas)
    {
        canvas.DrawForm(["#D8DCD4", "#9AA8A8", "#5F7074"], new(28, 140), new(30, 40), new(50, 16), new(80, 8), new(110, 16), new(130, 40), new(132, 140));
        // One outline serves as fill, clip and gold edge, so sky, sea and frame fit together when
        // it is changed.
        using var door = Spline.Through(true, new(46, 138), new(47, 52), new(60, 34), new(80, 27), new(100, 34), new(113, 52), new(114, 138));
        canvas.FillWash(door, SKColor.Parse("#0F1436"), SKColor.Parse("#24508A"), SKColor.Parse("#6FB4BE"));
        canvas.Save();
        canvas.ClipPath(door, SKClipOperation.Intersect, true);
        canvas.DrawStars(2);
        canvas.DrawGlow(new(80, 74), 22, 22, SKColor.Parse("#FFF4CC").Fade(0.9f));
        canvas.DrawWaves(new(40, 92, 120, 142), 13, 3, Palette.Foam, 1.6f);
        canvas.Restore();
        // After Restore, or the clip would cut off the part of the line that lies outside the
        // door.
        canvas.DrawGold(door, 2);
        // Leaves of the door, ajar.
        canvas.DrawForm(["#8A4A3C", "#5A2A26"], new(46, 138), new(47, 52), new(36, 60), new(33, 146));
        // The other leaf mirrored about x = 80: a point at x comes to 160 - x, so 33 becomes 127.
        canvas.DrawForm(["#8A4A3C", "#5A2A26"], new(114, 138), new(113, 52), new(124, 60), new(127, 146));
        foreach (var y in new[] { 76f, 92f, 108f, 124f })
        {
            canvas.DrawGem(new(40, y), 2, Palette.Gold);
            canvas.DrawGem(new(120, y), 2, Palette.Gold);
        }
    }
}
