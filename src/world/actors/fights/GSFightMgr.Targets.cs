namespace Cangming.World;

/// <summary>Whom a skill reaches, and whom it hits.</summary>
partial class GSFightMgr
{
    internal static List<GSActor> targetList { get; } = [];
    internal static HashSet<int> hitTargetMap { get; } = [];
    internal static HashSet<int> critTargetMap { get; } = [];

    /// <summary>Picks the targets of one stage of a skill, in the order in which they act, and rolls for each.</summary>
    public static void CalcTargetList(int index, GSActor actor, GSSkill skill)
    {
        targetList.Clear();
        hitTargetMap.Clear();
        critTargetMap.Clear();
        var reach = GetReach(index, skill.proto);
        foreach (var target in allActor)
        {
            if (targetList.Count >= skill.proto.maxTarget)
            {
                return;
            }

            if (CanFight(target) && CheckTargetLogicLimit(actor, target, skill)
                && actor.fightPos.Distance(target.fightPos) <= reach)
            {
                targetList.Add(target);
                CalculateSkillEffect(actor, target, skill);
            }
        }
    }

    /// <summary>The nearest who can fight; of equals the first.</summary>
    public static GSActor? FindNearActor(GSActor attacker, List<GSActor> otherList) =>
        otherList.Where(CanFight).MinBy(it => attacker.fightPos.Distance(it.fightPos));

    /// <summary>Whether the skill may aim at such a one: oneself, the own side or others.</summary>
    public static bool CheckTargetLogicLimit(GSActor? actor, GSActor? target, GSSkill? skill) =>
        actor != null && target != null && skill != null && (actor.TargetTypeFlag(target) & skill.proto.targetLimit) != 0;

    /// <summary>Rolls whether the target is hit, and how well.</summary>
    public static void CalculateSkillEffect(GSActor actor, GSActor target, GSSkill skill)
    {
        if (!Succeeds(actor, AttrShowType.attr_hit, target, AttrShowType.attr_dodge))
        {
            return;
        }

        hitTargetMap.Add(target.id);
        var isCrit = skill.proto.damageType == SkillDefine.SDT_Attack
            ? Succeeds(actor, AttrShowType.attr_crit, target, AttrShowType.attr_uncrit)
            : Succeeds(actor, AttrShowType.attr_magic_crit, target, AttrShowType.attr_magic_uncrit);
        if (isCrit)
        {
            critTargetMap.Add(target.id);
        }
    }

    // A skill without a reach of its own or of its stage gets to nobody.
    private static int GetReach(int index, SkillInfo row) =>
        index < row.damegeRange.Length && row.damegeRange[index] >= 1 ? row.damegeRange[index]
        : row.ballisticTargetNum > 1 || row.skillDistance >= 1 ? row.skillDistance
        : -1;

    private static bool Succeeds(GSActor actor, int chance, GSActor target, int defence) =>
        GSWorld.ran.Hits(actor.attValue[chance] - target.attValue[defence]);
}
