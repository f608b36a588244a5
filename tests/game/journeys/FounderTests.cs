/*
 * Tests the pages on which a family is founded: names, talents and starting points. BeginPages
 * opens the creation panel from the login scene and waits for the name page. From there the tests
 * mostly call the pages' own methods and compare the answers, where null means accepted and a text
 * is the refusal. The talent test goes on until a world exists, and so has to clear that world
 * itself.
 */
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Tests.Journeys;

/// <summary>What the pages of a new family refuse, and what they cost.</summary>
public class FounderTests
{
    [AvaloniaFact]
    public async Task A_founder_needs_names_of_the_right_length()
    {
        var window = await BeginPages();
        var page = window.Find<CreateRoleNamePanel>()!;
        // One box per generation. They are counted from 0, so the third box is the one that the
        // messages call generation 2.
        var generations = page.GetVisualDescendants().OfType<TextBox>().Where(it => it.Parent is UniformGrid).ToList();
        // The word is split between surname and given name below, so it is found only if the
        // filter looks at the two joined.
        ChatFilterConfig.chatWordFilter.AddWord("坏坏");

        // Several rows have more than one fault and fix which is told first: a surname that is too
        // long comes before a name that is too long, and a generation of two characters before a
        // forbidden word.
        foreach (var (surname, name, third, message) in new[]
        {
            (" ", "清月", "明", "请输入[姓]!"),
            ("欧阳林", "清月月", "明", "[姓]最多2个文字!!"),
            ("欧阳", "", "明", "请输入[名字]!"),
            ("欧阳", "清月月", "明", "[名字]最多2个文字!"),
            ("欧阳", "清月", " ", "族谱第[2]代不能为空"),
            ("坏", "坏", "文明", "族谱最多只能输入一个字"),
            ("坏", "坏", "明", "名字[**]包含敏感字符,无法使用!"),
            ("\u202E欧", "月", "明", "名字[*欧月]包含敏感字符,无法使用!"),
            ("欧阳", "月", "\u200B", "族谱第[2]代不能为空"),
            (" 欧阳 ", "月", " 明", null),
        })
        {
            (page.Get<TextBox>("surnameInput").Text, page.Get<TextBox>("shortnameInput").Text, generations[2].Text) = (surname, name, third);
            // The invisible characters have rules of their own: U+202E, which reverses the writing
            // direction, is refused as a forbidden character, while a lone zero-width space counts
            // as empty.
            page.OnNextClicked();
            Assert.Equal(message, window.TakeMessage());
        }

        var data = window.Find<CreateRolePanel>()!.createRoleData;
        // The last row was accepted with spaces around its texts, and they are stored trimmed.
        Assert.Equal(("欧阳", "月", '明'), (data.surname, data.shortName, data.genealogy![2]));
        Assert.NotEqual(0, data.faceValue);
        generations[1].Text = " ";
        // An empty generation is written as a star, which keeps the later ones at their index.
        Assert.Equal("*明", page.GetGenealogyInputContent()[1..3]);
        window.Close();
    }

    [AvaloniaFact]
    public async Task Talents_are_paid_only_when_the_world_exists()
    {
        var window = await BeginPages();
        var panel = window.Find<CreateRolePanel>()!;
        // ChangeMerits takes a difference, so this sets the total to 12 whatever it was before.
        MeritsManager.Instance.ChangeMerits(12 - MeritsManager.Instance.merits);
        window.Click("就叫这个名字");
        window.Click("就在这个世道");
        var page = window.Find<CreateRoleTalentPanel>()!;
        var (cheap, dear) = (RoleTalent.Find(1002)!, RoleTalent.Find(1101)!);

        Assert.Null(page.OnAddSelectTalent(cheap));
        Assert.Equal("选择重复!", page.OnAddSelectTalent(cheap));
        Assert.Null(page.OnAddSelectTalent(dear));
        // Talent 1111 clashes with the chosen 1101; removing 1101 further down also clears the way
        // for a cheaper choice.
        Assert.Equal("与天灵根天赋冲突，不可选择", page.OnAddSelectTalent(RoleTalent.Find(1111)!));
        page.OnNextClicked();
        // Backing out here must leave neither a world nor a payment behind.
        window.Click("取消");
        Assert.Null(GameApp.Instance.CustomGSWorld);
        Assert.Equal(12, MeritsManager.Instance.merits);

        page.OnRemoveSelectTalent(dear);
        Assert.Null(page.OnAddSelectNode(FamilyStart.Find(2)!));
        // Only one family start can be chosen, so the second is refused with a configured text.
        Assert.Equal(StringConfig.GetValue("Tip_17"), page.OnAddSelectNode(FamilyStart.Find(3)!));
        page.OnNextClicked();
        page.OnNextClicked(); // the second click of a double click
        // The talent and the start cost 2 together, and the repeated click must not take them
        // twice.
        Assert.Equal(12 - 2, MeritsManager.Instance.merits);
        Assert.Equal([1002], panel.createRoleData.talents);
        Assert.Equal([2], panel.createRoleData.select);

        // The world is cleared only after its leader has reached the client, when its creation is
        // through.
        await window.Until(() => DataCache.Instance.TryGetLeaderActor() is not null);
        GameApp.Instance.ClearCurrentCustomWorld();
        window.Close();
    }

    [AvaloniaFact]
    public async Task No_more_points_are_spread_than_there_are()
    {
        var window = await BeginPages();
        window.Find<CreateRolePanel>()!.ShowInitAttrPanel();
        var page = window.Find<CreateRoleInitAttrPanel>()!;

        // Nothing has been added yet, so nothing can be taken back.
        Assert.False(page.ReduceInitAttrPoint(1, 1));
        Assert.True(page.AddInitAttrPoint(1, 50));
        // The 50 points have used up the supply. One taken back from attribute 1 can then go to
        // attribute 2, which leaves 0 again.
        Assert.False(page.AddInitAttrPoint(2, 1));
        Assert.True(page.ReduceInitAttrPoint(1, 1));
        Assert.True(page.AddInitAttrPoint(2, 1));
        Assert.Equal("0", page.Get<TextBlock>("lastPointsCount").Text);
        window.SavePicture("founder-attributes");
        window.Close();
    }

    private static async Task<GameWindow> BeginPages()
    {
        var window = await Journey.Begin();
        window.Find<LoginScene>()!.ShowCreateRolePanel(1);
        await window.Until(() => window.Find<CreateRoleNamePanel>() is not null);
        return window;
    }
}
