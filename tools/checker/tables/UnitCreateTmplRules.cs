/*
 * Tests the templates in UnitCreateTmpl from which people, monsters and pets are made. Check first
 * has NeverDrawn gather from other tables which rows serve one purpose only; that purpose decides
 * whether a row may be drawn and, for a child, which skills it can learn. Then each row goes
 * through CheckCreature, if it is no person, and CheckSkills. At the end CheckRealms looks from
 * the other side, whether the realms that families and islands ask for have people who start
 * there.
 */
namespace Cangming.Checker.Tables;

static class UnitCreateTmplRules
{
    public static void Check(Content content)
    {
        var never = NeverDrawn(content);
        var characters = content.Rows<CharacterTmpl>().Count();
        foreach (var unit in content.Rows<UnitCreateTmpl>())
        {
            if (unit.characterNum > characters)
            {
                content.Report(unit, nameof(unit.characterNum), $"may be at most the number of rows in CharacterTmpl, {characters}");
            }

            // A stateMax below state is what bars a row from being drawn; Starts and
            // RoleStateRules.OthersLearn go by the same comparison.
            if (never.TryGetValue(unit.id, out var what) && unit.stateMax >= unit.state)
            {
                content.Report(unit, nameof(unit.stateMax), $"must be below state, such as -1: {what} may not be drawn, or other forces recruit it");
            }

            if (unit.eventType != GSConstants.EAT_Role)
            {
                CheckCreature(content, unit);
            }

            // TryGetValue above always runs and leaves what null for a row without a special
            // purpose, so the comparison is then false.
            CheckSkills(content, unit, isChild: what == Child);
        }

        foreach (var family in content.Rows<FamilyTmpl>())
        {
            // Of each group of three, the first number is the realm and the last the most people.
            // Chunk may leave a shorter group at the end, for which [^1] still finds an entry.
            CheckRealms(content, family, nameof(family.godswornCreateRules), family.godswornCreateRules.Chunk(3).Select(group => (group[0], group[^1])));
        }

        foreach (var island in content.Rows<IslandTmpl>())
        {
            // The groups have four numbers here, but the first and the last mean the same as
            // above.
            CheckRealms(content, island, nameof(island.supplementManpower), island.supplementManpower.Chunk(4).Select(group => (group[0], group[^1])));
        }
    }

    /// <summary>
    /// Serves as text in the report and as the mark by which Check knows a child, so both places
    /// must use this constant.
    /// </summary>
    private const string Child = "a child";

    /// <summary>The rows that are for one purpose only, and for which.</summary>
    private static Dictionary<int, string> NeverDrawn(Content content)
    {
        // The order settles which purpose wins: TryAdd keeps an earlier entry, while the last loop
        // overwrites it. A row that is used both for a child and for rebirth stays a child, but a
        // monster is a monster whatever else names it.
        var rows = new Dictionary<int, string> { [0] = "the founder" };
        // The pattern takes only full groups of four that begin with 0, so a short rest is dropped
        // and call[1] and call[2] exist. call[1] is the row of UnitCreateTmpl; 2 in call[2] marks
        // a child.
        foreach (var call in content.Rows<EventTmpl>().SelectMany(happening => happening.execFunc.Chunk(4)).Where(call => call is [0, _, _, _]))
        {
            rows.TryAdd(call[1], call[2] == 2 ? Child : "somebody whom an event brings");
        }

        foreach (var realm in content.Rows<RoleState>().Where(realm => realm.reincarnationTemplate > 0))
        {
            rows.TryAdd(realm.reincarnationTemplate, "somebody reborn");
        }

        foreach (var unit in content.Rows<UnitCreateTmpl>().Where(unit => unit.eventType != GSConstants.EAT_Role))
        {
            rows[unit.id] = "a monster or pet";
        }

        return rows;
    }

    private static void CheckCreature(Content content, UnitCreateTmpl unit)
    {
        if (unit.mosterName.Length == 0)
        {
            content.Report(unit, nameof(unit.mosterName), "must be filled for monsters and pets");
        }

        if (unit.monsterRes == 0)
        {
            content.Report(unit, nameof(unit.monsterRes), "must be a model for monsters and pets");
        }

        if (unit.monsterHead == 0)
        {
            content.Report(unit, nameof(unit.monsterHead), "must be an icon for monsters and pets");
        }
    }

    private static void CheckSkills(Content content, UnitCreateTmpl unit, bool isChild)
    {
        // A child is held to realm 1 at most: a state of 5 counts as 1, and 0 stays 0.
        var realm = isChild ? Math.Min(unit.state, 1) : unit.state;
        foreach (var (column, ids) in new[] { (nameof(unit.ownSkill), unit.ownSkill), (nameof(unit.bornSkillId), unit.bornSkillId) })
        {
            // OfType drops the nulls of ids that have no row, so only skills that exist are
            // judged.
            foreach (var skill in ids.Select(id => content.Find<SkillInfo>(id)).OfType<SkillInfo>())
            {
                if (skill.comprehension > 0 || skill.skillState > realm)
                {
                    content.Report(unit, column, $"{content.NameOf(skill)} must have comprehension 0 and a skillState of at most {realm}, or it can't be learnt here");
                }

                // Only bornSkillId is bound to methods; ownSkill must be free to hold the fight
                // skill asked for below.
                if (column == nameof(unit.bornSkillId) && skill.skillCategory != 1)
                {
                    content.Report(unit, column, $"must be methods, with skillCategory 1; {content.NameOf(skill)} is none");
                }
            }
        }
        // One basic attack in ownSkill is enough, and one in bornSkillId does not count. If
        // SkillInfo was not read, none could be found and each unit would be reported, so the test
        // is skipped.
        if (content.TableOf<SkillInfo>().IsRead && !unit.ownSkill.Any(id => content.Find<SkillInfo>(id) is { } skill && SkillInfoRules.IsBasicAttack(skill)))
        {
            content.Report(unit, nameof(unit.ownSkill),
                "must hold a basic attack: a fight skill with skillType 1, one stage, targetLimit 128, skillDistance 1000, and no skillCd, costs or conditions");
        }
    }

    /// <summary>New people start at their row's own realm, so each realm asked for needs a row that starts there.</summary>
    private static void CheckRealms(Content content, object row, string column, IEnumerable<(int Realm, int Most)> groups)
    {
        // Without the people each realm would seem to be missing, and the families and islands
        // would be blamed for it.
        if (!content.TableOf<UnitCreateTmpl>().IsRead)
        {
            return;
        }

        // A group with a most of 0 asks for nobody and needs no row. If only realm 1 has people,
        // the groups (1, 5), (3, 2), (3, 4) and (4, 0) leave just 3, named once.
        var missing = groups.Where(group => group.Most > 0 && !content.Rows<UnitCreateTmpl>().Any(unit => Starts(unit, group.Realm)))
            .Select(group => group.Realm).Distinct().ToList();
        if (missing.Count > 0)
        {
            content.Report(row, column, $"UnitCreateTmpl must have a person with this state and a weight for each realm that a group begins with; {string.Join(", ", missing)} has none");
        }
    }

    private static bool Starts(UnitCreateTmpl unit, int realm) =>
        unit.eventType == GSConstants.EAT_Role && unit.state == realm && unit.stateMax >= realm && unit.weight > 0;
}
