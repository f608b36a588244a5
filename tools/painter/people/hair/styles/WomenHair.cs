namespace Cangming.Painter.People;

/// <summary>How women do their hair, from the plainest to the finest.</summary>
public static class WomenHair
{
    public static readonly Action<SKCanvas>[] All =
    [
        // A low knot and a wooden pin.
        canvas =>
        {
            canvas.DrawBun(new(226, 112), 44, 40, 48);
            canvas.DrawPin(new(206, 68), new(262, 112), Metal.Wood, PinHead.Plain);
            canvas.DrawParted();
            canvas.DrawLock(4, new(106, 170), new(100, 204), new(106, 234));
        },
        // Two small knots with red ribbons: hardly grown up.
        canvas =>
        {
            foreach (var (x, turn) in new[] { (112f, -28f), (214f, 26f) })
            {
                canvas.DrawBun(new(x, 92), 42, 44, turn);
                canvas.DrawBow(new(x + turn * 0.1f, 88), 15, Palette.Cinnabar.Light(0.08f));
            }

            canvas.DrawParted(150);
            canvas.DrawFringe(-2);
        },
        // A kerchief, as worn on the boats.
        canvas =>
        {
            canvas.DrawBun(new(176, 78), 46, 34, 10);
            canvas.DrawParted(140);
            canvas.DrawKerchief(SKColor.Parse("#B65F45"));
            canvas.DrawLock(5, new(110, 128), new(100, 166), new(107, 204), new(100, 228));
        },
        canvas =>
        {
            canvas.DrawParted(154);
            canvas.DrawFringe(-4);
            canvas.DrawBraid(21, new(226, 202), new(240, 256), new(226, 316), new(234, 392));
            canvas.DrawFlower(new(230, 208), 9, SKColor.Parse("#F2D06B"));
        },
        canvas =>
        {
            canvas.DrawBraid(17, new(96, 200), new(84, 256), new(94, 316), new(86, 378));
            canvas.DrawBraid(18, new(228, 204), new(244, 262), new(232, 320), new(242, 384));
            canvas.DrawParted(147);
            canvas.DrawFringe(-10, 112, 196);
            canvas.DrawBow(new(86, 372), 13, SKColor.Parse("#4E8C86"));
            canvas.DrawBow(new(242, 376), 13, SKColor.Parse("#4E8C86"));
        },
        // Quickly put up, with whatever was at hand: a green twig.
        canvas =>
        {
            canvas.DrawLock(6, new(104, 140), new(96, 184), new(104, 226), new(96, 262));
            canvas.DrawSwept(new(170, 64));
            canvas.DrawBun(new(172, 76), 54, 38, 12);
            canvas.DrawPin(new(140, 78), new(208, 42), Metal.Bamboo, PinHead.Leaf);
            canvas.DrawLock(4, new(190, 122), new(206, 146), new(206, 178), new(213, 200));
        },
        canvas =>
        {
            canvas.DrawParted(130, 1);
            canvas.DrawFall(32, new(228, 194), new(246, 250), new(232, 310), new(240, 408));
            canvas.DrawRibbon(SKColor.Parse("#E7D9B5"), 9, new(216, 286), new(234, 292), new(254, 285));
            canvas.DrawRibbon(SKColor.Parse("#E7D9B5"), 8, new(232, 290), new(222, 316), new(228, 344));
        },
        // A neat knot with a comb: the aunt who keeps the keys.
        canvas =>
        {
            canvas.DrawSwept(new(168, 64), -4);
            canvas.DrawBun(new(168, 78), 64, 36);
            canvas.DrawComb(new(160, 66), 36, -4, Metal.Jade);
        },
        canvas =>
        {
            canvas.DrawRing(new(190, 48), 46, 60, 15, 32);
            canvas.DrawParted(140);
            canvas.DrawLock(30, new(182, 92), new(140, 108), new(112, 138), new(103, 180));
            canvas.DrawFlower(new(196, 80), 12, Palette.Blossom, 2);
            canvas.DrawLeaves(new(206, 88), 14, 20, 60);
            canvas.DrawPearls(new(206, 92), 38, Palette.Cinnabar, 3);
        },
        canvas =>
        {
            canvas.DrawBun(new(164, 82), 52, 62);
            canvas.DrawParted(147);
            canvas.DrawBun(new(162, 84), 66, 30);
            canvas.DrawPin(new(150, 60), new(212, 48), Metal.Silver, PinHead.Cloud);
            canvas.DrawPearls(new(220, 50), 48, Palette.Azurite.Light(0.2f), 2);
            canvas.DrawPin(new(170, 56), new(112, 52), Metal.Silver);
        },
        // Half up, with a wide bow.
        canvas =>
        {
            canvas.DrawLock(10, new(102, 176), new(94, 230), new(102, 290), new(92, 344));
            canvas.DrawLock(11, new(222, 190), new(230, 240), new(220, 300), new(230, 352));
            canvas.DrawBow(new(186, 62), 42, SKColor.Parse("#C9DCE2"));
            canvas.DrawParted(147);
            canvas.DrawFringe(-6);
        },
        // Two rings that look out for the beloved.
        canvas =>
        {
            canvas.DrawRing(new(126, 50), 40, 66, 14, -22);
            canvas.DrawRing(new(196, 48), 40, 66, 14, 20);
            canvas.DrawParted(147);
            canvas.DrawBun(new(161, 82), 48, 30);
            canvas.DrawFlower(new(160, 74), 10, SKColor.Parse("#F1E3C4"));
            canvas.DrawPearls(new(106, 88), 34, Palette.Malachite, -3);
            canvas.DrawPearls(new(222, 90), 36, Palette.Malachite, 4);
        },
        // A knot that seems about to fall from the horse, and a peony.
        canvas =>
        {
            canvas.DrawBun(new(198, 88), 76, 58, 38);
            canvas.DrawParted(136, 2);
            canvas.DrawFlower(new(190, 72), 19, SKColor.Parse("#D9705F"), 3, 6);
            canvas.DrawLeaves(new(180, 84), 18, 150, 110);
            canvas.DrawLock(5, new(108, 160), new(100, 200), new(107, 236), new(101, 256));
        },
        // Hair wound up like a shell.
        canvas =>
        {
            canvas.DrawBun(new(172, 50), 30, 36, 14);
            canvas.DrawBun(new(168, 66), 44, 38, 8);
            canvas.DrawParted(147);
            canvas.DrawBun(new(164, 84), 60, 38, 3);
            canvas.DrawPin(new(144, 70), new(204, 36), Metal.Gold, PinHead.Cloud);
            canvas.DrawPearls(new(212, 36), 42, Palette.Cinnabar, 4);
            canvas.DrawComb(new(142, 84), 30, -16, Metal.Gold);
        },
        // High loops, as the flying ones of the cave paintings wear them.
        canvas =>
        {
            canvas.DrawRibbon(SKColor.Parse("#8FC4BC"), 10, new(140, 66), new(92, 60), new(70, 110), new(40, 130), new(34, 190));
            canvas.DrawRibbon(SKColor.Parse("#8FC4BC"), 10, new(188, 66), new(240, 62), new(262, 118), new(290, 140), new(292, 204));
            canvas.DrawRing(new(142, 42), 30, 76, 12, -14);
            canvas.DrawRing(new(184, 42), 30, 76, 12, 14);
            canvas.DrawParted(147);
            canvas.DrawBun(new(163, 84), 54, 32);
            canvas.DrawComb(new(160, 72), 40, 0, Metal.Gold);
            canvas.DrawGem(new(160, 68), 4, Palette.Malachite);
        },
        // A golden bird with a string of pearls in its beak.
        canvas =>
        {
            canvas.DrawBun(new(166, 74), 62, 58);
            canvas.DrawSwept(new(166, 66), -2, 3);
            canvas.DrawBun(new(166, 80), 74, 36);
            canvas.DrawPhoenix(new(162, 68));
            canvas.DrawPearls(new(112, 76), 50, Palette.Cinnabar, -2);
            canvas.DrawPearls(new(222, 78), 52, Palette.Cinnabar, 2);
        },
        // Long and open, a fine chain over the brow.
        canvas =>
        {
            canvas.DrawFall(30, new(96, 186), new(82, 246), new(92, 320), new(80, 408));
            canvas.DrawFall(32, new(228, 192), new(246, 250), new(234, 320), new(248, 408));
            canvas.DrawParted(147, 2);
            using var chain = new Ink();
            chain.Flow(1.8f, new(102, 146), new(122, 130), new(146, 134), new(180, 130), new(214, 150)).Draw(canvas, Palette.Gold);
            canvas.DrawPearls(new(146, 133), 12, SKColor.Parse("#5FA8C9"));
            canvas.DrawFlower(new(222, 128), 11, Palette.Snow, 2, 6);
            canvas.DrawFlower(new(232, 144), 8, Palette.Snow, 1, 6);
        },
        canvas =>
        {
            canvas.DrawRibbon(Palette.Snow, 8, new(186, 68), new(234, 84), new(258, 144), new(280, 190), new(272, 250));
            canvas.DrawTempleLocks(290);
            canvas.DrawSwept(new(166, 66), -3, 4);
            canvas.DrawLotus(new(166, 76));
        },
        // A cloud of hair, and the queen of flowers.
        canvas =>
        {
            canvas.DrawBun(new(130, 82), 56, 52, -26);
            canvas.DrawBun(new(198, 84), 58, 54, 26);
            canvas.DrawBun(new(164, 74), 62, 62);
            canvas.DrawParted(147);
            canvas.DrawFlower(new(162, 64), 24, SKColor.Parse("#E58C86"), 3, 7);
            canvas.DrawLeaves(new(140, 76), 20, 170, 200);
            canvas.DrawLeaves(new(186, 76), 20, -20, 14);
            canvas.DrawPearls(new(108, 88), 46, Palette.Gold, -3);
            canvas.DrawPearls(new(222, 90), 48, Palette.Gold, 3);
        },
    ];

    private static void DrawPhoenix(this SKCanvas canvas, SKPoint centre)
    {
        canvas.Save();
        canvas.Translate(centre.X, centre.Y);
        foreach (var side in new[] { -1, 1 })
        {
            for (var feather = 0; feather < 4; feather++)
            {
                canvas.Save();
                canvas.Scale(side, 1);
                canvas.RotateDegrees(-14 - feather * 21);
                using var plume = Shapes.Svg("M4,2 C14,-8 32,-8 44,-2 C34,4 16,8 4,2Z");
                Metal.Gold.Fill(canvas, plume, 1.2f);
                canvas.DrawGem(new(36, -2), 1.8f, feather % 2 == 0 ? Palette.Cinnabar : Palette.Malachite);
                canvas.Restore();
            }
        }

        using var bird = Shapes.Svg("M-9,8 C-13,-4 -7,-14 -3,-22 C-5,-28 -1,-32 3,-30 C5,-32 8,-28 5,-26 C4,-18 12,-6 9,8 C4,13 -4,13 -9,8Z");
        Metal.Gold.Fill(canvas, bird, 1.5f);
        canvas.DrawGem(new(0, 1), 4, Palette.Cinnabar);
        canvas.Restore();
    }
}
