/*
 * Encodes through a pooled buffer, so the bytes are copied out before the buffer is disposed;
 * decoding fills the given record.
 */
namespace Cangming.Tests.Protocol;

internal static class Wire
{
    public static byte[] Encode(DataObject record)
    {
        using var buffer = ByteBuffer.Pool.Get();
        record.Encode(buffer);
        return buffer.GetReadableBuff().ToArray();
    }

    public static T Decode<T>(T into, params byte[] bytes) where T : DataObject
    {
        into.Decode(new ByteBuffer(bytes, 0, bytes.Length));
        return into;
    }
}
