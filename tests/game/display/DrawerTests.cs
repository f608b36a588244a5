using Avalonia;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Cangming.Engine.Platform;
using Cangming.Game.Display;

namespace Cangming.Game.Tests.Display;

public class DrawerTests
{
    [AvaloniaFact]
    public void Shadows_appear_where_they_were_put_until_the_mesh_is_full()
    {
        var view = new NodeView();
        var window = WindowTesting.Open(view);
        var drawer = view.Root.Add(new SimpleShadowDrawer { sprite = TestPictures.Columns(8, 8, Colors.Red, Colors.Blue) });
        drawer.BegainDraw();
        for (var i = 0; i < 3000; i++)
        {
            drawer.Draw(new Point(100, 200), 10);
        }

        Assert.Equal(0, drawer.mMesh.VertexCount);
        drawer.EndDraw();
        Assert.Equal(8196, drawer.mMesh.VertexCount);
        Assert.Equal([Colors.Red, Colors.Blue, Colors.Black], new[] { 735, 745, 755 }.Select(x => window.ColourAt(new Point(x, 160))));
        window.Close();
    }

    [AvaloniaFact]
    public void After_images_fade_and_are_used_again()
    {
        var root = new NodeView().Root;
        var pool = root.Add(new SpriteShadowPool { Position = new Point(1, 1) });
        var figure = root.Add(new Node { Position = new Point(10, 0) }).Add(new PictureNode { Position = new Point(0, 5), Opacity = 0.5 });
        PushTwo();
        Assert.Equal((new Point(9, 4), 0.9, 0.5), (pool.Children[0].Position, pool.Children[0].Opacity, figure.Opacity));
        pool.Clear();
        PushTwo();
        for (var i = 0; i < 10; i++)
        {
            FrameClock.Advance(0.02);
        }

        Assert.DoesNotContain(pool.Children, it => it.IsActive);
        PushTwo();
        Assert.Equal([true, true], pool.Children.Select(it => it.IsActive));
        root.Destroy();
        Assert.Null(SpriteShadowPool.Instance);

        void PushTwo()
        {
            pool.PushShadow(figure, default);
            pool.PushShadow(figure, default);
        }
    }

    [AvaloniaFact]
    public void A_label_is_spare_until_it_is_placed_and_again_when_it_comes_back()
    {
        var pool = new HeadTextPool();
        var label = pool.Aquire();
        Assert.Same(label, pool.Aquire());
        label.InitPosition(new Node { Turn = 30 }, default);
        label.InitShow("听潮岛", Colors.Red, 20);
        Assert.Equal(-30, label.Turn);
        Assert.Empty(pool.Children);

        pool.Recycle(label);
        Assert.Equal((label, ""), (pool.Aquire(), label.Text));
        pool.Destroy();
    }
}
