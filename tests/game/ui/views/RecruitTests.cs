/*
 * Checks how candidates for the family are answered and how the settings for automatic recruiting
 * are sent. An actor whose islandId is 0 is a candidate, and telling of the same actor again
 * without that makes it a member. Checkboxes send at once, but the thresholds are sent when the
 * view closes, which is why the tests call CloseAllView before they look at Sent.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;

namespace Cangming.Game.Tests.UI;

public sealed class RecruitTests : IDisposable
{
    private readonly TestFamily family = new();

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void A_candidate_does_not_count_as_one_of_the_family()
    {
        family.AddActor(1, "林清月");
        // The count is set after the first actor is added, so only the candidate could still
        // change it.
        TestFamily.Force.actorsCount = 1;

        family.AddActor(5, "甲", it => it.islandId = 0);

        Assert.Equal(1, TestFamily.Force.actorsCount);
    }

    [AvaloniaFact]
    public void Candidates_are_answered_one_by_one_or_all_at_once()
    {
        family.AddActor(1, "林清月");
        family.AddActor(5, "甲", it => it.islandId = 0);
        // The higher realm puts 6 at the head of the list, so the first 收下 is for 6.
        family.AddActor(6, "乙", it => (it.islandId, it.realm) = (0, 3));
        family.Open<RecruitView>();
        Assert.False(AppGUI.Instance.MessageBoxView.IsVisible);
        family.Click("收下");
        family.Click("全部婉拒");
        // Only the acceptance has gone out, as declining all waits for the confirmation.
        Assert.Single(family.Sent);

        // Who comes now was not asked about.
        family.AddActor(7, "丙", it => it.islandId = 0);
        family.Click("确定");
        // Actor 6 is declined as well, because the world has not yet taken it off the list, while
        // 7 came after the question and is left alone.
        Assert.Equal([(6, true), (6, false), (5, false)], family.Asked<C2S_RecruitActor>().Select(it => (it.actorId, it.agree)));

        family.AddActor(6, "乙");
        // A member who merely moves to another island must not replace the tip about 乙.
        family.AddActor(1, "林清月", it => it.islandId = 4);
        Assert.Equal("乙入了门。", AppGUI.Instance.TippingView.Text);

        // The world can tell of them again before the list is drawn anew.
        Tip.Show("");
        family.AddActor(6, "乙");
        Assert.Equal("", AppGUI.Instance.TippingView.Text);
    }

    [AvaloniaFact]
    public void Settings_are_sent_when_the_player_changes_them()
    {
        TestFamily.Force.autoRecruitRoot.AddRange([true, true, false, false, false]);
        TestFamily.Force.autoRecruitFlair = 30;
        var view = family.Open<RecruitView>();
        Assert.True(AppGUI.Instance.MessageBoxView.IsVisible);
        family.Click("取消");
        GameUI.CloseAllView();
        Assert.Empty(family.Sent);

        // The world has not answered yet when the box is clicked again.
        GameUI.OpenView(nameof(RecruitView), null);
        family.Click("取消");
        var box = (CheckBox)view.roots.Children[2];
        family.Click(box);
        // The second click must send the opposite of what the box shows. Going by the force's
        // data, which is still false, would send true twice.
        family.Click(box);
        Assert.Equal([(2, true), (2, false)], family.Asked<C2S_ChangeAutoRecruitRoot>().Select(it => (it.index, it.auto)));

        view.flairInputField.Text = "";
        view.wuxinInputField.Text = "很高";
        GameUI.CloseAllView();
        // An empty field counts as 0 and is sent because 30 was shown, while text that is no
        // number sends nothing. Sent is read without emptying it, so the next line can rule out
        // any other message.
        Assert.Equal([0], family.Sent.OfType<C2S_ChangeAutoRecruitFlair>().Select(it => (int)it.value));
        Assert.Single(family.Sent);
    }

    [AvaloniaFact]
    public void A_threshold_that_arrives_while_the_view_is_shown_is_not_overwritten()
    {
        family.Open<RecruitView>();
        // The field still shows the value from the opening. If closing compared it with the
        // present 30, the old value would be sent back over the new one.
        TestFamily.Force.autoRecruitFlair = 30;
        GameUI.CloseAllView();
        Assert.Empty(family.Sent);
    }
}
