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
        return names.All(name => Run(
            Path.Combine(here.Parent!.Parent!.FullName, name, here.Name, name.ToLowerInvariant() + ".dll"), places.Root));
    }

    private static bool Run(string program, string folder)
    {
        using var process = Process.Start(new ProcessStartInfo("dotnet", [program]) { WorkingDirectory = folder })!;
        process.WaitForExit();
        return process.ExitCode == 0;
    }
}
