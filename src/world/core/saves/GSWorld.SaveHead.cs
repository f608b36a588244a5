using System.Security.Cryptography;

namespace Cangming.World;

/// <summary>What the files of a save tell before they are read as a whole: their version, their family, and which two belong together.</summary>
partial class GSWorld
{
    public const short RECORD_DATA_VERSION = 32;
    public const short MIN_SURPPORT_RECORD_DATA_VERSION = 31;
    public const int SlotCount = 3;
    public const string SavedByNewerGame = "这份存档是更新版本的游戏存下的，请更新游戏后再打开。存档原样留着。";

    internal const byte VersionMark = 0xFF;
    private const int UuidLength = 36;

    /// <summary>0 for a file that doesn't begin like one of a save.</summary>
    internal static int VersionOf(byte[] file) => file.Length > sizeof(short) ? ReadSaveDataVersion(Reader(file)) : 0;

    /// <summary>Throws when a save would replace a file that only a later game can read.</summary>
    internal static void RefuseNewer(byte[]? file)
    {
        if (file != null && VersionOf(file) > RECORD_DATA_VERSION)
        {
            throw new SaveVersionException(SavedByNewerGame, isNewer: true);
        }
    }

    /// <summary>The uuid of the run that a stable file is of; null when it doesn't say.</summary>
    internal static string? FamilyOf(byte[] stable)
    {
        try
        {
            var br = Reader(stable);
            ReadSaveDataVersion(br);
            br.Skip(sizeof(short) + sizeof(byte));  // scene, difficulty
            return br.ReadUTF8() is { } uuid && Guid.TryParse(uuid, out _) ? uuid : null;
        }
        catch (Exception)
        {
            return null;
        }
    }

    /// <summary>
    /// Ends the player's family in the volatile file, and so names the stable one. Of the games before, some read the uuid
    /// that comes first, others the last one.
    /// </summary>
    internal static void SaveTies(IWritableBuffer bw, string uuid, byte[] stableDigest)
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
            var family = SaveBlock.Take(br).AsSpan();
            var uuid = family[^UuidLength..];
            return family.IndexOf(MD5.HashData(stable)) >= 0 ? 2 : Guid.TryParse(uuid, out _) && stable.AsSpan().IndexOf(uuid) < 0 ? 0 : 1;
        }
        catch (Exception)
        {
            return 1;
        }
    }

    private static ByteBuffer Reader(byte[] bytes) => new(bytes, 0, bytes.Length);

    private static int ReadSaveDataVersion(ByteBuffer br)
    {
        if (br.Length > 0 && br.ReadByte() == VersionMark)
        {
            return br.ReadInt16();
        }

        br.Seek(0);
        return 0;
    }

    private static int CheckVersion(char file, int version)
    {
        if (version < MIN_SURPPORT_RECORD_DATA_VERSION)
        {
            throw new SaveVersionException($"存档{file}数据版本[{version}]不支持!");
        }

        if (version > RECORD_DATA_VERSION)
        {
            throw new SaveVersionException(SavedByNewerGame, isNewer: true);
        }

        return version;
    }

    private static RecorderSummuryData ReadSummuryData(ByteBuffer br)
    {
        var summary = new RecorderSummuryData();
        summary.Decode(br);
        return summary;
    }
}
