namespace Cangming.Painter.Gallery;

/// <summary>A file that the painter makes; its name counts from artifacts/art.</summary>
public abstract record Work(string Name)
{
    /// <summary>Greater ones are begun first, so that no core waits for the last.</summary>
    public abstract long Effort { get; }

    public abstract void Write(Stream file);
}
