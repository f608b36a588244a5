namespace tovu.CoreModule;

/// <summary>What a decoder sees of a buffer. A read or move that fails leaves the position where it was.</summary>
public interface IReadableBuffer
{
    /// <summary>Index of the next byte to read.</summary>
    int Position { get; }

    byte ReadByte();

    /// <summary>Two bytes as a value from 0 to 65535.</summary>
    int ReadInt16();

    int ReadInt32();

    long ReadInt64();

    /// <summary>The next bytes as a view of the buffer's own array.</summary>
    ArraySegment<byte> ReadBytes(int count);

    /// <summary>Everything not read yet, whatever the read limit.</summary>
    ArraySegment<byte> GetReadableBuff();

    void Skip(int n);

    void Seek(int newPosition);

    /// <summary>Confines reading to the bytes before an absolute position, inside the limit that holds already.</summary>
    void PushLimitPosition(int limitPosition);

    /// <summary>Ends the innermost limit and moves to it, past whatever was left unread.</summary>
    void PopAndSeekToLimitPosition();
}
