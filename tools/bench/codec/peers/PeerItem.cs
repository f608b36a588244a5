using MemoryPack;
using MessagePack;

namespace Cangming.Bench;

[MessagePackObject, MemoryPackable]
public sealed partial class PeerItem
{
    [Key(0)] public int id { get; set; }
    [Key(1)] public int itemTmplId { get; set; }
    [Key(2)] public int num { get; set; }
    [Key(3)] public short pos { get; set; }
    [Key(4)] public int playerId { get; set; }
    [Key(5)] public int forceId { get; set; }
    [Key(6)] public int score { get; set; }
    [Key(7)] public int spriteExp { get; set; }
    [Key(8)] public byte spriteLv { get; set; }
    [Key(9)] public bool spriteDevelop { get; set; }
    [Key(10)] public string? name { get; set; }
    [Key(11)] public List<PeerAttEffect> att { get; set; } = [];
    [Key(12)] public List<PeerAttEffect> spriteAtt { get; set; } = [];
}
