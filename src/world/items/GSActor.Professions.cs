/*
 * Keeps an actor's level and experience in each craft and works out what these add to a recipe.
 * Levels and experience lie in two arrays under the same index, which comes from the thousands of
 * a level id. Work adds experience through AddProduceProfessionExp, which may raise the level by
 * one and then sends the new state. The bonuses are summed afresh at each call, so a new level,
 * talent or skill counts at once.
 */
namespace Cangming.World;

/// <summary>The five crafts of production.</summary>
partial class GSActor : IWorkLeader
{
    private const int NewsOfProfessions = 3;

    /// <summary>
    /// Ids 3000 to 3999 give index 2. An id below 1000 gives −1, for which the two getters below
    /// answer 0 and AddProduceProfessionExp does nothing.
    /// </summary>
    public static int ProduceProfessionIdToIndex(int id) => id / 1000 - 1;

    public void SetAutoProfessionLvUp(bool isAuto)
    {
        autoProfessionLvUp = isAuto;
        if (syncData != null)
        {
            syncData.autoProfessionLvUp = isAuto;
        }
    }

    /// <summary>The actor's own level in the profession that any of its level ids names; 0 for none.</summary>
    public int GetProduceProfessionId(int id) => produceProfessionId.ElementAtOrDefault(ProduceProfessionIdToIndex(id));

    public int GetProduceProfessionExp(int id) => produceProfessionExp.ElementAtOrDefault(ProduceProfessionIdToIndex(id));

    /// <summary>Experience from work on a recipe, for one level at most.</summary>
    public void AddProduceProfessionExp(int professionId, int exp, int produceId, bool sucess)
    {
        var index = ProduceProfessionIdToIndex(professionId);
        if (index < 0 || index >= produceProfessionId.Length)
        {
            return;
        }

        // Added as long, so that a large gain cannot wrap round before it is narrowed.
        produceProfessionExp[index] = Narrow.ToInt((long)produceProfessionExp[index] + exp);
        if (LifeProfessionInfo.Find(produceProfessionId[index]) is not { } row)
        {
            return;
        }

        // Experience stops at the level's limit and the surplus is lost: with a limit of 100, 95
        // and a gain of 20 make 100. It waits there until the realm is high enough and, where the
        // row names a recipe, until that very recipe succeeds.
        if (produceProfessionExp[index] >= row.lifeExe)
        {
            produceProfessionExp[index] = row.lifeExe;
            if ((row.lifeMakeId < 1 || (row.lifeMakeId == produceId && sucess)) && realm >= row.needState)
            {
                RiseInProfession(index, row);
            }
        }

        PutProfessions(syncData);
        SendSyncActorData();
    }

    /// <summary>What it adds to the recipe's chance, in ten-thousandths.</summary>
    public int GetProduceProbEffect(MakingItemInfo proto) => SumOfBonuses(proto, false);

    /// <summary>What it adds to the experience won from the recipe, as a share.</summary>
    public float GetProduceExpEffectProb(MakingItemInfo proto) => SumOfBonuses(proto, true) / (float)FullShare;

    private void RiseInProfession(int index, LifeProfessionInfo row)
    {
        // Levels of one craft have consecutive ids. After the last one there is no next row, and
        // the experience stays at its limit.
        if (LifeProfessionInfo.Find(row.id + 1) is not { } next)
        {
            return;
        }

        produceProfessionId[index] = next.id;
        produceProfessionExp[index] = 0;
        if (row.lifeAddRemind != "")
        {
            force?.PushShowMessage(row.lifeAddRemind.Replace("{0}", name), NewsOfProfessions);
        }
    }

    /// <summary>By the profession's level, the talents and the skills.</summary>
    private int SumOfBonuses(MakingItemInfo proto, bool toExp)
    {
        var sum = 0;
        if (LifeProfessionInfo.Find(GetProduceProfessionId(proto.addProfession)) is { } level)
        {
            sum += toExp
                ? BonusFor(proto.id, level.lifemakingExpId, level.lifemakingExpValue)
                : BonusFor(proto.id, level.lifemakingId, level.lifemakingPro);
        }

        foreach (var talent in talents)
        {
            sum += toExp
                ? BonusFor(proto.id, talent.lifemakingExpId, talent.lifemakingExpValue)
                : BonusFor(proto.id, talent.lifemakingId, talent.lifemakingPro);
        }

        foreach (var (_, skill) in mapSkill)
        {
            var row = skill.proto;
            sum += toExp
                ? BonusFor(proto.id, row.lifemakingExpId, row.lifemakingExpValue)
                : BonusFor(proto.id, row.lifemakingId, row.lifemakingPro);
        }

        return sum;
    }

    /// <summary>
    /// The two arrays belong together by position, and only the first match counts. A recipe that
    /// is not listed, or whose place lies beyond the end of bonuses, adds 0.
    /// </summary>
    private static int BonusFor(int produceId, int[] produceIds, int[] bonuses)
    {
        var i = Array.IndexOf(produceIds, produceId);
        return i >= 0 && i < bonuses.Length ? bonuses[i] : 0;
    }

    /// <summary>
    /// Written for the interface alone, so these three are reached only through an IWorkLeader.
    /// </summary>
    int IWorkLeader.Realm => realm;

    bool IWorkLeader.HasItem(int itemId) => itemMgr.IsHaveItem(itemId, 1);

    bool IWorkLeader.HasDone(int eventGroup) => completeEvents.Contains(eventGroup);
}
