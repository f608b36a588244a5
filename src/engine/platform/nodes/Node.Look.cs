using Avalonia;

namespace Cangming.Engine.Platform;

/// <summary>What a kind of node draws and where it is touched.</summary>
public partial class Node
{
    /// <summary>The rectangle it draws in and is touched in; empty when it draws nothing itself.</summary>
    public virtual Rect Extent => default;

    /// <summary>Everything of a higher layer is drawn above everything of a lower one; null for the parent's.</summary>
    public int? Layer
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>From 0 to 31: the bit by which a search under a point finds it. It has no say in the drawing.</summary>
    public int HitLayer { get; set; }

    /// <summary>Whether it takes the pointer. Other nodes let it through to what lies below them.</summary>
    public bool IsTouchable { get; set; }

    public virtual void Draw(NodeCanvas canvas)
    {
    }

    public virtual void OnPointerDown(PointerEventData data)
    {
    }

    public virtual void OnPointerUp(PointerEventData data)
    {
    }

    public virtual void OnPointerClick(PointerEventData data)
    {
    }

    public virtual void OnBeginDrag(PointerEventData data)
    {
    }

    public virtual void OnDrag(PointerEventData data)
    {
    }

    public virtual void OnEndDrag(PointerEventData data)
    {
    }

    public virtual void OnScroll(PointerEventData data)
    {
    }
}
