using Avalonia.Media.Imaging;
using Avalonia.Platform;
using Avalonia.Platform.Surfaces;

namespace Cangming.Monkey;

/// <summary>Headless input draws the window for each event, into a new picture each time. Here it draws into one pixel.</summary>
public sealed class Peephole : IFramebufferPlatformSurface
{
    private readonly WriteableBitmap pixel = new(new PixelSize(1, 1), new Vector(96, 96));

    /// <summary>For the windows that open from now on.</summary>
    public static void Install() => Window.WindowOpenedEvent.AddClassHandler<Window>((window, _) =>
    {
        window.PlatformImpl!.Surfaces[0] = new Peephole();

        // What can't be seen is laid out and hit all the same.
        window.Opacity = 0;
    });

    public IFramebufferRenderTarget CreateFramebufferRenderTarget() => new FuncFramebufferRenderTarget(Lock, retainsFrameContents: true);

    private ILockedFramebuffer Lock(IRenderTarget.RenderTargetSceneInfo scene, out FramebufferLockProperties properties)
    {
        properties = new FramebufferLockProperties(PreviousFrameIsRetained: true);
        return pixel.Lock();
    }
}
