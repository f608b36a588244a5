using Avalonia;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Cangming.Engine.Platform;

namespace Cangming.Game.Tests.Platform;

public class NodeTests
{
    [AvaloniaFact]
    public void The_camera_and_the_nodes_agree_on_where_things_are()
    {
        var view = new NodeView();
        view.Camera.OrthographicSize = 10;
        view.Camera.Position = new Point(100, 50);
        var parent = view.Root.Add(new Node { Position = new Point(100, 50), Turn = 90 });
        var box = parent.Add(new Box(Colors.Red) { Position = new Point(0, 5) });
        var window = WindowTesting.Open(view);

        // Turned clockwise by a quarter, what was above is now on the right.
        Assert.Equal(new Point(105, 50), new Point(0, 0) * box.ToRoot(), Near);
        var place = view.Camera.ToView(new Point(105, 50));
        Assert.Equal(new Point(640 + 5 * 36, 360), place, Near);
        Assert.Equal(new Point(105, 50), view.Camera.ToPlane(place), Near);
        Assert.Same(box, view.HitTest(place));
        Assert.Null(view.HitTest(place + new Point(0, 40)));
        Assert.Equal(Colors.Red, window.ColourAt(place));
        window.Close();
    }

    [AvaloniaFact]
    public void Layers_come_first_then_order_then_arrival()
    {
        var view = new NodeView();
        view.Camera.OrthographicSize = 10;
        var low = view.Root.Add(new Node());
        var sign = low.Add(new Box(Colors.Green) { Layer = 1 });
        var late = view.Root.Add(new Box(Colors.Blue));
        var early = view.Root.Add(new Box(Colors.Red) { Order = -1 });
        var window = WindowTesting.Open(view);
        var middle = new Point(640, 360);

        Assert.Same(sign, view.HitTest(middle));
        Assert.Equal(Colors.Green, window.ColourAt(middle));
        sign.IsActive = false;
        Assert.Same(late, view.HitTest(middle));
        Assert.Equal(Colors.Blue, window.ColourAt(middle));
        late.Destroy();
        Assert.Same(early, view.HitTest(middle));
        Assert.Equal(Colors.Red, window.ColourAt(middle));
        window.Close();
    }

    [AvaloniaFact]
    public void A_frame_leaves_no_large_arrays_behind()
    {
        var view = new NodeView();
        for (var i = 0; i < 1000; i++)
        {
            view.Root.Add(new Box(Colors.Red) { Position = new Point(1000, 0), Layer = i % 2 });
        }

        using var canvas = new RenderTargetBitmap(new PixelSize(64, 64));
        using var context = canvas.CreateDrawingContext();
        view.Render(context);
        var before = GC.GetAllocatedBytesForCurrentThread();
        view.Render(context);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 20_000);
    }

    [AvaloniaTheory]
    [InlineData(720)]
    [InlineData(1080)]
    public void A_picture_looks_the_same_once_the_zoom_has_come_to_rest(double height)
    {
        var view = new NodeView();
        var picture = view.Root.Add(new PictureNode(TestPictures.Columns(900, 60, Colors.Red, Colors.Lime, Colors.Blue)) { Size = new Size(90, 60) });
        var window = WindowTesting.Open(view, height * 16 / 9, height);
        foreach (var (size, x) in new[] { (21.3, 0.0), (21.3, 7.77), (26.1, -3.1) })
        {
            (view.Camera.OrthographicSize, view.Camera.Position) = (size, new Point(x, 0.31));
            Check();
            for (var i = 0; i < 30; i++)
            {
                FrameClock.Advance(0.02);
                WindowTesting.Draw();
            }

            Check();
        }

        picture.Sprite = TestPictures.Columns(900, 60, Colors.White);
        Assert.Equal(Colors.White, window.ColourAt(new Point(600, 300)));
        window.Close();

        void Check() => Assert.Equal(
            [Colors.Red, Colors.Red, Colors.Lime, Colors.Lime, Colors.Blue, Colors.Blue],
            new[] { -28, -15.3, -14.7, 14.7, 15.3, 28 }.Select(x => window.ColourAt(view.Camera.ToView(new Point(x, x * 0.7)) * (height / 720))));
    }

    [AvaloniaFact]
    public void A_node_hears_when_it_comes_into_sight()
    {
        var view = new NodeView();
        var parent = new Node { IsActive = false };
        var box = parent.Add(new Box(Colors.Red));
        view.Root.Add(parent);
        Assert.Empty(box.Heard);

        parent.IsActive = true;
        new Node().Add(parent);
        view.Root.Add(parent);
        parent.Destroy();

        Assert.Equal(["shown", "hidden", "shown", "hidden", "destroyed"], box.Heard);
        Assert.Throws<InvalidOperationException>(() => box.Add(new Node()).Add(box));
    }

    [AvaloniaFact]
    public void The_pressed_node_hears_of_clicks_and_drags()
    {
        var view = new NodeView();
        view.Camera.OrthographicSize = 10;
        var box = view.Root.Add(new Box(Colors.Red));
        var window = WindowTesting.Open(view);
        var middle = new Point(640, 360);

        window.MouseDown(middle, MouseButton.Left);
        window.MouseMove(middle + new Point(3, 0));
        window.MouseUp(middle + new Point(3, 0), MouseButton.Left);
        Assert.Equal(["down", "click", "up"], box.Heard[1..]);

        box.Heard.Clear();
        window.MouseDown(middle, MouseButton.Left);
        window.MouseMove(middle + new Point(30, 10));
        window.MouseMove(middle + new Point(300, 10));
        window.MouseUp(middle + new Point(300, 10), MouseButton.Left);
        Assert.Equal(["down", "begin", "drag 30,10", "drag 270,0", "end", "up"], box.Heard);
        window.Close();
    }

    private static bool Near(Point a, Point b) => Point.Distance(a, b) < 1e-6;

    private sealed class Box : Node
    {
        private readonly IBrush brush;

        public Box(Color colour)
        {
            brush = new SolidColorBrush(colour);
            IsTouchable = true;
        }

        public List<string> Heard { get; } = [];

        public override Rect Extent => new(-1, -1, 2, 2);

        public override void Draw(NodeCanvas canvas) => canvas.Context.FillRectangle(brush, Extent);

        protected override void OnShown() => Heard.Add("shown");

        protected override void OnHidden() => Heard.Add("hidden");

        protected override void OnDestroyed() => Heard.Add("destroyed");

        public override void OnPointerDown(PointerEventData data) => Heard.Add("down");

        public override void OnPointerUp(PointerEventData data) => Heard.Add("up");

        public override void OnPointerClick(PointerEventData data) => Heard.Add("click");

        public override void OnBeginDrag(PointerEventData data) => Heard.Add("begin");

        public override void OnDrag(PointerEventData data) => Heard.Add($"drag {data.Delta.X},{data.Delta.Y}");

        public override void OnEndDrag(PointerEventData data) => Heard.Add("end");
    }
}
