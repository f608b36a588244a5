namespace Cangming.World;

/// <summary>One piece, or one stack, of an item.</summary>
public sealed class GSItem(int id, int typeId, ItemTmpl proto)
{
    public readonly int id = id;
    public readonly int itemTmplId = typeId;
    public readonly ItemTmpl proto = proto;

    public int num;             // size of the stack; uses left where the template does not stack
    public short pos;           // part on which it is worn, 0 in a bag
    public int playerId;        // whose container holds it: an actor's
    public int forceId;         // or a force's
    public int score;
    public int spriteExp;
    public byte spriteLv;       // 0: no spirit
    public bool spriteDevelop;
    public string? name;        // given by the player

    public readonly List<AttEffect> att = [];       // rolled when it was made
    public readonly List<AttEffect> spriteAtt = []; // won with spirit levels

    public bool IsStackable => proto.superposition >= 2;

    public bool IsEquip => proto.type == GSConstants.IT_Equip;

    /// <summary>What it counts for: a piece is one unit, however often it can still be used.</summary>
    public int Units => IsStackable ? num : 1;

    /// <summary>Units that the stack can still take.</summary>
    public int Room => IsStackable ? Math.Max(proto.superposition - num, 0) : 0;

    /// <summary>The full record, the receiver's own.</summary>
    public ItemData GetSnapData()
    {
        var data = new ItemData
        {
            id = id,
            itemTmplId = itemTmplId,
            num = num,
            pos = pos,
            playerId = playerId,
            forceId = forceId,
            score = score,
            spriteExp = spriteExp,
            spriteLv = spriteLv,
            spriteDevelop = spriteDevelop,
            name = name,
        };
        Put(att, data.GetAtt(true));
        Put(spriteAtt, data.GetSpriteAtt(true));
        return data;
    }

    public void UpdateScore() => score = Narrow.ToInt(ScoreOf(att) + ScoreOf(spriteAtt));

    /// <summary>Nothing to do: its container saves an item.</summary>
    public void SaveData()
    {
    }

    /// <summary>Nothing to do: its container tells the window of a change.</summary>
    public void SetUpdate()
    {
    }

    private static void Put(List<AttEffect> effects, List<AttEffectData> records)
    {
        foreach (var effect in effects)
        {
            records.Add(new AttEffectData { type = effect.type, value = effect.value });
        }
    }

    private static long ScoreOf(List<AttEffect> effects)
    {
        long sum = 0;
        foreach (var effect in effects)
        {
            sum += (long)AttrHelper.ChangePercentageAttValue(effect.value) * (UnitAttrConfig.GetAttrTmpl(effect.type)?.score ?? 0);
        }

        return sum;
    }
}
