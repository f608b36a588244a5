/*
 * Writes the code for a property that holds a child record, passing each operation on to that
 * child, which is changed in place and not replaced.
 */
namespace Cangming.Generator;

/// <summary>One masked record inside another.</summary>
internal sealed record NestedField(string Name, string Type) : Field(Name, Type)
{
    /// <summary>
    /// The field is readonly, so the text of Construct must land in a constructor.
    /// </summary>
    public override string Members => $"""
        private readonly {Type} {Store};
        {Getter}
        """;

    /// <summary>
    /// Expects a local name enableSmartAutoMask, without the underscores used in the other
    /// templates.
    /// </summary>
    public override string Construct => $"{Store} = new {Type}(this, {Flag}, enableSmartAutoMask);";

    public override string Encode => $"DataObjectExtension.Write(bw, {Store});";

    public override string Decode => $"DataObjectExtension.ReadObject(br, {Store});";

    public override string Update => $"{Store}.Update(data.{Store});";

    public override string Reset => $"{Store}.Reset(data.{Store});";

    public override string Copy => $"{Store}.__CopyFlagged(data.{Store});";

    public override string Clear => $"{Store}.Clear();";

    public override string Text => $"{Store}.ToFormatString(newLineIndent + \"\\t\")";
}
