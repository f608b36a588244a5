/*
 * Builds the source of a struct that has no mask: all its fields are encoded, compared and
 * printed, in declaration order. Write opens the struct and WriteMembers adds codec, copies,
 * comparison and text through the shared CodeWriter. Member supplies the expression for a field
 * wherever the written code reads or sets its own value.
 */
namespace Cangming.Generator;

/// <summary>Writes a plain record: codec, comparison and debug text of its public fields.</summary>
internal sealed class PlainRecordWriter
{
    private readonly RecordModel record;
    private readonly List<ScalarField> fields;
    private readonly CodeWriter code;

    private PlainRecordWriter(RecordModel record)
    {
        this.record = record;
        // The cast holds because DeclarationReader yields nothing but scalar fields for a value
        // type.
        fields = record.Fields.Cast<ScalarField>().ToList();
        code = new CodeWriter(record.Namespace);
    }

    public static string Write(RecordModel record)
    {
        var writer = new PlainRecordWriter(record);
        writer.code.Block($"partial struct {record.Name} : DataObject, IEquatable<{record.Name}>", writer.WriteMembers);
        return writer.code.ToString();
    }

    private void WriteMembers()
    {
        // Encode and Decode walk the same list and name the same form, which keeps them in step.
        // Nothing in the data marks a field, so both sides need the same declaration.
        code.Block("public readonly void Encode(IWritableBuffer bw)",
            fields.Select(field => $"bw.Write{field.Value.Form}({Member(field)});"));
        code.Add("");
        code.Block("public void Decode(IReadableBuffer br)",
            fields.Select(field => $"{Member(field)} = br.Read{field.Value.Form}();"));
        code.Add("");
        WriteCopies();
        WriteComparison();
        WriteText();
    }

    /// <summary>
    /// The "this." keeps a field apart from parameters and locals of the written methods: a field
    /// named data would otherwise be hidden by the parameter of Equals.
    /// </summary>
    private static string Member(Field field) => "this." + Names.Escape(field.Name);

    private void WriteCopies()
    {
        code.Add($$"""
            public void Clear() => this = default;

            public void Reset({{record.Name}} data) => this = data;

            /// <summary>The record as a receiver would decode it.</summary>
            """);
        // Assigning the struct copies all values, so only texts need another line: an empty text
        // becomes null, as the codec would deliver it. A null overrideDesc and an empty one thus
        // both arrive as null.
        code.Block($"public readonly {record.Name} CopyForSend()", fields
            .Where(field => field.Value.IsText)
            .Select(field => $"copy.{Names.Escape(field.Name)} = {field.Value.Copy(Member(field))};")
            .Prepend("var copy = this;")
            .Append("return copy;"));
        code.Add("");
    }

    private void WriteComparison()
    {
        // A struct without fields compares as "true", since an empty expression would not compile.
        // Texts compare by content, and null differs from the empty text.
        var equal = string.Join(" && ", fields.Select(field => $"{Member(field)} == data.{Names.Escape(field.Name)}").DefaultIfEmpty("true"));
        code.Add($$"""
            public readonly bool Equals({{record.Name}} data) => {{equal}};

            public override readonly bool Equals(object? obj) => obj is {{record.Name}} data && Equals(data);

            public static bool operator ==({{record.Name}} left, {{record.Name}} right) => left.Equals(right);

            public static bool operator !=({{record.Name}} left, {{record.Name}} right) => !left.Equals(right);

            """);
        // Uses the same fields as Equals, so equal records get equal hashes. Seed is worked out
        // while generating and stands in the code as a plain number; unchecked lets the product
        // wrap around even in a project that checks overflow.
        code.Block("public override readonly int GetHashCode()", fields
            .Select(field => $"hash = unchecked(hash * -1521134295 + {Hash(field)});")
            .Prepend($"var hash = {Seed};")
            .Append("return hash;"));
        code.Add("");
    }

    /// <summary>Tells apart records of different classes with the same values.</summary>
    private int Seed => record.Name.Aggregate(17, (hash, letter) => unchecked(hash * 31 + letter));

    /// <summary>
    /// A null text counts as 0, because calling GetHashCode on it would throw.
    /// </summary>
    private static string Hash(ScalarField field) =>
        field.Value.IsText ? $"({Member(field)}?.GetHashCode() ?? 0)" : $"{Member(field)}.GetHashCode()";

    private void WriteText()
    {
        code.Add("public override readonly string ToString() => ToFormatString(\"\");");
        code.Add("");
        code.Block("public readonly string ToFormatString(string newLineIndent)", fields.Select(TextLine)
            .Prepend($$"""var text = StringBuilderCache.Acquire(64).Append("{{record.Name}}{\r\n");""")
            .Append("""return StringBuilderCache.GetAndRelease(text.Append(newLineIndent).Append('}'));"""));
    }

    /// <summary>
    /// Numbers are formatted with the invariant culture, so a float prints with a point whatever
    /// the system's language.
    /// </summary>
    private static string TextLine(ScalarField field) =>
        $$"""text.Append(newLineIndent).Append("\t{{field.Name}} = ").Append({{field.Value.Text(Member(field))}}).Append(",\r\n");""";
}
