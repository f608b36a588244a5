namespace Cangming.World.Tests;

/// <summary>The bytes of a saved world, without what differs between any two of them: its own id and the date.</summary>
sealed record SavedWorld(byte[] Stable, byte[] Volatile)
{
    private const int HeaderSize = 3;

    public static SavedWorld Of(GSWorld world, string folder)
    {
        Assert.True(world.Save(folder), string.Join('\n', world.ErrorInfoQue));
        var (stable, changing) = new SaveSlot(folder, world.recordIndex).Read()!;
        return new SavedWorld(WithoutId(stable, world), WithoutDate(WithoutId(changing!, world)));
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
        foreach (var id in new[] { CodingHelper.utf8NoBom.GetBytes(world.uuid), world.stableDigest })
        {
            while (bytes.AsSpan().IndexOf(id) is var at and >= 0)
            {
                bytes.AsSpan(at, id.Length).Clear();
            }
        }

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
