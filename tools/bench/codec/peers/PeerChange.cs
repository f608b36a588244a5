using MemoryPack;
using MessagePack;

namespace Cangming.Bench;

/// <summary>The others send every field of a class, so a change has a small class of its own.</summary>
[MessagePackObject, MemoryPackable]
public sealed partial class PeerChange
{
    [Key(0)] public int id { get; set; }
    [Key(1)] public int age { get; set; }
    [Key(2)] public int exp { get; set; }
}
