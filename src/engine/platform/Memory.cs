using System.Runtime;
using System.Runtime.InteropServices;

namespace Cangming.Engine.Platform;

public static partial class Memory
{
    /// <summary>Gives back pictures and sounds that nothing uses any more, without holding up the frame.</summary>
    public static void FreeUnused() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);

    /// <summary>
    /// Moves all that was just made to where it will stay, and closes the gaps that the files it was read from have
    /// left. That holds up a frame once, whenever it happens: better behind a loading screen.
    /// </summary>
    public static void Settle()
    {
        GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: true, compacting: true);
        GC.Collect(1);
    }

    /// <summary>Left to itself, Linux keeps the room of freed pictures for the thread that loaded them.</summary>
    public static void ReturnFreedPictures()
    {
        const int OwnMappingFrom = -3;
        const int MostArenas = -8;
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out _))
        {
            _ = SetOption(OwnMappingFrom, 1 << 18);
            _ = SetOption(MostArenas, 2);
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
