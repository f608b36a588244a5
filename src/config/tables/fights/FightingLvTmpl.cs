namespace Cangming.Config;

/// <summary>The fight levels.</summary>
public sealed class FightingLvTmpl : MapTable<int, FightingLvTmpl>
{
    [WithoutGaps(0)] public int id;
    [AtLeast(1)] public int fightingExp; // to rise from it
    [Unread] public int fightingEffect;

    protected override int Key => id;
}
