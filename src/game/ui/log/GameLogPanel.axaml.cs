using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>The news of the world, with tabs for its kinds, and a switch that holds the list still. It shows whole lines of text only.</summary>
public sealed partial class GameLogPanel : ListeningControl, DataPool.IIslandDataListener
{
    private const int Lines = 7;
    private const double RestTime = 0.15;

    private readonly double lineHeight = RichText.HeightOf("海", GameLogChatItem.ContentFontSize, double.PositiveInfinity);
    private double movedAt;

    public GameLogPanel()
    {
        InitializeComponent();
        mLogListPanel.lockChatListScroll = lockChatListScroll;
        mLogListPanel.SizeChanged += (_, _) => emptyText.IsVisible = mLogListPanel.ItemCount == 0;
        scroll.Height = Lines * lineHeight;
        scroll.ScrollChanged += (_, _) => (movedAt, NeedsFrames) = (FrameClock.Now, true);
    }

    void DataPool.IIslandDataListener.OnUpdated(IslandData data)
    {
        // Repaired, it is full. The last drops of one that can't feed everybody are told of as dry, and don't count.
        if (data.CheckMaskFlag(IslandData._FLAG_REIKI) && data.reiki > data.reikiMax / 2)
        {
            mLogListPanel.OnSpringRuns(data.id);
        }
    }

    // Only once it rests: a finger moves it by less than a line at a time.
    protected override void OnFrame()
    {
        if (FrameClock.Now - movedAt >= RestTime)
        {
            NeedsFrames = false;
            if (scroll.Offset.Y < scroll.ScrollBarMaximum.Y)
            {
                mLogListPanel.Settle(Math.Round(scroll.Offset.Y / lineHeight) * lineHeight);
            }
        }
    }
}
