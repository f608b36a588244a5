using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>A tab that shows some kinds of lines.</summary>
public sealed class GameLogMessageShowTypeFilter : TabItem
{
    /// <summary>A bit for each kind.</summary>
    public int filterFlag { get; set; } = -1;

    /// <summary>The kinds by their numbers, such as "0,1,5".</summary>
    public string kinds
    {
        set => filterFlag = value.Split(',').Sum(kind => 1 << int.Parse(kind));
    }

    /// <summary>Leaves out what the world files among headlines, though it is none.</summary>
    public bool isForHeadlines { get; set; }

    protected override Type StyleKeyOverride => typeof(TabItem);
}
