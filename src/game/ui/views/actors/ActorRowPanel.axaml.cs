namespace Cangming.Game.UI.Views;

/// <summary>One person in a line.</summary>
public sealed partial class ActorRowPanel : ActorDataPanel
{
    public ActorRowPanel() => InitializeComponent();
}
