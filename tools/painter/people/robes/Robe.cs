namespace Cangming.Painter.People;

/// <summary>
/// Garments worn one over the other, the innermost first. Each is closed to the right: the panel from the wearer's
/// left shoulder lies on top.
/// </summary>
public sealed record Robe(params Garment[] Garments)
{
    public Action<SKCanvas>? Under { get; init; }

    public Action<SKCanvas>? Over { get; init; }

    public void Draw(SKCanvas canvas, Figure figure)
    {
        Under?.Invoke(canvas);
        var open = 0f;
        foreach (var garment in Garments)
        {
            garment.Draw(canvas, figure, open);
            open += garment.Collar + garment.Gap;
        }

        Over?.Invoke(canvas);
    }
}
