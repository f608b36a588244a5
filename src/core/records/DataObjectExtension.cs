namespace tovu.CoreModule;

/// <summary>
/// Frames records inside records: a 32-bit length, then the body. What a reader does not know at the end of a frame
/// is skipped, and a record that cannot be read costs only itself.
/// </summary>
public static partial class DataObjectExtension
{
    private const int LengthSize = sizeof(int);

    public static void Write<T>(this IWritableBuffer bw, T record) where T : DataObject?
    {
        // Asking a value whether it is null would box it in an unoptimised build.
        if (!typeof(T).IsValueType && record is null)
        {
            bw.WriteInt32(0);
            return;
        }

        var start = bw.Position;
        bw.Position = start + LengthSize;
        record!.Encode(bw);
        var end = bw.Position;
        bw.Position = start;
        bw.WriteInt32(end - start - LengthSize);
        bw.Position = end;
    }

    public static void WriteList<T>(this IWritableBuffer bw, List<T>? list) where T : DataObject?
    {
        bw.WriteInt16(list?.Count ?? 0);
        if (list is not null)
        {
            foreach (var record in list)
            {
                bw.Write(record);
            }
        }
    }

    /// <summary>A new record; null, or a value with its defaults, when there is none or it cannot be read.</summary>
    public static T? Read<T>(this IReadableBuffer br) where T : DataObject?, new() => br.Read(static () => new T());

    /// <inheritdoc cref="Read{T}(IReadableBuffer)"/>
    public static T? Read<T>(this IReadableBuffer br, Func<T> creator) where T : DataObject?
    {
        if (!br.EnterFrame())
        {
            return default;
        }

        try
        {
            var record = creator();
            record!.Decode(br);
            return record;
        }
        catch (Exception error)
        {
            Logger.Error(error);
            return default;
        }
        finally
        {
            br.PopAndSeekToLimitPosition();
        }
    }

    /// <summary>Reads into the given record. False when there is none, which leaves it as it was, or it cannot be read.</summary>
    public static bool ReadObject<T>(this IReadableBuffer br, T record) where T : class, DataObject
    {
        if (!br.EnterFrame())
        {
            return false;
        }

        try
        {
            record.Decode(br);
            return true;
        }
        catch (Exception error)
        {
            Logger.Error(error);
            return false;
        }
        finally
        {
            br.PopAndSeekToLimitPosition();
        }
    }

    /// <summary>Refills the list with new records; those that are missing or cannot be read are null in their place.</summary>
    public static bool ReadList<T>(this IReadableBuffer br, List<T> list) where T : DataObject?, new() =>
        br.ReadList(list, static () => new T());

    /// <inheritdoc cref="ReadList{T}(IReadableBuffer, List{T})"/>
    public static bool ReadList<T>(this IReadableBuffer br, List<T> list, Func<T> creator) where T : DataObject?
    {
        var count = br.ReadInt16();

        // Nothing is reserved for the count, which may be false: the list grows with what is really there.
        list.Clear();
        for (var i = 0; i < count; i++)
        {
            list.Add(br.Read(creator)!);
        }

        return true;
    }

    /// <summary>
    /// Makes the target a copy of the source: each record arrives with its mask and the fields that its mask names.
    /// </summary>
    public static void DeepCopy<T>(List<T> source, List<T> target, Func<T> creator) where T : DataObject?
    {
        if (source is null || target is null)
        {
            throw new NullReferenceException();
        }

        using var buffer = ByteBuffer.Pool.Get();
        buffer.WriteList(source);
        buffer.ReadList(target, creator);
    }

    /// <summary>Confines reading to the next frame; false when it holds no record.</summary>
    private static bool EnterFrame(this IReadableBuffer br)
    {
        var length = br.ReadInt32();
        if (length == 0)
        {
            return false;
        }

        if (length < 0)
        {
            throw new OutOfMemoryException();
        }

        // An end past the range of positions must not pass for "no limit".
        br.PushLimitPosition((int)Math.Min((long)br.Position + length, int.MaxValue));
        return true;
    }
}
