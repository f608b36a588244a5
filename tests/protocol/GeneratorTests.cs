/*
 * Runs RecordGenerator on small sources compiled in memory and checks the diagnostics it reports
 * and whether its results are reused. Compile wraps a declaration in a record, and Run gives the
 * id of the diagnostic the generator raised. Errors of the compiler itself do not appear in that
 * result, so the snippets need not compile cleanly.
 */
using Cangming.Generator;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Cangming.Tests.Protocol;

public class GeneratorTests
{
    /// <summary>
    /// The row with null is the counterexample: an array with a length and a computed property
    /// beside it are both accepted.
    /// </summary>
    [Theory]
    [InlineData("REC001", "class X { public partial decimal price { get; set; } }")]
    [InlineData("REC001", "class X { public partial List<long> prices { get; } }")]
    [InlineData("REC001", "class X { public int forgotten { get; set; } }")]
    [InlineData("REC001", "struct X { public int[] numbers; }")]
    [InlineData("REC003", "class X { public partial int[] numbers { get; } }")]
    [InlineData(null, "class X { [Length(2)] public partial int[] numbers { get; } public int Sum => numbers[0] + numbers[1]; }")]
    public void Tells_what_it_cannot_write(string? expected, string declaration) =>
        Assert.Equal(expected, Run(declaration));

    /// <summary>
    /// Each field takes one bit of a 64-bit mask: f0 to f63 fill it, and f64 is one too many.
    /// </summary>
    [Theory]
    [InlineData(64, null)]
    [InlineData(65, "REC002")]
    public void Tells_when_the_mask_is_full(int count, string? expected)
    {
        var fields = Enumerable.Range(0, count).Select(i => $"public partial int f{i} {{ get; set; }}");
        Assert.Equal(expected, Run($"class X {{ {string.Join(' ', fields)} }}"));
    }

    [Fact]
    public void Writes_nothing_again_when_other_code_changes()
    {
        var cancel = TestContext.Current.CancellationToken;
        var compilation = Compile("class X { public partial int a { get; set; } public partial List<int> b { get; } }");
        // Without step tracking the result would hold no reasons to check.
        GeneratorDriver driver = CSharpGeneratorDriver.Create([new RecordGenerator().AsSourceGenerator()],
            driverOptions: new GeneratorDriverOptions(default, trackIncrementalGeneratorSteps: true));
        // A driver is immutable and the returned one holds the cache, so dropping it would make
        // the next run a first run.
        driver = driver.RunGenerators(compilation, cancel);

        var changed = compilation.AddSyntaxTrees(CSharpSyntaxTree.ParseText("class Other;", cancellationToken: cancel));
        var result = driver.RunGenerators(changed, cancel).GetRunResult();

        Assert.All(result.Results[0].TrackedOutputSteps.SelectMany(step => step.Value).SelectMany(step => step.Outputs),
            output => Assert.Equal(IncrementalStepRunReason.Cached, output.Reason));
    }

    /// <summary>
    /// SingleOrDefault throws on a second diagnostic, so a passing test also proves that no more
    /// than one was reported.
    /// </summary>
    private static string? Run(string declaration) => CSharpGeneratorDriver.Create(new RecordGenerator())
        .RunGenerators(Compile(declaration)).GetRunResult().Diagnostics.SingleOrDefault()?.Id;

    private static CSharpCompilation Compile(string declaration)
    {
        // The declaration must start with class or struct, since the attribute and partial are put
        // before it.
        var source = $"using System.Collections.Generic; namespace vrel.game; [Record] partial {declaration}";
        // The assembly of RecordAttribute may not be loaded yet, so it is appended; Distinct drops
        // it if it was there already.
        var references = AppDomain.CurrentDomain.GetAssemblies()
            .Where(assembly => !assembly.IsDynamic && assembly.Location.Length > 0)
            .Append(typeof(RecordAttribute).Assembly)
            .Select(assembly => assembly.Location).Distinct()
            .Select(path => MetadataReference.CreateFromFile(path));
        return CSharpCompilation.Create("Test", [CSharpSyntaxTree.ParseText(source)], references,
            new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary));
    }
}
