using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Cangming.Engine.Platform;
using Cangming.Engine.UIKit;

namespace Cangming.Game.Tests.UIKit;

public class GraphicsTests
{
    [Fact]
    public void Quads_turn_about_their_middle_and_keep_their_corners_in_order()
    {
        var list = new VertexList();
        VertexTools.AddQuad(list, new Point(0, 0), new Point(4, 2), Colors.White, new Point(0, 0), new Point(1, 1));
        VertexTools.AddQuad(list, new Point(10, 10), new Vector(2, 1), Colors.White, new Point(0, 0), new Point(1, 1), 90);

        Assert.Equal((8, 4), (list.VertexCount, list.TriangleCount));
        Assert.Equal([(0, 0), (0, 2), (4, 2), (4, 0), (11, 8), (9, 8), (9, 12), (11, 12)],
            list.Corners().Select(corner => ((int)Math.Round(corner.Position.X), (int)Math.Round(corner.Position.Y))));
        Assert.Equal([new Point(0, 0), new Point(0, 1), new Point(1, 1), new Point(1, 0)], list.Corners().Take(4).Select(corner => corner.Place));
    }

    [AvaloniaFact]
    public void A_mesh_stands_upright_in_its_own_colours_and_fades_with_its_control()
    {
        var mesh = new Corner { Width = 100, Height = 100 };
        var window = WindowTesting.Open(new Panel { Background = Brushes.Black, Children = { mesh } });
        var lower = mesh.TranslatePoint(new Point(10, 90), window)!.Value;

        Assert.Equal(Colors.Lime, window.ColourAt(lower));
        Assert.Equal(Colors.Black, window.ColourAt(lower - new Vector(0, 60)));
        mesh.Opacity = 0.5;
        Assert.InRange(window.ColourAt(lower).G, 126, 129);
        window.Close();
    }

    [AvaloniaFact]
    public void A_border_carries_its_sprite_round_and_leaves_the_middle_free()
    {
        var border = new BorderImage
        {
            Width = 100,
            Height = 100,
            borderThickness = 10,
            flowSpeedX = 0,
            Sprite = TestPictures.Columns(40, 4, Colors.Red, Colors.Lime, Colors.Blue, Colors.Yellow),
        };
        var window = WindowTesting.Open(new Panel { Background = Brushes.Black, Children = { border } });

        // Below, on the right, above, on the left.
        Assert.Equal([Colors.Red, Colors.Lime, Colors.Blue, Colors.Yellow, Colors.Black],
            new Point[] { new(50, 95), new(95, 50), new(50, 5), new(5, 50), new(50, 50) }.Select(At));
        window.Close();

        Color At(Point point) => window.ColourAt(border.TranslatePoint(point, window)!.Value);
    }

    [AvaloniaFact]
    public void A_bar_is_cut_off_at_its_fill_amount()
    {
        var bar = new ProgressBarHorizontal { Width = 200, Height = 20, fillAmount = 0.5, Sprite = TestPictures.Columns(40, 4, Colors.Red, Colors.Lime) };
        var window = WindowTesting.Open(new Panel { Background = Brushes.Black, Children = { bar } });

        Assert.Equal((Colors.Red, Colors.Black), (At(90), At(110)));
        bar.fillAmount = 7;
        Assert.Equal((1, Colors.Lime), (bar.fillAmount, At(110)));
        window.Close();

        Color At(double x) => window.ColourAt(bar.TranslatePoint(new Point(x, 10), window)!.Value);
    }

    private sealed class Corner : MeshImage
    {
        protected override void OnPopulateMesh(VertexList vertices) =>
            VertexTools.AddQuad(vertices, new Point(0, 0), new Point(20, 20), Colors.Lime, default, default);
    }
}
