namespace Cangming.Packer;

/// <summary>Where the packer reads and writes, below the folder of the whole project.</summary>
sealed record Places(string Root)
{
    public string Content => Path.Combine(Root, "content");

    public string Font => Path.Combine(Content, "fonts/LXGWWenKai-Regular.ttf");

    public string Art => Path.Combine(Root, "artifacts/art");

    public string Audio => Path.Combine(Root, "artifacts/audio");

    /// <summary>What the game finds beside itself.</summary>
    public string Game => Path.Combine(Root, "artifacts/game");

    public string Bundles => Path.Combine(Game, "ab/windows");

    public string Configs => Path.Combine(Game, "configs");

    /// <summary>What the packer remembers from one run to the next.</summary>
    public string Memory => Directory.CreateDirectory(Path.Combine(Root, "artifacts/packer")).FullName;

    /// <summary>The project to which this program belongs.</summary>
    public static Places Find()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (folder != null && !Directory.Exists(Path.Combine(folder.FullName, "content")))
        {
            folder = folder.Parent;
        }

        return new Places(folder?.FullName ?? throw new DirectoryNotFoundException("The packer must lie in the project's folder."));
    }
}
