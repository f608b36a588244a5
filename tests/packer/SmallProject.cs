using System.Text;
using SkiaSharp;

namespace Cangming.Packer.Tests;

/// <summary>A project of a few rows and pictures in a folder of its own.</summary>
sealed class SmallProject : IDisposable
{
    private readonly string root = Directory.CreateTempSubdirectory().FullName;

    public SmallProject()
    {
        Places = new Places(root);
        Directory.CreateDirectory(Places.Content);
    }

    public Places Places { get; }

    public void Write(string file, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(root, file))!);
        File.WriteAllText(Path.Combine(root, file), text, new UTF8Encoding(false));
    }

    /// <summary>Paints a rectangle of one colour on a transparent picture.</summary>
    public void Paint(string name, int width, int height, SKRectI area, SKColor colour)
    {
        var file = Path.Combine(Places.Art, name);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        picture.Erase(SKColors.Transparent);
        picture.Erase(colour, area);
        using var target = File.Create(file);
        picture.Encode(target, SKEncodedImageFormat.Png, 100);
    }

    /// <summary>Gives the number of bundles made anew.</summary>
    public int Pack()
    {
        var memory = new Memory(Path.Combine(Places.Memory, "packed.json"));
        var made = new BundleFolder(Places.Bundles, memory, new Digests()).Write(new BundleList(ContentChecker.Read(Places.Content), Places).Make());
        memory.Save();
        return made;
    }

    public void Dispose() => Directory.Delete(root, recursive: true);
}
