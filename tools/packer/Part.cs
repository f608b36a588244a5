namespace Cangming.Packer;

/// <summary>Files of a bundle that are made together.</summary>
/// <param name="Recipe">What decides how they come out, besides the sources.</param>
/// <param name="Sources">The files that they are made from.</param>
sealed record Part(string Recipe, IReadOnlyList<string> Sources, Func<IEnumerable<PackedFile>> Make)
{
    public static Part File(string name, string source) => new(name, [source], () => [new PackedFile(name, System.IO.File.ReadAllBytes(source))]);

    public static Part Bytes(string name, byte[] bytes) => new($"{name} {Convert.ToHexString(bytes)}", [], () => [new PackedFile(name, bytes)]);
}
