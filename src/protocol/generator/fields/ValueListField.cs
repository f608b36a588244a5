/*
 * Writes the code for lists of simple values, where the element's Form picks the matching list
 * methods of reader and writer.
 */
namespace Cangming.Generator;

/// <summary>A list of numbers, bools or texts.</summary>
internal sealed record ValueListField(string Name, string Type, string ElementType, Scalar Element) : ListField(Name, Type, ElementType)
{
    public override string Encode => $"bw.Write{Element.Form}List({Store});";

    public override string Decode => $"br.Read{Element.Form}List({Store});";

    /// <summary>
    /// Texts pass one by one through Element.Copy; other values are added in bulk.
    /// </summary>
    public override string Copy => Element.IsText
        ? $"foreach (var text in data.{Store}) {Store}.Add(({Element.Copy("text")})!);"
        : base.Copy;

    public override string Text => $"FormatExtension.ToFormatString({Store}, newLineIndent)";
}
