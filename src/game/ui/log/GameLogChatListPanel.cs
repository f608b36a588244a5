using Avalonia;
using Avalonia.Controls.Primitives;
using Cangming.Engine.UIKit;
using Cangming.Game.Display;
using Cangming.World;

namespace Cangming.Game.UI;

/// <summary>Every line since the world was entered, as many kinds of them as the player wants to see.</summary>
public sealed class GameLogChatListPanel : CustomListView
{
    private const double Near = 20;
    private const int NewsOfDrySpring = 5 * GSWorld.PeriodsOfYear;

    private readonly List<GameLogMsgData> allLogItemList = new(512);
    private readonly Dictionary<string, int> drySprings = [];   // by island, when it was last a headline
    private int messageShowFilterFlag = -1;
    private double seenOffset;

    /// <summary>Without it the list always follows the newest line.</summary>
    public ToggleButton? lockChatListScroll
    {
        get;
        set
        {
            field = value;
            value?.Click += (_, _) => OnLockClicked(value.IsChecked == true);

            onScrollValueChanged = OnScrolled;
        }
    }

    /// <summary>While it is set, new lines don't move the list.</summary>
    public bool chatListScrollLocked { get; private set; }

    /// <summary>Takes effect with the next filter.</summary>
    public bool showsHeadlinesOnly { get; set; }

    public double ContentOutViewHeight => ViewHeight - GetViewportSize().Height;

    public void AddLogItem(string header, string content, int messageType)
    {
        // In a long game there are a hundred thousand lines, and most begin like the one before.
        var line = new GameLogMsgData(allLogItemList is [.., var last] && last.header == header ? last.header : header, content, messageType);
        if (line.DryIsland is { Length: > 0 } island && IsStillDry(island))
        {
            line = line with { IsAside = true };
        }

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
        SetChatListScrollLocked(false);
        return true;
    }

    /// <summary>Should the island's spring run dry again, that is news.</summary>
    public void OnSpringRuns(int islandId) => drySprings.Remove($"{islandId}");

    public void SetChatListScrollLocked(bool v)
    {
        chatListScrollLocked = v;
        lockChatListScroll?.IsChecked = v;
    }

    /// <summary>Moves the list a little, which neither holds it nor lets it go.</summary>
    public void Settle(double offset)
    {
        ScrollView!.Offset = ScrollView.Offset.WithY(offset);
        seenOffset = ScrollView.Offset.Y;
    }

    public override double GetItemSpace(object item)
    {
        var line = (GameLogMsgData)item;
        if (line.contentSize == 0)
        {
            line.contentSize = RichText.HeightOf(line.Shown, GameLogChatItem.ContentFontSize, Math.Max(Across - GameLogChatItem.HeaderWidth, 1));
        }

        return line.contentSize;
    }

    /// <summary>Reading older lines holds the list; coming back to the newest lets it go. One that only grows has not been scrolled.</summary>
    private void OnScrolled(Point position)
    {
        if (ScrollView!.Offset.Y is var offset && offset != seenOffset)
        {
            seenOffset = offset;
            SetChatListScrollLocked(lockChatListScroll is not null && ContentOutViewHeight * position.Y > Near);
        }
    }

    /// <summary>The world tells it every year until the spring is repaired, and at 10× there would be no other headlines.</summary>
    private bool IsStillDry(string island)
    {
        var now = GameScene.Current?.nowWorldTime ?? 0;
        if (drySprings.TryGetValue(island, out var told) && now - told < NewsOfDrySpring)
        {
            return true;
        }

        drySprings[island] = now;
        return false;
    }

    private void OnLockClicked(bool isLocked)
    {
        SetChatListScrollLocked(isLocked);
        if (!isLocked)
        {
            SetScrollPosition(0, 0);
        }
    }

    private bool IsShown(GameLogMsgData line) => (messageShowFilterFlag & 1 << line.messageType) != 0 && !(showsHeadlinesOnly && line.IsAside);
}
