/*
 * Describes the photographs taken before a family exists: the save slots, the pages for creating a
 * founder and the loading screen. These shots are marked IsBeforeWorld and use Show, because they
 * reach into the start screen instead of opening a view by name. Their Single calls expect exactly
 * one matching control in the window.
 */
using Avalonia.VisualTree;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;

namespace Cangming.Gallery;

sealed class StartShots : IShots
{
    public IEnumerable<Shot> Shots =>
    [
        new(nameof(LoginScene))
        {
            // The array fills the slots in order: a readable save, an incompatible one and an
            // empty one, given as null.
            IsBeforeWorld = true,
            Show = () => GameWindow.Current!.GetVisualDescendants().OfType<SelectRecordPanel>().Single()
                .Show(["角色:林清月,年龄:142,境界:筑基中期,进度:第118年7月,数据版本:32,存档时间:2026-03-08 21:40:12", "存档数据不兼容!", null]),
        },
        new(nameof(LoginScene), "damaged")
        {
            IsBeforeWorld = true,
            Show = () => GameWindow.Current!.GetVisualDescendants().OfType<SelectRecordPanel>().Single().Show(
            [
                GameApp.OnlyPrevious + "角色:林清月,年龄:142,境界:筑基中期,进度:第118年7月,数据版本:32,存档时间:2026-03-08 21:40:12",
                GSWorld.SavedByNewerGame,
                GameApp.Closed,
            ]),
        },
        Founder("name", it => it.ShowNamePanel()),
        Founder("mother", it =>
        {
            // The panel is shown before the sex is changed, so the choice is made on the visible
            // page.
            it.ShowNamePanel();
            it.mNamePanel.SetSelectSex(GSConstants.ES_Woman);
        }),
        Founder("difficulty", it => it.ShowDifficultyPanel()),
        Founder("talents", it => it.ShowTalentPanel()),
        Founder("attributes", it => it.ShowInitAttrPanel()),
        new(nameof(DefaultLoadingView))
        {
            IsBeforeWorld = true,
            Show = () =>
            {
                var view = new DefaultLoadingView();
                // The tip is set first, then the bar and its text, which are separate controls and
                // must be given matching values: 0.42 and 42%.
                view.InitShowProgressInfo("default", "灵气不足的岛上，修炼要慢一半。");
                view.progressBar.Value = 0.42;
                view.progressText.Text = "42%";
                // The view is put into the window by hand, since no loading is really under way.
                GameWindow.Current!.Top.Children.Add(view);
            },
        },
    ];

    /// <summary>
    /// Show opens the creation panel from the login scene, and Studio settles before Then looks for
    /// it. The turn action then brings up the wanted page, so it can rely on the panel being there.
    /// </summary>
    private static Shot Founder(string page, Action<CreateRolePanel> turn) => new(nameof(CreateRolePanel), page)
    {
        IsBeforeWorld = true,
        Show = () => GameWindow.Current!.GetVisualDescendants().OfType<LoginScene>().Single().ShowCreateRolePanel(0),
        Then = window => turn(window.GetVisualDescendants().OfType<CreateRolePanel>().Single()),
    };
}
