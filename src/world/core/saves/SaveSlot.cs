using System.Security.Cryptography;

namespace Cangming.World;

/// <summary>
/// The saves of one slot: the newest, and the one before as .old. Each is a volatile file and the stable one that it names,
/// wherever that lies. A save counts from the moment that its volatile file is called .new; only then it takes its place.
/// Where it can't do that now it waits, and gives way to the next.
/// </summary>
/// <remarks>After any change here, tools/bench/saves tells what it would cost the player.</remarks>
public sealed class SaveSlot(string dirPath, int recordIndex)
{
    /// <summary>What the player reads when the two files are of different families.</summary>
    public const string Mixed = "存档的两个文件不是同一家的，stable与volatile要一起换。\n存档原样留着。";

    private const string Unfinished = ".tmp";
    private const string Ready = ".new";
    private const string Older = ".old";

    private const int FirstSealedVersion = 32;
    private const int MostTries = 20;

    // A slot is looked at by the window while the world saves.
    private static readonly Lock files = new();

    private readonly string stable = Path.Combine(dirPath, $"stable{recordIndex}.data");
    private readonly string @volatile = Path.Combine(dirPath, $"volatile{recordIndex}.data");

    /// <summary>What the two files of a save hold.</summary>
    public sealed record Save(byte[] Stable, byte[]? Volatile)
    {
        /// <summary>Tells it from every other; empty where only the stable file is there.</summary>
        public byte[] Digest => Volatile != null ? MD5.HashData(Volatile) : [];
    }

    public int RecordIndex { get; } = recordIndex;

    public bool HasStable => Has(stable);

    public bool HasVolatile => Has(@volatile);

    private bool IsWaiting => File.Exists(@volatile + Ready);

    /// <summary>Where its files may lie, those of the newest save last.</summary>
    private IEnumerable<string> All => from place in new[] { Unfinished, Older, Ready, "" } from file in new[] { @volatile, stable } select file + place;

    /// <summary>The first slot without any save, beginning with the one that the player chose; null when there is none.</summary>
    public static SaveSlot? FindFree(string dirPath, int chosen) => Enumerable.Range(0, GSWorld.SlotCount).Prepend(chosen)
        .Select(it => new SaveSlot(dirPath, it))
        .FirstOrDefault(static it => !it.HasStable && !it.HasVolatile);

    /// <summary>Digest of the newest save; empty where none opens.</summary>
    public byte[] Newest
    {
        get
        {
            lock (files)
            {
                return TryFind(IsWaiting ? Ready : "")?.Digest ?? [];
            }
        }
    }

    /// <summary>
    /// Whether somebody else's save lies here, which this family must not replace: that of another family, whose second file
    /// may still be on the way, or its own, played on elsewhere and not the newest known.
    /// </summary>
    public bool HoldsAnother(string uuid, byte[] known)
    {
        lock (files)
        {
            var (waiting, inPlace) = (TryFind(Ready), TryFind(""));
            return IsOfAnother(waiting?.Stable) || IsOfAnother(inPlace?.Stable ?? TryOpen(stable))
                || (IsWaiting ? waiting : inPlace) is { } newest && !newest.Digest.AsSpan().SequenceEqual(known);
        }

        bool IsOfAnother(byte[]? fixedPart) => fixedPart != null && GSWorld.FamilyOf(fixedPart) is { } family && family != uuid;
    }

    /// <summary>The newest save, or the one before; null where there is none. Throws what stands in the way of the newest.</summary>
    public Save? Read(bool isPrevious = false)
    {
        lock (files)
        {
            if (isPrevious)
            {
                return (IsWaiting ? TryFind("") : null) ?? TryFind(Older);
            }

            return !HasStable ? null : HasVolatile ? Find(IsWaiting ? Ready : "") : new Save(Open(stable), null);
        }
    }

    /// <summary>Adds a save: all of it or, when it throws, nothing.</summary>
    public void Write(byte[] fixedPart, ReadOnlySpan<byte> changing)
    {
        lock (files)
        {
            Directory.CreateDirectory(dirPath);
            Array.ForEach([stable, @volatile, @volatile + Ready], it => GSWorld.RefuseNewer(TryOpen(it)));
            Unmark();
            Place(tries: 1);

            // What still holds up the last save is no virus scanner.
            var tries = IsWaiting ? 1 : MostTries;
            try
            {
                SaveSeal.Write(@volatile + Unfinished, changing);
                if (!Holds(stable, fixedPart))
                {
                    // A save that waits needs its own until it gives way.
                    var isTaken = IsWaiting && (TryFind(Ready) is not { } waiting || Holds(stable + Ready, waiting.Stable));
                    SaveSeal.Write(stable + (isTaken ? Unfinished : Ready), fixedPart);
                }

                Move(@volatile + Unfinished, @volatile + Ready, MostTries);
            }
            finally
            {
                // Half a save only keeps a full disk full.
                File.Delete(@volatile + Unfinished);
            }

            // While it waits, a newer save that the player copies here would go unseen.
            Place(tries);
        }
    }

    /// <summary>Deletes the slot's files, the newest last: it throws at one that can't be deleted, and what is left can mostly be played.</summary>
    public void Clear()
    {
        lock (files)
        {
            if (Directory.Exists(dirPath))
            {
                Unmark();
                foreach (var file in All)
                {
                    File.Delete(file);
                }
            }
        }
    }

    /// <summary>Puts a save that waits in its place, and the one there behind it.</summary>
    private void Place(int tries)
    {
        if (TryFind(Ready) is not { } newest)
        {
            return;
        }

        try
        {
            // Each gets a stable file of its own: no step, and no damage later, takes both saves.
            var isChanged = !Holds(stable, newest.Stable);
            if (isChanged && !Holds(stable + Ready, newest.Stable))
            {
                SaveSeal.Write(stable + Ready, newest.Stable);
            }

            var inPlace = TryFind("");
            if ((inPlace ?? TryFind(Older)) is { } previous && !Holds(stable + Older, previous.Stable))
            {
                SaveSeal.Write(stable + Older, previous.Stable);
            }

            // What doesn't open pushes out nothing.
            if (inPlace != null)
            {
                Move(@volatile, @volatile + Older, tries);
            }

            if (isChanged)
            {
                Move(stable + Ready, stable, tries);
            }

            Move(@volatile + Ready, @volatile, tries);
            Array.ForEach([stable + Ready, stable + Unfinished], File.Delete);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Logger.Error(e);
        }
    }

    private static void Move(string from, string to, int tries) => NewFile.Settle(() => File.Move(from, to, overwrite: true), tries);

    /// <summary>A file that is marked read-only can't be written anew, nor on Windows replaced or deleted.</summary>
    private void Unmark()
    {
        foreach (var file in All.Where(File.Exists))
        {
            try
            {
                File.SetAttributes(file, FileAttributes.Normal);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Logger.Error(e);
            }
        }
    }

    private bool Has(string file) => IsWaiting || File.Exists(file) || File.Exists(file + Older);

    private bool Holds(string path, byte[] bytes) => bytes.AsSpan().SequenceEqual(TryOpen(path));

    private Save? TryFind(string place) => Try(@volatile + place, _ => Find(place));

    private byte[]? TryOpen(string path) => Try(path, Open);

    private static T? Try<T>(string path, Func<string, T> read) where T : class
    {
        try
        {
            return File.Exists(path) ? read(path) : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            return null;
        }
    }

    /// <summary>The save whose volatile file lies there. Those of old games name no stable one: it lies beside them.</summary>
    private Save Find(string place)
    {
        var changing = Open(@volatile + place);
        string[] places = place == Ready ? [Ready, "", Unfinished, Older] : [place, "", Older];
        var fixedPart = places.Select(it => TryOpen(stable + it)).OfType<byte[]>().MaxBy(it => GSWorld.Match(it, changing));
        if (fixedPart != null && GSWorld.Match(fixedPart, changing) > 0)
        {
            return new Save(fixedPart, changing);
        }

        // It may be missing or damaged.
        Open(stable);
        throw new InvalidDataException(Mixed);
    }

    private byte[] Open(string path)
    {
        // Old games set no seal, nor did they keep the save before. Where there is one, the seal was cut off.
        var bytes = File.ReadAllBytes(path);
        var mayLackSeal = GSWorld.VersionOf(bytes) is > 0 and < FirstSealedVersion || path.EndsWith(".data") && !File.Exists(@volatile + Older);
        return (SaveSeal.IsOn(bytes) ? SaveSeal.Open(bytes) : mayLackSeal ? bytes : null)
            ?? throw new InvalidDataException($"存档文件已损坏:{Path.GetFileName(path)}");
    }
}
