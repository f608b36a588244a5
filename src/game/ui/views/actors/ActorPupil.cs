using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>A person as the window knows them, for the world's own rule of who may learn what.</summary>
public sealed class ActorPupil(ActorData actor) : ISkillPupil
{
    public int Realm => actor.realm;

    public int Sex => actor.sex;

    public int Comprehension => actor.attr.ElementAtOrDefault(AttrShowType.attr_wuxin);

    public bool HasRoot(int rootType) => actor.rootType.Contains(rootType);

    public bool HasTalent(int talentId) => actor.talent.Contains(talentId);

    public bool HasSkill(int skillTypeId) =>
        actor.skills.Exists(it => GSSkill.GetIdFromTypeId(it.typeId) == GSSkill.GetIdFromTypeId(skillTypeId));

    public int CountSkills(int category) => actor.skills.Count(it => SkillInfo.Find(it.typeId)?.skillCategory == category);
}
