/*
 * Carries a fault from the reading step to the reporting step of the generator. At takes the
 * position out of a symbol as plain values, and ToDiagnostic builds the compiler's location from
 * them again. Holding no symbol or syntax tree lets two faults compare by value, which the
 * equality of RecordModel depends on.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace Cangming.Generator;

/// <summary>Something in a declaration that no code can be written for, and where it stands.</summary>
internal sealed record Fault(DiagnosticDescriptor Rule, string Subject, string Path, TextSpan Span, LinePositionSpan Lines)
{
    public static readonly DiagnosticDescriptor UnknownMember = Describe("REC001",
        "'{0}' cannot be a field of a record here");

    public static readonly DiagnosticDescriptor TooManyFields = Describe("REC002",
        "'{0}' has more than 64 fields, and its mask has 64 bits");

    public static readonly DiagnosticDescriptor NoLength = Describe("REC003",
        "The array '{0}' needs [Length(n)] with n above 0");

    public static Fault At(DiagnosticDescriptor rule, ISymbol symbol)
    {
        // A symbol with several declarations is reported at the first. Without a source tree the
        // path becomes empty rather than null.
        var location = symbol.Locations[0];
        return new Fault(rule, symbol.Name, location.SourceTree?.FilePath ?? "", location.SourceSpan, location.GetLineSpan().Span);
    }

    public Diagnostic ToDiagnostic() => Diagnostic.Create(Rule, Location.Create(Path, Span, Lines), Subject);

    /// <summary>
    /// Severity Error makes the build fail on any of these rules.
    /// </summary>
    private static DiagnosticDescriptor Describe(string id, string message) =>
        new(id, "Record declaration", message, "Records", DiagnosticSeverity.Error, isEnabledByDefault: true);
}
