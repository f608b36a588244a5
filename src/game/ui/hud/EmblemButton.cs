using Avalonia;
using Avalonia.Controls;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>A round painted button, with its content as the word below.</summary>
public sealed class EmblemButton : Button
{
    public static readonly StyledProperty<Sprite?> SpriteProperty = SpriteImage.SpriteProperty.AddOwner<EmblemButton>();

    public EmblemButton() => Classes.Add("emblem");

    /// <summary>The picture's name.</summary>
    public string Emblem { get; set; } = "";

    protected override Type StyleKeyOverride => typeof(Button);

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        SetValue(SpriteProperty, Frame.Find("emblem-" + Emblem));
    }
}
