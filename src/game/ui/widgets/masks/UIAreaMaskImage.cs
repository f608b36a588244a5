using Avalonia;
using Avalonia.Media;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>Shades its rectangle but for one opening: the middle of a sliced picture, whose border is stretched over the rest.</summary>
public sealed class UIAreaMaskImage : MeshImage
{
    private (double X, double Y, double R) area;

    public Sprite? m_Sprite { get; init; } = Frame.Find("hole");

    public Color Color { get; init; } = Color.FromUInt32(0xB0102A30);

    public double pixelsPerUnit => m_Sprite?.PixelsPerUnit ?? 1;

    protected override Texture? MainTexture => m_Sprite?.Texture;

    /// <summary>Nothing to do: each <see cref="Push"/> replaces the last.</summary>
    public void Begin()
    {
    }

    /// <summary>The opening around a point that counts from the mask's middle, y upwards.</summary>
    public void Push(double x, double y, double r) => area = (x, y, r);

    public void Finish() => InvalidateVisual();

    public void Clear()
    {
        area = default;
        InvalidateVisual();
    }

    protected override void OnPopulateMesh(VertexList vertices)
    {
        if (Math.Abs(area.R) < 1e-6)
        {
            return;
        }

        var (outer, inner) = (m_Sprite?.OuterPlace() ?? default, m_Sprite?.InnerPlace() ?? default);
        var margins = (m_Sprite?.Margins() ?? default) * (1 / pixelsPerUnit);
        var centre = new Point(Bounds.Width / 2 + area.X, Bounds.Height / 2 + area.Y);
        var (low, high) = (centre - new Point(area.R, area.R), centre + new Point(area.R, area.R));
        ReadOnlySpan<Point> edges =
        [
            new(Math.Min(margins.Left, low.X), Math.Min(margins.Bottom, low.Y)), low,
            high, new(Math.Max(Bounds.Width - margins.Right, high.X), Math.Max(Bounds.Height - margins.Top, high.Y)),
        ];

        // Stretched this far, the half pixel at the picture's rim would show what lies beside it on the sheet.
        var rim = m_Sprite is { Texture.Size: var size } ? new Point(0.5 / size.Width, 0.5 / size.Height) : default;
        ReadOnlySpan<Point> places = [outer.Min + rim, inner.Min, inner.Max, outer.Max - rim];
        for (var i = 0; i < 3; i++)
        {
            for (var j = 0; j < 3; j++)
            {
                VertexTools.AddQuad(
                    vertices, new Point(edges[i].X, edges[j].Y), new Point(edges[i + 1].X, edges[j + 1].Y), Color,
                    new Point(places[i].X, places[j].Y), new Point(places[i + 1].X, places[j + 1].Y));
            }
        }
    }
}
