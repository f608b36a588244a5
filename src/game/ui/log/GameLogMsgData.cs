namespace Cangming.Game.UI;

/// <summary>One line of the log.</summary>
public sealed record GameLogMsgData(string header, string content, int messageType)
{
    /// <summary>Its height; 0 until it was measured.</summary>
    public double contentSize { get; set; }
}
