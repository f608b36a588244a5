using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Cangming.Engine.Platform;

/// <summary>A control that draws triangles of its own making.</summary>
public abstract class MeshImage : Control
{
    private readonly VertexList vertices = new();

    /// <summary>The picture on the triangles; plain colours without one.</summary>
    protected virtual Texture? MainTexture => null;

    /// <summary>How far the picture has moved over the triangles, in pictures.</summary>
    protected virtual Vector Flow => default;

    public override void Render(DrawingContext context)
    {
        vertices.Clear();
        OnPopulateMesh(vertices);
        if (vertices.TriangleCount > 0)
        {
            var area = vertices.Bounds.TransformToAABB(new Matrix(1, 0, 0, -1, 0, Bounds.Height));
            context.Custom(new MeshDrawing(vertices, MainTexture, area, Bounds.Height, Flow));
        }
    }

    /// <summary>Fills the empty list; the control reaches from (0, 0) to its width and height. Call InvalidateVisual when it changes.</summary>
    protected abstract void OnPopulateMesh(VertexList vertices);
}
