namespace Cangming.World;

/// <summary>Whether the two files of a save belong together.</summary>
partial class GSWorld
{
    private const int UuidLength = 36;

    /// <summary>
    /// The files name two worlds: somebody has put one of them there. The first games of this version don't name it in the
    /// volatile one, and what can't be read at all is told when it is loaded.
    /// </summary>
    internal static bool AreMixed(byte[] stable, byte[] changing)
    {
        try
        {
            var uuid = UuidInVolatile(changing);
            return Guid.TryParse(uuid, out _) && !uuid.SequenceEqual(UuidInStable(stable));
        }
        catch (Exception)
        {
            return false;
        }
    }

    private static ReadOnlySpan<byte> UuidInStable(byte[] file)
    {
        var br = Reader(file);
        ReadSaveDataVersion(br);
        br.Skip(sizeof(short) + sizeof(byte));  // scene and difficulty
        return br.ReadBytes(br.ReadInt16());
    }

    // The player's family comes first, and its block ends with it.
    private static ReadOnlySpan<byte> UuidInVolatile(byte[] file)
    {
        var br = Reader(file);
        ReadSaveDataVersion(br);
        ReadSummuryData(br);
        br.Skip(sizeof(int) + sizeof(int) + sizeof(short) + sizeof(short));  // time, ids of people, number of forces, id of the first
        return SaveBlock.Take(br).AsSpan()[^UuidLength..];
    }
}
