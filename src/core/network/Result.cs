/*
 * Carries a code, a number and a text as one value whose Encode and Decode must keep the same
 * field order, since the body names nothing. The constructor leaves param at 0.
 */
using System.Globalization;

namespace tovu.CoreModule;

/// <summary>A coded answer with the text to show.</summary>
public struct Result(int code, string? info) : DataObject
{
    /// <summary>0 for success, 1 for failure.</summary>
    public int code = code;
    public int param;
    public string? info = info;

    public override readonly string ToString() => ToFormatString("");

    public readonly void Encode(IWritableBuffer bw)
    {
        bw.WriteInt(code);
        bw.WriteInt(param);
        bw.WriteUTF8(info);
    }

    public void Decode(IReadableBuffer br)
    {
        code = br.ReadInt();
        param = br.ReadInt();
        info = br.ReadUTF8();
    }

    public readonly string ToFormatString(string nlIndent) =>
        string.Create(CultureInfo.InvariantCulture, $"Result:code={code}, param={param}, info={info ?? "nulll"}");

    /// <summary>
    /// Code becomes 0, so a cleared result reads as success.
    /// </summary>
    public void Clear() => this = default;
}
