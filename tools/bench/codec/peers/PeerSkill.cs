using MemoryPack;
using MessagePack;

namespace Cangming.Bench;

[MessagePackObject, MemoryPackable]
public sealed partial class PeerSkill
{
    [Key(0)] public int typeId { get; set; }
    [Key(1)] public int exp { get; set; }
    [Key(2)] public int actorId { get; set; }
    [Key(3)] public byte state { get; set; }
    [Key(4)] public bool isLock { get; set; }
}
