using Avalonia;
using Avalonia.Media;

namespace Cangming.Engine.UIKit;

/// <summary>A frame along its edges on which a sprite runs round, once for the whole way.</summary>
public class BorderImage : MeshImage
{
    private Texture? texture;
    private Vector flowSpeed;

    public Sprite? Sprite
    {
        get;
        set
        {
            field = value;
            texture = value?.Tint(Colors.White).Texture;
            InvalidateVisual();
        }
    }

    public Color Color { get; set; } = Colors.White;

    public int borderThickness { get; set; } = 5;

    /// <summary>Rounds in a second.</summary>
    public double flowSpeedX { get; set; } = 1;

    /// <summary>How often in a second the sprite passes from the outer edge to the inner one.</summary>
    public double flowSpeedY { get; set; }

    protected override Texture? MainTexture => texture;

    protected override Vector Flow => flowSpeed * FrameClock.Now;

    /// <summary>Lets the speeds take effect. They do by themselves when it comes into the window.</summary>
    public void SetShaderParams() => flowSpeed = new Vector(flowSpeedX, flowSpeedY);

    protected override void OnPopulateMesh(VertexList vertices)
    {
        if (borderThickness <= 0 || Color.A == 0)
        {
            return;
        }

        AddRound(vertices, 0, 0);
        AddRound(vertices, borderThickness, 1);
        for (var side = 0; side < 4; side++)
        {
            vertices.AddTriangle(side, side + 5, side + 6);
            vertices.AddTriangle(side, side + 6, side + 1);
        }
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        SetShaderParams();
        FrameClock.Update += InvalidateVisual;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        FrameClock.Update -= InvalidateVisual;
        base.OnDetachedFromVisualTree(e);
    }

    // From the lower left corner to the right, up, back and down again, a quarter of the sprite for each side.
    private void AddRound(VertexList vertices, double inset, double v)
    {
        var (right, top) = (Bounds.Width - inset, Bounds.Height - inset);
        Point[] corners = [new(inset, inset), new(right, inset), new(right, top), new(inset, top), new(inset, inset)];
        for (var i = 0; i < corners.Length; i++)
        {
            vertices.AddVertex(corners[i], Color, new Point(i / 4.0, v));
        }
    }
}
