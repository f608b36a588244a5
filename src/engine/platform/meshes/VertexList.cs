using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Cangming.Engine.Platform;

/// <summary>Triangles, each corner with a colour and a place on a picture. Both count from the lower left, y upwards; pictures run from 0 to 1.</summary>
public sealed class VertexList
{
    private readonly List<SKPoint> positions = [];
    private readonly List<SKPoint> places = [];
    private readonly List<SKColor> colours = [];
    private readonly List<ushort> indices = [];

    public int VertexCount => positions.Count;

    public int TriangleCount => indices.Count / 3;

    /// <summary>The smallest rectangle around all vertices.</summary>
    public Rect Bounds => positions.Count == 0 ? default : new Rect(
        new Point(positions.Min(it => it.X), positions.Min(it => it.Y)), new Point(positions.Max(it => it.X), positions.Max(it => it.Y)));

    public void AddVertex(Point position, Color colour, Point place)
    {
        positions.Add(new SKPoint((float)position.X, (float)position.Y));
        places.Add(new SKPoint((float)place.X, (float)place.Y));
        colours.Add(new SKColor(colour.R, colour.G, colour.B, colour.A));
    }

    public void AddTriangle(int a, int b, int c) => indices.AddRange((ushort)a, (ushort)b, (ushort)c);

    public void Clear()
    {
        positions.Clear();
        places.Clear();
        colours.Clear();
        indices.Clear();
    }

    public void CopyFrom(VertexList other)
    {
        Clear();
        positions.AddRange(other.positions);
        places.AddRange(other.places);
        colours.AddRange(other.colours);
        indices.AddRange(other.indices);
    }

    /// <summary>The vertices from the lower left up: where each lies, and on which point of the picture.</summary>
    public IEnumerable<(Point Position, Point Place)> Corners() =>
        positions.Zip(places, (position, place) => (new Point(position.X, position.Y), new Point(place.X, place.Y)));

    internal SKVertices ToVertices() => SKVertices.CreateCopy(SKVertexMode.Triangles, [.. positions], [.. places], [.. colours], [.. indices]);
}
