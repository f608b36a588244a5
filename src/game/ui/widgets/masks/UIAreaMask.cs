using Avalonia;
using Avalonia.Media;
using Avalonia.VisualTree;
using Cangming.Engine.UIKit;
using Vector4 = System.Numerics.Vector4;

namespace Cangming.Game.UI;

/// <summary>
/// Shades its rectangle but for up to three round openings, which are pushed between <see cref="Begin"/> and
/// <see cref="Finish"/>. An opening is (x, y, 0, radius), counted from the middle of the window, y upwards.
/// </summary>
public sealed class UIAreaMask : MeshImage
{
    private const int MostAreas = 3;

    private readonly List<Vector4> areaList = [];
    private readonly List<Vector4> newAreaList = [];

    public Color Color { get; init; } = Color.FromUInt32(0xB0102A30);

    /// <summary>How wide the soft edge of an opening is.</summary>
    public double edgeBlur { get; init; } = 10;

    public int AreaListCount => areaList.Count;

    /// <summary>Its own lower left corner, counted as the openings are; none outside a window.</summary>
    private Point? Corner => this.FindAncestorOfType<DesignScale>()?.Child is { } canvas && this.TranslatePoint(new Point(0, Bounds.Height), canvas) is { } corner
        ? new Point(corner.X - canvas.Bounds.Width / 2, canvas.Bounds.Height / 2 - corner.Y)
        : null;

    public static bool IsSimilarityArea(Vector4 a1, Vector4 a2) => IsSimilar(a1.X, a2.X) && IsSimilar(a1.Y, a2.Y) && IsSimilar(a1.W, a2.W);

    public void Begin() => newAreaList.Clear();

    /// <summary>An opening around a point that counts from the mask's lower left corner.</summary>
    public void Push(double xLeft, double yBottom, double r)
    {
        if (!IsVisible)
        {
            // A hidden control doesn't know where it lies.
            IsVisible = true;
            UpdateLayout();
            IsVisible = false;
        }

        if (newAreaList.Count < MostAreas && Corner is { } corner)
        {
            newAreaList.Add(new Vector4((float)(corner.X + xLeft), (float)(corner.Y + yBottom), 0, (float)r));
        }
    }

    /// <summary>Costs nothing while the openings stay as they are.</summary>
    public void Finish()
    {
        var isSame = areaList.Count == newAreaList.Count;
        for (var i = 0; isSame && i < areaList.Count; i++)
        {
            isSame = IsSimilarityArea(areaList[i], newAreaList[i]);
        }

        if (!isSame)
        {
            areaList.Clear();
            areaList.AddRange(newAreaList);
            IsVisible = areaList.Count > 0;
            InvalidateVisual();
        }
    }

    public void Clear()
    {
        areaList.Clear();
        IsVisible = false;
    }

    public override void Render(DrawingContext context) => RenderWithout(context, 0);

    protected override void OnPopulateMesh(VertexList vertices)
    {
        if (areaList.Count > 0)
        {
            VertexTools.AddQuad(vertices, default, new Point(Bounds.Width, Bounds.Height), Color, default, new Point(1, 1));
        }
    }

    private static bool IsSimilar(float a, float b) => a == b || Math.Abs(a - b) < 1e-6f * Math.Max(Math.Abs(a), Math.Abs(b));

    /// <summary>Cuts this opening and all later ones out of the shade.</summary>
    private void RenderWithout(DrawingContext context, int index)
    {
        if (index == areaList.Count || Corner is not { } corner)
        {
            base.Render(context);
            return;
        }

        var area = areaList[index];
        var centre = new RelativePoint(area.X - corner.X, Bounds.Height - (area.Y - corner.Y), RelativeUnit.Absolute);
        var reach = new RelativeScalar(area.W + edgeBlur, RelativeUnit.Absolute);
        var opening = new RadialGradientBrush
        {
            Center = centre,
            GradientOrigin = centre,
            RadiusX = reach,
            RadiusY = reach,
            GradientStops = [new(Colors.Transparent, area.W / Math.Max(reach.Scalar, 1e-6)), new(Colors.White, 1)],
        };
        using (context.PushOpacityMask(opening.ToImmutable(), new Rect(Bounds.Size)))
        {
            RenderWithout(context, index + 1);
        }
    }
}
