namespace Cangming.World;

/// <summary>A skill that an actor holds: a method that it practises, or a fight skill.</summary>
public sealed class GSSkill(SkillInfo proto, int actorId)
{
    public const byte ESST_Stop = 0;
    public const byte ESST_Major = 1;
    public const byte ESST_Minor = 2;

    public readonly int actorId = actorId;
    public int exp;
    public int maxExp;              // that completes the level
    public byte state;
    public bool isLock;             // never replaced by itself
    public int coolDown;            // rounds until it can be used again

    public SkillInfo proto { get; private set; } = proto;

    /// <summary>Skill × 100 + level.</summary>
    public int typeId => proto.id;

    public static int GetIdFromTypeId(int typeId) => typeId / 100;

    public int GetId() => GetIdFromTypeId(typeId);

    public int GetLevel() => typeId % 100;

    public bool IsStop() => state == ESST_Stop;

    public bool IsMajor() => state == ESST_Major;

    public bool IsMinor() => state == ESST_Minor;

    public int GetDamege(int index) => EntryOf(proto.damegeValue, index);

    public int GetDamegePro(int index) => EntryOf(proto.damegePro, index);

    /// <summary>Comes to another level, of which nothing is learnt yet.</summary>
    internal void SetLevel(SkillInfo row)
    {
        proto = row;
        exp = 0;
    }

    public void StartCoolDown() => coolDown = proto.skillCd;

    /// <summary>The full record, the receiver's own.</summary>
    public SkillData GetSnapData() => new()
    {
        typeId = typeId,
        exp = exp,
        actorId = actorId,
        state = state,
        isLock = isLock,
    };

    private static int EntryOf(int[] entries, int index) =>
        index >= 0 && index < entries.Length ? entries[index] : 0;
}
