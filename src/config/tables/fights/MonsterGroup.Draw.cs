namespace Cangming.Config;

public sealed partial class MonsterGroup
{
    /// <summary>The set that comes, as rows of UnitCreateTmpl; sometimes nobody.</summary>
    public int[] DrawMonsters(RandomSource random) =>
        ConfigDataTools.SelectByChance(random, pro1, pro2, pro3, pro4, pro5) switch
        {
            0 => monsterId1,
            1 => monsterId2,
            2 => monsterId3,
            3 => monsterId4,
            4 => monsterId5,
            _ => [],
        };
}
