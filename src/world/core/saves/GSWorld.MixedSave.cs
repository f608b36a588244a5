using System.Security.Cryptography;

namespace Cangming.World;

/// <summary>Which files of a save belong together.</summary>
partial class GSWorld
{
    private const int UuidLength = 36;
    private const int TiesLength = MD5.HashSizeInBytes + sizeof(short) + UuidLength;

    internal byte[] stableDigest = [];

    /// <summary>
    /// Ends the player's family, and so ties the volatile file to the stable one. Of the games before, some read the uuid that
    /// comes first, others the last one.
    /// </summary>
    internal void SaveTies(IWritableBuffer bw)
    {
        bw.WriteUTF8(uuid);
        bw.Write(stableDigest);
        bw.WriteUTF8(uuid);
    }

    /// <summary>
    /// How near two files are: 2 when they were saved together, 1 when they are of one family, 0 when somebody has put one
    /// of another there. The first games don't name the family in the volatile one, and what can't be read is told on loading.
    /// </summary>
    internal static int Match(byte[] stable, byte[] changing)
    {
        try
        {
            var br = Reader(changing);
            CheckVersion('V', ReadSaveDataVersion(br));
            ReadSummuryData(br);
            br.Skip(sizeof(int) + sizeof(int) + sizeof(short) + sizeof(short));  // time, ids of people, number of forces, id of the first
            var ties = SaveBlock.Take(br).AsSpan()[^TiesLength..];
            var uuid = ties[^UuidLength..];
            return ties.StartsWith(MD5.HashData(stable)) ? 2 : Guid.TryParse(uuid, out _) && stable.AsSpan().IndexOf(uuid) < 0 ? 0 : 1;
        }
        catch (Exception)
        {
            return 1;
        }
    }
}
