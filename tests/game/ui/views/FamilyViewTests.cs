/*
 * Checks the windows about the family's people: the heir and the head, arranged marriages, the
 * roster and the list of buffs. The constructor adds the head, a woman with id 1, and prepares the
 * list from which people are picked. Tests change actors or the force while a window is open and
 * then compare its texts, or the static lists behind ActorListView and RoleListView, which Offered
 * and Listed read as ids. As those lists are static, they show the latest opening only.
 */
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.Tests.Journeys;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;
using vrel.game;

namespace Cangming.Game.Tests.UI;

public sealed class FamilyViewTests : IDisposable
{
    private readonly TestFamily family = new();

    public FamilyViewTests()
    {
        // Her rank 1 and father 90 are what the marriage test plays against: men who differ in the
        // one or share the other drop out once she is chosen.
        family.AddActor(1, "林清月", it => (it.sex, it.rank, it.age, it.father, it.faceValue) = (2, 1, 30, 90, 1));
        family.Prepare<ActorListView>();
    }

    private static IEnumerable<int> Offered => ActorListView.showActorList.Select(it => it.id);

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void The_heir_is_a_member_at_home_and_is_shown_while_they_live()
    {
        family.AddActor(2, "甲", it => (it.faceValue, it.age) = (2, 30));
        family.AddActor(3, "乙");
        family.AddActor(4, "候选", it => it.islandId = 0);
        family.AddActor(5, "灵兽", it => it.type = GSConstants.EAT_Pet);
        var view = family.Open<FamilyView>();
        family.Click("指定继任");
        // Missing are the head herself, actor 4, who has no island, and 5, a pet.
        Assert.Equal([2, 3], Offered);
        GameUI.CloseView(nameof(ActorListView));

        var heir = view.GetVisualDescendants().OfType<ForceDataAttrLabel>()
            .Single(it => it.dataType == ForceDataAttrLabel.DataType.nextLeaderId);
        family.ChangeForce(it => it.nextLeaderId = 3);
        Assert.Contains("乙", heir.Text);
        // The force still names 3 as its heir at this point, so the label has to react to the
        // death itself and not only to a change of heir.
        family.ChangeActor(3, it => it.dead = 1);
        Assert.Equal("无", heir.Text);

        var face = view.leaderActorAvatar.partIcons[0].Sprite;
        family.ChangeActor(1, it => it.dead = 1);
        family.ChangeForce(it => it.actorLeaderId = 2);
        // A second avatar that shows actor 2 gives the face to compare with, so the test needs no
        // knowledge of which sprite belongs to which face.
        var expected = new ActorAvatarImage();
        expected.Show(2);
        Assert.NotSame(face, view.leaderActorAvatar.partIcons[0].Sprite);
        Assert.Same(expected.partIcons[0].Sprite, view.leaderActorAvatar.partIcons[0].Sprite);
    }

    [AvaloniaFact]
    public void The_years_of_the_head_pass_while_one_looks()
    {
        // The label reckons with the world's time, which the scene holds, so a scene has to exist
        // before the view opens.
        GameScene.InitSceneScript(SceneManager.LoadScene("1"), SceneTmpl.Find(1));
        var served = family.Open<FamilyView>().GetVisualDescendants().OfType<ForceDataAttrLabel>()
            .Single(it => it.dataType == ForceDataAttrLabel.DataType.leaderServedTime);
        Assert.Equal("族长在位不足1年", served.Text);
        GameScene.Current!.InitWorldData(new WorldData { worldTime = 2 * GSWorld.PeriodsOfYear });
        TestFamily.Pass();
        Assert.Equal("族长在位2年", served.Text);
    }

    [AvaloniaFact]
    public void Only_those_are_offered_who_may_marry_the_other_side()
    {
        // Their place in the array gives their ids: 13 is too young, 14 married, 15 a father, 16
        // without an island and 17 a pet.
        Action<ActorData>[] men =
        [
            _ => { }, it => it.rank = 2, it => it.father = 90, it => it.age = 17, it => it.spouse = 50, it => it.children.Add(51),
            it => it.islandId = 0, it => it.type = GSConstants.EAT_Pet,
        ];
        foreach (var (i, change) in men.Index())
        {
            // Added delegates run in order, so the change comes after the age of 18 and can
            // override it, as the entry with 17 does.
            family.AddActor(10 + i, "某", (it => it.age = 18) + change);
        }

        var marriage = family.Open<FamilyView>().assignMarriagePanel;
        family.Click("指婚");
        family.Click(marriage.manBtn);
        // With no bride chosen yet, rank and father cannot rule anyone out, so 11 and 12 are still
        // offered.
        Assert.Equal([10, 11, 12], Offered);
        GameUI.CloseView(nameof(ActorListView));

        family.Click(marriage.womenBtn);
        family.Click(family.Window.Find<ActorListPanelItem>()!);
        family.Click(marriage.manBtn);
        // Beside the chosen bride, 11 drops out because his rank is 2 against her 1, and 12
        // because he has the same father, 90.
        Assert.Equal([10], Offered);
    }

    [AvaloniaFact]
    public void A_wedding_needs_the_stones_and_two_who_are_alive()
    {
        var marriage = family.Open<FamilyView>().assignMarriagePanel;
        family.Click("指婚");
        // The stones are checked before the couple: nobody is chosen yet, but the refusal speaks
        // of money. With exactly 5000 the check passes, and the woman is missed before the man.
        TestFamily.Force.money = 4999;
        Assert.Equal("灵石不足5000,无法指婚!", Refusal());
        TestFamily.Force.money = 5000;
        Assert.Equal("结婚缺少女方!", Refusal());

        marriage.SetWomanActor(DataCache.Instance.TryGetActor(1));
        marriage.SetManActor(family.AddActor(2, "甲"));
        // He dies while already in his place, so the press must treat him as absent.
        family.ChangeActor(2, it => it.dead = 1);
        Assert.Equal("结婚缺少男方!", Refusal());
        Assert.Empty(family.Sent);

        string? Refusal()
        {
            family.Click("结为道侣");
            return family.Window.TakeMessage();
        }
    }

    [AvaloniaFact]
    public void The_roster_follows_who_comes_and_goes()
    {
        family.AddActor(2, "甲", it => it.realm = 11);
        family.AddActor(3, "乙", it => it.realm = 30);
        family.AddActor(4, "候选", it => (it.islandId, it.realm) = (0, 12));
        family.Prepare<RoleInfoView>();
        var view = family.Open<RoleListView>();
        // The roster opens by falling realm, 30, 11 and then the head; 4 is neither listed nor
        // counted, for want of an island.
        Assert.Equal([3, 2, 1], Listed());
        Assert.Equal(["全部 3人", "炼气 1人", "筑基 1人", "金丹 0人", "元婴 0人", "化神以上 1人"], view.selectTabView.InitTabItems().Select(it => it.Content));

        family.Click(view.selectTabView.GetTabItem(2)!);
        family.ChangeActor(4, it => it.islandId = TestFamily.Home);
        // Whoever joins while the roster is open goes to the end: 4 has realm 12 and still stands
        // below 2 with 11. The head does the same when her realm becomes 12.
        Assert.Equal([2, 4], Listed());
        family.ChangeActor(4, it => it.dead = 1);
        family.ChangeActor(1, it => it.realm = 12);
        Assert.Equal([2, 1], Listed());
        Assert.Equal("筑基 2人", view.selectTabView.GetTabItem(2)!.Content);
        family.Click(view.roleListView.GetItemControl(0)!);
        Assert.Equal(2, family.Window.Find<RoleInfoView>().FindDescendantOfType<ActorDataPanel>()!.mActorDataId);
    }

    [AvaloniaFact]
    public void An_islands_roster_has_strangers_too_and_lasts_for_one_opening()
    {
        family.AddActor(2, "外人", it => (it.forceId, it.islandId) = (9, 42));
        var view = family.Open<RoleListView>("42");
        Assert.Equal([2], Listed());
        // Opened without an argument, the roster must forget island 42 and return to the family's
        // own people. An argument that is no number leaves the view closed.
        family.Open<RoleListView>();
        Assert.Equal([1], Listed());
        family.Open<RoleListView>("x");
        Assert.False(view.IsOpened);
    }

    [AvaloniaFact]
    public void Buffs_without_a_row_are_left_out_and_the_rest_outlast_their_bearer()
    {
        Assert.False(family.Open<BuffView>().IsOpened);
        // Id -1 has no row in the table, so two nodes remain of three buffs, in the order in which
        // they were added. They are read after the bearer's death, so the open view must not lose
        // them with the actor.
        var view = family.Open<BuffView>(family.AddActor(2, "甲", it => Array.ForEach([1002, -1, 1001], id => it.AddNewToBuffs().tmplId = id)));
        family.ChangeActor(2, it => it.dead = 1);
        Assert.Equal(
            [BuffInfo.Find(1002)!.name, BuffInfo.Find(1001)!.name],
            Enumerable.Range(0, view.buffContent.ItemCount).Select(it => ((BuffNode)view.buffContent.GetItemControl(it)!).name.Text));
    }

    private static IEnumerable<int> Listed() => RoleListView.actorList.Select(it => it.id);
}
