/*
 * Checks the texts, pictures and tooltips that labels and panels derive from actor, island and
 * force data. Each test puts people into a TestFamily, then either calls a label's Show directly
 * or hangs a panel under GameUI's viewRoot and hands it data once with SetData. The panel tests
 * then change the data through the family or DataPool and read the label again without a second
 * SetData, so they also cover which changes reach which label. GameUI, DataPool and AppGUI are
 * shared instances, which is why the family is disposed after each test.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;

namespace Cangming.Game.Tests.UI;

public sealed class LabelTests : IDisposable
{
    private readonly TestFamily family = new();

    public void Dispose() => family.Dispose();

    /// <summary>
    /// One value is written to several fields, and the label's type decides which of them is read.
    /// Percentages are stored in hundredths and cut toward zero: 1234 gives 12%, and -150 gives
    /// -1%, where rounding down would give -2%. Rank 1 and rank -1 share one wording, while 0 has
    /// its own. A type without a text of its own, even the undefined 10005, gives the placeholder
    /// instead of throwing.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(ActorDataAttrLabel.DataType.rank, 0, "客座弟子")]
    [InlineData(ActorDataAttrLabel.DataType.rank, 1, "初代族人")]
    [InlineData(ActorDataAttrLabel.DataType.rank, -1, "初代族人")]
    [InlineData(ActorDataAttrLabel.DataType.rank, 2, "2代弟子")]
    [InlineData(ActorDataAttrLabel.DataType.crit, 1234, "12%")]
    [InlineData(ActorDataAttrLabel.DataType.crit, -150, "-1%")]
    [InlineData(ActorDataAttrLabel.DataType.hp, 120, "120/300")]
    [InlineData(ActorDataAttrLabel.DataType.ageAndLife, 80, "80岁/90岁")]
    [InlineData(ActorDataAttrLabel.DataType.state, 77, "空闲")]
    [InlineData(ActorDataAttrLabel.DataType.official, 0, "无")]
    [InlineData(ActorDataAttrLabel.DataType.buffs, 1001, "1001")]
    [InlineData(ActorDataAttrLabel.DataType.rootType, 0, "-待实现-")]
    [InlineData((ActorDataAttrLabel.DataType)10005, 0, "-待实现-")]
    public void People_in_words(ActorDataAttrLabel.DataType type, int value, string text)
    {
        var actor = family.AddActor(1, "林清月", it =>
        {
            (it.rank, it.age, it.state) = ((short)value, value, value);
            (it.attr[0], it.attr[11], it.attr[12], it.attr[32]) = (90, value, 300, value);
            it.AddNewToBuffs().tmplId = value;
            // This second buff must leave no trace in the text: the buffs case expects "1001"
            // alone, with no separator after it.
            it.AddNewToBuffs().tmplId = -1;
        });
        Assert.Equal(text, Show(type, actor));
    }

    /// <summary>
    /// The stored chance is 1000 in both cases, which reads as 10%. At realm 30 the closing text
    /// replaces it, so the realm is decisive there and not the number.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(29, "10%")]
    [InlineData(30, "已到顶")]
    public void At_the_summit_there_is_no_next_realm(int realm, string text) =>
        Assert.Equal(text, Show(ActorDataAttrLabel.DataType.levelProb, family.AddActor(1, "林清月", it => (it.realm, it.attr[AttrShowType.attr_level_prob]) = (realm, 1000))));

    [AvaloniaFact]
    public void Whom_the_events_may_let_go_stands_out()
    {
        const int Leave = 5;
        // Takes the loyalty bounds from the event table instead of fixing a number here, so the
        // test follows the configuration. Only events whose execFunc starts with 5 and whose
        // condition is on loyalty with operator 4 count; the third element is the bound.
        var bounds = from it in EventTmpl.configs.Values
                     where it.execFunc is [Leave, ..] && it.attrCdt is [AttrShowType.attr_loyalty, 4, ..]
                     select it.attrCdt[2];
        // The highest bound is the one that matters, since a person at it can still be reached by
        // at least one event. Max throws if no event matches, so the test fails rather than
        // passing on nothing.
        var actor = family.AddActor(1, "林清月", it => it.loyalty = bounds.Max());
        Assert.Equal($"<color=#A5402A>{actor.loyalty}</color>", Show(ActorDataAttrLabel.DataType.loyalty, actor));
        // The bound itself is still coloured and one point above it is plain. Show builds a new
        // label each time, so this direct change needs no notification.
        actor.loyalty++;
        Assert.Equal($"{actor.loyalty}", Show(ActorDataAttrLabel.DataType.loyalty, actor));
    }

    /// <summary>
    /// The face value is 7 in all three cases. At 14 it is ignored and the sex picks the picture;
    /// from 15 on it is the picture.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(14, GSConstants.ES_Woman, "204")]
    [InlineData(14, GSConstants.ES_Man, "201")]
    [InlineData(15, GSConstants.ES_Man, "7")]
    public void Children_look_like_children(int age, byte sex, string picture)
    {
        var image = new ActorAvatarImage();
        image.Show(family.AddActor(3, "小满", it => (it.type, it.age, it.sex, it.faceValue) = (GSConstants.EAT_Role, (short)age, sex, 7)));
        Assert.Equal(picture, $"{image.partIcons[0].iconId}");
    }

    [AvaloniaFact]
    public void Names_that_are_still_missing_come_in_later()
    {
        var child = family.AddActor(12, "<林>", it => it.realm = 3);
        // The three ids cover three cases: 12 is a known person, 0 is an empty entry that must be
        // skipped, and 15 is somebody whose name has not been told yet.
        var actor = family.AddActor(1, "林清月", it => it.children.AddRange([12, 0, 15]));
        var label = new ActorDataAttrLabel { dataType = ActorDataAttrLabel.DataType.children };
        var realm = new ActorDataAttrLabel { dataType = ActorDataAttrLabel.DataType.realm };
        var panel = new ActorDataPanel { Content = new StackPanel { Children = { label, realm } } };
        GameUI.Instance!.viewRoot.Children.Add(panel);
        // The marker shows whether the label was written to. It must survive SetData, because the
        // list is held back while the name of 15 is missing.
        label.Text = "…";
        panel.SetData(actor);
        Assert.Equal("…", label.Text);

        family.Tell("GS.SetActorsName", new vrel.game.namepool.SetName { ids = { 15 }, names = { "阿满" } });
        DataPool.Instance.TellNamesArrived();
        // Only 12 is a person in the data and becomes a link, with the "<" of the name escaped so
        // that it isn't read as markup. 15 has just a name and stays plain.
        Assert.Equal("<link=actor:12>&lt;林></link>,阿满", label.Text);

        // Only what shows a changed field is shown again, and only for this person.
        label.Text = realm.Text = "…";
        // Both labels carry the marker again. A new realm for the child must not touch the
        // parent's realm label; the same change on the parent rewrites that label and leaves the
        // children label alone.
        family.ChangeActor(child.id, it => it.realm = 9);
        Assert.Equal("…", realm.Text);
        family.ChangeActor(actor.id, it => it.realm = 11);
        Assert.Equal(("…", RoleState.Find(11)!.stateName), (label.Text, realm.Text));
    }

    [AvaloniaTheory]
    [InlineData(ActorDataAttrLabel.DataType.spouse)]
    [InlineData(ActorDataAttrLabel.DataType.children)]
    [InlineData(ActorDataAttrLabel.DataType.mother)]
    public void Kin_are_links_for_as_long_as_they_live(ActorDataAttrLabel.DataType kin)
    {
        family.AddActor(2, "卫长风");
        var actor = family.AddActor(1, "林清月", it =>
        {
            // The same person fills all three roles, so one expected text serves each kind of kin.
            it.spouse = it.mother = 2;
            it.children.Add(2);
        });
        var label = new ActorDataAttrLabel { dataType = kin };
        var panel = new ActorDataPanel { Content = label };
        GameUI.Instance!.viewRoot.Children.Add(panel);
        panel.SetData(actor);
        Assert.Equal("<link=actor:2>卫长风</link>", label.Text);
        // Removal takes away the link but not the name, and the label has to notice this by
        // itself, as SetData is not called again.
        family.Tell("S2C_RemoveActor", new S2C_RemoveActor { actorId = 2 });
        Assert.Equal("卫长风", label.Text);
    }

    [AvaloniaFact]
    public void A_new_name_reaches_the_labels_that_showed_the_old_one()
    {
        var label = new ActorDataAttrLabel { dataType = ActorDataAttrLabel.DataType.island };
        var panel = new ActorDataPanel { Content = label };
        GameUI.Instance!.viewRoot.Children.Add(panel);
        // The first name is told before SetData, so the label has something to show. The second
        // arrives afterwards and must replace it without new data.
        Name("琥珀屿");
        panel.SetData(family.AddActor(1, "林清月"));
        Name("望潮屿");
        Assert.Equal("望潮屿", label.Text);

        void Name(string name) => family.Tell("GS.SetIslandsName", new vrel.game.namepool.SetName { ids = { TestFamily.Home }, names = { name } });
    }

    /// <summary>
    /// Chances are in hundredths of a percent. At 6000 there are 40% missing, so the pill gives its
    /// full 30%; at 9000 only 10% are missing and the text is cut to that; at 10000 nothing is left
    /// to add. At realm 1 the same pill is not offered at all.
    /// </summary>
    [AvaloniaFact]
    public void A_pill_adds_no_more_than_is_missing()
    {
        const int Pill = 101501;
        const int Peak = 10;
        var label = new ActorPillLabel();
        Assert.Equal(("叩关丹 +30%", "叩关丹 +10%", "", ""), (Describe(Peak, 6000), Describe(Peak, 9000), Describe(Peak, 10000), Describe(1, 6000)));

        string? Describe(int realm, int chance)
        {
            var actor = new ActorData { realm = realm };
            // Indexing needs existing entries, so the list is filled with zeros before the chance
            // is set.
            actor.attr.AddRange(new int[54]);
            actor.attr[AttrShowType.attr_level_prob] = chance;
            var pill = actor.AddNewToItems();
            (pill.itemTmplId, pill.num) = (Pill, 2);
            label.Show(actor);
            return label.Text;
        }
    }

    [AvaloniaFact]
    public void Hidden_talents_and_missing_needs_are_pointed_out()
    {
        var row = RoleState.configs.Values.First(it => it.needBuildingId > 0);
        var actor = family.AddActor(1, "林清月", it =>
        {
            it.realm = row.id;
            // With seven talents the description speaks of two hidden ones, so five count as
            // visible.
            it.talent.AddRange(RoleTalent.configs.Keys.Take(7));
        });
        var (talents, needs) = (new Button { Name = "talentBtn" }, new Button { Name = "lvProbBtn" });
        var panel = new ActorDataPanel { Content = new StackPanel { Children = { talents, needs } } };
        GameUI.Instance!.viewRoot.Children.Add(panel);
        panel.SetData(actor);
        family.Click(talents);
        Assert.Equal("拥有2个隐藏天赋", DescriptionShown());
        // Hides the first description, so that the second check can't be met by text left over
        // from the first click.
        AppGUI.Instance.DescView.IsVisible = false;
        family.Click(needs);
        Assert.StartsWith($"(缺少{BuildingInfo.Find(row.needBuildingId)!.name})", DescriptionShown());

        // Whoever builds it need not look at the person again.
        family.Tell("GS.AddOrUpdateIsland", TestFamily.Flagged(new IslandData { id = TestFamily.Home, hostForce = TestFamily.Force.id }));
        family.Tell("GS.AddBuildData", TestFamily.Flagged(new BuildData { buildId = 4, islandId = TestFamily.Home, typeId = row.needBuildingId }));
        TestFamily.Pass();
        Assert.DoesNotContain(BuildingInfo.Find(row.needBuildingId)!.name, $"{ToolTip.GetTip(needs)}");

        // The dead lack nothing.
        family.ChangeActor(1, it => it.dead = 1);
        Assert.False(needs.IsVisible);
    }

    /// <summary>
    /// The cases pin down both edges of a turn: the first change comes at 36, the next at 1116,
    /// which is 1080 later. After another 1080, at 2196, the three characters are used up and the
    /// first returns.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(35, "甲")]
    [InlineData(36, "乙")]
    [InlineData(1115, "乙")]
    [InlineData(1116, "丙")]
    [InlineData(2196, "甲")]
    public void Children_bear_the_character_of_their_time(int now, string character) =>
        Assert.Equal(character, ForceDataAttrLabel.GetGenerationCharacter("甲乙丙", now));

    [AvaloniaFact]
    public void An_island_that_uses_more_than_it_has_says_so()
    {
        var island = new IslandData { id = 3, reikiCost = 5, reikiRecover = 5, freeMortalsNum = 84, tmplId = 1 };
        var state = new IslandDataAttrLabel { dataType = IslandDataAttrLabel.DataType.reikiState };
        var growth = new IslandDataAttrLabel { dataType = IslandDataAttrLabel.DataType.freeMortalsAdd };
        var panel = new IslandDataPanel { Content = new StackPanel { Children = { state, growth } } };
        GameUI.Instance!.viewRoot.Children.Add(panel);
        DataPool.Instance.AddOrUpdateIslandData(island);
        panel.SetData(DataPool.Instance.TryGetIslandData(3));
        // A cost of 5 against a recovery of 5 is not yet too much; the warning starts when the
        // cost is greater.
        Assert.Equal(("", "1"), (state.Text, growth.Text));
        var change = new IslandData { id = 3 };
        // Clearing the mask first leaves the cost as the one field marked as changed, so the
        // message stands for a partial update of the island.
        change.ClearAllMaskFlag();
        change.reikiCost = 6;
        DataPool.Instance.AddOrUpdateIslandData(change);
        Assert.Equal("灵气超出", state.Text);
    }

    [AvaloniaFact]
    public void Only_members_count_for_the_family_and_on_its_islands()
    {
        var realm = RoleState.configs.Values.First(it => it.forcesIntegral > 0);
        for (var id = 1; id <= 4; id++)
        {
            family.AddActor(id, "林清月", it => it.realm = realm.id);
        }

        // A candidate, a stranger seen here before the island was won, and a member who is away.
        family.ChangeActor(2, it => it.islandId = 0);
        family.ChangeActor(3, it => it.forceId = 5);
        family.ChangeActor(4, it => it.islandId = 9);
        // Persons 1 and 4 count. Being away costs the family no power, whereas the candidate and
        // the stranger add none.
        Assert.Equal(2 * realm.forcesIntegral, DataCache.Instance.GetTotalActorsPower());

        // On the family's own island only person 1 is counted. When force 5 is the host, the
        // stranger counts as well, which makes two. The leading 2 comes from actorsCount and is
        // the same both times.
        foreach (var (host, people) in new[] { (TestFamily.Force.id, 1), (5, 2) })
        {
            var idle = new IslandDataAttrLabel { dataType = IslandDataAttrLabel.DataType.actorNum };
            idle.Show(new IslandData { id = TestFamily.Home, hostForce = host, actorsCount = 2 });
            Assert.Equal(($"2（{people}空闲）", people), (idle.Text, idle.GetRealmActorNum(realm.stateLv)));
        }
    }

    [AvaloniaFact]
    public void The_family_s_level_follows_its_members()
    {
        family.AddActor(1, "林清月");
        var level = new ForceDataAttrLabel { dataType = ForceDataAttrLabel.DataType.level };
        var panel = new ForceDataPanel { Content = level };
        GameUI.Instance!.viewRoot.Children.Add(panel);
        panel.SetData(TestFamily.Force);
        var humble = level.Text;
        // Takes the realm worth the most points, so that a single person is enough to move the
        // level.
        family.ChangeActor(1, it => it.realm = RoleState.configs.Values.MaxBy(row => row.forcesIntegral)!.id);
        Assert.NotEqual(humble, level.Text);
        family.ChangeForce(it => it.actorsCount = 0);
        family.ChangeActor(1, it => it.dead = 1);
        // The dead add nothing, and the level without a living member equals that of one beginner.
        Assert.Equal(humble, level.Text);
    }

    private static string? Show(ActorDataAttrLabel.DataType type, ActorData actor)
    {
        var label = new ActorDataAttrLabel { dataType = type };
        label.Show(actor);
        return label.Text;
    }

    /// <summary>
    /// Gives null while the view is hidden, so a text that is still stored but no longer on screen
    /// doesn't count as shown.
    /// </summary>
    private static string? DescriptionShown() => AppGUI.Instance.DescView.IsVisible ? AppGUI.Instance.DescView.mText.Text : null;
}
