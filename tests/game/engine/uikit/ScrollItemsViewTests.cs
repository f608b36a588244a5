/*
 * Checks the virtualised list and grid: which rows get controls, where these lie, and how edits,
 * selection and clicks reach them. Open puts the view into a ScrollViewer of fixed size with Cell
 * as its template, and Texts reads back what is on show in index order. Cells are 20 high, and
 * most expected numbers follow from that and the size of the viewport. Changes to a list show up
 * only after layout, so the tests run the dispatcher's jobs before they look.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Templates;
using Avalonia.Headless.XUnit;
using Avalonia.Threading;
using Cangming.Engine.UIKit;

namespace Cangming.Game.Tests.UIKit;

public class ScrollItemsViewTests
{
    [AvaloniaFact]
    public void A_long_list_makes_no_more_controls_than_fit()
    {
        var list = new CustomListView { spacing = 4, padding = new Thickness(0, 10) };
        var window = Open(list, 300, 200);
        list.SetItems(Enumerable.Range(0, 10_000));
        Dispatcher.UIThread.RunJobs();
        // Each row takes 20 + 4; the last has no gap behind it, and the padding adds 10 above and
        // below: 240000 - 4 + 20 = 240016.
        Assert.Equal(10_000 * 24 - 4 + 20, list.ViewHeight);
        // Row 7 covers 178 to 198 of the 200 visible, and row 8 would start at 202.
        Assert.Equal(["0", "1", "2", "3", "4", "5", "6", "7"], Texts(list));

        // A fixed seed gives the same fifty jumps on each run. The number of children must stay
        // near the eight that fit, which holds only if controls are reused.
        var random = new Random(1);
        for (var i = 0; i < 50; i++)
        {
            list.SetScrollPosition(0, random.NextDouble());
            Dispatcher.UIThread.RunJobs();
        }

        Assert.InRange(list.Children.Count, 8, 11);
        // A vertical position of 0 is the end of the list, not its top.
        list.SetScrollPosition(0, 0);
        Dispatcher.UIThread.RunJobs();
        Assert.Equal("9999", Texts(list).Last());
        Assert.Equal(list.ViewHeight - 200, list.ScrollView!.Offset.Y, 0.01);
        window.Close();
    }

    [AvaloniaFact]
    public void Items_come_go_and_change_under_their_controls()
    {
        var list = new CustomListView();
        var window = Open(list, 300, 100);
        // Set while the list is still empty, the end position is kept as items arrive: seven rows
        // need 140, so the 100 visible show the last five.
        list.SetScrollPosition(0, 0);
        list.AddItems(new[] { 1, 2, 3 });
        // The batch 4 to 7 goes in backwards, giving 1, 2, 3, 7, 6, 5, 4.
        list.AddItems(new[] { 4, 5, 6, 7 }, bReverseInsert: true);
        Dispatcher.UIThread.RunJobs();
        Assert.Equal(["3", "7", "6", "5", "4"], Texts(list));

        // Selection belongs to the index, not the item: once 7 is deleted, whatever is inserted at
        // 3 carries the mark.
        list.SelectedIndex = 3;
        list.DeleteItem(3);
        list.InsertItem(3, "新");
        list.SetItem(4, "改");
        Dispatcher.UIThread.RunJobs();
        Assert.Equal(["3", "新*", "改", "5", "4"], Texts(list));
        // Item 5 sits at index 5 after one deletion and one insertion, and its control has to know
        // that index.
        Assert.Equal(5, ((ScrollItemsViewItem)list.GetItemControlByItemSource(5)!).ItemIndex);

        list.SetItems(new[] { 8, 9 });
        Dispatcher.UIThread.RunJobs();
        Assert.Equal(["8", "9"], Texts(list));
        list.DeleteAllItem();
        Dispatcher.UIThread.RunJobs();
        Assert.Empty(Texts(list));
        Assert.Equal(0, list.ViewHeight);
        window.Close();
    }

    [AvaloniaFact]
    public void Rows_can_differ_in_height_and_keep_their_places_when_one_is_added()
    {
        var list = new CustomListView();
        // The fitter's number replaces the cell's own height of 20, and an item of 0 takes no
        // room.
        list.SetItemsSizeFitter((_, item) => (int)item);
        var window = Open(list, 300, 100);
        list.SetItems(new[] { 50, 0, 30, 60 });
        Dispatcher.UIThread.RunJobs();
        list.AddItem(10);
        Dispatcher.UIThread.RunJobs();

        Assert.Equal(150, list.ViewHeight);
        // Row 3 starts at 50 + 0 + 30 = 80. Row 4 starts at 140, below the 100 visible, and so has
        // no control.
        var last = list.GetItemControl(3)!.Bounds;
        Assert.Equal((80, 60), (last.Top, last.Height));
        Assert.Null(list.GetItemControl(4));
        window.Close();
    }

    [AvaloniaTheory]
    [InlineData(ScrollItemsView.Direction.TopToBottom, 0, 0, 105, 0, 0, 50)]
    [InlineData(ScrollItemsView.Direction.BottomToTop, 0, 100, 105, 100, 0, 50)]
    [InlineData(ScrollItemsView.Direction.LeftToRight, 0, 0, 0, 105, 50, 0)]
    [InlineData(ScrollItemsView.Direction.RightToLeft, 100, 0, 100, 105, 50, 0)]
    public void A_grid_fills_row_by_row(ScrollItemsView.Direction direction, double x0, double y0, double x1, double y1, double x2, double y2)
    {
        // Two cells share a row, each (200 - 10) / 2 = 95 wide, so the second starts at 105.
        // groupSize is the depth of a row, which puts the next row at 40 + 10 = 50.
        var grid = new CustomGridView { direction = direction, autoFill = true, groupSize = 40, spacing = new Size(10, 10) };
        var window = Open(grid, 200, 200);
        grid.SetItems(new[] { 0, 1, 2, 3, 4 });
        Dispatcher.UIThread.RunJobs();

        Assert.Equal(new Point(x0, y0), grid.GetItemControl(0)!.Bounds.Position);
        Assert.Equal(new Point(x1, y1), grid.GetItemControl(1)!.Bounds.Position);
        Assert.Equal(new Point(x2, y2), grid.GetItemControl(2)!.Bounds.Position);
        // Five items make three rows: 3 * 40 + 2 * 10 = 140. The reversed directions count back
        // from that, so their first cell starts at 140 - 40 = 100.
        Assert.Equal(140, grid.IsDirectionVertical ? grid.ViewHeight : grid.ViewWidth);
        window.Close();
    }

    [AvaloniaFact]
    public void A_click_on_a_row_reaches_it_and_every_choice_is_told()
    {
        var list = new CustomListView();
        var window = Open(list, 300, 100);
        list.SetItems(new[] { 1, 2, 3 });
        Dispatcher.UIThread.RunJobs();
        List<int> heard = [];
        list.OnSelectIndexChanged = heard.Add;

        window.Click(list.GetItemControl(1)!);
        window.Click(list.GetItemControl(1)!);
        // Choosing the selected row again is reported too, so listeners must bear repeats.
        Assert.Equal([1, 1], heard);
        Assert.Equal(["1", "2*", "3"], Texts(list));
        Assert.Equal(2, list.SelectedItem);
        window.Close();
    }

    private static GameWindow Open(ScrollItemsView list, double width, double height)
    {
        list.itemTemplate = new FuncTemplate<Control?>(() => new Cell());
        return WindowTesting.Open(new ScrollViewer { Content = list, Width = width, Height = height });
    }

    /// <summary>
    /// Indices without a control give null, which OfType drops; hidden cells are left out as well.
    /// </summary>
    private static IEnumerable<string?> Texts(ScrollItemsView list) =>
        Enumerable.Range(0, list.ItemCount).Select(list.GetItemControl).OfType<Cell>().Where(cell => cell.IsVisible).Select(cell => cell.Text);

    private sealed class Cell : ScrollItemsViewItem
    {
        private bool isSelected;

        /// <summary>
        /// Avalonia hit-tests a control's area only where it has a background, so without the brush
        /// clicks beside the text would miss.
        /// </summary>
        public Cell() => (Height, Background) = (20, Avalonia.Media.Brushes.White);

        public string Text => ItemSource + (isSelected ? "*" : "");

        protected override void ShowSelect(bool isSelected) => this.isSelected = isSelected;

        protected override void OnPointerClick() => ParentView!.SelectedIndex = ItemIndex;
    }
}
