using System.Diagnostics;

namespace Cangming.Packer;

/// <summary>The programs that paint and compose.</summary>
static class Makers
{
    private static readonly string[] names = ["Painter", "Composer"];

    /// <summary>Runs those that changed, or whose content did.</summary>
    public static void Run(Places places, Memory memory, Digests digests)
    {
        // All programs are built side by side: bin/NAME/CONFIGURATION.
        var here = new DirectoryInfo(AppContext.BaseDirectory);
        var content = digests.OfFolders(Path.Combine(places.Content, "tables"), Path.Combine(places.Content, "islands"));
        foreach (var name in names)
        {
            var folder = Path.Combine(here.Parent!.Parent!.FullName, name, here.Name);
            var settings = Directory.Exists(folder) ? Directory.GetFiles(folder, "*.runtimeconfig.json").FirstOrDefault() : null;
            if (settings == null)
            {
                continue;
            }

            var key = Digests.Of([content, digests.OfFolders(folder)]);
            if (memory.Find(name, key) == null)
            {
                Console.WriteLine($"{name} at work");
                Run(settings.Replace(".runtimeconfig.json", ".dll"), places.Root);
                memory.Keep(name, new Memory.Entry(key));
            }
        }
    }

    private static void Run(string program, string folder)
    {
        using var process = Process.Start(new ProcessStartInfo("dotnet", [program]) { WorkingDirectory = folder })!;
        process.WaitForExit();
        if (process.ExitCode != 0)
        {
            throw new InvalidOperationException($"{Path.GetFileNameWithoutExtension(program)} failed.");
        }
    }
}
