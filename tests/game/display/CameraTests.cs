using Avalonia;
using Cangming.Engine.Platform;
using Cangming.Game.Display;

namespace Cangming.Game.Tests.Display;

public class CameraTests
{
    private readonly MapCamera view = new();

    [Fact]
    public void The_first_step_back_after_a_zoom_counts_as_a_slip()
    {
        var camera = new SVR2DCamera(view);
        camera.InitDistanceSetting(10, 5, 10.5f);
        double[] sizes = [.. new[] { 0.05f, 0.05f, -0.05f, -0.05f, 0.05f }.Select(step =>
        {
            camera.AdjustCameraDistance(step);
            return view.OrthographicSize;
        })];
        Assert.Equal([10.5, 10.5, 10.5, 9.975, 9.975], sizes, (a, b) => Math.Abs(a - b) < 1e-4);
    }

    [Theory]
    [InlineData(50, 40, 50, 40)]
    [InlineData(0, 200, 16, 91)]
    [InlineData(99, -5, 84, 9)]
    public void It_follows_but_never_looks_beyond_the_map(double x, double y, double seenX, double seenY)
    {
        var target = new Node { Position = new Point(x, y) };
        var camera = new SVR2DCamera(view) { area = new Rect(0, 0, 100, 100) };
        camera.SetCameraSize(9);
        camera.InitTarget(target);
        Assert.Equal(new Point(seenX, seenY), view.Position);

        // A map narrower than the view stands in its middle.
        camera.area = new Rect(0, 0, 20, 100);
        camera.UpdateByTarget();
        Assert.Equal(new Point(10, seenY), view.Position);
    }
}
