/*
 * Copies the vertex list into Skia vertices on construction, then draws them on the leased Skia
 * canvas. The copy matters because MeshImage clears and refills its one list at each render.
 */
using Avalonia;
using Avalonia.Media;
using Avalonia.Rendering.SceneGraph;
using Avalonia.Skia;
using SkiaSharp;

namespace Cangming.Engine.Platform;

/// <summary>A finished mesh on its way to the thread that draws.</summary>
/// <param name="baseline">Where on the screen the list's y is 0.</param>
internal sealed class MeshDrawing(VertexList list, Texture? texture, Rect bounds, double baseline, Vector flow) : ICustomDrawOperation
{
    private readonly SKVertices vertices = list.ToVertices();
    private readonly SKImage? image = texture?.ToImage();

    public Rect Bounds => bounds;

    public bool HitTest(Point p) => false;

    public bool Equals(ICustomDrawOperation? other) => ReferenceEquals(this, other);

    public void Dispose() => vertices.Dispose();

    public void Render(ImmediateDrawingContext context)
    {
        if (context.TryGetFeature<ISkiaSharpApiLeaseFeature>() is not { } feature)
        {
            return;
        }

        using var lease = feature.Lease();
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha((byte)(lease.CurrentOpacity * 255)) };
        // Maps picture pixels to places: x / width, and 1 - y / height because places count
        // upwards. In a picture 100 high, row 25 lies at 0.75; flow is added to that, and Repeat
        // tiles whatever falls outside 0 to 1.
        using var shader = image?.ToShader(
            SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear),
            new SKMatrix(1f / image.Width, 0, (float)flow.X, 0, -1f / image.Height, 1 + (float)flow.Y, 0, 0, 1));
        paint.Shader = shader;

        // The list counts upwards, the screen downwards.
        var canvas = lease.SkCanvas;
        canvas.Save();
        canvas.Translate(0, (float)baseline);
        canvas.Scale(1, -1);
        // Dst keeps the vertex colours alone; Modulate multiplies them with the picture.
        canvas.DrawVertices(vertices, image is null ? SKBlendMode.Dst : SKBlendMode.Modulate, paint);
        canvas.Restore();
    }
}
