using MemoryPack;
using MessagePack;

namespace Cangming.Bench;

[MessagePackObject, MemoryPackable]
public sealed partial class PeerBuff
{
    [Key(0)] public int tmplId { get; set; }
}
