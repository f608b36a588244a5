namespace Cangming.World.Tests;

/// <summary>The bytes of a saved world, without what differs between any two of them: its own id and the date.</summary>
sealed record SavedWorld(byte[] Stable, byte[] Volatile)
{
    private const int HeaderSize = 3;

    public static SavedWorld Of(GSWorld world, string folder)
    {
        // Both files, also when only one would be written.
        world.isStableDataDirty = true;
        Assert.True(world.Save(folder), string.Join('\n', world.ErrorInfoQue));
        var slot = new SaveSlot(folder, world.recordIndex);
        return new SavedWorld(WithoutId(slot.ReadStable(), world), WithoutDate(WithoutId(slot.ReadVolatile(), world)));
    }

    public void AssertEqual(SavedWorld other)
    {
        Assert.Equal(Stable, other.Stable);
        var same = Volatile.AsSpan().CommonPrefixLength(other.Volatile);
        Assert.True(same == Volatile.Length && same == other.Volatile.Length,
            $"{Volatile.Length} and {other.Volatile.Length} bytes, different from {same} on");
    }

    private static byte[] WithoutId(byte[] bytes, GSWorld world)
    {
        var uuid = bytes.AsSpan().IndexOf(CodingHelper.utf8NoBom.GetBytes(world.uuid));
        bytes.AsSpan(uuid, world.uuid.Length).Clear();
        return bytes;
    }

    private static byte[] WithoutDate(byte[] bytes)
    {
        var br = new ByteBuffer(bytes, HeaderSize, bytes.Length - HeaderSize);
        new RecorderSummuryData().Decode(br);
        var end = bytes.Length - br.GetReadableBuff().Count;
        bytes.AsSpan(end - sizeof(long), sizeof(long)).Clear();
        return bytes;
    }
}
