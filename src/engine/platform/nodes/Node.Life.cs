namespace Cangming.Engine.Platform;

/// <summary>Whether a node is on the screen, and when it ends.</summary>
public partial class Node
{
    private NodeView? view;

    /// <summary>Active, below active nodes only, and part of what a view draws.</summary>
    public bool IsShown { get; private set; }

    public bool IsDestroyed { get; private set; }

    /// <summary>Ends this node and everything below it.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
        {
            return;
        }

        Detach();
        while (children.Count > 0)
        {
            children[^1].Destroy();
        }

        IsDestroyed = true;
        OnDestroyed();
    }

    /// <summary>Asks for a new picture.</summary>
    public void Redraw() => view?.Redraw();

    internal void ShowOn(NodeView? owner)
    {
        view = owner;
        Show(owner is not null && IsActive);
    }

    /// <summary>The node has come into sight: the time to listen and to move.</summary>
    protected virtual void OnShown()
    {
    }

    /// <summary>It has left: the time to stop.</summary>
    protected virtual void OnHidden()
    {
    }

    protected virtual void OnDestroyed()
    {
    }

    private void Follow(Node? parent)
    {
        // The root of a view has no parent, and follows the view alone.
        if (parent is not null || view?.Root != this)
        {
            view = parent?.view;
        }

        Show(IsActive && (parent?.IsShown ?? view is not null));
    }

    private void Show(bool isShown)
    {
        if (IsShown != isShown)
        {
            IsShown = isShown;
            if (isShown)
            {
                OnShown();
            }
            else
            {
                OnHidden();
            }
        }

        // A handler may take children away.
        foreach (var child in children.ToArray())
        {
            child.Follow(this);
        }
    }
}
