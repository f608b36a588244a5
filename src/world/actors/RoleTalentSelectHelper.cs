namespace Cangming.World;

/// <summary>Draws talents.</summary>
public static class RoleTalentSelectHelper
{
    private const int Tries = 1000;

    // Talents from here on belong to one kind of actor, the thousands of their ids.
    private const int FirstOfKind = 1000;

    private static readonly Derived<ILookup<int, RoleTalent>> bloodTalentMap = RoleTalent.Derive(GroupByBlood);

    public static void InitBloodTalentMap() => bloodTalentMap.Renew();

    /// <summary>Gives ordinary talents, by weight, until the actor has so many in all.</summary>
    public static void SelectTalentData(int num, GSActor actor)
    {
        if (actor.talents.Count >= num)
        {
            return;
        }

        var weights = RoleTalent.configs.Values
            .Where(it => it.randomPro > 0 && IsOrdinaryFor(it, actor) && IsOfKind(it, actor))
            .ToDictionary(it => it.id, it => it.randomPro);
        var total = weights.Values.Sum();
        for (var i = 0; i < Tries && actor.talents.Count < num; i++)
        {
            if (SelectTalentData(Roll.GetRandom(), total, weights) is not { } drawn)
            {
                return;
            }

            actor.AddTalent(drawn);
        }
    }

    /// <summary>Draws one by the weights given for their ids; null when none weighs anything.</summary>
    public static RoleTalent? SelectTalentData(RandomSource random, int total, IReadOnlyDictionary<int, int> weights)
    {
        var rest = random.Next(total);
        foreach (var talent in RoleTalent.configs.Values)
        {
            rest -= weights.GetValueOrDefault(talent.id);
            if (rest < 0)
            {
                return talent;
            }
        }

        return null;
    }

    /// <summary>Gives one of the type that the actor can have; null when there is none.</summary>
    public static RoleTalent? AddRandomTalent(GSActor actor, int type)
    {
        if (type < 1)
        {
            return null;
        }

        RoleTalent[] candidates =
        [
            .. RoleTalent.configs.Values.Where(it => it.typeValue == type && IsOrdinaryFor(it, actor) && actor.CanAddTalent(it)),
        ];
        if (candidates.Length == 0)
        {
            return null;
        }

        var drawn = candidates[Roll.Next(candidates.Length)];
        actor.AddTalent(drawn);
        return drawn;
    }

    /// <summary>Appends what a founder may choose from, the cheapest first, and no more than so many.</summary>
    public static void SelectCreateRoleTalentData(int num, List<RoleTalent> list)
    {
        list.AddRange(RoleTalent.configs.Values.Where(it => it.playerTalent > 0));
        while (list.Count > num)
        {
            list.RemoveAt(Roll.Next(list.Count));
        }

        list.Sort(CompareTalentByMerit);
    }

    public static int CompareTalentByMerit(RoleTalent t1, RoleTalent t2) => t1.costMerit - t2.costMerit;

    /// <summary>One that blood of such purity can bring and that the actor lacks; null when there is none.</summary>
    public static RoleTalent? RandomBloodTalent(GSActor actor, int bloodId, int value)
    {
        var candidates = WeightSelector.Of(
            bloodTalentMap.Value[bloodId].Where(it => it.needBloodNum <= value && actor.FindBloodTalent(it.id) == null),
            it => it.randomPro);
        return candidates.totalWeight > 0 ? candidates.Select(GSWorld.ran) : null;
    }

    private static bool IsOrdinaryFor(RoleTalent talent, GSActor actor) =>
        talent.bloodId < 1 && (talent.sexLimit == 0 || talent.sexLimit == actor.sex);

    private static bool IsOfKind(RoleTalent talent, GSActor actor) =>
        talent.id < FirstOfKind || actor.tmpl == null || actor.tmpl.eventType == talent.id / FirstOfKind;

    private static ILookup<int, RoleTalent> GroupByBlood() => RoleTalent.configs.Values.Where(it => it.bloodId > 0).ToLookup(it => it.bloodId);
}
