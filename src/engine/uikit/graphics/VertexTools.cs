/*
 * Appends quads to a VertexList. The overloads that take a rectangle or two corners work out
 * middle and half size, and the last one turns the corners and adds them.
 */
using Avalonia;
using Avalonia.Media;

namespace Cangming.Engine.UIKit;

/// <summary>Adds rectangles to a mesh: two triangles each, the corners clockwise from the lower left.</summary>
public static class VertexTools
{
    public static void AddQuad(VertexList vertices, Rect pos, Color color, Rect uv) =>
        AddQuad(vertices, pos.TopLeft, pos.BottomRight, color, uv.TopLeft, uv.BottomRight);

    public static void AddQuad(VertexList vertices, Point posMin, Point posMax, Color color, Point uvMin, Point uvMax)
    {
        // Half the extent: corners (10, 20) and (30, 60) give (10, 20), and so the middle (20,
        // 40).
        var size = new Vector(posMax.X - posMin.X, posMax.Y - posMin.Y) / 2;
        AddQuad(vertices, posMin + size, size, color, uvMin, uvMax, 0);
    }

    /// <summary>Turned about its middle, counter-clockwise by so many degrees.</summary>
    public static void AddQuad(VertexList vertices, Point origin, Vector sizeHalf, Color color, Point uvMin, Point uvMax, double rotation)
    {
        // Indices count from what the list already holds: after 8 vertices the triangles are 8, 9,
        // 10 and 10, 11, 8.
        var first = vertices.VertexCount;
        var turn = Matrix.CreateRotation(Matrix.ToRadians(rotation));
        Add(-1, -1, uvMin);
        Add(-1, 1, new Point(uvMin.X, uvMax.Y));
        Add(1, 1, uvMax);
        Add(1, -1, new Point(uvMax.X, uvMin.Y));
        vertices.AddTriangle(first, first + 1, first + 2);
        vertices.AddTriangle(first + 2, first + 3, first);

        // The corner is turned before the origin is added, otherwise it would swing about the
        // mesh's zero point.
        void Add(int x, int y, Point uv) => vertices.AddVertex(origin + new Point(sizeHalf.X * x, sizeHalf.Y * y) * turn, color, uv);
    }
}
