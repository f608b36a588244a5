namespace Cangming.World;

/// <summary>A piece such as a+=1 or a&gt;=3 taken apart.</summary>
readonly record struct GVarTerm(string Name, string Operator, string Value)
{
    /// <summary>The operator reaches from the first to the last of its characters in the text; null without one.</summary>
    public static GVarTerm? Parse(string text, ReadOnlySpan<char> operatorChars)
    {
        var first = text.AsSpan().IndexOfAny(operatorChars);
        var end = text.AsSpan().LastIndexOfAny(operatorChars) + 1;
        return first < 0 ? null : new GVarTerm(text[..first], text[first..end], text[end..]);
    }
}
