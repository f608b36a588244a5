/*
 * Holds a list of painters, each of which puts one complete head of hair and headgear on a canvas.
 * All of them comb the hair up to the same Crown with DrawSwept, then add a knot, cap, hat or
 * ornament over it. Simple styles are put together in the list from shared pieces, while the
 * larger caps have methods of their own, some with cloth and metal as parameters. Paint order
 * matters throughout, since later pieces hide the joins and ends of earlier ones.
 */
namespace Cangming.Painter.People;

/// <summary>What men wear on their heads, from the plainest to the finest. Their hair is always up, and leaves jaw and neck free.</summary>
public static class MenHair
{
    /// <summary>
    /// Where the swept hair gathers. Its guides end 3 to 7 units lower, at y 69 to 73, and buns and
    /// knots are placed to cover those ends.
    /// </summary>
    private static readonly SKPoint Crown = new(166, 66);

    public static readonly Action<SKCanvas>[] All =
    [
        // A knot wrapped in blue cloth.
        canvas =>
        {
            canvas.DrawSwept(Crown);
            canvas.DrawWrappedKnot(SKColor.Parse("#43617C"));
        },
        // A wooden pin, and some hair that won't stay.
        canvas =>
        {
            canvas.DrawSwept(Crown);
            canvas.DrawBun(new(166, 76), 42, 40);
            canvas.DrawPin(new(134, 66), new(203, 54), Metal.Wood, PinHead.Plain);
            // Comes last, so that this strand falls in front, from the hairline down over the
            // forehead.
            canvas.DrawLock(4, new(176, 116), new(188, 132), new(187, 150));
        },
        // Salt wind has been at it; a band keeps it out of the eyes.
        canvas =>
        {
            canvas.DrawSwept(Crown);
            canvas.DrawTousled();
            // Follows the loose locks, so that it lies over them near their roots; the band then
            // crosses everything.
            canvas.DrawBun(new(168, 80), 44, 42, 14);
            canvas.DrawBand(SKColor.Parse("#B9A06A"), 13);
        },
        DrawScholarCap,
        canvas => DrawWingedCap(canvas, SKColor.Parse("#2E3640")),
        DrawStrawHat,
        // A blue kerchief knotted at the side.
        canvas =>
        {
            canvas.DrawSwept(Crown);
            canvas.DrawBun(new(168, 74), 38, 32, 6);
            // The cloth's upper edge passes y 72 near the middle, while the bun reaches from about
            // y 71 up to 42, so the knot still shows above it.
            canvas.DrawKerchief(SKColor.Parse("#2F5068"), false);
        },
        // A bronze clasp.
        canvas =>
        {
            canvas.DrawSwept(Crown);
            canvas.DrawBun(new(166, 76), 40, 38);
            // Goes over the bun, whose foot is almost at the same point.
            canvas.DrawCrown(new(166, 78), 40, 24, Metal.Bronze, Palette.Malachite);
        },
        // A fighter's knot and headband.
        canvas =>
        {
            canvas.DrawSwept(Crown);
            canvas.DrawWrappedKnot(Palette.Cinnabar.Dark(0.15f));
            // Has the same darkened red as the cloth of the knot, so change both together.
            canvas.DrawBand(Palette.Cinnabar.Dark(0.15f), 13);
        },
        canvas =>
        {
            canvas.DrawSwept(Crown);
            canvas.DrawBun(new(166, 76), 38, 44);
            canvas.DrawCrown(new(166, 78), 38, 24, Metal.Silver, Palette.Azurite);
        },
        canvas => DrawTallCap(canvas, Palette.DeepAzurite, Metal.Silver),
        // A forehead band with jade.
        canvas =>
        {
            canvas.DrawSwept(Crown);
            canvas.DrawBun(new(166, 76), 40, 42);
            canvas.DrawPin(new(142, 66), new(194, 62), Metal.Silver, PinHead.Cloud);
            canvas.DrawBand(SKColor.Parse("#2F5F8A"), 13, SKColor.Parse("#7FC4A4"));
        },
        canvas =>
        {
            // The peak moves the root of one middle guide from y 116 to 120, which gives the
            // hairline a slight point.
            canvas.DrawSwept(Crown, 0, 4);
            canvas.DrawBun(new(166, 76), 38, 44);
            canvas.DrawCrown(new(166, 78), 42, 30, Metal.Jade, Palette.Gold);
        },
        canvas =>
        {
            canvas.DrawSwept(Crown, 0, 5);
            canvas.DrawBun(new(166, 74), 38, 44);
            canvas.DrawCrown(new(166, 80), 48, 38, Metal.Gold, Palette.Cinnabar);
        },
        // The lotus crown of those who left the world, with its white ribbons.
        canvas =>
        {
            // Both ribbons go first, so that the hair and the lotus cover their upper ends.
            canvas.DrawRibbon(Palette.Snow, 9, new(146, 68), new(104, 76), new(82, 130), new(58, 170), new(62, 220));
            canvas.DrawRibbon(Palette.Snow, 9, new(186, 68), new(232, 80), new(256, 140), new(282, 180), new(276, 236));
            canvas.DrawSwept(Crown);
            canvas.DrawLotus(new(166, 74));
        },
        canvas => DrawTallCap(canvas, SKColor.Parse("#262C44"), Metal.Gold),
    ];

    private static void DrawScholarCap(SKCanvas canvas)
    {
        canvas.DrawSwept(Crown);
        var cloth = SKColor.Parse("#37536B");
        // The two tails hang behind, so they are painted before the cap hides where they begin.
        canvas.DrawRibbon(cloth, 11, new(214, 110), new(250, 140), new(256, 190), new(268, 236));
        canvas.DrawRibbon(cloth, 11, new(216, 106), new(262, 126), new(276, 170), new(292, 206));
        using var top = Spline.Through(true, new(103, 112), new(106, 76), new(128, 50), new(160, 46), new(196, 36), new(226, 64), new(234, 114), new(190, 104), new(144, 100));
        canvas.FillMineral(top, cloth.Light(0.22f), cloth, cloth.Dark(0.15f));
        canvas.DrawInk(top, 1.7f, cloth.Dark(0.7f));
        // Joins a lower edge that runs right with an upper edge that runs back left; two edges in
        // the same direction would make the outline cross itself.
        using var rim = Shapes.Straight(true, [.. Spline.Trace([new(100, 122), new(120, 106), new(150, 101), new(192, 105), new(234, 126)], 24), .. Spline.Trace([new(232, 104), new(192, 88), new(148, 84), new(118, 90), new(101, 104)], 24)]);
        // Darker than the cap and painted over its lower edge, so the cap seems to rise from
        // inside the rim.
        canvas.FillMineral(rim, cloth.Dark(0.12f), cloth.Dark(0.3f));
        canvas.DrawInk(rim, 1.5f, cloth.Dark(0.75f));
        using var folds = new Ink();
        // The folds start a few units above the rim's upper edge and fan out towards the top.
        folds.Flow(1.4f, new(140, 82), new(146, 62), new(162, 48)).Flow(1.4f, new(192, 84), new(202, 62), new(196, 40)).Flow(1.2f, new(116, 86), new(120, 68), new(136, 52)).Draw(canvas, cloth.Dark(0.6f).Fade(0.8f));
        canvas.DrawGem(new(144, 93), 4, SKColor.Parse("#E9E8D2"));
    }

    /// <summary>Black gauze with two stiff wings.</summary>
    private static void DrawWingedCap(SKCanvas canvas, SKColor gauze)
    {
        canvas.DrawSwept(Crown);
        // The order runs from back to front: both wings as one path, then the raised crown, then
        // the piece over the brow, which covers the inner ends of the wings and the foot of the
        // crown.
        foreach (var shape in new[]
        {
            "M110,104 C80,92 44,88 38,102 C42,118 80,116 110,112Z M226,104 C256,92 292,88 298,102 C294,118 256,116 226,112Z",
            "M134,84 C130,22 208,20 210,88Z",
            "M98,136 C92,84 122,66 162,66 C208,66 242,90 238,144 C200,116 132,110 98,136Z",
        })
        {
            using var part = Shapes.Svg(shape);
            canvas.FillMineral(part, gauze.Light(0.2f), gauze, gauze.Dark(0.3f));
            canvas.DrawInk(part, 1.7f, gauze.Dark(0.8f));
        }

        canvas.DrawGem(new(148, 104), 6, SKColor.Parse("#7FC4A4"));
    }

    /// <summary>A high ribbed cap on a metal rim.</summary>
    private static void DrawTallCap(SKCanvas canvas, SKColor cloth, Metal metal)
    {
        canvas.DrawSwept(Crown);
        // Painted before the cap, so only its ends show: it spans x 96 to 236, and the cap is
        // about 93 wide at that height.
        canvas.DrawPin(new(96, 72), new(236, 70), metal);
        using var cap = Shapes.Svg("M118,104 L122,34 C140,14 190,14 210,36 L216,108 C186,94 146,92 118,104Z");
        canvas.FillMineral(cap, cloth.Light(0.22f), cloth, cloth.Dark(0.25f));
        canvas.DrawInk(cap, 1.7f, cloth.Dark(0.8f));
        using var ribs = new Ink();
        for (var rib = -2; rib <= 2; rib++)
        {
            // Five ribs lean inwards and end on a curve: the middle one at y 22, the outermost at
            // 22 + 8 = 30, as the cap's top is lower at its sides. The bend changes sign from left
            // to right and is zero in the middle.
            ribs.Stroke(new(162 + rib * 17, 96), new(164 + rib * 15, 22 + rib * rib * 2), rib * -0.02f, 2.4f, Pressure.Even);
        }

        ribs.Draw(canvas, SKColor.Parse(metal.Body));
        // Comes after the ribs, to hide their feet at y 96 and the lower edge of the cap.
        using var rim = Shapes.Svg("M110,114 L113,96 C146,82 188,84 221,100 L224,119 C188,101 144,99 110,114Z");
        metal.Fill(canvas, rim);
        canvas.DrawGem(new(156, 94), 6, Palette.Cinnabar);
    }

    private static void DrawStrawHat(SKCanvas canvas)
    {
        canvas.DrawSwept(Crown);
        // Gathers the straw lines and the rings, which are painted together once the hat is
        // filled.
        using var shade = new Ink();
        // The shadow that the brim throws on the face; it has to lie under the hat.
        canvas.DrawGlow(new(156, 132), 58, 16, SKColor.Parse("#5A2E28").Fade(0.45f));
        using var hat = Spline.Through(true, new(40, 128), new(96, 84), new(150, 32), new(166, 28), new(184, 34), new(232, 82), new(284, 124), new(226, 126), new(160, 118), new(96, 128));
        canvas.FillMineral(hat, SKColor.Parse("#E2C88A"), SKColor.Parse("#C79F5A"), SKColor.Parse("#9C7638"));
        for (var i = 0; i <= 16; i++)
        {
            // Seventeen straws spread from the peak to the brim, x 44 to 284. The sine lifts the
            // middle: y is 126 at both ends and 119 at i 8. The bend is mirrored about that middle
            // straw.
            shade.Stroke(new(164, 32), new(44 + i * 15f, 126 - 7 * MathF.Sin(i / 16f * MathF.PI)), (i - 8) * -0.012f, 1.3f);
        }

        for (var ring = 1; ring <= 4; ring++)
        {
            // Each ring is 28 wider to either side and lower than the last. The ends drop by 23
            // and the middle by 21, so the first is level at y 53 and the fourth goes from 122 up
            // to 116 and back, much like the brim.
            shade.Flow(1.2f, new(164 - ring * 28, 30 + ring * 23), new(163, 32 + ring * 21), new(164 + ring * 28, 30 + ring * 23));
        }

        shade.Draw(canvas, SKColor.Parse("#6E4E22").Fade(0.7f));
        canvas.DrawInk(hat, 1.8f, SKColor.Parse("#4E3618"));
        // The two cords come down from the brim on either side of the face and meet at y 276, 6
        // units apart.
        canvas.DrawRibbon(SKColor.Parse("#4F7C74"), 5, new(98, 126), new(98, 190), new(118, 250), new(142, 276));
        canvas.DrawRibbon(SKColor.Parse("#4F7C74"), 5, new(222, 126), new(220, 190), new(196, 246), new(148, 276));
    }
}
