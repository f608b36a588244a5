using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Input;
using Avalonia.Media;
using Avalonia.Platform;
using Avalonia.Threading;

namespace Cangming.Game.Tests;

/// <summary>What a tester does with a window: open it, click in it, take a picture of it.</summary>
internal static class WindowTesting
{
    private static readonly string Pictures = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../../pictures"));

    public static GameWindow Open(Control view, double width = 1280, double height = 720)
    {
        var window = new GameWindow(view) { Width = width, Height = height };
        window.Show();
        Dispatcher.UIThread.RunJobs();
        return window;
    }

    /// <summary>Clicks the middle of a control with the mouse, so whatever lies above it gets the click instead.</summary>
    public static void Click(this Window window, Visual control)
    {
        Draw();
        window.Click(window.MiddleOf(control));
    }

    public static void Click(this Window window, Point point)
    {
        Draw();
        window.MouseMove(point);
        window.MouseDown(point, MouseButton.Left);
        window.MouseUp(point, MouseButton.Left);
        Draw();
    }

    /// <summary>Clicks into a field and types over what stands there.</summary>
    public static void Type(this Window window, TextBox field, string text)
    {
        window.Click(field);
        field.SelectAll();
        window.KeyPressQwerty(PhysicalKey.Backspace, RawInputModifiers.None);
        window.KeyTextInput(text);
        Draw();
    }

    public static Point MiddleOf(this Window window, Visual control) =>
        control.TranslatePoint(new Rect(control.Bounds.Size).Center, window)
            ?? throw new InvalidOperationException("The control is not in this window.");

    /// <summary>Drags with the left button from one point of the window to another.</summary>
    public static void Drag(this Window window, Point from, Point to)
    {
        Draw();
        window.MouseMove(from);
        window.MouseDown(from, MouseButton.Left);
        window.MouseMove(from + (to - from) / 2, RawInputModifiers.LeftMouseButton);
        window.MouseMove(to, RawInputModifiers.LeftMouseButton);
        window.MouseUp(to, MouseButton.Left);
        Draw();
    }

    /// <summary>Parts two fingers step by step, and tells what was measured before and after.</summary>
    public static (double Before, double After) PartFingers(this Window window, double step, int steps, Func<double> measure)
    {
        Draw();
        var (still, moving) = (window.TouchBegin(new Point(500, 400)), window.TouchBegin(new Point(700, 400)));

        // Far enough to count as a drag.
        window.TouchMove(moving, new Point(720, 400));
        var before = measure();
        for (var i = 1; i <= steps; i++)
        {
            window.TouchMove(moving, new Point(720 + i * step, 400));
        }

        window.TouchEnd(moving, new Point(720 + steps * step, 400));
        window.TouchEnd(still, new Point(500, 400));
        return (before, measure());
    }

    /// <summary>The colour that the window shows at a point.</summary>
    public static unsafe Color ColourAt(this Window window, Point point)
    {
        Dispatcher.UIThread.RunJobs();
        using var frame = window.CaptureRenderedFrame()!;
        var pixel = new byte[4];
        fixed (byte* start = pixel)
        {
            frame.CopyPixels(new PixelRect((int)point.X, (int)point.Y, 1, 1), (nint)start, 4, 4);
        }

        return frame.Format == PixelFormat.Rgba8888
            ? Color.FromArgb(pixel[3], pixel[0], pixel[1], pixel[2])
            : Color.FromArgb(pixel[3], pixel[2], pixel[1], pixel[0]);
    }

    /// <summary>Saves a picture for people to look at, as artifacts/pictures/NAME.png.</summary>
    public static void SavePicture(this Window window, string name) => Photo.Save(window, Path.Combine(Pictures, name + ".png"));

    /// <summary>Lays out and draws all windows: the pointer meets what was drawn last.</summary>
    public static void Draw()
    {
        Dispatcher.UIThread.RunJobs();
        AvaloniaHeadlessPlatform.ForceRenderTimerTick();
        Dispatcher.UIThread.RunJobs();
    }
}
