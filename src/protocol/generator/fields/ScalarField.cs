/*
 * Writes the code for a property with a single value, whose Scalar decides the wire form, copy and
 * text. Only the setter raises the flag; the other operations assign the backing field directly.
 */
namespace Cangming.Generator;

internal sealed record ScalarField(string Name, Scalar Value, long Initial) : Field(Name, Value.Type)
{
    /// <summary>
    /// Clearing a number restores its initial value: with Initial 5, Clear assigns 5, not 0.
    /// </summary>
    private string Default => Value.IsNumber ? Initial.ToString() : "default";

    public override string Members => $$"""
        private {{Type}} {{Store}}{{(Initial == 0 ? "" : " = " + Initial)}};
        public partial {{Type}} {{Names.Escape(Name)}}
        {
            get => {{Store}};
            set
            {
                if (__enableSmartAutoMask && {{Store}} == value)
                    return;
                {{Store}} = value;
                AddMaskFlag({{Flag}});
            }
        }
        """;

    public override string Encode => $"bw.Write{Value.Form}({Store});";

    public override string Decode => $"{Store} = br.Read{Value.Form}();";

    public override string Update => $"{Store} = data.{Store};";

    public override string Copy => $"{Store} = {Value.Copy("data." + Store)};";

    public override string Clear => $"{Store} = {Default};";

    public override string Text => Value.Text(Store);
}
