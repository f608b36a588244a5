using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;
using vrel.game;
using vrel.game.actor;
using vrel.game.produce;

namespace Cangming.Game.Tests.UI;

public sealed class PersonTests : IDisposable
{
    private const int FirstMethod = 100101;

    private readonly TestFamily family = new();

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void Looking_at_people_changes_nothing_and_each_switch_tells_once()
    {
        var leader = family.AddActor(1, "林清月", it => (it.autoEquip, it.autoProfessionLvUp, it.isAttention) = (true, true, true));
        family.AddActor(2, "林阿满");
        var view = family.Open<RoleInfoView>(leader);
        GameUI.OpenView(nameof(RoleInfoView), "2");
        GameUI.OpenView(nameof(RoleInfoView), leader);
        TestFamily.Pass();
        Assert.Empty(family.Sent);
        Assert.False(view.btnKickOut.IsVisible);

        family.Click(view.autoEquipToggle);
        var request = Assert.Single(family.Asked<C2S_ActorChangeAutoEquip>());
        Assert.Equal((1, false), (request.actorId, request.auto));
    }

    [AvaloniaFact]
    public void Others_are_looked_at_but_not_commanded()
    {
        var stranger = family.AddActor(7, "卫长风", it => (it.forceId, it.islandId) = (5, 40));
        stranger.skills.Add(new SkillData { typeId = FirstMethod, actorId = 7 });
        var view = family.Open<RoleInfoView>(stranger);
        Assert.Equal((false, false, true), (view.commands.IsVisible, view.own.IsVisible, view.npc.IsVisible));
        Assert.Equal(1, view.gongfaTrans.Children.Count(it => it.IsHitTestVisible));
        Assert.False(GameUI.FindView<RoleInfoView>()!.OnBeforeOpen("8"));

        var pet = family.AddActor(8, "踏浪", it => (it.forceId, it.type, it.realm) = (5, GSConstants.EAT_Pet, RoleState.configs.Values.First(row => row.needSkillId > 0).id));
        view = family.Open<RoleInfoView>(pet);
        Assert.Equal((false, false), (view.nameBtn.IsVisible, view.lvProbBtn.IsVisible));
    }

    [AvaloniaFact]
    public void The_world_is_asked_anew_about_each_stranger_one_steps_to()
    {
        ActorListView.showActorList.Clear();
        ActorListView.showActorList.AddRange(new[] { 7, 8 }.Select(id => family.AddActor(id, $"卫{id}", it => (it.forceId, it.islandId) = (5, 40))));
        var view = family.Open<RoleInfoView>(ActorListView.showActorList[0]);
        family.Click("下一位");
        Assert.Equal([8], family.Asked<C2S_LookActor>().Select(it => it.actorId));

        var openings = 0;
        view.PropertyChanged += (_, change) => openings += change.Property == Visual.IsVisibleProperty ? 1 : 0;
        GameApp.Instance.OnMessage("S2C_LookActor", new S2C_LookActor { actorId = 8 });
        Assert.Equal((8, 0), (view.actorDataPanel.Data!.id, openings));
    }

    [AvaloniaFact]
    public void Who_is_stepped_to_is_shown_as_they_are_now()
    {
        var first = family.AddActor(1, "林清月");
        var second = family.AddActor(2, "林阿满", it => it.age = 176);
        ActorListView.LeaveList([first, new ActorData { id = 2, name = "林阿满", age = 170 }]);
        var view = family.Open<RoleInfoView>(first);
        family.Click("下一位");
        Assert.Same(second, view.actorDataPanel.Data);
    }

    [AvaloniaFact]
    public void An_answer_about_somebody_else_comes_too_late()
    {
        ActorListView.showActorList.Clear();
        ActorListView.showActorList.AddRange(new[] { 7, 8, 9 }.Select(id => family.AddActor(id, $"卫{id}", it => (it.forceId, it.islandId) = (5, 40))));
        var view = family.Open<RoleInfoView>(ActorListView.showActorList[0]);
        family.Click("下一位");
        family.Click("下一位");
        Answer(8);
        Assert.Equal(9, view.actorDataPanel.Data!.id);
        RoleInfoView.Look(7);
        Answer(7);
        Assert.Equal(7, view.actorDataPanel.Data.id);

        family.Click("下一位");
        view.Close();
        Answer(8);
        Assert.False(view.IsOpened);

        static void Answer(int id) => GameApp.Instance.OnMessage("S2C_LookActor", new S2C_LookActor { actorId = id });
    }

    [AvaloniaFact]
    public void Talents_characters_and_bloodlines_follow_what_happens()
    {
        var (talent, character, blood) = (RoleTalent.configs.Values.First(), CharacterTmpl.configs.Values.First(), BloodTmpl.configs.Values.First());
        var view = family.Open<RoleInfoView>(family.AddActor(1, "林清月"));
        Assert.Empty(Traits());
        family.ChangeActor(1, it => it.GetTalent(true).Add(talent.id));
        family.ChangeActor(1, it => it.GetCharacters(true).Add(character.id));
        family.ChangeActor(1, it => it.familyBlood = (byte)blood.id);
        Assert.Equal([talent.name, character.name, $"{blood.name}(血脉稀薄)"], Traits());

        IEnumerable<object?> Traits() => view.GetVisualDescendants().OfType<TraitLabel>().Where(it => it.IsEffectivelyVisible).Select(it => it.Content);
    }

    [AvaloniaFact]
    public void Whoever_is_sent_away_takes_all_along_and_the_player_is_told()
    {
        var leader = family.AddActor(1, "林清月");
        var view = family.Open<RoleInfoView>(family.AddActor(2, "林阿满"));
        Assert.Equal("你确定要逐出弟子[林阿满]吗?", Question());
        view.SetActor(family.AddActor(3, "林小舟", it => it.AddNewToEquips().itemTmplId = 1));
        Assert.StartsWith("你确定要逐出弟子[林小舟]吗?\n", Question());

        string? Question()
        {
            family.Click("逐出");
            var text = AppGUI.Instance.MessageBoxView.content.Text;
            family.Click("取消");
            return text;
        }
    }

    [AvaloniaTheory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void An_advert_is_offered_only_while_it_still_helps(int seen, bool isOffered)
    {
        family.Open<RoleInfoView>(family.AddActor(1, "林清月", it => it.adVideoBuffNum = seen));
        family.Click("看广告助修炼");
        Assert.Equal(isOffered, AppGUI.Instance.MessageBoxView.IsVisible);
    }

    [AvaloniaFact]
    public void The_wheel_gives_nobody_an_office()
    {
        TestFamily.Force.positions.AddRange(new[] { "长老", "执事" }.Select(name => new PositionData { name = name }));
        var view = family.Open<RoleInfoView>(family.AddActor(1, "林清月"));
        family.Window.Choose(view.positionDropdown, "长老");
        Assert.Single(family.Asked<C2S_ActorChangePosition>());
        family.Window.MouseWheel(family.Window.MiddleOf(view.positionDropdown), new Vector(0, -1));
        Assert.Empty(family.Sent);

        // The list is closed before the view.
        family.Click(view.positionDropdown);
        family.Window.KeyPressQwerty(PhysicalKey.Escape, RawInputModifiers.None);
        Assert.Equal((false, true), (view.positionDropdown.IsDropDownOpen, view.IsOpened));
    }

    [AvaloniaFact]
    public void The_list_that_was_open_last_is_stepped_through()
    {
        var people = Enumerable.Range(1, 3).Select(i => family.AddActor(i, $"弟子{i}", it => it.realm = 10 - i)).ToList();
        family.Open<ActorListView>();
        var view = family.Open<RoleInfoView>(people[1]);
        var shown = new[] { "下一位", "下一位", "上一位", "上一位", "上一位" }.Select(it =>
        {
            family.Click(it);
            return view.actorDataPanel.Data!.id;
        });
        Assert.Equal([3, 3, 2, 1, 1], shown);
    }

    [AvaloniaFact]
    public void Each_list_leads_on_to_its_own_people()
    {
        foreach (var id in new[] { 1, 2, 3 })
        {
            family.AddActor(id, $"弟子{id}", it => (it.realm, it.flair) = (id, (short)(9 - id)));
            family.AddActor(id + 10, $"来客{id}", it => (it.realm, it.islandId) = (id, 0));
        }

        var view = family.Prepare<RoleInfoView>();
        var people = family.Open<ActorListView>();
        people.dropdown.SelectedIndex = 7;
        var roster = family.Open<RoleListView>();
        family.Click(roster.roleListView.GetItemControl(0)!);

        // The list below follows the family, and leaves the roster's alone.
        family.AddActor(4, "新人");
        Assert.Equal([3, 2, 1], Leaf());

        var gate = family.Open<RecruitView>();
        family.ClickAt(((RecruitRoleNode)gate.roleListView.GetItemControl(0)!).link.TranslatePoint(new Point(9, 9), family.Window)!.Value);
        Assert.Equal([13, 12, 11], Leaf());

        gate.Close();
        roster.Close();
        family.Click(people.actorList.GetItemControl(0)!);
        Assert.Equal([1, 2, 3], Leaf());

        int[] Leaf()
        {
            List<int> met = [view.actorDataPanel.Data!.id];
            for (var i = 0; i < 2; i++)
            {
                family.Click("下一位");
                met.Add(view.actorDataPanel.Data!.id);
            }

            view.Close();
            return [.. met];
        }
    }

    [AvaloniaFact]
    public void What_is_picked_goes_to_whom_it_was_picked_for()
    {
        var pill = ItemTmpl.configs.Values.First(it => it is { type: GSConstants.IT_Medicine, state: [<= 1, ..] });
        var book = ItemTmpl.configs.Values.First(it => it.type == GSConstants.IT_Gongfu && SkillInfo.Find(it.skillId) is { skillState: <= 1, reloRoot: [] or [0, ..], sex: 0, traitId: 0, beforeSkillId: 0, comprehension: 0 });
        family.AddItem(5, pill.id);
        family.AddItem(6, book.id);
        var people = Enumerable.Range(1, 2).Select(i => family.AddActor(i, $"弟子{i}")).ToList();
        family.Open<ActorListView>();
        var view = family.Open<RoleInfoView>(people[0]);
        var items = family.Prepare<SelectItemView>();

        family.Click("服丹");
        Pick();
        Assert.Equal(1, Assert.Single(family.Asked<C2S_UseItem>()).actorId);
        family.Click(view.gongfaTrans.Children[0]);
        Pick();
        Assert.Equal(1, Assert.Single(family.Asked<C2S_LearnSkill>()).actorId);

        void Pick()
        {
            family.Click("下一位");
            Assert.Equal(1, view.actorDataPanel.Data!.id);
            view.SetActor(people[1]);
            family.Click(items.ItemContent.GetItemControl(0)!);
            view.SetActor(people[0]);
        }
    }

    [AvaloniaFact]
    public void A_skill_on_show_outlasts_its_record_and_keeps_a_choice_that_waits()
    {
        var actor = Tell();
        var view = family.Prepare<SkillTipView>();
        SkillTipView.ShowData(actor, actor.skills[0]);
        Tell();
        family.Click("主修");
        Assert.Equal(1, Assert.Single(family.Asked<C2S_SkillChangeState>()).state);

        Change(it => it.exp = 30);
        Assert.StartsWith("30/", view.exp.Text);
        Assert.Equal("主修", Chosen());
        Change(it => it.state = 2);
        Assert.Equal("兼修", Chosen());

        object? Chosen() => view.ToggleGroup.Children.OfType<RadioButton>().Single(it => it.IsChecked == true).Content;

        ActorData Tell() => family.AddActor(1, "林清月", it => it.skills.Add(new SkillData { typeId = FirstMethod, actorId = 1 }));

        void Change(Action<SkillData> change)
        {
            var record = new SkillData { typeId = FirstMethod, actorId = 1 };
            record.ClearAllMaskFlag();
            change(record);
            family.Tell("GS.UpdateSkillData", record);
        }
    }

    [AvaloniaFact]
    public void A_skill_stays_on_show_until_it_is_forgotten()
    {
        var actor = family.AddActor(1, "林清月", it => it.skills.Add(new SkillData { typeId = FirstMethod, actorId = 1 }));
        var view = family.Prepare<SkillTipView>();
        SkillTipView.ShowData(actor, actor.skills[0]);
        family.Click("遗忘");
        family.Click("确认");
        Assert.Equal(1, Assert.Single(family.Asked<C2S_RemoveSkill>()).actorId);
        Assert.True(view.IsEffectivelyVisible);

        family.Tell("S2C_RemoveSkill", new S2C_RemoveSkill { actorId = 1, skillId = GSSkill.GetIdFromTypeId(FirstMethod) });
        Assert.False(view.IsEffectivelyVisible);
    }

    [AvaloniaFact]
    public void A_skill_on_show_follows_its_owner_and_some_are_never_forgotten()
    {
        const int PlainBlow = 200101;
        var actor = family.AddActor(1, "林清月", it => it.skills.Add(new SkillData { typeId = PlainBlow, actorId = 1 }));
        var view = family.Prepare<SkillTipView>();
        SkillTipView.ShowData(actor, actor.skills[0]);
        TestFamily.Pass();
        Assert.Equal((false, "0%"), (view.forget.IsEffectivelyVisible, view.wuxin.Text));

        family.ChangeActor(1, it =>
        {
            it.GetAttr(true).AddRange(actor.attr);
            it.attr[AttrShowType.attr_wuxin] = 70;
        });
        Assert.Equal("70%", view.wuxin.Text);
    }

    [AvaloniaTheory]
    [InlineData("1", 7)]
    [InlineData("0", 0)]
    [InlineData("2", 7)]
    [InlineData("12", 4)]
    [InlineData("122", 4)]
    [InlineData("212", 1)]
    public void One_practises_a_main_skill_most(string states, int points)
    {
        Assert.Equal(10, RoleState.Find(1)!.skillAddExp);
        var actor = new ActorData { realm = 1 };
        actor.attr.AddRange(new int[54]);
        actor.attr[AttrShowType.attr_wuxin] = 70;
        actor.skills.AddRange(states.Select((state, i) => new SkillData { typeId = 200000 + i * 100, state = (byte)(state - '0') }));
        Assert.Equal(points, SkillGain.Of(actor, actor.skills[0]).Points);
    }

    [AvaloniaFact]
    public void Only_books_that_can_be_learnt_are_offered()
    {
        var book = ItemTmpl.configs.Values.First(it => it.type == GSConstants.IT_Gongfu && SkillInfo.Find(it.skillId) is { skillState: > 1, reloRoot: [] or [0, ..], sex: 0, traitId: 0, beforeSkillId: 0 });
        var skill = SkillInfo.Find(book.skillId)!;
        family.AddItem(5, book.id);
        family.AddItem(6, 100011);
        var pupil = family.AddActor(1, "林清月", it =>
        {
            it.realm = skill.skillState;
            it.attr[AttrShowType.attr_wuxin] = skill.comprehension;
        });
        Assert.Equal([5], SkillNode.CheckItemList(pupil).Select(it => it.id));
        pupil.realm--;
        Assert.Empty(SkillNode.CheckItemList(pupil));
        pupil.realm++;
        pupil.skills.Add(new SkillData { typeId = skill.id });
        Assert.Empty(SkillNode.CheckItemList(pupil));
    }
}
