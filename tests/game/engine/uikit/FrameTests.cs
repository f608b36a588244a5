using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Cangming.Engine.UIKit;

namespace Cangming.Game.Tests.UIKit;

public class FrameTests
{
    // Larger and smaller than the shadow is soft, and in windows of several sizes.
    [AvaloniaTheory]
    [InlineData(500, 300, 1, "0 6 24 0 #70102A30")]
    [InlineData(300, 92, 1.5, "0 6 24 0 #70102A30")]
    [InlineData(60, 300, 0.5, "0 6 24 0 #70102A30")]
    [InlineData(500, 46, 1, "0 6 24 0 #70102A30")]
    [InlineData(20, 12, 2, "0 6 24 0 #70102A30")]
    [InlineData(200, 100, 1, "-2 3 12 4 Black")]
    public void Its_shadow_looks_like_that_of_a_border(double width, double height, double scale, string description)
    {
        var shadow = BoxShadow.Parse(description);
        var frame = Photograph(new Frame { Shadow = shadow, Background = Brushes.Beige, Width = width, Height = height }, scale);
        var border = Photograph(new Border { BoxShadow = new BoxShadows(shadow), Background = Brushes.Beige, Width = width, Height = height }, scale);
        Assert.True(border.Distinct().Count() > 10, "There is no shadow.");
        Assert.InRange(frame.Zip(border, (one, other) => Math.Abs(one - other)).Max(), 0, 2);
    }

    [AvaloniaFact]
    public async Task Its_shadow_takes_no_clicks()
    {
        var frame = new Frame { Shadow = BoxShadow.Parse("0 6 24 0 Black"), Background = Brushes.Beige, Width = 200, Height = 100 };
        var ground = new Panel { Background = Brushes.White, Children = { frame } };
        var window = WindowTesting.Open(ground);
        WindowTesting.Draw();
        var middle = window.MiddleOf(frame);
        await Frames.Until(() =>
        {
            WindowTesting.Draw();
            return window.InputHitTest(middle + new Vector(0, 60)) == ground;
        });
        Assert.NotSame(ground, window.InputHitTest(middle));
        window.Close();
    }

    private static byte[] Photograph(Control control, double scale)
    {
        var stage = new Panel { Background = Brushes.White, Children = { control } };
        var window = WindowTesting.Open(stage, 600, 400);
        using var picture = new RenderTargetBitmap(PixelSize.FromSize(stage.Bounds.Size, scale), new Vector(96, 96) * scale);
        picture.Render(stage);
        window.Close();
        var pixels = new byte[4 * picture.PixelSize.Width * picture.PixelSize.Height];
        var address = GCHandle.Alloc(pixels, GCHandleType.Pinned);
        picture.CopyPixels(new PixelRect(picture.PixelSize), address.AddrOfPinnedObject(), pixels.Length, 4 * picture.PixelSize.Width);
        address.Free();
        return pixels;
    }
}
