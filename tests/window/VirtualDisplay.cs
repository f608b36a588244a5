using System.Buffers.Binary;
using System.Diagnostics;
using System.Runtime.InteropServices;
using Avalonia;
using SkiaSharp;

namespace Cangming.RealWindow.Tests;

/// <summary>A screen in memory with a pointer and keys, just as large as the game's window.</summary>
internal sealed partial class VirtualDisplay : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("display-");
    private readonly Process server;

    public VirtualDisplay()
    {
        // It picks a free number, and tells it once it is ready.
        server = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-screen", "0", "1296x760x24", "-fbdir", folder.FullName, "-nolisten", "tcp", "-noreset"])
        {
            RedirectStandardOutput = true,
        })!;
        Name = ":" + (server.StandardOutput.ReadLine() ?? throw new IOException("Xvfb did not start."));
    }

    public string Name { get; }

    private string Window => Do("search", "--onlyvisible", "--class", "cangming").Split('\n')[0];

    /// <summary>What is on the screen now.</summary>
    public SKBitmap Look()
    {
        // The screen lies at the end of a file whose header tells its size.
        var file = File.ReadAllBytes(Path.Combine(folder.FullName, "Xvfb_screen0"));
        var (width, height) = (BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(16)), BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(20)));
        var picture = new SKBitmap(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque);
        var pixels = picture.GetPixelSpan();
        file.AsSpan(^pixels.Length).CopyTo(pixels);
        for (var alpha = 3; alpha < pixels.Length; alpha += 4)
        {
            pixels[alpha] = byte.MaxValue;
        }

        return picture;
    }

    /// <summary>Clicks, and takes the pointer away so that nothing lights up below it.</summary>
    public void Click(PixelPoint point) => Do("mousemove", $"{point.X}", $"{point.Y}", "click", "1", "mousemove", "2", "718");

    /// <summary>There is no window manager to give the window the keys.</summary>
    public void Press(params string[] keys) => Do(["windowfocus", "--sync", Window, "key", .. keys]);

    /// <summary>Asks a window to close, as its close button does.</summary>
    public void Close()
    {
        const int ClientMessage = 33;
        var window = nint.Parse(Window);
        var display = XOpenDisplay(Name);
        var message = new nint[24];
        (message[0], message[4], message[5]) = (ClientMessage, window, XInternAtom(display, "WM_PROTOCOLS", 0));
        (message[6], message[7]) = (32, XInternAtom(display, "WM_DELETE_WINDOW", 0));
        XSendEvent(display, window, 0, 0, message);
        XCloseDisplay(display);
    }

    public void Dispose()
    {
        server.Kill();
        server.WaitForExit();
        server.Dispose();
        folder.Delete(recursive: true);
        File.Delete($"/tmp/.X11-unix/X{Name[1..]}");
    }

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string name);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XInternAtom(nint display, string name, int onlyIfExists);

    [LibraryImport("libX11.so.6")]
    private static partial int XSendEvent(nint display, nint window, int propagate, nint mask, [In] nint[] message);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    private string Do(params string[] commands)
    {
        using var tool = Process.Start(new ProcessStartInfo("xdotool", commands) { RedirectStandardOutput = true, Environment = { ["DISPLAY"] = Name } })!;
        var answer = tool.StandardOutput.ReadToEnd();
        tool.WaitForExit();
        Assert.True(tool.ExitCode == 0, $"xdotool {string.Join(' ', commands)} failed.");
        return answer;
    }
}
