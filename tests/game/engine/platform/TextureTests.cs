using Avalonia;
using Avalonia.Headless.XUnit;
using Cangming.Engine.Platform;
using SkiaSharp;

namespace Cangming.Game.Tests.Platform;

public class TextureTests
{
    [AvaloniaFact]
    public void A_scene_that_was_only_seen_small_can_be_seen_from_near()
    {
        using var scene = new SKBitmap(64, 32);
        scene.Erase(SKColors.Red);
        var texture = Texture.Load(scene.Encode(SKEncodedImageFormat.Jpeg, 100).ToArray());

        var (small, scale) = texture.For(0.5);
        Assert.Equal((new PixelSize(32, 16), 0.5), (small.PixelSize, scale));
        Assert.Equal((new PixelSize(64, 32), byte.MaxValue), (texture.For(1).Bitmap.PixelSize, texture.AlphaAt(new PixelPoint(63, 31))));
        Assert.Same(small, texture.For(0.5).Bitmap);

        texture.Forget();
        Assert.Equal(new PixelSize(64, 32), texture.For(1).Bitmap.PixelSize);
    }

    [AvaloniaFact]
    public void A_coloured_picture_can_be_seen_from_afar()
    {
        using var picture = new SKBitmap(64, 32);
        picture.Erase(SKColors.White);
        var texture = Texture.Load(picture.Encode(SKEncodedImageFormat.Png, 100).ToArray()).Tint(new PixelRect(0, 0, 64, 32), Avalonia.Media.Colors.Red);

        Assert.Equal(new PixelSize(32, 16), texture.For(0.5).Bitmap.PixelSize);
    }
}
