using Avalonia.Controls;

namespace Cangming.Game.UI.Views;

/// <summary>What the player sees first.</summary>
public sealed partial class TitleView : UserControl
{
    public TitleView()
    {
        InitializeComponent();
        Quit.Click += (_, _) => (TopLevel.GetTopLevel(this) as Window)?.Close();
    }
}
