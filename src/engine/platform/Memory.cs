namespace Cangming.Engine.Platform;

public static class Memory
{
    /// <summary>Gives back pictures and sounds that nothing uses any more, without holding up the frame.</summary>
    public static void FreeUnused() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);
}
