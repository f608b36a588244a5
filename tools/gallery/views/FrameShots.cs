/*
 * Describes the photographs of the bare sea, the log, the settings and the dialogs. Most of these
 * are not opened by name, so they carry a Show action that calls the dialog directly, and Studio
 * then skips its check that a view of that name is open. The empty Show of GameUI photographs the
 * scene as it stands.
 */
using System.Text.RegularExpressions;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;

namespace Cangming.Gallery;

/// <summary>The sea with its bar, the settings and the dialogs.</summary>
sealed class FrameShots : IShots
{
    public IEnumerable<Shot> Shots =>
    [
        new(nameof(GameUI)) { Show = () => { } },
        new(nameof(GameLogPanel)) { Show = () => Tell(20604, 20211, 22002, 22104, 23104, 2236) },
        new(nameof(SetView)),
        new(nameof(GameOverView)),
        new(nameof(MessageBoxView))
        {
            Show = () => MessageBox.Show("林清月要把<color=#A5402A>九转还魂丹</color>分给族中弟子，\n是否同意？", "同意", "再想想", null),
        },
        new(nameof(MessageInputBoxView)) { Show = () => AppGUI.Instance.MessageInputBoxView.Show(new("听潮岛", "改名", "取消", null, null)) },
        new(nameof(DescView))
        {
            Show = () => DescView.Show("<size=24>火灵根</size>\n\n修炼火属性功法的速度加两成，炼丹时更懂得火候。\n据说祖上有人徒手接过落雷，家谱里没写他后来怎样。"),
        },
        new(nameof(AdvertCard)) { Show = () => GameWindow.Current!.Top.Children.Add(new AdvertCard(advertId: 3) { Rest = 5 }) },
    ];

    /// <summary>
    /// Each id needs a row in EventTmpl; an unknown one fails when its text is read.
    /// </summary>
    private static void Tell(params int[] events)
    {
        foreach (var row in events.Select(id => EventTmpl.Find(id)!))
        {
            // The lazy pattern ends at the nearest brace, so "{a} met {b}" gets two names instead
            // of losing the words between.
            GameUI.Instance!.PushMessage("", Regex.Replace(row.desc, "{.*?}", "林清月"), row.messageType);
        }
    }
}
