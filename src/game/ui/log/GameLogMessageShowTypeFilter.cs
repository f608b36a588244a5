using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>A tab that shows some kinds of lines.</summary>
public sealed class GameLogMessageShowTypeFilter : TabItem
{
    /// <summary>No kind has this bit: it leaves out lines that are no headlines, though the world gives them the kind of one.</summary>
    public const int Headlines = 1 << 30;

    /// <summary>A bit for each kind.</summary>
    public int filterFlag
    {
        get => isForHeadlines ? field | Headlines : field;
        set;
    } = -1;

    public bool isForHeadlines { get; set; }

    protected override Type StyleKeyOverride => typeof(TabItem);
}
