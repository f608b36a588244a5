using Avalonia;
using Avalonia.Headless;
using Cangming.Game.Tests;

[assembly: AvaloniaTestApplication(typeof(TestGame))]
[assembly: AvaloniaTestIsolation(AvaloniaTestIsolationLevel.PerAssembly)]

namespace Cangming.Game.Tests;

/// <summary>One game for all tests of this assembly, drawn into memory.</summary>
public static class TestGame
{
    public static AppBuilder BuildAvaloniaApp() => Photo.BuildWithoutDisplay();
}
