namespace Cangming.Checker.Assets;

/// <summary>Something to see or hear that the game asks for.</summary>
/// <param name="File">Its path below the painted pictures or the composed sounds, without extension.</param>
/// <param name="Bundle">The bundle that holds it.</param>
/// <param name="Name">What it is called there.</param>
public record Asset(string File, string Bundle, string Name)
{
    /// <summary>The row that names it; none for what the game itself names.</summary>
    public object? Row { get; init; }

    public string Column { get; init; } = "";

    /// <summary>The folder that holds it and its like.</summary>
    public string Folder => File[..Math.Max(File.LastIndexOf('/'), 0)];
}
