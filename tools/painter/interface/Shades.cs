namespace Cangming.Painter.Interface;

/// <summary>What the game stretches over meshes: a shade with a hole, the shadow below a figure, life bars.</summary>
public sealed class Shades : ISubject
{
    private static readonly SKColor[] bars = [Palette.Ink, Palette.Cinnabar, Palette.LightMalachite, Palette.Gold];

    public IEnumerable<Work> Works =>
    [
        new Picture("ui/hole.8.png", 208, 208, canvas => DrawRound(canvas, 208, 96, SKColors.White, away => (away - 0.86f) / 0.14f)),
        new Picture("ui/shadow.png", 96, 96, canvas => DrawRound(canvas, 96, 48, SKColor.Parse("#102A30"), away => 0.55f * (1 - away * away))),
        .. bars.Select((colour, kind) => new Picture($"ui/bar-{kind}.png", 110, 12, canvas => DrawBar(canvas, colour))),
    ];

    /// <summary>One colour, as strong as the distance from the middle says, which is 1 at the radius.</summary>
    private static void DrawRound(SKCanvas canvas, int size, float radius, SKColor colour, Func<float, float> strength)
    {
        var steps = Enumerable.Range(0, 51).Select(step => colour.Fade(Math.Clamp(strength(step / 50f), 0, 1)));
        using var shader = SKShader.CreateRadialGradient(new SKPoint(size / 2f, size / 2f), radius, [.. steps], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawPaint(paint);
    }

    private static void DrawBar(SKCanvas canvas, SKColor colour)
    {
        using var bar = Shapes.Svg("M5,1 H105 Q109,1 109,6 Q109,11 105,11 H5 Q1,11 1,6 Q1,1 5,1Z");
        canvas.FillPlain(bar, colour.Light(0.35f), colour, colour.Dark(0.25f));
        using var edge = Palette.Ink.Line(1.5f);
        canvas.DrawPath(bar, edge);
    }
}
