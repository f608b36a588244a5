using System.Diagnostics;
using Avalonia;
using Avalonia.Controls;
using SkiaSharp;

namespace Cangming.RealWindow.Tests;

/// <summary>The program as ./play starts it, with a data folder of its own, used from outside.</summary>
internal sealed class RealGame : IDisposable
{
    private static readonly string root = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../../.."));
    private static readonly TimeSpan patience = TimeSpan.FromMinutes(2);

    private readonly DirectoryInfo data = Directory.CreateTempSubdirectory("cangming-real-");
    private readonly VirtualDisplay display = new();
    private readonly Twin twin = new();
    private Process? game;
    private SKBitmap? lastSeen;

    public string Saves => Path.Combine(data.FullName, "saves");

    /// <summary>Of the run that ended last.</summary>
    public string[] Log => File.ReadAllLines(Path.Combine(data.FullName, "log.txt"));

    public void Start()
    {
        game = Process.Start(new ProcessStartInfo(Path.Combine(root, "play"))
        {
            Environment = { ["DISPLAY"] = display.Name, ["CANGMING_DATA"] = data.FullName, ["SDL_AUDIO_DRIVER"] = "dummy" },
        });
        twin.Start();
    }

    /// <summary>Waits until the button is on the screen, and clicks it.</summary>
    public void Click(string text)
    {
        var place = Await(twin.Find<Button>(it => it.Content as string == text), text);
        display.Click(place.Center);
        twin.Click(place.Center);
    }

    /// <summary>Replaces the text of a field, once the button is there that shows its page to be open.</summary>
    public void Type(string button, string field, params string[] keys)
    {
        Await(twin.Find<Button>(it => it.Content as string == button), button);
        display.Click(twin.PlaceOf(twin.Find<TextBox>(it => it.Name == field)).Center);
        display.Press(["End", "BackSpace", "BackSpace", .. keys]);
    }

    /// <summary>Waits until one control is on the screen, and then until another has changed its look so many times.</summary>
    public void Watch<T>(string steady, int changes) where T : Control
    {
        Await(twin.Find<Control>(it => it.Name == steady), steady);
        var place = twin.PlaceOf(twin.Find<T>(_ => true));
        for (var i = 0; i < changes; i++)
        {
            using var before = lastSeen!.Copy();
            Until(seen => Unlike(seen, before, place) > 0.002, $"{typeof(T).Name} never changed.");
        }
    }

    /// <summary>Closes the window, and gives the program's exit code.</summary>
    public int Close()
    {
        display.Close();
        Assert.True(game!.WaitForExit(patience), "The program did not end.");
        return game.ExitCode;
    }

    public string SaveLastPicture()
    {
        var path = Path.Combine(root, "artifacts", "real-window.png");
        using var file = File.Create(path);
        (lastSeen ?? display.Look()).Encode(file, SKEncodedImageFormat.Png, 100);
        return path;
    }

    public void Dispose()
    {
        game?.Kill(entireProcessTree: true);
        game?.WaitForExit();
        twin.Leave();
        display.Dispose();
        data.Delete(recursive: true);
    }

    /// <summary>The share of the pixels there that plainly differ.</summary>
    private static double Unlike(SKBitmap one, SKBitmap other, PixelRect place) => (
        from x in Enumerable.Range(place.X, place.Width)
        from y in Enumerable.Range(place.Y, place.Height)
        let a = one.GetPixel(x, y)
        let b = other.GetPixel(x, y)
        select Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue) > 60 ? 1 : 0).Average();

    private PixelRect Await(Control control, string name)
    {
        var place = twin.PlaceOf(control);
        Until(seen =>
        {
            using var expected = twin.Look();
            return Unlike(seen, expected, place) < 0.01;
        }, $"{name} never showed.");
        return place;
    }

    private void Until(Func<SKBitmap, bool> condition, string otherwise)
    {
        var start = Stopwatch.GetTimestamp();
        while (true)
        {
            lastSeen?.Dispose();
            if (condition(lastSeen = display.Look()))
            {
                return;
            }

            Assert.False(game!.HasExited, $"The program ended. {otherwise}");
            Assert.True(Stopwatch.GetElapsedTime(start) < patience, otherwise);
            Thread.Sleep(50);
        }
    }
}
