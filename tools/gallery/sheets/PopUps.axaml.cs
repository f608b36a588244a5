/*
 * Opens the drop-down, the flyout and the tooltip from the markup on loading, because they need
 * controls that are already in a window.
 */
namespace Cangming.Gallery.Sheets;

sealed partial class PopUps : UserControl, ISheet
{
    public PopUps()
    {
        InitializeComponent();
        Loaded += (_, _) =>
        {
            Choice.IsDropDownOpen = true;
            Opener.Flyout!.ShowAt(Opener);
            ToolTip.SetIsOpen(Tipped, true);
        };
    }
}
