using Avalonia;

namespace Cangming.Engine.UIKit;

/// <summary>Watches what of a list can be seen, and has it laid out anew when that changes its size.</summary>
public sealed class ScrollItemsViewport
{
    private Size size;

    public ScrollItemsViewport(ScrollItemsView mView) => mView.EffectiveViewportChanged += (_, e) =>
    {
        mView.Look(e.EffectiveViewport);
        if (size != e.EffectiveViewport.Size)
        {
            size = e.EffectiveViewport.Size;
            mView.ResetRefreshItemsLayout();
        }
    };
}
