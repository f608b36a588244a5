using System.Text.RegularExpressions;
using Cangming.Engine.UIKit;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.World;

namespace Cangming.Game.UI;

/// <summary>The news of the world.</summary>
partial class GameUI
{
    public GameLogChatListPanel mLogListPanel => mLogPanel.mLogListPanel;

    public TabView mLogTypeSelector => mLogPanel.mLogTypeSelector;

    /// <summary>Writes a line into the log, under the year unless another header is given.</summary>
    public void PushMessage(string? header, string? content, int messageType)
    {
        var now = GameScene.Current?.nowWorldTime ?? 0;
        mLogListPanel.AddLogItem(string.IsNullOrEmpty(header) ? $"第{now / GSWorld.PeriodsOfYear + 1}年" : header, content ?? "", messageType);

        // An alarm also crosses whatever view is open, in a few words: with the names of all who died it would still cross when
        // the next enemy is there. What was lost has just been told when the report of the defence comes. A new leader
        // crosses too, or the old one's death is over unseen at 10×.
        if (GameLogMsgData.IsAlarming(content ?? "", messageType) && !content!.StartsWith("守卫"))
        {
            // The loss of the seat has just set out as that of any island, and the next alarm would take its place.
            var isSeatLost = content.Contains("【主岛失守】");
            if (isSeatLost)
            {
                scrollerTip.Skip();
            }

            scrollerTip.ShowAlarm(content.Contains('【') ? content : content.Split('，')[0], EndOf(content), givesWay: !isSeatLost);
        }
        else if (content?.Contains("【继任】") == true)
        {
            scrollerTip.Show(content);
        }
    }

    public void OnMessageShowTypeSelectChanged(TabView tabView)
    {
        var tab = tabView.SelectedItem as GameLogMessageShowTypeFilter;
        mLogListPanel.showsHeadlinesOnly = tab?.isForHeadlines == true;
        if (mLogListPanel.ShowFilterMessage(tab?.filterFlag ?? -1))
        {
            mLogListPanel.SetScrollPosition(0, 0);
        }
    }

    /// <summary>
    /// A warning holds as long as an army sails for the island that it names. Raiders who come out of nowhere have fought
    /// before it could be read. What was lost stays lost.
    /// </summary>
    private static Func<bool>? EndOf(string alarm) =>
        Warning.Match(alarm) is { Success: true } warning && int.Parse(warning.Groups[1].ValueSpan) is var id
            ? () => !DataPool.Instance.GetIncomingAttacks().Any(it => it.defenseIsland == id)
            : null;

    [GeneratedRegex(@"【敌袭】.*<link=island:(\d+)>")]
    private static partial Regex Warning { get; }

    private void InitLog()
    {
        mLogTypeSelector.OnSelectedChanged += OnMessageShowTypeSelectChanged;
        mLogTypeSelector.SelectedIndex = 0;
    }
}
