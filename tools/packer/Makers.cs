using System.Diagnostics;

namespace Cangming.Packer;

/// <summary>The programs that paint and compose. They know themselves what has changed.</summary>
static class Makers
{
    private static readonly string[] names = ["Painter", "Composer"];

    public static void Run(Places places)
    {
        // All programs are built side by side: bin/NAME/CONFIGURATION.
        var here = new DirectoryInfo(AppContext.BaseDirectory);
        foreach (var name in names)
        {
            var folder = Path.Combine(here.Parent!.Parent!.FullName, name, here.Name);
            if (Directory.Exists(folder))
            {
                Run(Path.Combine(folder, name.ToLowerInvariant() + ".dll"), places.Root);
            }
        }
    }

    private static void Run(string program, string folder)
    {
        using var process = Process.Start(new ProcessStartInfo("dotnet", [program]) { WorkingDirectory = folder })!;
        process.WaitForExit();
        if (process.ExitCode != 0)
        {
            throw new InvalidOperationException($"{program} failed.");
        }
    }
}
