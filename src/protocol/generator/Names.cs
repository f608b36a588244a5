using Microsoft.CodeAnalysis.CSharp;

namespace Cangming.Generator;

internal static class Names
{
    /// <summary>The name as it may stand in code, also when it is a keyword.</summary>
    public static string Escape(string name) =>
        SyntaxFacts.GetKeywordKind(name) == SyntaxKind.None ? name : "@" + name;
}
