/*
 * Writes the code for lists whose elements offer CopyForSend, leaving the members to ListField.
 */
namespace Cangming.Generator;

/// <summary>A list of plain records.</summary>
internal sealed record PlainListField(string Name, string Type, string ElementType) : ListField(Name, Type, ElementType)
{
    public override string Encode => $"DataObjectExtension.WriteList(bw, {Store});";

    public override string Decode => $"DataObjectExtension.ReadList(br, {Store});";

    /// <summary>
    /// Only Copy goes through CopyForSend; the inherited Update adds the elements of data as they
    /// are.
    /// </summary>
    public override string Copy => $"foreach (var element in data.{Store}) {Store}.Add(element.CopyForSend());";

    public override string Text => $"DataObjectExtension.ToFormatString({Store}, newLineIndent + \"\\t\")";
}
