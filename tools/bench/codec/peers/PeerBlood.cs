using MemoryPack;
using MessagePack;

namespace Cangming.Bench;

[MessagePackObject, MemoryPackable]
public sealed partial class PeerBlood
{
    [Key(0)] public short tmplId { get; set; }
    [Key(1)] public short value { get; set; }
}
