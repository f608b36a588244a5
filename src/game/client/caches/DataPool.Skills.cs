/*
 * Changes skills in the list on each cached actor's record and tells listeners of it. A skill is
 * recognised by the id that GSSkill derives from its typeId, not by the typeId itself. Updates and
 * removals for an actor that is not cached do nothing.
 */
using Cangming.World;

namespace Cangming.Game.Client;

/// <summary>Skills, which lie with those who know them.</summary>
partial class DataPool
{
    public interface ISkillListener
    {
        void OnUpdated(SkillData data);

        void OnRemove(SkillData data);
    }

    private readonly Listeners<ISkillListener> skillListeners = new();

    public void AddSkillListener(ISkillListener listener) => skillListeners.Add(listener);

    public void RemoveSkillListener(ISkillListener listener) => skillListeners.Remove(listener);

    public List<SkillData>? TryGetSkillList(int actorId) => TryGetActorData(actorId)?.GetSkills(true);

    /// <summary>
    /// A skill without a SkillInfo row compares as null, which is never at least the quality asked
    /// for.
    /// </summary>
    public static bool IsHaveQualitySkill(ActorData actor, int quality) =>
        actor.skills.Exists(it => SkillInfo.Find(it.typeId)?.skillQuality >= quality);

    public void TryUpdateSkill(SkillData data)
    {
        if (TryGetSkillList(data.actorId) is not { } skills)
        {
            return;
        }

        // A record with another typeId but the same derived id updates the known skill instead of
        // adding a second.
        if (Find(skills, GSSkill.GetIdFromTypeId(data.typeId)) is { } skill)
        {
            skill.Update(data);
            skill.AddFlagsOf(data);
        }
        else
        {
            skills.Add(data);
        }

        OnSkillDataUpdated(data);
    }

    /// <summary>
    /// Expects the derived id, not a typeId. Listeners hear only if the skill was there, and get
    /// the removed record.
    /// </summary>
    public void RemoveSkill(int actorId, int skillId)
    {
        if (TryGetSkillList(actorId) is { } skills && Find(skills, skillId) is { } skill)
        {
            skills.Remove(skill);
            OnSkillDataRemove(skill);
        }
    }

    private static SkillData? Find(List<SkillData> skills, int skillId) =>
        skills.Find(it => GSSkill.GetIdFromTypeId(it.typeId) == skillId);

    private void OnSkillDataUpdated(SkillData data) => skillListeners.Tell(it => it.OnUpdated(data));

    private void OnSkillDataRemove(SkillData data) => skillListeners.Tell(it => it.OnRemove(data));
}
