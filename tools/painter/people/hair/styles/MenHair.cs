namespace Cangming.Painter.People;

/// <summary>What men wear on their heads, from the plainest to the finest.</summary>
public static class MenHair
{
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
            canvas.DrawLock(5, new(104, 150), new(98, 180), new(103, 214), new(99, 236));
            canvas.DrawSwept(Crown);
            canvas.DrawBun(new(166, 76), 42, 40);
            canvas.DrawPin(new(134, 66), new(203, 54), Metal.Wood, PinHead.Plain);
            canvas.DrawLock(4, new(176, 116), new(188, 132), new(187, 150));
        },
        // Salt wind has been at it; a cord keeps it out of the eyes.
        canvas =>
        {
            canvas.DrawParted(150, 4);
            canvas.DrawBand(SKColor.Parse("#8E4B34"), 8);
            canvas.DrawTousled();
        },
        DrawScholarCap,
        // Tied at the neck and laid over the shoulder.
        canvas =>
        {
            canvas.DrawParted(134, 1);
            canvas.DrawFall(30, new(226, 196), new(240, 250), new(238, 310), new(248, 380), new(244, 408));
            canvas.DrawTie(new(239, 264), 34, SKColor.Parse("#5A7C8C"));
        },
        DrawStrawHat,
        // A blue kerchief knotted at the side.
        canvas =>
        {
            canvas.DrawSwept(Crown);
            canvas.DrawBun(new(168, 74), 38, 32, 6);
            canvas.DrawKerchief(SKColor.Parse("#3C6C8E"));
        },
        // Half of it up in a bronze clasp.
        canvas =>
        {
            canvas.DrawTempleLocks(270);
            canvas.DrawSwept(Crown);
            canvas.DrawBun(new(166, 76), 40, 38);
            canvas.DrawCrown(new(166, 78), 30, 16, Metal.Bronze, Palette.Malachite);
        },
        // A high tail with a red ribbon.
        canvas =>
        {
            canvas.DrawHighTail();
            canvas.DrawRibbon(Palette.Cinnabar, 9, new(182, 58), new(214, 60), new(240, 92), new(270, 104));
            canvas.DrawRibbon(Palette.Cinnabar, 8, new(182, 60), new(216, 74), new(236, 114), new(258, 136));
            canvas.DrawSwept(Crown);
            canvas.DrawRibbon(Palette.Cinnabar.Light(0.1f), 10, new(150, 62), new(166, 68), new(186, 60));
            canvas.DrawLock(5, new(134, 112), new(118, 132), new(112, 160), new(104, 176));
        },
        canvas =>
        {
            canvas.DrawSwept(Crown);
            canvas.DrawBun(new(166, 76), 38, 44);
            canvas.DrawCrown(new(166, 78), 38, 24, Metal.Silver, Palette.Azurite);
        },
        // Worn loose, with one thin braid.
        canvas =>
        {
            canvas.DrawFall(26, new(96, 186), new(86, 240), new(92, 310), new(80, 408));
            canvas.DrawFall(30, new(228, 190), new(240, 250), new(234, 320), new(246, 408));
            canvas.DrawParted(142, 2);
            canvas.DrawBraid(8, new(214, 176), new(220, 230), new(214, 290), new(218, 340));
            canvas.DrawGem(new(218, 342), 3.4f, Palette.Malachite);
        },
        // A forehead band with jade.
        canvas =>
        {
            canvas.DrawHighTail();
            canvas.DrawSwept(Crown);
            canvas.DrawPin(new(142, 66), new(194, 62), Metal.Silver, PinHead.Cloud);
            canvas.DrawBand(SKColor.Parse("#22405E"), 8, SKColor.Parse("#7FC4A4"));
            canvas.DrawLock(4, new(108, 146), new(100, 180), new(106, 214), new(100, 244));
        },
        canvas =>
        {
            canvas.DrawTempleLocks(330);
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
            canvas.DrawRibbon(Palette.Snow, 9, new(146, 68), new(104, 76), new(82, 130), new(58, 170), new(62, 220));
            canvas.DrawRibbon(Palette.Snow, 9, new(186, 68), new(232, 80), new(256, 140), new(282, 180), new(276, 236));
            canvas.DrawTempleLocks(300);
            canvas.DrawSwept(Crown);
            canvas.DrawLotus(new(166, 74));
        },
        // Half loose, held by a flowering twig.
        canvas =>
        {
            canvas.DrawFall(24, new(228, 196), new(244, 250), new(232, 320), new(240, 400));
            canvas.DrawLock(9, new(98, 176), new(90, 230), new(100, 290), new(88, 350));
            canvas.DrawParted(136, 2);
            canvas.DrawBun(new(168, 80), 46, 34, 8);
            canvas.DrawPin(new(134, 74), new(214, 50), Metal.Wood, PinHead.Plain);
            canvas.DrawFlower(new(214, 48), 8, Palette.Blossom);
            canvas.DrawFlower(new(202, 42), 6, Palette.Blossom.Light(0.3f));
            canvas.DrawLock(4, new(140, 112), new(122, 132), new(116, 158), new(122, 178));
        },
    ];

    private static void DrawScholarCap(SKCanvas canvas)
    {
        canvas.DrawSwept(Crown);
        var cloth = SKColor.Parse("#37536B");
        canvas.DrawRibbon(cloth, 11, new(214, 110), new(250, 140), new(256, 190), new(268, 236));
        canvas.DrawRibbon(cloth, 11, new(216, 106), new(262, 126), new(276, 170), new(292, 206));
        using var top = Spline.Through(true, new(103, 112), new(106, 76), new(128, 50), new(160, 46), new(196, 36), new(226, 64), new(234, 114), new(190, 104), new(144, 100));
        canvas.FillMineral(top, cloth.Light(0.22f), cloth, cloth.Dark(0.15f));
        canvas.DrawInk(top, 1.7f, cloth.Dark(0.7f));
        using var rim = Shapes.Straight(true, [.. Spline.Trace([new(100, 122), new(120, 106), new(150, 101), new(192, 105), new(234, 126)], 24), .. Spline.Trace([new(232, 104), new(192, 88), new(148, 84), new(118, 90), new(101, 104)], 24)]);
        canvas.FillMineral(rim, cloth.Dark(0.12f), cloth.Dark(0.3f));
        canvas.DrawInk(rim, 1.5f, cloth.Dark(0.75f));
        using var folds = new Ink();
        folds.Flow(1.4f, new(140, 82), new(146, 62), new(162, 48)).Flow(1.4f, new(192, 84), new(202, 62), new(196, 40)).Flow(1.2f, new(116, 86), new(120, 68), new(136, 52)).Draw(canvas, cloth.Dark(0.6f).Fade(0.8f));
        canvas.DrawGem(new(144, 93), 4, SKColor.Parse("#E9E8D2"));
    }

    private static void DrawStrawHat(SKCanvas canvas)
    {
        canvas.DrawSwept(Crown);
        using var shade = new Ink();
        canvas.DrawGlow(new(156, 132), 58, 16, SKColor.Parse("#5A2E28").Fade(0.45f));
        using var hat = Spline.Through(true, new(40, 128), new(96, 84), new(150, 32), new(166, 28), new(184, 34), new(232, 82), new(284, 124), new(226, 126), new(160, 118), new(96, 128));
        canvas.FillMineral(hat, SKColor.Parse("#E2C88A"), SKColor.Parse("#C79F5A"), SKColor.Parse("#9C7638"));
        for (var i = 0; i <= 16; i++)
            shade.Stroke(new(164, 32), new(44 + i * 15f, 126 - 7 * MathF.Sin(i / 16f * MathF.PI)), (i - 8) * -0.012f, 1.3f);
        for (var ring = 1; ring <= 4; ring++)
            shade.Flow(1.2f, new(164 - ring * 28, 30 + ring * 23), new(163, 32 + ring * 21), new(164 + ring * 28, 30 + ring * 23));
        shade.Draw(canvas, SKColor.Parse("#6E4E22").Fade(0.7f));
        canvas.DrawInk(hat, 1.8f, SKColor.Parse("#4E3618"));
        canvas.DrawRibbon(SKColor.Parse("#4F7C74"), 5, new(98, 126), new(98, 190), new(118, 250), new(142, 276));
        canvas.DrawRibbon(SKColor.Parse("#4F7C74"), 5, new(222, 126), new(220, 190), new(196, 246), new(148, 276));
    }
}
