using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Cangming.Game.Client;

/// <summary>The program's version, in a corner of the first screen.</summary>
public sealed class GameVersionLabel : Border
{
    public GameVersionLabel()
    {
        Classes.Add("tip");
        (HorizontalAlignment, VerticalAlignment, Margin) = (HorizontalAlignment.Left, VerticalAlignment.Bottom, new Thickness(14));
        Child = text;
    }

    public TextBlock text { get; } = new() { Text = "v" + GameVersion.engineVersion, Classes = { "small" } };

    protected override Type StyleKeyOverride => typeof(Border);
}
