namespace vrel.game.contest;

/// <summary>One announced contest.</summary>
[Record]
public sealed partial class ContestData
{
    public partial int id { get; set; }         // ActivityTmpl
    public partial int time { get; set; }       // the year (from 0) at whose start it is held
    public partial byte joinState { get; set; } // 0 stays out, 1 sends the strongest, 2 sends members at random
}
