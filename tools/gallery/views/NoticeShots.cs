/*
 * Describes the photographs of the help topics, the cost dialog and the short-lived notices. Help
 * pages are chosen after the view opens, while the notices are written straight to the bar and
 * moved on by hand to a moment when they can be seen.
 */
using Cangming.Game.UI;
using Cangming.Game.UI.Views;

namespace Cangming.Gallery;

/// <summary>The help, the confirm box and the passing notices.</summary>
sealed class NoticeShots : IShots
{
    public IEnumerable<Shot> Shots =>
    [
        new(nameof(HelpView)),
        Topic("items", 5, 1),
        Topic("talents", 3, 1),
        new(nameof(GameCostConfirmBox))
        {
            Show = () => GameUI.Instance!.OpenConfirmBox(nameof(GameCostConfirmBox), box =>
            {
                ((GameCostConfirmBox)box).Init("是否花费<color=#A5402A>500灵石</color>为林清月指婚？", null, null);
                return true;
            }),
        },
        new("Notices") { Show = ShowNotices },
    ];

    /// <summary>
    /// Category and topic are zero-based, and the category is set first. Topic("items", 5, 1)
    /// selects the sixth tab, then the second title.
    /// </summary>
    private static Shot Topic(string variant, int category, int topic) => new(nameof(HelpView), variant)
    {
        Then = _ =>
        {
            var view = GameUI.FindView<HelpView>()!;
            (view.tabHeads.SelectedIndex, view.titleHeads.SelectedIndex) = (category, topic);
        },
    };

    private static void ShowNotices()
    {
        var hud = GameUI.Instance!;
        hud.scrollerTip.Show("守卫蟹灯岛失败,敌人无阵亡");
        hud.floatingTips.Show("灵石 +120");
        hud.floatingTips.Show(Cangming.Config.ItemTmpl.Find(101001)!.iconId, "丹药 +3");
        hud.floatingTips.Show("林清月突破了");
        hud.scrollerTip.UpdateByGameUI(0);
        hud.scrollerTip.UpdateByGameUI(2.7);
        // Twelve steps of 0.1 move the tips on by 1.2 in small updates, as frames would, instead
        // of one jump.
        for (var i = 0; i < 12; i++)
        {
            hud.floatingTips.UpdateByGameUI(0.1);
        }

        // One line comes three times running, after a different one, to exercise collapse.
        foreach (var line in new[] { "灵田收成了", "丹房开炉了", "丹房开炉了", "丹房开炉了" })
        {
            hud.textRecords.Show(line, collapse: true);
        }
    }
}
