using Avalonia.Platform;

namespace Cangming.Engine.Platform;

/// <summary>Texts built into the program, there before any file is read.</summary>
public static class Resources
{
    private static Uri Folder => new($"avares://{Host.Assembly.GetName().Name}/resources/");

    /// <summary>The resource of that name, whatever its extension; null when there is none.</summary>
    public static string? Text(string name)
    {
        var found = AssetLoader.GetAssets(Folder, null).FirstOrDefault(uri => Path.GetFileNameWithoutExtension(uri.AbsolutePath) == name);
        if (found is null)
        {
            return null;
        }

        using var reader = new StreamReader(AssetLoader.Open(found));
        return reader.ReadToEnd();
    }
}
