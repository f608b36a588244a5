using Avalonia.Controls;

namespace Cangming.Game.UI.Views;

/// <summary>Heads the columns of <see cref="ActorRowPanel"/>.</summary>
public sealed partial class ActorRowHeads : Border
{
    public ActorRowHeads() => InitializeComponent();

    protected override Type StyleKeyOverride => typeof(Border);
}
