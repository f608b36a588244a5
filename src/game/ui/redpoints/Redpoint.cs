/*
 * Draws a dot whose visibility follows its key in the RedpointSystem of the GameUI above it.
 * Entering the logical tree finds that system and registers the dot, and leaving takes it out
 * again. In between, the system calls RefreshShow whenever a key opens or closes.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.LogicalTree;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Cangming.Game.UI;

/// <summary>A red dot in the upper right corner of its panel, there while its key is lit.</summary>
public sealed class Redpoint : Control
{
    private static readonly IBrush red = new ImmutableSolidColorBrush(0xFFE8381F);
    private static readonly IPen rim = new ImmutablePen(0xFFFFF3D6, 1.5);

    private RedpointSystem? mSystem;

    public Redpoint()
    {
        Width = Height = 15;
        (HorizontalAlignment, VerticalAlignment) = (HorizontalAlignment.Right, VerticalAlignment.Top);
        IsHitTestVisible = false;
    }

    /// <summary>
    /// Setting it doesn't refresh the dot; ChangeKey does.
    /// </summary>
    public string? key { get; set; }

    public void ChangeKey(string? newKey)
    {
        if (key != newKey)
        {
            key = newKey;
            Register();
        }
    }

    /// <summary>
    /// Without a system the dot stays as it is; with one, a null or empty key hides it.
    /// </summary>
    public void RefreshShow() => IsVisible = mSystem?.IsRedpointOpen(key) ?? IsVisible;

    /// <summary>
    /// The pen is centred on the ellipse's edge, so half of its 1.5 lies outside; deflating by 1
    /// keeps the rim within the bounds.
    /// </summary>
    public override void Render(DrawingContext context) => context.DrawEllipse(red, rim, new Rect(Bounds.Size).Deflate(1));

    protected override void OnAttachedToLogicalTree(LogicalTreeAttachmentEventArgs e)
    {
        base.OnAttachedToLogicalTree(e);
        Register();
    }

    protected override void OnDetachedFromLogicalTree(LogicalTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromLogicalTree(e);
        mSystem?.RemoveRedpoint(this);
        // Forgotten so that the next attaching looks for the system anew.
        mSystem = null;
    }

    private void Register()
    {
        // Can run repeatedly: a found system is kept, and its set ignores a dot it already has.
        // Before attaching there may be none, and OnAttachedToLogicalTree then registers later.
        mSystem ??= this.FindLogicalAncestorOfType<GameUI>()?.redpointSystem;
        mSystem?.AddRedpoint(this);
        RefreshShow();
    }
}
