/*
 * Shows a string item as centred text in a row 40 high; null or any other type leaves it blank.
 */
using Avalonia.Layout;

namespace Cangming.Gallery.Sheets;

sealed class SampleRow : ScrollItemsViewItem
{
    private readonly TextBlock text = new() { VerticalAlignment = VerticalAlignment.Center };

    public SampleRow()
    {
        (Content, Height) = (text, 40);
        Classes.Add("row");
    }

    protected override void OnItemSourceChanged() => text.Text = ItemSource as string;
}
