/*
 * Finds the marked types, reads each into a RecordModel and writes one source per record, plus the
 * table of type codes. Models and names compare by value, so an edit that leaves them equal causes
 * no new output.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp.Syntax;

namespace Cangming.Generator;

/// <summary>Writes the code of every class and struct marked as a record, and the list of them all.</summary>
[Generator]
public sealed class RecordGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var records = context.SyntaxProvider.ForAttributeWithMetadataName(
            DeclarationReader.Attribute,
            static (node, _) => node is TypeDeclarationSyntax,
            static (found, _) => DeclarationReader.Read((INamedTypeSymbol)found.TargetSymbol));

        context.RegisterSourceOutput(records, static (output, record) => Write(output, record));

        // Records declared elsewhere, in tests for example, have no type codes.
        var isProtocol = context.CompilationProvider.Select(static (compilation, _) =>
            compilation.Assembly.GetTypeByMetadataName(DeclarationReader.Attribute) is not null);
        // Reduced to names, so that changing a record's fields does not rewrite the table.
        var names = records.Select(static (record, _) => new RecordName(record.Namespace, record.Name)).Collect();
        context.RegisterSourceOutput(names.Combine(isProtocol), static (output, found) =>
        {
            // Right tells whether this assembly itself declares the attribute; a mere reference to
            // it does not count.
            if (found.Right)
            {
                output.AddSource("__ClassList.g.cs", ClassListWriter.Write(found.Left));
            }
        });
    }

    private static void Write(SourceProductionContext output, RecordModel record)
    {
        // Code is still written after a fault, so the valid fields keep their implementation and
        // the errors stay with the faulty ones.
        foreach (var fault in record.Faults)
        {
            output.ReportDiagnostic(fault.ToDiagnostic());
        }

        // The namespace is part of the source's name, because two sources of the same name would
        // make AddSource throw.
        output.AddSource($"{record.Namespace}.{record.Name}.g.cs",
            record.IsPlain ? PlainRecordWriter.Write(record) : MaskedRecordWriter.Write(record));
    }
}
