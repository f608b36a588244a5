namespace Cangming.Engine.UIKit;

/// <summary>Every click turns it on or off.</summary>
public class SelectableButton : SelectableImage
{
    public SelectableButton() => new PointerGestures(this).Clicked += _ => ChangeSelect(true);
}
