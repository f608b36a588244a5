using Avalonia.Controls;

namespace Cangming.Game.UI.Views;

/// <summary>How far a person is from the next realm, and what the chances are; two columns of a list.</summary>
public sealed partial class ActorStep : UserControl
{
    public ActorStep() => InitializeComponent();
}
