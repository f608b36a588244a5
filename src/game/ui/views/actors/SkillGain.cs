using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>How fast a person practises a skill, and what helps.</summary>
public readonly record struct SkillGain(int Talent, int Building, int Comprehension, int Points)
{
    private const int Whole = 10000;

    public static SkillGain Of(ActorData actor, SkillData skill)
    {
        var talent = actor.talent.Select(RoleTalent.Find).OfType<RoleTalent>().Where(it => Helps(it, skill)).Sum(it => it.skillSpeedValue);
        var building = GetBuildingBonus(actor);
        var comprehension = actor.attr.ElementAtOrDefault(AttrShowType.attr_wuxin);
        var gain = (RoleState.Find(actor.realm)?.skillAddExp ?? 0) * (comprehension + building) / 100;
        return new SkillGain(talent, building, comprehension, (int)(GetShare(actor, skill, gain) * (1 + (float)talent / Whole)));
    }

    private static bool Helps(RoleTalent talent, SkillData skill) => talent.skillSpeedId switch
    {
        [] or [0, ..] => false,
        [-1, ..] => true,
        var skills => skills.Contains(GSSkill.GetIdFromTypeId(skill.typeId)),
    };

    private static int GetShare(ActorData actor, SkillData skill, int gain)
    {
        var (majors, minors) = (actor.skills.Count(it => it.state == GSSkill.ESST_Major), actor.skills.Count(it => it.state == GSSkill.ESST_Minor));
        var major = majors == 0 ? 0 : minors == 0 ? gain : (int)(gain * GSActor.MajorShare);
        return skill.state switch
        {
            GSSkill.ESST_Major => major,
            GSSkill.ESST_Minor when minors > 0 => (gain - major) / minors,
            _ => 0,
        };
    }

    private static int GetBuildingBonus(ActorData actor)
    {
        if (actor.state is < GSConstants.EAST_BuildWorkStart or > GSConstants.EAST_BuildWorkEnd)
        {
            return 0;
        }

        var work = DataPool.Instance.TryGetIslandData(actor.islandId)?.builds.Find(
            it => BuildingKind.Of(it.typeId) == actor.state && it.produces.Count > 0 && it.produces[0].actorId.Contains(actor.id));
        return work is null ? 0 : BuildingInfo.Find(work.typeId)?.skillsAdd ?? 0;
    }
}
