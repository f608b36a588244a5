namespace Cangming.Engine.UIKit;

/// <summary>Lets an icon glow.</summary>
public abstract class IconImageGlowShow : Avalonia.Controls.Control
{
    public abstract void SetGlow(int glow);
}
