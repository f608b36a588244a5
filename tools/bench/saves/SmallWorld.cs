using System.Runtime.CompilerServices;
using System.Security.Cryptography;

namespace Cangming.World;

/// <summary>What the player finds in a save. The names of islands lie in its stable file, and may be those of another save.</summary>
readonly record struct Found(char Family, int Time, bool HasOwnNames)
{
    /// <summary>Stands for the files of two families that opened as one.</summary>
    public const char Mixture = '!';

    public override string ToString() => $"{Family}{Time}{(HasOwnNames ? "" : " with other names")}";
}

/// <summary>As much of a world as saving knows: whose it is, how late it is there, and how often its islands were renamed.</summary>
/// <param name="Known">Digest of the newest save in the slot, as it found or left it; null before its first.</param>
sealed record SmallWorld(char Family, int Time, int Names = 0, byte[]? Known = null)
{
    public const string Folder = "saves";

    /// <summary>Family of a file that can't be opened.</summary>
    public const char Broken = '?';

    private const int Slot = 0;
    private const byte Stable = 0xFF;   // in place of the time
    private const byte End = 0xEE;

    private static readonly Dictionary<(char, int, int), (byte[], byte[])> files = [];
    private static readonly ConditionalWeakTable<byte[], SmallWorld> identities = [];

    public Found AsFound => new(Family, Time, HasOwnNames: true);

    public bool IsSaved => Known != null;

    /// <summary>Whether what lies in the slot is its own newest save, or opens for nobody.</summary>
    public bool KnowsSlot => new SaveSlot(Folder, Slot).Newest is var newest && (newest.Length == 0 || newest.AsSpan().SequenceEqual(Known));

    /// <summary>What a slot holds; null where nothing opens.</summary>
    public static Found? Open(bool isPrevious = false, int slot = Slot)
    {
        try
        {
            if (new SaveSlot(Folder, slot) is not { HasStable: true, HasVolatile: true } files || files.Read(isPrevious) is not var (stable, changing))
            {
                return null;
            }

            if (stable is not [.., var owner, Stable, var islands, End] || changing is not [.., var family, var time, var names, End])
            {
                return null;    // cut off, which without a seal shows only now
            }

            return new Found(owner == family ? (char)family : Found.Mixture, time, islands == names);
        }
        catch (Exception e) when (e is IOException or InvalidDataException)
        {
            return null;
        }
    }

    /// <summary>The world that a file is of.</summary>
    public static SmallWorld Identify(byte[] file) => identities.GetValue(file, static it =>
        (SaveSeal.IsOn(it) ? SaveSeal.Open(it) : null) switch
        {
            [.., var family, Stable, var names, End] => new SmallWorld((char)family, 0, names),
            [.., var family, var time, var names, End] => new SmallWorld((char)family, time, names),
            _ => new SmallWorld(Broken, 0),
        });

    /// <summary>As they lie on the disk.</summary>
    public (byte[] Stable, byte[] Volatile) Sealed()
    {
        var (stable, changing) = Write();
        SaveSeal.Write("a", stable);
        SaveSeal.Write("b", changing);
        return (Disk.Files["a"], Disk.Files["b"]);
    }

    /// <summary>The slot that it was saved in, as GSWorld does it; null when that failed.</summary>
    public int? Save()
    {
        try
        {
            var own = new SaveSlot(Folder, Slot);
            if ((Known != null && !own.HoldsAnother(Uuid(Family), Known) ? own : SaveSlot.FindFree(Folder, Slot)) is not { } slot)
            {
                return null;
            }

            var (stable, changing) = Write();
            slot.Write(stable, changing);
            return slot.RecordIndex;
        }
        catch (IOException)
        {
            return null;
        }
    }

    /// <summary>As it goes on after a save in the slot.</summary>
    public SmallWorld Saved() => this with { Time = Time + 1, Known = MD5.HashData(Write().Volatile) };

    public override string ToString() => $"{Family}{Time}'{Names}";

    private static string Uuid(char family) => new Guid(family, 0, 0, new byte[8]).ToString();

    private (byte[] Stable, byte[] Volatile) Write()
    {
        if (!files.TryGetValue((Family, Time, Names), out var both))
        {
            var stable = new ByteBuffer(256, 256);
            stable.WriteByte(GSWorld.VersionMark);
            stable.WriteInt16(GSWorld.RECORD_DATA_VERSION);
            stable.WriteInt16(1);
            stable.WriteByte(0);
            stable.WriteUTF8(Uuid(Family));
            stable.WriteByte((byte)Family);
            stable.WriteByte(Stable);
            stable.WriteByte((byte)Names);
            stable.WriteByte(End);

            var changing = new ByteBuffer(256, 256);
            changing.WriteByte(GSWorld.VersionMark);
            changing.WriteInt16(GSWorld.RECORD_DATA_VERSION);
            new RecorderSummuryData { name = $"{Family}" }.Encode(changing);
            changing.WriteInt32(Time);
            changing.WriteInt32(0);
            changing.WriteInt16(1);
            changing.WriteInt16(1);
            SaveBlock.Write(changing, this, (bw, world) => GSWorld.SaveTies(bw, Uuid(world.Family), MD5.HashData(stable.GetReadableBuff())));
            changing.WriteByte((byte)Family);
            changing.WriteByte((byte)Time);
            changing.WriteByte((byte)Names);
            changing.WriteByte(End);
            files[(Family, Time, Names)] = both = ([.. stable.GetReadableBuff()], [.. changing.GetReadableBuff()]);
        }

        return both;
    }
}
