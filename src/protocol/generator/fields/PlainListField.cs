namespace Cangming.Generator;

/// <summary>A list of plain records.</summary>
internal sealed record PlainListField(string Name, string Type, string ElementType) : ListField(Name, Type, ElementType)
{
    public override string Encode => $"DataObjectExtension.WriteList(bw, {Store});";

    public override string Decode => $"DataObjectExtension.ReadList(br, {Own});";

    public override string Copy => $"if (data.{Store} is not null) foreach (var element in data.{Store}) {Own}.Add(element.CopyForSend());";

    public override string Text => $"DataObjectExtension.ToFormatString({Own}, newLineIndent + \"\\t\")";
}
