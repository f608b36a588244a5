/*
 * Gives the record tests a small type whose fields are sent only when their mask bit is set.
 * Encode writes the mask and then the marked fields in bit order; Decode must read them in exactly
 * that order, since nothing in the body names a field.
 */
using tovu.CoreModule;

namespace Core.Tests;

/// <summary>A masked record with every kind of field that needs a frame or a count.</summary>
internal sealed class SampleRecord(MaskObject? parent, byte flag) : MaskObject(parent, flag), DataObject
{
    /// <summary>
    /// Bits 0 to 4 stand for these fields in the order declared here.
    /// </summary>
    public int id;
    public string? name;
    public List<int> numbers = [];
    public List<SampleRecord?> children = [];
    public List<V2Int32> cells = [];

    public SampleRecord() : this(null, 0)
    {
    }

    public SampleRecord SetId(int value)
    {
        id = value;
        // Marks the id for sending; assigning the field directly would leave it out of Encode.
        AddMaskFlag(0);
        return this;
    }

    /// <summary>
    /// 3 is the bit of children, so a change in the child marks that list here. The child is not
    /// added to the list.
    /// </summary>
    public SampleRecord CreateChild() => new(this, 3);

    public void Encode(IWritableBuffer bw)
    {
        WriteMaskValue(bw);
        if (CheckMaskFlag(0))
        {
            bw.WriteInt(id);
        }

        if (CheckMaskFlag(1))
        {
            bw.WriteUTF8(name);
        }

        if (CheckMaskFlag(2))
        {
            bw.WriteIntList(numbers);
        }

        if (CheckMaskFlag(3))
        {
            bw.WriteList(children);
        }

        if (CheckMaskFlag(4))
        {
            bw.WriteList(cells);
        }
    }

    public void Decode(IReadableBuffer br)
    {
        // The mask must come first, as the checks below depend on it. Fields with a clear bit keep
        // their old values.
        ReadMaskValue(br);
        if (CheckMaskFlag(0))
        {
            id = br.ReadInt();
        }

        if (CheckMaskFlag(1))
        {
            name = br.ReadUTF8();
        }

        if (CheckMaskFlag(2))
        {
            br.ReadIntList(numbers);
        }

        if (CheckMaskFlag(3))
        {
            br.ReadList(children, CreateChild);
        }

        if (CheckMaskFlag(4))
        {
            br.ReadList(cells);
        }
    }

    public string ToFormatString(string nlIndent) => $"#{id}";

    public void Clear()
    {
        ClearAllMaskFlag();
        id = 0;
        name = null;
        numbers.Clear();
        children.Clear();
        cells.Clear();
    }
}
