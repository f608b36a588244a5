using Avalonia;
using Avalonia.Controls;
using Avalonia.LogicalTree;
using Avalonia.Media;

namespace Cangming.Engine.Platform;

/// <summary>Draws a tree of nodes as a camera sees it and hands the pointer to them.</summary>
public partial class NodeView : Control
{
    private readonly List<PlacedNode> placed = [];
    private readonly FittedPictures fitted;

    public NodeView()
    {
        ClipToBounds = true;
        fitted = new FittedPictures(Redraw);
        Camera.Changed += Redraw;
        Root.ShowOn(this);
        Listen();
    }

    public Node Root { get; } = new() { Name = "root" };

    public MapCamera Camera { get; } = new();

    public void Redraw() => InvalidateVisual();

    public override void Render(DrawingContext context)
    {
        context.FillRectangle(Brushes.Transparent, new Rect(Bounds.Size));
        var density = Density.Of(this);
        var sight = new Rect(Bounds.Size);
        var isSteady = fitted.BeginFrame(Camera.Zoom * density);
        foreach (var (node, matrix, opacity, _) in PlaceNodes())
        {
            if (!node.Extent.TransformToAABB(matrix).Intersects(sight))
            {
                continue;
            }

            var zoom = Math.Sqrt(Math.Abs(matrix.GetDeterminant()));
            var isPlain = isSteady && matrix.M11 == Camera.Zoom && matrix.M22 == Camera.Zoom;
            using (context.PushTransform(matrix))
            using (opacity < 1 ? context.PushOpacity(opacity) : default(DrawingContext.PushedState?))
            {
                var ownSight = sight.TransformToAABB(matrix.Invert());
                node.Draw(new NodeCanvas(context, zoom, zoom * density, ownSight, isPlain ? fitted : null) { IsZooming = !isSteady });
            }
        }
    }

    /// <summary>Lets go of the copies of pictures that won't be seen again soon.</summary>
    public void ForgetPictures() => fitted.Clear();

    protected override void OnAttachedToLogicalTree(LogicalTreeAttachmentEventArgs e)
    {
        base.OnAttachedToLogicalTree(e);
        Root.IsActive = this.FindLogicalAncestorOfType<LiveControl>() is null || GetValue(LiveControl.IsActiveProperty);
    }

    // Nodes rest while the view around them is hidden.
    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == LiveControl.IsActiveProperty)
        {
            Root.IsActive = change.GetNewValue<bool>();
        }
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        ForgetPictures();
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        Camera.ViewSize = finalSize;
        return base.ArrangeOverride(finalSize);
    }

    /// <summary>Every node that has something to draw, the lowest first.</summary>
    private List<PlacedNode> PlaceNodes()
    {
        placed.Clear();
        var (zoom, density) = (Camera.Zoom, Density.Of(this));

        // The plane moves by whole pixels, or fitted pictures would tremble against each other.
        var origin = Camera.ToView(default) * density;
        Place(Root, new Matrix(zoom, 0, 0, zoom, Math.Round(origin.X) / density, Math.Round(origin.Y) / density), 1, 0);
        // In place: each frame of a full sea would leave large arrays behind, which the collector keeps for minutes.
        placed.Sort(static (one, other) => one.Rank.CompareTo(other.Rank));
        return placed;
    }

    private void Place(Node node, Matrix parent, double opacity, int layer)
    {
        opacity *= node.Opacity;
        if (!node.IsActive || opacity <= 0)
        {
            return;
        }

        var matrix = Matrix.CreateTranslation(node.Position.X, -node.Position.Y) * parent;
        if (node.Turn != 0)
        {
            matrix = Matrix.CreateRotation(Matrix.ToRadians(node.Turn)) * matrix;
        }

        if (node.Scale != Vector.One)
        {
            matrix = Matrix.CreateScale(node.Scale) * matrix;
        }

        layer = node.Layer ?? layer;
        if (node.Extent != default)
        {
            placed.Add(new PlacedNode(node, matrix, opacity, ((long)layer << 32) + placed.Count));
        }

        foreach (var child in node.Children)
        {
            Place(child, matrix, opacity, layer);
        }
    }

    /// <param name="Rank">By layers, and within a layer in the order of the tree.</param>
    private readonly record struct PlacedNode(Node Node, Matrix Matrix, double Opacity, long Rank);
}
