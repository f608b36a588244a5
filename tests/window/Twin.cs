using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Input;
using Avalonia.Media.Imaging;
using Avalonia.VisualTree;
using Cangming.Engine.Platform;
using Cangming.Gallery;
using Cangming.Game;
using Cangming.Game.Client;
using Cangming.Game.UI;
using SkiaSharp;

namespace Cangming.RealWindow.Tests;

/// <summary>
/// The same game without a display, played alongside. From outside the real one shows nothing but pixels: the twin
/// tells where a control lies and how it looks, whatever the layout is today.
/// </summary>
internal sealed class Twin
{
    private GameWindow? window;

    public Twin() => Photo.BuildWithoutDisplay().SetupWithoutStarting();

    /// <summary>Saves and starts anew, as the real one does.</summary>
    public void Start()
    {
        window?.Close();
        window = Studio.StartGame(new Size(DesignScale.Width, DesignScale.Height));
    }

    /// <summary>Waits until such a control is in sight.</summary>
    public T Find<T>(Func<T, bool> isIt) where T : Control
    {
        T? found = null;
        Studio.Until(() => (found = Shown<T>().FirstOrDefault(isIt)) is not null && !Shown<LoadingView>().Any());
        Studio.Settle();
        return found!;
    }

    public PixelRect PlaceOf(Control control) =>
        PixelRect.FromRect(new Rect(control.TranslatePoint(default, window!)!.Value, control.Bounds.Size).Deflate(4), 1);

    public SKBitmap Look()
    {
        using var frame = window!.CaptureRenderedFrame()!;
        using var file = new MemoryStream();
        frame.Save(file, new PngBitmapEncoderOptions());
        return SKBitmap.Decode(file.ToArray());
    }

    public void Click(PixelPoint point)
    {
        window!.MouseDown(point.ToPoint(1), MouseButton.Left);
        window!.MouseUp(point.ToPoint(1), MouseButton.Left);
        window!.MouseMove(new Point(2, 718));
    }

    public void Leave() => GameApp.Instance.ClearCurrentCustomWorld();

    private IEnumerable<T> Shown<T>() where T : Control => window!.GetVisualDescendants().OfType<T>().Where(it => it.IsEffectivelyVisible);
}
