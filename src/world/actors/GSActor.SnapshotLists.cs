/*
 * Copies an actor's collections into an ActorData, which is either the full record that
 * GetSnapData builds or syncData, the record of changes. Apart from PutBelongings, the methods
 * empty their list before filling it, so several calls before one send leave just the latest
 * state. They also accept null, which lets callers pass syncData without checking whether the
 * actor has one.
 */
namespace Cangming.World;

/// <summary>The lists of an actor's records. They always go out whole; without a record nothing happens.</summary>
partial class GSActor
{
    internal void PutChildren(ActorData? data) => Put(data?.GetChildren(true), children);

    internal void PutTalents(ActorData? data) => PutIds(data?.GetTalent(true), talents, static it => it.id);

    internal void PutBloodTalents(ActorData? data) => PutIds(data?.GetBloodTalents(true), bloodTalents, static it => it.id);

    internal void PutCharacters(ActorData? data) => PutIds(data?.GetCharacters(true), characters, static it => it.id);

    internal void PutCompleteEvents(ActorData? data) => Put(data?.GetCompleteEvents(true), completeEvents);

    internal void PutRoot(ActorData? data)
    {
        if (data != null)
        {
            data.root = root;
            // Keys and values come out in the same order, so equal positions in the two lists
            // belong together.
            Put(data.GetRootType(true), rootAttr.Keys);
            Put(data.GetRootValue(true), rootAttr.Values);
        }
    }

    internal void PutProfessions(ActorData? data)
    {
        // The two arrays are matched by position: the experience at index 2 belongs to the
        // profession at index 2.
        Put(data?.GetProduceProfessionId(true), produceProfessionId);
        Put(data?.GetProduceProfessionExp(true), produceProfessionExp);
    }

    internal void PutBloods(ActorData? data)
    {
        if (data == null)
        {
            return;
        }

        data.ClearBloods();
        // The flag is raised before the loop, so it is set even for an actor without bloods, whose
        // list is then empty.
        data.AddMaskFlag(ActorData._FLAG_BLOODS);
        foreach (var (bloodId, purity) in bloods)
        {
            var blood = data.AddNewToBloods();
            blood.tmplId = Narrow.ToShort(bloodId);
            blood.value = Narrow.ToShort(purity);
        }
    }

    internal void PutBuffs(ActorData? data)
    {
        if (data == null)
        {
            return;
        }

        data.ClearBuffs();
        var buffs = data.GetBuffs(true);
        foreach (var buff in mapBuff.Values)
        {
            buffs.Add(buff.GetSnapData());
        }
    }

    /// <summary>
    /// Nothing is cleared here, so the record must be a fresh one, as in GetSnapData; a second call
    /// would list everything twice.
    /// </summary>
    private void PutBelongings(ActorData data)
    {
        var items = data.GetItems(true);
        foreach (var item in itemMgr.mapBag.Values)
        {
            items.Add(item.GetSnapData());
        }

        var equips = data.GetEquips(true);
        foreach (var item in itemMgr.mapEquip.Values)
        {
            equips.Add(item.GetSnapData());
        }

        var skills = data.GetSkills(true);
        foreach (var skill in mapSkill.Values)
        {
            skills.Add(skill.GetSnapData());
        }

        // Fight skills join the same list, behind the ordinary ones.
        foreach (var skill in mapFightSkill.Values)
        {
            skills.Add(skill.GetSnapData());
        }
    }

    private static void Put(List<int>? target, IEnumerable<int> values)
    {
        target?.Clear();
        target?.AddRange(values);
    }

    /// <summary>
    /// With no target the loop still runs but adds nothing.
    /// </summary>
    private static void PutIds<T>(List<int>? target, List<T> rows, Func<T, int> idOf)
    {
        target?.Clear();
        foreach (var row in rows)
        {
            target?.Add(idOf(row));
        }
    }
}
