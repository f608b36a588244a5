/*
 * Supplies the code for a fixed-length int array, which stays the same object for the record's
 * whole life. Its contents are therefore copied and never replaced, and Reset and Copy share
 * Update's code.
 */
namespace Cangming.Generator;

/// <summary>An array of whole numbers whose length never changes.</summary>
internal sealed record ArrayField(string Name, int Length) : Field(Name, "int[]")
{
    /// <summary>
    /// Only the Set method raises the flag; writing an element through the property changes the
    /// value without marking it for sending.
    /// </summary>
    public override string Members => $$"""
        private readonly int[] {{Store}} = new int[{{Length}}];
        {{Getter}}
        public void Set{{Title}}(int index, int value)
        {
            {{Store}}[index] = value;
            AddMaskFlag({{Flag}});
        }
        public void Clear{{Title}}()
        {
            Array.Clear({{Store}});
            ClearMaskFlag({{Flag}});
        }
        """;

    public override string Encode => $"bw.WriteIntFixedArray({Store});";

    public override string Decode => $"br.ReadIntFixedArray({Store});";

    /// <summary>
    /// Both arrays have the declared length, so CopyTo fits exactly.
    /// </summary>
    public override string Update => $"data.{Store}.CopyTo({Store}, 0);";

    public override string Clear => $"Clear{Title}();";

    public override string Text => $"FormatExtension.ToFormatString({Store}, newLineIndent)";
}
