using Cangming.Generator;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Cangming.Tests.Protocol;

public class GeneratorTests
{
    [Theory]
    [InlineData("REC001", "class X { public partial decimal price { get; set; } }")]
    [InlineData("REC001", "class X { public partial List<long> prices { get; } }")]
    [InlineData("REC001", "class X { public int forgotten { get; set; } }")]
    [InlineData("REC001", "struct X { public int[] numbers; }")]
    [InlineData("REC003", "class X { public partial int[] numbers { get; } }")]
    [InlineData(null, "class X { [Length(2)] public partial int[] numbers { get; } public int Sum => numbers[0] + numbers[1]; }")]
    public void Tells_what_it_cannot_write(string? expected, string declaration) =>
        Assert.Equal(expected, Run(declaration));

    [Theory]
    [InlineData(64, null)]
    [InlineData(65, "REC002")]
    public void Tells_when_the_mask_is_full(int count, string? expected)
    {
        var fields = Enumerable.Range(0, count).Select(i => $"public partial int f{i} {{ get; set; }}");
        Assert.Equal(expected, Run($"class X {{ {string.Join(' ', fields)} }}"));
    }

    private static string? Run(string declaration)
    {
        var source = $"using System.Collections.Generic; namespace vrel.game; [Record] partial {declaration}";
        var references = AppDomain.CurrentDomain.GetAssemblies()
            .Where(assembly => !assembly.IsDynamic && assembly.Location.Length > 0)
            .Append(typeof(RecordAttribute).Assembly)
            .Select(assembly => assembly.Location).Distinct()
            .Select(path => MetadataReference.CreateFromFile(path));
        var compilation = CSharpCompilation.Create("Test", [CSharpSyntaxTree.ParseText(source)], references,
            new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary));
        var result = CSharpGeneratorDriver.Create(new RecordGenerator()).RunGenerators(compilation).GetRunResult();
        return result.Diagnostics.SingleOrDefault()?.Id;
    }
}
