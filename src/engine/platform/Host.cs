using System.Reflection;

namespace Cangming.Engine.Platform;

/// <summary>The program that runs on the engine. It introduces itself before anything else.</summary>
public static class Host
{
    /// <summary>Holds its resources, and the classes that bundles may name.</summary>
    public static Assembly Assembly { get => field ?? throw Unknown(); private set; }

    /// <summary>Names its data folder.</summary>
    public static string Name { get => field ?? throw Unknown(); private set; }

    public static void Introduce(string name, Assembly assembly) => (Name, Assembly) = (name, assembly);

    private static InvalidOperationException Unknown() => new("The program has not introduced itself.");
}
