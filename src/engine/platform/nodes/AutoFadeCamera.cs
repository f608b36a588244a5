using Avalonia;
using Avalonia.VisualTree;

namespace Cangming.Engine.Platform;

/// <summary>Fades the nodes with an <see cref="AutoFade"/> that cover what the view looks at, its middle.</summary>
public sealed class AutoFadeCamera
{
    private const int MostHits = 8;

    private readonly List<AutoFade> fadeItems = [];
    private readonly NodeView view;

    /// <summary>It looks once a frame, as long as the view is in a window.</summary>
    public AutoFadeCamera(NodeView view)
    {
        this.view = view;
        view.AttachedToVisualTree += (_, _) => FrameClock.Update += Update;
        view.DetachedFromVisualTree += (_, _) => FrameClock.Update -= Update;
        if (view.IsAttachedToVisualTree())
        {
            FrameClock.Update += Update;
        }
    }

    /// <summary>A mask of the layers that are tested.</summary>
    public int testFadeLayer { get; set; } = NodeView.AllLayers;

    private void Update()
    {
        var hits = view.NodesAt(new Rect(view.Bounds.Size).Center, testFadeLayer);
        foreach (var item in hits.Select(node => node.Get<AutoFade>()).OfType<AutoFade>().Take(MostHits))
        {
            item.StayFrame();
            if (!fadeItems.Contains(item))
            {
                fadeItems.Add(item);
                item.FadeIn();
            }
        }

        fadeItems.RemoveAll(item => item.UpdateFade());
    }
}
