/*
 * Fills a row of the log from its GameLogMsgData each time the row is given an item.
 */
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>Shows a line of the log.</summary>
public sealed partial class GameLogChatItem : ScrollItemsViewItem
{
    /// <summary>
    /// GameLogChatListPanel computes row heights from this width and the font size below, so both
    /// must fit the real layout.
    /// </summary>
    public const double HeaderWidth = 66;
    public const double ContentFontSize = 16;

    public GameLogChatItem() => InitializeComponent();

    public RichText GetChatContent() => chatContent;

    protected override void OnItemSourceChanged()
    {
        var line = (GameLogMsgData)ItemSource!;
        chatHeader.Text = line.header;
        chatContent.Text = line.Shown;
        // Set also removes a class, so a row given another line doesn't keep the old look.
        plate.Classes.Set("alarm", line.IsAlarm);
        plate.Classes.Set("victory", line.IsVictory);
    }
}
