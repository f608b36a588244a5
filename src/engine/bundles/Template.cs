namespace Cangming.Engine.Bundles;

/// <summary>What a bundle holds to make objects of: views and other controls, or nodes.</summary>
public abstract class Template(string name)
{
    public string Name => name;

    /// <summary>A new object. On the window's thread only.</summary>
    public abstract object Instantiate();
}
