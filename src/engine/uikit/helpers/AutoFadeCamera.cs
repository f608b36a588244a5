using Avalonia;

namespace Cangming.Engine.UIKit;

/// <summary>Fades the nodes with an <see cref="AutoFade"/> that cover what the view looks at, its middle.</summary>
public sealed class AutoFadeCamera(NodeView view)
{
    private const int MostHits = 8;

    private readonly List<AutoFade> fadeItems = [];

    /// <summary>Once a frame.</summary>
    public void Update()
    {
        foreach (var item in view.NodesAt(new Rect(view.Bounds.Size).Center).Select(node => node.Get<AutoFade>()).OfType<AutoFade>().Take(MostHits))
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
