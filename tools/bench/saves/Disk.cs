namespace Cangming.World;

/// <summary>What goes wrong with a disk.</summary>
enum Fault
{
    None,

    /// <summary>The game dies at that step, and the power goes with it: of what wasn't flushed half is lost.</summary>
    Kill,

    /// <summary>The disk refuses that step.</summary>
    Refuse,

    /// <summary>The disk refuses that step and all that follow.</summary>
    RefuseFrom,
}

/// <summary>What is wrong with one of its files.</summary>
enum Block
{
    None,

    /// <summary>It can't be replaced, moved or deleted.</summary>
    Stuck,

    /// <summary>Nor can it be read.</summary>
    Closed,

    /// <summary>A bad sector lies under it, wherever it is moved.</summary>
    Unreadable,
}

sealed class KilledException : Exception;

/// <summary>A disk in memory, whose every step can go wrong.</summary>
static class Disk
{
    private static readonly HashSet<byte[]> unflushed = [];

    private static Fault fault;
    private static int faultyStep;
    private static Block block;
    private static string? blocked;
    private static byte[]? unreadable;
    private static bool isDead;

    public static Dictionary<string, byte[]> Files { get; private set; } = [];

    /// <summary>How many were taken since the last <see cref="Insert"/>.</summary>
    public static int Steps { get; private set; }

    /// <summary>Goes on with a copy of these files, and with what is wrong from now on.</summary>
    public static void Insert(Dictionary<string, byte[]> files, Fault fault = Fault.None, int step = 0, Block block = Block.None, string? file = null)
    {
        Files = new(files);
        Steps = 0;
        isDead = false;
        unflushed.Clear();
        (Disk.fault, faultyStep, Disk.block, blocked) = (fault, step, block, file);
        unreadable = block == Block.Unreadable ? files[file!] : null;
    }

    /// <summary>Every change passes here. The last step of one who is killed in it is half done.</summary>
    public static void Change(Action? half, params ReadOnlySpan<string> paths)
    {
        ExpectLife();
        if (block is Block.Stuck or Block.Closed && Files.ContainsKey(blocked!) && paths.Contains(blocked))
        {
            throw new IOException($"{blocked} is held");
        }

        var step = Steps++;
        if (fault == Fault.Kill && step == faultyStep)
        {
            half?.Invoke();
            foreach (var (path, bytes) in Files.Where(static it => unflushed.Contains(it.Value)).ToList())
            {
                Files[path] = bytes[..(bytes.Length / 2)];
            }

            isDead = true;
            ExpectLife();
        }

        if (fault == Fault.Refuse && step == faultyStep || fault == Fault.RefuseFrom && step >= faultyStep)
        {
            throw new IOException("refused");
        }
    }

    public static byte[] Read(string path)
    {
        ExpectLife();
        var bytes = Files.GetValueOrDefault(path) ?? throw new FileNotFoundException(path);
        return bytes == unreadable || block == Block.Closed && path == blocked ? throw new IOException($"{path} can't be read") : bytes;
    }

    public static void Write(string path, byte[] whole)
    {
        var old = Files[path];
        Change(() => Files[path] = whole[..((old.Length + whole.Length) / 2)], path);
        Files[path] = whole;
        unflushed.Add(whole);
    }

    public static void Flush(string path)
    {
        Change(null, path);
        unflushed.Remove(Files[path]);
    }

    // What a dead game still has to clean up doesn't happen.
    private static void ExpectLife()
    {
        if (isDead)
        {
            throw new KilledException();
        }
    }
}

static class Directory
{
    public static bool Exists(string path) => true;

    public static void CreateDirectory(string path)
    {
    }
}

static class File
{
    public static bool Exists(string path) => Disk.Files.ContainsKey(path);

    public static byte[] ReadAllBytes(string path) => Disk.Read(path);

    public static void SetAttributes(string path, FileAttributes attributes)
    {
    }

    public static void Delete(string path)
    {
        if (Exists(path))
        {
            Disk.Change(null, path);
            Disk.Files.Remove(path);
        }
    }

    public static void Move(string from, string to, bool overwrite)
    {
        Disk.Change(null, from, to);
        Disk.Files.Remove(from, out var bytes);
        Disk.Files[to] = bytes ?? throw new FileNotFoundException(from);
    }

    public static OpenFile Create(string path)
    {
        Disk.Change(null, path);
        Disk.Files[path] = [];
        return new OpenFile(path);
    }
}

sealed class OpenFile(string path) : IDisposable
{
    public void Write(ReadOnlySpan<byte> bytes) => Disk.Write(path, [.. Disk.Files[path], .. bytes]);

    public void Flush(bool flushToDisk) => Disk.Flush(path);

    public void Dispose()
    {
    }
}
