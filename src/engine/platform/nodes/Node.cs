using Avalonia;

namespace Cangming.Engine.Platform;

/// <summary>
/// A light thing on the map, an island or the battle stage. Its place counts from its parent, y upwards; what it draws
/// itself lies around (0, 0) in its own units, y downwards, as on any control.
/// </summary>
public partial class Node
{
    private readonly List<Node> children = [];
    private Point position;

    public string Name { get; set; } = "";

    public Node? Parent { get; private set; }

    /// <summary>In the order in which they are drawn, the last above all others.</summary>
    public IReadOnlyList<Node> Children => children;

    public Point Position
    {
        get => position;
        set => Change(ref position, value);
    }

    /// <summary>Degrees, clockwise.</summary>
    public double Turn
    {
        get;
        set => Change(ref field, value);
    }

    public Vector Scale
    {
        get;
        set => Change(ref field, value);
    } = Vector.One;

    public double Opacity
    {
        get;
        set => Change(ref field, value);
    } = 1;

    /// <summary>Siblings with a higher one are drawn above, equal ones in the order in which they came.</summary>
    public int Order
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                Parent?.Place(this);
                Redraw();
            }
        }
    }

    /// <summary>An inactive node is neither drawn nor touched, nor is anything below it.</summary>
    public bool IsActive
    {
        get;
        set
        {
            if (field != value)
            {
                field = value;
                Redraw();
                Follow(Parent);
            }
        }
    } = true;

    /// <summary>Its place as the root counts.</summary>
    public Point PlaceOnRoot => position * (Parent?.ToRoot() ?? Matrix.Identity);

    /// <summary>Takes a node, wherever it was, and keeps its place, turn and scale as they are.</summary>
    public T Add<T>(T child) where T : Node
    {
        for (var above = this; above is not null; above = above.Parent)
        {
            if (above == child)
            {
                throw new InvalidOperationException($"{child} can't be put below itself.");
            }
        }

        if (child.Parent != this)
        {
            child.Parent?.children.Remove(child);
            child.Parent?.Redraw();
            child.Parent = this;
        }

        Place(child);
        child.Follow(this);
        Redraw();
        return child;
    }

    public void Detach()
    {
        Parent?.children.Remove(this);
        Parent?.Redraw();
        Parent = null;
        Follow(null);
    }

    /// <summary>From this node's place to the root's, y upwards.</summary>
    public Matrix ToRoot()
    {
        var matrix = Matrix.Identity;
        for (var node = this; node.Parent is not null; node = node.Parent)
        {
            matrix *= Matrix.CreateScale(node.Scale) * Matrix.CreateRotation(-Matrix.ToRadians(node.Turn))
                * Matrix.CreateTranslation(node.position.X, node.position.Y);
        }

        return matrix;
    }

    public override string ToString() => $"{GetType().Name} {Name}";

    private void Place(Node child)
    {
        children.Remove(child);
        var index = children.Count;
        while (index > 0 && children[index - 1].Order > child.Order)
        {
            index--;
        }

        children.Insert(index, child);
    }

    protected void Change<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            Redraw();
        }
    }
}
