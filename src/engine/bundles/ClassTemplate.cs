namespace Cangming.Engine.Bundles;

/// <summary>Makes objects of a class of the game. Bundles may come from the network, so they name no others than those made for them.</summary>
public sealed class ClassTemplate(string name, string className) : Template(name)
{
    private static readonly ILookup<string, Type> classes = Host.Assembly.GetTypes()
        .Where(type => type is { IsAbstract: false, IsGenericType: false } && type.IsDefined(typeof(InBundlesAttribute), inherit: true))
        .ToLookup(type => type.Name);

    private readonly Type type = classes[className].FirstOrDefault()
        ?? throw new TypeLoadException($"The game has no class {className}.");

    /// <summary>Whether what it makes is a T.</summary>
    public bool Makes<T>() => type.IsAssignableTo(typeof(T));

    public override object Instantiate() => Activator.CreateInstance(type)!;
}
