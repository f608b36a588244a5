namespace Cangming.BenchWindow;

/// <summary>Something in motion that is measured.</summary>
abstract class Scene(string name)
{
    public string Name => name;

    public abstract Control View { get; }

    /// <summary>Once a frame; time in seconds since the start.</summary>
    public abstract void Move(double time);

    public virtual string Result() => "";
}
