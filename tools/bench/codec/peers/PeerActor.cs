using MemoryPack;
using MessagePack;

namespace Cangming.Bench;

[MessagePackObject, MemoryPackable]
public sealed partial class PeerActor
{
    [Key(0)] public int id { get; set; }
    [Key(1)] public int tmplId { get; set; }
    [Key(2)] public string? name { get; set; }
    [Key(3)] public long faceValue { get; set; }
    [Key(4)] public int forceId { get; set; }
    [Key(5)] public int islandId { get; set; }
    [Key(6)] public int x { get; set; }
    [Key(7)] public int y { get; set; }
    [Key(8)] public int father { get; set; }
    [Key(9)] public int mother { get; set; }
    [Key(10)] public List<int> children { get; set; } = [];
    [Key(11)] public int spouse { get; set; }
    [Key(12)] public int master { get; set; }
    [Key(13)] public bool isAttention { get; set; }
    [Key(14)] public bool autoEquip { get; set; }
    [Key(15)] public bool autoProfessionLvUp { get; set; }
    [Key(16)] public byte sex { get; set; }
    [Key(17)] public byte dead { get; set; }
    [Key(18)] public byte position { get; set; }
    [Key(19)] public byte type { get; set; }
    [Key(20)] public short rank { get; set; }
    [Key(21)] public short fightLevel { get; set; }
    [Key(22)] public short flair { get; set; }
    [Key(23)] public int merits { get; set; }
    [Key(24)] public int exp { get; set; }
    [Key(25)] public int age { get; set; }
    [Key(26)] public int realm { get; set; }
    [Key(27)] public int root { get; set; }
    [Key(28)] public int official { get; set; }
    [Key(29)] public int state { get; set; }
    [Key(30)] public int money { get; set; }
    [Key(31)] public int fightExp { get; set; }
    [Key(32)] public int learnSkillTypeId { get; set; }
    [Key(33)] public int learnExp { get; set; }
    [Key(34)] public int loyalty { get; set; }
    [Key(35)] public int adVideoBuffNum { get; set; }
    [Key(36)] public List<int> pupils { get; set; } = [];
    [Key(37)] public List<PeerItem> items { get; set; } = [];
    [Key(38)] public List<PeerItem> equips { get; set; } = [];
    [Key(39)] public List<PeerSkill> skills { get; set; } = [];
    [Key(40)] public List<PeerBuff> buffs { get; set; } = [];
    [Key(41)] public List<int> attr { get; set; } = [];
    [Key(42)] public List<int> rootType { get; set; } = [];
    [Key(43)] public List<int> rootValue { get; set; } = [];
    [Key(44)] public int familyBlood { get; set; }
    [Key(45)] public List<PeerBlood> bloods { get; set; } = [];
    [Key(46)] public List<int> bloodTalents { get; set; } = [];
    [Key(47)] public List<int> talent { get; set; } = [];
    [Key(48)] public List<int> characters { get; set; } = [];
    [Key(49)] public List<int> produceProfessionId { get; set; } = [];
    [Key(50)] public List<int> produceProfessionExp { get; set; } = [];
    [Key(51)] public List<int> completeEvents { get; set; } = [];
}
