using Avalonia;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>The picture of an <see cref="EmblemButton"/>, as an ornament.</summary>
public sealed class EmblemImage : SpriteImage
{
    public string Emblem
    {
        get;
        set
        {
            field = value;
            Sprite = VisualRoot is null ? null : Frame.Find("emblem-" + value);
        }
    } = "";

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Sprite = Frame.Find("emblem-" + Emblem);
    }
}
