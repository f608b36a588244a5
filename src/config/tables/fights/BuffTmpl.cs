namespace Cangming.Config;

/// <summary>Effects of buffs in a replay. No file is read: nothing is shown.</summary>
public sealed class BuffTmpl : MapTable<int, BuffTmpl>
{
    public int id;
    [Unread] public int Time;
    public int effectId;
    public int buffBeginEffectId;
    public int buffEndEffectId;

    protected override int Key => id;
}
