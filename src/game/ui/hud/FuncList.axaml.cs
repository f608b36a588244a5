namespace Cangming.Game.UI;

/// <summary>The round buttons along the lower and the right edge. Each names its view in its tag.</summary>
public sealed partial class FuncList : LiveControl
{
    public FuncList() => InitializeComponent();
}
