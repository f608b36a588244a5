namespace Cangming.Painter.Landscapes;

/// <summary>
/// Paints one island in the measure of its layout; the canvas may be scaled. What is small is painted larger from
/// afar, so that it stays readable.
/// </summary>
public sealed partial class IslandPainting(Layout layout, SKCanvas canvas, float scale)
{
    private readonly Coast coast = new(layout);
    private readonly Climate climate = Climate.Of(layout);
    private readonly Random random = new(layout.StaticRes + 1);

    /// <summary>How much larger small things are painted than they are.</summary>
    private readonly float near = MathF.Pow(1 / scale, 0.35f);

    private SKRect Panel => new(0, 0, layout.Width, layout.Height);

    /// <summary>With the sea, or without it for a picture that lies on another sea.</summary>
    public void Draw(bool sea)
    {
        var dry = new Contours(layout.Width, layout.Height, 8, coast.Dry);
        if (sea)
        {
            DrawSea();
        }

        DrawFoam(dry);
        DrawBeach(dry);
        DrawGrass();
        DrawWilds();
        if (sea)
        {
            DrawSwells();
        }

        DrawMeadow();
        DrawBrooks();
        DrawPaths();
        if (!sea)
        {
            AddVillage();
        }

        DrawSights();
    }
}
