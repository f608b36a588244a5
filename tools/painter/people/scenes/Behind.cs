namespace Cangming.Painter.People;

/// <summary>Hair that falls behind the shoulders.</summary>
public static class Behind
{
    /// <summary>The nape, which is seen even where all hair is up.</summary>
    public static void DrawNape(this SKCanvas canvas) =>
        new Tress(
            [new(188, 246), new(196, 220), new(200, 180)],
            [new(204, 246), new(214, 222), new(222, 178)],
            [new(212, 236), new(230, 210), new(242, 168)])
        { Seed = 2, Roots = 4 }.Draw(canvas);

    /// <summary>Straight down the back; the numbers are the outer edges at the lower end.</summary>
    public static void DrawStraight(this SKCanvas canvas, float left = 66, float right = 266) =>
        new Tress(
            [new(99, 140), new(88, 240), new(left, 410)],
            [new(150, 130), new(150, 250), new(150, 410)],
            [new(236, 130), new(250, 240), new(right, 410)])
        { Seed = 3 }.Draw(canvas);

    public static void DrawWavy(this SKCanvas canvas) =>
        new Tress(
            [new(99, 140), new(80, 200), new(92, 260), new(62, 330), new(74, 410)],
            [new(150, 130), new(150, 200), new(154, 260), new(146, 330), new(150, 410)],
            [new(236, 130), new(256, 200), new(244, 260), new(276, 330), new(262, 410)])
        { Seed = 4 }.Draw(canvas);

    /// <summary>Taken by the wind to the right.</summary>
    public static void DrawBlown(this SKCanvas canvas)
    {
        new Tress(
            [new(100, 150), new(96, 230), new(104, 320), new(120, 410)],
            [new(170, 140), new(180, 230), new(190, 320), new(214, 410)],
            [new(236, 130), new(252, 210), new(262, 300), new(286, 410)])
        { Seed = 5 }.Draw(canvas);
        canvas.DrawLock(30, new(226, 140), new(250, 210), new(268, 276), new(290, 320), new(314, 336));
        canvas.DrawLock(22, new(228, 120), new(256, 176), new(282, 226), new(312, 250));
        canvas.DrawLock(12, new(232, 110), new(258, 150), new(280, 182), new(306, 192));
    }

    /// <summary>Gathered at the neck and seen beside it.</summary>
    public static void DrawGathered(this SKCanvas canvas)
    {
        canvas.DrawNape();
        canvas.DrawFall(44, new(212, 200), new(222, 250), new(240, 300), new(238, 410));
    }
}
