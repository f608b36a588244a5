using System.Diagnostics;

namespace Cangming.Packer;

/// <summary>The programs that paint and compose. They know themselves what has changed.</summary>
static class Makers
{
    private static readonly string[] names = ["Painter", "Composer"];

    /// <summary>False when one of them failed; it has told why.</summary>
    public static bool Run(Places places)
    {
        // All programs are built side by side: bin/NAME/CONFIGURATION.
        var here = new DirectoryInfo(AppContext.BaseDirectory);
        var running = names.Select(name => Start(
            Path.Combine(here.Parent!.Parent!.FullName, name, here.Name, name.ToLowerInvariant() + ".dll"), places.Root)).ToList();
        running.ForEach(process => process.WaitForExit());
        return running.TrueForAll(process => process.ExitCode == 0);
    }

    private static Process Start(string program, string folder) =>
        Process.Start(new ProcessStartInfo("dotnet", [program]) { WorkingDirectory = folder })!;
}
