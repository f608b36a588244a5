using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>Every line since the world was entered, as many kinds of them as the player wants to see.</summary>
public sealed class GameLogChatListPanel : CustomListView
{
    private const double LineGap = 4;

    private readonly List<GameLogMsgData> allLogItemList = new(512);
    private int messageShowFilterFlag = -1;

    /// <summary>While it is set, new lines don't move the list.</summary>
    public bool chatListScrollLocked { get; set; }

    public void AddLogItem(string header, string content, int messageType)
    {
        var line = new GameLogMsgData(header, content, messageType);
        allLogItemList.Add(line);
        if (IsShown(line))
        {
            AddItem(line);
            if (!chatListScrollLocked)
            {
                SetScrollPosition(0, 0);
            }
        }
    }

    /// <summary>Shows the kinds whose bits are set. False when it showed these before.</summary>
    public bool ShowFilterMessage(int flags)
    {
        if (flags == messageShowFilterFlag)
        {
            return false;
        }

        messageShowFilterFlag = flags;
        SetItems(allLogItemList.Where(IsShown));
        return true;
    }

    public override double GetItemSpace(object item)
    {
        var line = (GameLogMsgData)item;
        if (line.contentSize == 0)
        {
            line.contentSize = RichText.HeightOf(line.content, GameLogChatItem.ContentFontSize, Math.Max(Across - GameLogChatItem.HeaderWidth, 1)) + LineGap;
        }

        return line.contentSize;
    }

    private bool IsShown(GameLogMsgData line) => (messageShowFilterFlag & 1 << line.messageType) != 0;
}
