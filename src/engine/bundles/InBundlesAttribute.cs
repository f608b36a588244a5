namespace Cangming.Engine.Bundles;

/// <summary>
/// Has the packer make a bundle for the class, and for each that derives from it: the folder's name with the class's
/// own in lower case behind it.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class InBundlesAttribute(string folder) : Attribute
{
    public string NameFor(Type type) => $"{folder}/{type.Name.ToLowerInvariant()}";
}
