/*
 * Fills the list from the markup, which exists only after InitializeComponent, and selects its
 * second row.
 */
namespace Cangming.Gallery.Sheets;

sealed partial class Panels : UserControl, ISheet
{
    public Panels()
    {
        InitializeComponent();
        List.SetItems(new[] { "林清月　金丹初期", "沈怀舟　筑基后期", "顾长歌　炼气九层", "白芷　炼气三层", "陆沉　凡人", "苏晚　炼气一层", "叶知秋　炼气二层", "江月白　凡人" });
        List.SelectedIndex = 1;
    }
}
