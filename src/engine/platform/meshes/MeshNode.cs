using Avalonia;

namespace Cangming.Engine.Platform;

/// <summary>A node that draws many triangles at once. They count from its place, y upwards.</summary>
public abstract class MeshNode : Node
{
    private Rect extent;

    /// <summary>What is drawn now.</summary>
    public VertexList mMesh { get; } = new();

    public override Rect Extent => extent;

    /// <summary>The picture on the triangles; plain colours without one.</summary>
    protected abstract Texture? MainTexture { get; }

    public override void Draw(NodeCanvas canvas) => canvas.Context.Custom(new MeshDrawing(mMesh, MainTexture, extent, 0, default));

    protected void FillMesh(VertexList vertices)
    {
        mMesh.CopyFrom(vertices);
        extent = mMesh.Bounds.TransformToAABB(Matrix.CreateScale(1, -1));
        Redraw();
    }
}
