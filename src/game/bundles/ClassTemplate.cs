namespace Cangming.Game.Bundles;

/// <summary>Makes objects of a class of the game.</summary>
public sealed class ClassTemplate(string name, string className) : Template(name)
{
    private static readonly ILookup<string, Type> classes = typeof(ClassTemplate).Assembly.GetTypes().ToLookup(type => type.Name);

    private readonly Type type = classes[className].FirstOrDefault(type => type is { IsAbstract: false, IsGenericType: false })
        ?? throw new TypeLoadException($"The game has no class {className}.");

    public override object Instantiate() => Activator.CreateInstance(type)!;
}
