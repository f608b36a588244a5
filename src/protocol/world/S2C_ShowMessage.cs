namespace vrel.game;

/// <summary>Adds a line to the message log.</summary>
[Record]
public sealed partial class S2C_ShowMessage
{
    public partial string? content { get; set; } // rich text
    public partial int type { get; set; }        // category, for the log's filter
}
