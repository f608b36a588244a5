namespace Cangming.Painter.People;

/// <summary>A pair of eyes. Lengths are pixels of the near eye; the far one is a little narrower.</summary>
public sealed record Eyes
{
    public float Width { get; init; } = 29;

    /// <summary>How high the upper lid is above the corners, and how deep the lower one below them.</summary>
    public float Open { get; init; } = 8.5f;

    public float Lower { get; init; } = 4;

    /// <summary>How far the outer corner lies above the inner one.</summary>
    public float Tilt { get; init; } = 3;

    /// <summary>Where the upper lid is highest: −1 at the inner corner, 1 at the outer.</summary>
    public float Peak { get; init; } = -0.1f;

    public float Iris { get; init; } = 6.6f;

    public string Colour { get; init; } = "#5A3A26";

    /// <summary>Where they look: to the left below 0, and up below 0.</summary>
    public SKPoint Gaze { get; init; } = new(-1.2f, 0);

    public float Fold { get; init; } = 3.6f;

    /// <summary>How far the lash line runs on beyond the outer corner.</summary>
    public float Wing { get; init; } = 3;

    public float Lash { get; init; } = 3;

    public float Shadow { get; init; } = 0.25f;

    private static readonly SKColor Lid = SKColor.Parse("#7A4030");

    public void Draw(SKCanvas canvas)
    {
        Draw(canvas, new(122.5f, 187), -0.82f);
        Draw(canvas, new(170.5f, 187), 1);
    }

    private void Draw(SKCanvas canvas, SKPoint centre, float side)
    {
        SKPoint Place(float x, float y) => new(centre.X + x * side, centre.Y + y);
        var half = Width / 2;
        var (inner, outer) = (Place(-half, Tilt / 2), Place(half, -Tilt / 2));
        var crest = Peak * half;
        SKPoint[] upper = [inner, Place((-half + crest) / 2 - 1, -Open * 0.72f), Place(crest, -Open), Place((half + crest) / 2 + 1, -Open * 0.72f - Tilt * 0.3f), outer];
        SKPoint[] lower = [outer, Place(half * 0.55f, Lower * 0.75f - Tilt * 0.2f), Place(half * 0.1f, Lower), Place(-half * 0.55f, Lower * 0.7f + Tilt * 0.25f), inner];

        canvas.DrawGlow(Place(half * 0.45f, -Open * 0.7f - Tilt * 0.4f), half * 1.15f, Open * 1.25f, SKColor.Parse("#C9604E").Fade(Shadow));
        var top = Spline.Trace(upper, 24);
        using var eye = Shapes.Straight(true, [.. top, .. Spline.Trace(lower, 20)]);
        canvas.FillPlain(eye, SKColor.Parse("#DDD5CC"), SKColor.Parse("#FBF7EF"), SKColor.Parse("#F6EAE0"));
        DrawIris(canvas, eye, new(centre.X + Gaze.X - side * 0.8f, centre.Y + Gaze.Y - (Open - Lower) * 0.5f - 0.6f));

        using var ink = new Ink();
        var below = Spline.Trace(lower, 20);
        ink.Stroke(below.AsSpan(0, 15), 1.2f).Draw(canvas, Lid.Fade(0.75f));
        SKPoint[] fold = [Place(-half * 0.8f, -Open * 0.42f - Fold * 0.5f), Place(crest * 0.8f - 2, -Open - Fold), Place(half * 0.62f, -Open * 0.72f - Tilt * 0.4f - Fold * 0.9f), Place(half + 2, -Tilt * 0.75f - Fold * 0.6f)];
        if (Fold > 0)
        {
            ink.Stroke(Spline.Trace(fold, 20), 1.2f).Draw(canvas, Lid.Fade(0.85f));
        }

        DrawLashes(canvas, top, Place(half + Wing, -Tilt / 2 - Wing * 0.55f));
    }

    private void DrawLashes(SKCanvas canvas, SKPoint[] lid, SKPoint tip)
    {
        // The lash line is thin at the nose and heaviest just before the outer corner.
        var edge = new List<SKPoint>();
        for (var i = 0; i < lid.Length; i++)
        {
            var t = i / (lid.Length - 1f);
            edge.Add(new(lid[i].X, lid[i].Y - Lash * Math.Min(1, t * 5) * (0.35f + 0.65f * MathF.Sin(MathF.PI * Math.Min(1, 0.12f + t * 0.72f)))));
        }

        edge.Add(tip);
        for (var i = lid.Length - 1; i >= 0; i--)
        {
            edge.Add(new(lid[i].X, lid[i].Y + 0.5f));
        }

        using var line = Shapes.Straight(true, [.. edge]);
        using var paint = HairColours.Foot.Fill();
        canvas.DrawPath(line, paint);
    }

    private void DrawIris(SKCanvas canvas, SKPath eye, SKPoint centre)
    {
        var colour = SKColor.Parse(Colour);
        canvas.Save();
        canvas.ClipPath(eye, SKClipOperation.Intersect, true);
        using var round = Shapes.Straight(true, Ring(centre, Iris));
        canvas.FillPlain(round, colour.Dark(0.75f), colour.Dark(0.2f), colour.Light(0.25f));
        using var rim = colour.Dark(0.8f).Line(1.3f);
        canvas.DrawCircle(centre, Iris - 0.4f, rim);
        using var pupil = HairColours.Deep.Fill();
        canvas.DrawCircle(centre, Iris * 0.46f, pupil);
        using var light = SKColor.Parse("#FFFDF6").Fill();
        canvas.DrawOval(centre.X - Iris * 0.32f, centre.Y - Iris * 0.38f, Iris * 0.27f, Iris * 0.32f, light);
        using var glint = SKColor.Parse("#FFFDF6").Fade(0.5f).Fill();
        canvas.DrawCircle(centre.X + Iris * 0.36f, centre.Y + Iris * 0.42f, Iris * 0.15f, glint);
        canvas.Restore();
    }

    private static SKPoint[] Ring(SKPoint centre, float radius) =>
        [.. Enumerable.Range(0, 32).Select(i => new SKPoint(centre.X + radius * MathF.Cos(i * MathF.Tau / 32), centre.Y + radius * MathF.Sin(i * MathF.Tau / 32)))];
}
