using System.Text;

namespace tovu.CoreModule;

public static class CodingHelper
{
    /// <summary>Writes no byte-order mark; what cannot be encoded or decoded becomes U+FFFD.</summary>
    public static readonly Encoding utf8NoBom = new UTF8Encoding(encoderShouldEmitUTF8Identifier: false);

    public static int GetByteCountUTF8(string str) => utf8NoBom.GetByteCount(str);

    /// <summary>Appends the bytes of the text, without a count.</summary>
    public static void EncodeUTF8(string str, IWritableBuffer buffer) =>
        utf8NoBom.GetBytes(str, buffer.WriteSpace(utf8NoBom.GetByteCount(str)));

    public static string DecodeUTF8(byte[] bytes, int index, int count) => utf8NoBom.GetString(bytes, index, count);

    public static int EncodeFloat32(float value) => BitConverter.SingleToInt32Bits(value);

    public static float DecodeFloat32(int bits) => BitConverter.Int32BitsToSingle(bits);
}
