namespace Cangming.Painter.People;

/// <summary>How women do their hair when it may take the whole morning.</summary>
public static class FestiveHair
{
    public static readonly Action<SKCanvas>[] All =
    [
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
}
