using System.Runtime.InteropServices;

namespace Cangming.Engine.Platform;

public static partial class Memory
{
    /// <summary>Gives back pictures and sounds that nothing uses any more, without holding up the frame.</summary>
    public static void FreeUnused() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);

    /// <summary>
    /// Moves all that was just made to where it will stay. That holds up a frame once, whenever it happens: better
    /// behind a loading screen.
    /// </summary>
    public static void Settle()
    {
        GC.Collect(1);
        GC.Collect(1);
    }

    /// <summary>Left to itself, Linux keeps the room of freed pictures for the thread that loaded them.</summary>
    public static void ReturnFreedPictures()
    {
        const int OwnMappingFrom = -3;
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out _))
        {
            _ = SetOption(OwnMappingFrom, 1 << 20);
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
