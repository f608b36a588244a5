using Avalonia.Controls;

namespace Cangming.Game.UI.Views;

/// <summary>Whether a skill earns an office, and from where on.</summary>
public sealed partial class PositionThreshold : DockPanel
{
    public PositionThreshold() => InitializeComponent();
}
