namespace tovu.CoreModule;

/// <summary>What an encoder sees of a buffer.</summary>
public interface IWritableBuffer
{
    /// <summary>Number of bytes written. Moving it forward keeps whatever the array holds there.</summary>
    int Position { get; set; }

    void WriteByte(byte value);

    /// <summary>The low 16 bits of a value from -32768 to 65535.</summary>
    void WriteInt16(int value);

    void WriteInt32(int value);

    void WriteInt64(long value);

    void Write(byte[] bytes, int offset, int count);

    /// <summary>Reserves bytes for the caller to fill. The view holds until the next write.</summary>
    ArraySegment<byte> WriteSpace(int count);
}
