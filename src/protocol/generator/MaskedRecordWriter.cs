/*
 * Builds the source of a class whose fields each have a bit in a mask, so that only flagged fields
 * are sent, merged or printed. Write opens the class and WriteMembers fills it part by part
 * through the shared CodeWriter. The Field objects supply the statement for each operation, and
 * WhereFlagged wraps it in a test of the field's bit. Bits and codec order both follow the
 * declaration order, so moving a property changes the encoded form.
 */
namespace Cangming.Generator;

/// <summary>Writes a masked record: flags, fields, codec, merging, copies and debug text.</summary>
internal sealed class MaskedRecordWriter
{
    private readonly RecordModel record;
    private readonly CodeWriter code;

    private MaskedRecordWriter(RecordModel record)
    {
        this.record = record;
        code = new CodeWriter(record.Namespace);
    }

    public static string Write(RecordModel record)
    {
        var writer = new MaskedRecordWriter(record);
        writer.code.Block($"partial class {record.Name} : MaskObject, DataObject", writer.WriteMembers);
        return writer.code.ToString();
    }

    private void WriteMembers()
    {
        WriteFields();
        WriteConstructors();
        WriteCodec();
        WriteMerging();
        WriteCopies();
        WriteText();
    }

    private void WriteFields()
    {
        foreach (var (field, index) in record.Fields.Select((field, index) => (field, index)))
        {
            // The place in the declaration is the bit number, from 0 to 63 in a record without
            // faults.
            code.Add($"public const byte {field.Flag} = {index};");
        }

        code.Add("");
        code.Add("private readonly bool __enableSmartAutoMask;");
        foreach (var field in record.Fields)
        {
            code.Add("");
            code.Add(field.Members);
        }
        code.Add("");
    }

    private void WriteConstructors()
    {
        code.Add($$"""
            public {{record.Name}}() : this(null, 0, false) { }

            public {{record.Name}}(bool enableSmartAutoMask) : this(null, 0, enableSmartAutoMask) { }

            """);
        // The switch is assigned first so that the fields' own construction lines can already read
        // it. OfType drops the null of fields that need no construction.
        code.Block($"public {record.Name}(MaskObject? parentObject, byte flagIndexInParentMask, bool enableSmartAutoMask)"
            + " : base(parentObject, flagIndexInParentMask)",
            record.Fields.Select(field => field.Construct).OfType<string>().Prepend("__enableSmartAutoMask = enableSmartAutoMask;"));
        code.Add("");
    }

    private void WriteCodec()
    {
        // The mask goes out ahead of the fields, because the receiver needs it to know which of
        // them follow.
        code.Block("public void Encode(IWritableBuffer bw)",
            WhereFlagged("GetMaskValue()", field => field.Encode).Prepend("WriteMaskValue(bw);"));
        code.Add("");
        // ReadMaskValue has to stand before the line that fetches the mask; otherwise the tests
        // would use the flags from before the message.
        code.Block("public void Decode(IReadableBuffer br)",
            WhereFlagged("GetMaskValue()", field => field.Decode).Prepend("ReadMaskValue(br);"));
        code.Add("");
    }

    private void WriteMerging()
    {
        // A record merged with itself already holds the values, so it leaves before a field's code
        // writes to the store it is reading.
        const string KeepItself = "if (ReferenceEquals(data, this)) return;";
        code.Add("/// <summary>Takes over the fields that the other record flags; the own flags stay.</summary>");
        // Tests the flags of the other record, not its own: a field that the sender did not flag
        // keeps its present value here.
        code.Block($"public void Update({record.Name} data)",
            WhereFlagged("data.GetMaskValue()", field => field.Update).Prepend(KeepItself));
        code.Add("");
        code.Add("/// <summary>Takes over every field; the own flags stay.</summary>");
        code.Block($"public void Reset({record.Name} data)",
            record.Fields.Select(field => field.Reset).Prepend(KeepItself));
        code.Add("");
        // Drops the flags as well as the values, so a cleared record has nothing to send until a
        // field is flagged again.
        code.Block("public void Clear()",
            record.Fields.Select(field => field.Clear).Prepend("ClearAllMaskFlag();"));
        code.Add("");
    }

    private void WriteCopies()
    {
        // Clone goes through Reset and so takes unflagged values too, and it keeps the smart-mask
        // switch. CopyForSend starts from the parameterless constructor, which turns that switch
        // off.
        code.Add($$"""
            /// <summary>A copy of all values, without flags of its own.</summary>
            public {{record.Name}} Clone()
            {
                var copy = new {{record.Name}}(__enableSmartAutoMask);
                copy.Reset(this);
                return copy;
            }

            /// <summary>A copy of the flagged fields with their flags, as a receiver would decode it.</summary>
            public {{record.Name}} CopyForSend()
            {
                var copy = new {{record.Name}}();
                copy.__CopyFlagged(this);
                return copy;
            }

            /// <summary>Makes this new record what the codec would make of the other one.</summary>
            """);
        // The mask is taken over whole, since a field's copying code need not set its flag.
        // Unflagged fields are not touched, so the target must be new or old values would remain
        // in it.
        code.Block($"public void __CopyFlagged({record.Name} data)",
            WhereFlagged("data.GetMaskValue()", field => field.Copy).Prepend("SetMaskValue(data.GetMaskValue());"));
        code.Add("");
    }

    private void WriteText()
    {
        code.Add("public override string ToString() => ToFormatString(\"\");");
        code.Add("");
        // Prints flagged fields only; a field missing from the text may still hold a value.
        code.Block("public string ToFormatString(string newLineIndent)", WhereFlagged("GetMaskValue()", TextLine)
            .Prepend($$"""var text = StringBuilderCache.Acquire(64).Append("{{record.Name}}{\r\n");""")
            .Append("""return StringBuilderCache.GetAndRelease(text.Append(newLineIndent).Append('}'));"""));
    }

    /// <summary>
    /// The raw string leaves \t and \r\n as escapes for the written code to interpret.
    /// </summary>
    private static string TextLine(Field field) =>
        $$"""text.Append(newLineIndent).Append("\t{{field.Name}} = ").Append({{field.Text}}).Append(",\r\n");""";

    private IEnumerable<string> WhereFlagged(string mask, Func<Field, string> action)
    {
        // Without fields no test follows, so the local would have no reader.
        if (record.Fields.Count > 0)
        {
            yield return $"var mask = {mask};";
        }

        foreach (var field in record.Fields)
        {
            // The shift binds tighter than the &. With mask 10 (binary 1010), field 3 gives 10 & 8
            // = 8 and its action runs, while field 2 gives 10 & 4 = 0 and is skipped.
            yield return $$"""if ((mask & 1L << {{field.Flag}}) != 0) { {{action(field)}} }""";
        }
    }
}
