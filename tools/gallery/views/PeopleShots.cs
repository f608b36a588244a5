/*
 * Describes the photographs of the lists of people, single characters, recruits, role selection
 * and skill tips. Subjects supplies the people, and the lambdas read them when the shot is opened.
 * Only the full recruit list changes the world; Studio starts a new game after it, so the plain
 * list that follows shows the family's own candidates.
 */
using Cangming.Game.Display;
using Cangming.Game.UI.Views;
using Cangming.World;
using static Cangming.Gallery.Subjects;

namespace Cangming.Gallery;

sealed class PeopleShots : IShots
{
    public IEnumerable<Shot> Shots =>
    [
        new(nameof(ActorListView)),
        new(nameof(RoleInfoView)) { Param = () => Scholar },
        new(nameof(RoleInfoView), "leader") { Param = () => Leader },
        new(nameof(RoleInfoView), "longest") { Param = () => Members.MaxBy(it => it.name?.Length) },
        new(nameof(ActorListView), "dispatch") { Param = () => new GameIsland.ShowDipatchActorList(GameScene.Current!.FindIsland(Home.id)!) },
        new(nameof(RecruitView), "full") { Arrange = SendCandidates },
        new(nameof(RecruitView)),
        new(nameof(SelectRoleListView))
        {
            Param = () =>
            {
                SelectRoleListView.SetData([.. Members], null, null);
                // Follows SetData, which supplies the list that the leader is selected from.
                SelectRoleListView.AddSelect(Leader.id);
                return null;
            },
        },
        new(nameof(SkillTipView)) { Show = () => SkillTipView.ShowData(Scholar, Scholar.skills[0]) },
    ];

    private static void SendCandidates(GSWorld world)
    {
        // Switched off before anyone is added, so no candidate arrives while automatic recruiting
        // is on.
        world.playerForce!.ChangeAutoRecruit(false);
        foreach (var start in FamilyStart.configs.Values.SelectMany(it => it.disciple))
        {
            world.AddOutsiderDiscipleActor(world.playerForce, start);
        }
    }
}
