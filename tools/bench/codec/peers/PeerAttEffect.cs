using MemoryPack;
using MessagePack;

namespace Cangming.Bench;

[MessagePackObject, MemoryPackable]
public sealed partial class PeerAttEffect
{
    [Key(0)] public int type { get; set; }
    [Key(1)] public int value { get; set; }
}
