using Avalonia;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>The news of the world, with tabs for its kinds, and a switch that holds the list still.</summary>
public sealed partial class GameLogPanel : LiveControl
{
    private const double Near = 20;

    public GameLogPanel()
    {
        InitializeComponent();
        mLogListPanel.onScrollValueChanged = OnScrolled;
        lockChatListScroll.Click += (_, _) => SetLocked(lockChatListScroll.IsChecked == true);
        mLogTypeSelector.OnSelectedChanged += OnMessageShowTypeSelectChanged;
    }

    public void AddLogItem(string header, string content, int messageType) => mLogListPanel.AddLogItem(header, content, messageType);

    private void OnMessageShowTypeSelectChanged(TabView tabs)
    {
        if (mLogListPanel.ShowFilterMessage((tabs.SelectedItem as GameLogMessageShowTypeFilter)?.filterFlag ?? -1))
        {
            SetLocked(false);
        }
    }

    // Reading older lines holds the list; coming back to the newest lets it go.
    private void OnScrolled(Point position)
    {
        var hidden = mLogListPanel.ScrollView?.ScrollBarMaximum.Y ?? 0;
        mLogListPanel.chatListScrollLocked = hidden * position.Y > Near;
        lockChatListScroll.IsChecked = mLogListPanel.chatListScrollLocked;
    }

    private void SetLocked(bool isLocked)
    {
        mLogListPanel.chatListScrollLocked = isLocked;
        lockChatListScroll.IsChecked = isLocked;
        if (!isLocked)
        {
            mLogListPanel.SetScrollPosition(0, 0);
        }
    }
}
