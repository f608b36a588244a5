using Avalonia.Controls.Templates;

namespace Cangming.BenchWindow;

/// <summary>10,000 rows that scroll by from end to end and back.</summary>
sealed class LongList : Scene
{
    private readonly CustomListView list = new() { itemTemplate = new FuncTemplate<Control?>(() => new Row()) };
    private readonly ScrollViewer scroll;

    public LongList() : base("list of 10,000 rows")
    {
        scroll = new ScrollViewer { Content = list };
        list.SetItems(Enumerable.Range(0, 10_000));
        View = new ViewPanel { Header = "弟子", Width = 900, Height = 600, Content = scroll };
    }

    public override Control View { get; }

    // Ten rows a frame, with a leap now and then.
    public override void Move(double time) => scroll.Offset = new Vector(0, (time * 24_000 + (int)time * 50_000) % scroll.ScrollBarMaximum.Y);

    public override string Result() => $"; {list.Children.Count} rows made, {scroll.Viewport.Height / 40:0.0} fit";

    private sealed class Row : ScrollItemsViewItem
    {
        private readonly TextBlock name = new();
        private readonly ProgressBar bar = new() { Width = 160, Margin = new Thickness(20, 8) };
        private readonly Button button = new() { Content = "查看", Classes = { "small" } };

        public Row()
        {
            Classes.Add("row");
            Height = 40;
            DockPanel.SetDock(button, Dock.Right);
            DockPanel.SetDock(bar, Dock.Right);
            Content = new DockPanel { Children = { button, bar, name } };
        }

        protected override void OnItemSourceChanged() => (name.Text, bar.Value) = ($"弟子{ItemSource}　炼气三层", ItemIndex % 100);
    }
}
