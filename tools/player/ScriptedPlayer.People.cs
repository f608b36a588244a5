using vrel.game.actor;
using vrel.game.produce;

namespace Cangming.Player;

/// <summary>Who comes, who leads, who marries, and what people learn.</summary>
partial class ScriptedPlayer
{
    private const int Adult = 18;
    private const int MarriageFund = 20_000;
    private const int HeadOfOffice = 1;
    private const int Heads = 3;
    private const int Candidates = 12;

    /// <summary>Takes everybody in while there is reiki at home.</summary>
    private void AnswerCandidates()
    {
        if (copy.Force.autoRecruit)
        {
            window.Ask(new C2S_ChangeAutoRecruit { auto = false });
        }

        foreach (var candidate in copy.Actors.Values.Where(it => it.forceId == family && it.islandId == 0).ToArray())
        {
            var isFamily = candidate.mother != 0 || candidate.father != 0;
            window.Ask(new C2S_RecruitActor { actorId = candidate.id, agree = isFamily || Home is { reiki: > 0 } });
        }
    }

    private void Appoint()
    {
        if (!copy.Force.autoEquip)
        {
            window.Ask(new C2S_ActorChangeAutoEquip { auto = true });
        }

        ActorData[] best = [.. Members.Where(static it => it.type == GSConstants.EAT_Role).OrderByDescending(it => it.realm).ThenByDescending(it => it.exp)];
        foreach (var elder in best.Take(Heads).Where(it => it.position != HeadOfOffice))
        {
            window.Ask(new C2S_ActorChangePosition { actorId = elder.id, position = HeadOfOffice });
        }

        if (isCareful)
        {
            // Who is quick to learn has the longer way before him.
            best = [.. best.Take(Candidates).OrderByDescending(static it => Attribute(it, AttrShowType.attr_exp_addition))];
        }

        if (Array.Find(best, it => it.id != copy.Force.actorLeaderId && it is { rank: > 0, type: GSConstants.EAT_Role }) is { } heir && copy.Force.nextLeaderId != heir.id)
        {
            window.Ask("GS.SettingForce", new ForceSettingData { nextLeaderId = heir.id });
        }
    }

    /// <summary>Most find each other; the player helps the gifted.</summary>
    private void Marry()
    {
        if (isThrifty || Spare < MarriageFund)
        {
            return;
        }

        ActorData[] single = [.. Members.Where(it => it is { spouse: 0, type: GSConstants.EAT_Role, age: >= Adult }).OrderByDescending(it => it.flair)];
        foreach (var man in single.Where(it => it.sex == GSConstants.ES_Man))
        {
            if (Array.Find(single, it => it.sex == GSConstants.ES_Woman && Math.Abs(it.age - man.age) < 20 && !AreKin(man, it)) is { } woman)
            {
                window.Ask("GS.AssignMarriage", new AssignMarriage { man = man.id, women = woman.id });
                return;
            }
        }
    }

    private static bool AreKin(ActorData a, ActorData b) =>
        a.mother == b.id || a.father == b.id || b.mother == a.id || b.father == a.id
        || (a.mother != 0 && a.mother == b.mother) || (a.father != 0 && a.father == b.father);

    /// <summary>Every book goes on offer in the scripture pavilion; the leader reads what the pavilion has no place for.</summary>
    private void Teach()
    {
        foreach (var book in copy.Force.items.Where(it => ItemTmpl.Find(it.itemTmplId) is { skillId: > 0 }).ToArray())
        {
            var skill = ItemTmpl.Find(book.itemTmplId)!.skillId;
            if (copy.Force.skillLearnData.Exists(it => it.skills.Contains(skill)))
            {
                continue;
            }

            var group = copy.Force.skillLearnData.FindIndex(it => it.skills.Count < GSConstants.MaxSkillLearn);
            if (group >= 0)
            {
                window.Ask(new C2S_AddSkillLearn { group = group, itemId = book.id });
            }
            else
            {
                window.Ask(new C2S_LearnSkill { actorId = copy.Force.actorLeaderId, itemId = book.id });
            }
        }
    }

    /// <summary>Whose head is full of lesser methods gives one up for a book that the next great break-through asks for.</summary>
    private void MakeRoomForMethods()
    {
        foreach (var pupil in Members.Where(static it => it is { type: GSConstants.EAT_Role, learnSkillTypeId: 0 }).ToArray())
        {
            var needed = RoleState.configs.Values.Where(it => it.id >= pupil.realm && it.needSkillId > 0).MinBy(static it => it.id)?.needSkillId ?? 0;
            SkillInfo[] methods = [.. MethodsOf(pupil)];
            if (Array.Exists(methods, it => it.skillQuality >= needed)
                || copy.Force.items.Find(it => SkillInfo.Find(ItemTmpl.Find(it.itemTmplId)!.skillId) is { reloRoot: [], comprehension: 0 } skill
                    && skill.skillQuality >= needed && skill.skillState <= pupil.realm) is not { } book)
            {
                continue;
            }

            if (methods.Length >= GSConstants.MaxGongfaSkill)
            {
                window.Ask(new C2S_RemoveSkill { actorId = pupil.id, skillId = GSSkill.GetIdFromTypeId(methods.MinBy(static it => it.skillScore)!.id) });
            }

            window.Ask(new C2S_LearnSkill { actorId = pupil.id, itemId = book.id });
        }
    }
}
