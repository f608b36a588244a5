using Avalonia.Controls;
using Avalonia.Controls.Presenters;
using Avalonia.Controls.Templates;

namespace Cangming.Game.UI;

/// <summary>Holds a picture, or a button made of one, and lets the pointer through its transparent parts.</summary>
public sealed class ImageSetAlphaHitTest : Decorator
{
    // A button's own plate would catch what the picture lets through.
    private static readonly FuncControlTemplate<Button> bare = new((button, _) => new ContentPresenter
    {
        Background = null,
        [!ContentPresenter.ContentProperty] = button[!ContentControl.ContentProperty],
    });

    public double alphaHitTestMinimumThreshold { get; set; } = 0.1;

    /// <summary>False when there is no picture.</summary>
    public bool Apply()
    {
        if (((Child as Button)?.Content ?? Child) is not SpriteImage image)
        {
            return false;
        }

        image.alphaHitTestMinimumThreshold = alphaHitTestMinimumThreshold;
        (Child as Button)?.Template = bare;
        return true;
    }

    protected override void OnInitialized()
    {
        base.OnInitialized();
        Apply();
    }
}
